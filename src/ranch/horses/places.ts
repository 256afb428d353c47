import { type GlobalRecord, type HorseRecord, type PlayerRecord, row, rows } from '../../record';
import { drawCycle } from './events';
import { noFoods } from './food';

/** The ranch's four places for horses, and the shop that fills them. */

/** The first horse is cheap, and the same kind costs more from then on. */
const firstHorse = { type: 1, price: 100, laterPrice: 900 } as const;
/** It lacks nothing but a meal, and is back from its first event at once. */
const firstStart = { progress: 0.95, needs: { pr1: 0, pr2: 1, pr3: 1, pr4: 1 }, seconds: 0, butterflies: 30 } as const;

const usualGain = 0.07;

export function horsePrice(global: GlobalRecord, type: number): number {
  if (type !== firstHorse.type) return row(global.horse_shop, type).price;
  return global.first_horse ? firstHorse.laterPrice : firstHorse.price;
}

export const horseOfType = ({ horses }: GlobalRecord, type: number): HorseRecord | undefined =>
  rows(horses).find(({ horse_type }) => horse_type === type);

/** Notes in the shop which horses the player has, and which her stars have opened. */
export function updateHorseShop({ global, stars }: PlayerRecord): void {
  rows(global.horse_shop).forEach((horse, at) => {
    const type = at + 1;
    horse.owned = horseOfType(global, type) !== undefined;
    // The first kind is opened by the clue that finds the ranch.
    if (type > 1 || horse.locked) horse.locked = !global.ranch_walk || stars < horse.stars_needed;
    horse.price = horsePrice(global, type);
  });
}

export const hasFreePlace = ({ horses }: GlobalRecord): boolean => rows(horses).some(({ horse_type }) => horse_type === '');

/** A horse from the shop takes the first free place. Gives the place's number. */
export function moveIn(global: GlobalRecord, type: number, random = Math.random): number {
  const place = rows(global.horses).findIndex(({ horse_type }) => horse_type === '') + 1;
  const horse = row(global.horses, place);
  empty(global, place);
  Object.assign(horse, { horse_id: place, horse_type: type, needCounter: 0 });
  prepareForEvents(global, horse, random);
  if (!global.first_horse) {
    const { duration, rewards } = horse.eventTimeRewards!;
    duration[0] = firstStart.seconds;
    rewards[0] = firstStart.butterflies;
    Object.assign(horse, { progress: firstStart.progress, progress_2: { ...firstStart.needs } });
    Object.assign(global, { first_horse: true, first_horse_gift: true });
  }
  updateOwned(global, type, true);
  return place;
}

/** What a horse needs to take part in events, as its kind does. */
export function prepareForEvents(global: GlobalRecord, horse: HorseRecord, random = Math.random): void {
  const { eventTimer, rewardAmount, goldenReward } = row(global.horse_shop, Number(horse.horse_type)).all_events;
  horse.eventsArray = drawCycle(random);
  horse.eventTimeRewards = { duration: [...eventTimer], rewards: [...rewardAmount], goldenRewards: goldenReward };
}

/** A horse that has won events is worth more. */
export const worthOf = (global: GlobalRecord, { horse_type, second_event }: HorseRecord): number =>
  Math.floor((horsePrice(global, Number(horse_type)) / 3) * (second_event + 1));

/** The first horse stays until the player has had its first gift. */
export const canSell = ({ first_horse_gift }: GlobalRecord): boolean => !first_horse_gift;

/** The horse was sold. */
export function moveOut(global: GlobalRecord, place: number): void {
  updateOwned(global, Number(row(global.horses, place).horse_type), false);
  empty(global, place);
}

function updateOwned(global: GlobalRecord, type: number, isOwned: boolean): void {
  Object.assign(row(global.horse_shop, type), { owned: isOwned, price: horsePrice(global, type) });
}

function empty(global: GlobalRecord, place: number): void {
  Object.assign(row(global.horses, place), {
    horse_id: '',
    horse_type: '',
    progress: 0,
    progress_2: { pr1: 0, pr2: 0, pr3: 0, pr4: 0 },
    events: 0,
    second_event: 0,
    on_event: { time_started: 0, onEvent: false, event_id: 0, stars_finished: 0 },
    eventsRandomize: 0,
    goldenEventCounter: 0,
    stars_counter: 0,
    needCounter: null,
    eventCounter: null,
    updateMainProgress: usualGain,
    changedProgres: { changed: false, lastTimeChanged: null },
    eventsArray: [],
    eventTimeRewards: null,
  } satisfies Partial<HorseRecord>);
  global.requiredItemsInfo[`horse_${place as 1 | 2 | 3 | 4}`] = noFoods();
  global.needsArrayPopUp = global.needsArrayPopUp.filter(({ horseId }) => horseId !== place);
  global.receiveGift = global.receiveGift.filter(({ horseId }) => horseId !== place);
}
