import { type GlobalRecord, type HorseEventRecord, type HorseRecord, now, type PlayerRecord, row, rows } from '../../record';
import type { Goods } from '../../record/goods';
import { golden, hasGift, horseAway, isReady } from '../../record/horses';
import type { Random } from '../../record/random';
import { noFoods } from './food';

/** So long a ready horse waits for its event; then it needs some more care. */
const readySeconds = 3600;
const restedProgress = 0.8;
/** What the first horse's first event is like for those that come after the first gift. */
const usualFirst = { seconds: 900, butterflies: 17 } as const;
/** By so much each new cycle is longer and better than the last. */
const growth = { seconds: 900, goldenSeconds: 1800, butterflies: 5 } as const;

/** One event of a horse's cycle, as players see it. */
export interface HorseEvent {
  title: string;
  picture: string;
  isGolden: boolean;
  seconds: number;
  reward: Goods;
  state: 'finished' | 'next' | 'locked';
}

export const eventsOf = (global: GlobalRecord, horse: HorseRecord): HorseEvent[] =>
  horse.eventsArray.map((event, at) => {
    const isGolden = at === golden;
    const kind = isGolden ? 'golden' : 'normal';
    const state = at < horse.events ? 'finished' : at === horse.events ? 'next' : 'locked';
    return {
      title: row(global[`horse_${kind}_events`], event.id).names[event.name - 1],
      picture: `${kind}_event_thumb_${event.id}_${event.name}`,
      isGolden,
      seconds: horse.eventTimeRewards?.duration[at] ?? 0,
      reward: rewardAt(horse, at),
      state,
    };
  });

function rewardAt({ eventTimeRewards, goldenEventCounter }: HorseRecord, at: number): Goods {
  if (!eventTimeRewards) return {};
  const { rewards, goldenRewards } = eventTimeRewards;
  const butterflies = rewards[at] ?? 0;
  return at === golden ? { butterflies, diamonds: goldenRewards + goldenEventCounter } : { butterflies };
}

/** Four events of different kinds; none stands where it stood in the cycle before. */
export function drawCycle(random: Random, before: readonly HorseEventRecord[] = []): HorseEventRecord[] {
  const cycle: HorseEventRecord[] = [];
  while (cycle.length <= golden) {
    const drawn = { id: 1 + Math.floor(5 * random()), name: 1 + Math.floor(3 * random()) };
    const same = cycle.find(({ id }) => id === drawn.id);
    if (same) same.name = drawn.name;
    else if (before[cycle.length]?.id !== drawn.id) cycle.push(drawn);
  }
  return cycle;
}

/** After a golden event the horse takes part in new ones. */
export function renewCycle(horse: HorseRecord, random: Random = Math.random): void {
  const { eventTimeRewards, goldenEventCounter } = horse;
  if (horse.eventsRandomize >= goldenEventCounter || !eventTimeRewards) return;
  horse.eventsRandomize += 1;
  horse.eventsArray = drawCycle(random, horse.eventsArray);
  const { duration, rewards } = eventTimeRewards;
  eventTimeRewards.duration = duration.map(
    (seconds, at) => seconds + growth.seconds + (at === golden ? growth.goldenSeconds * goldenEventCounter : 0),
  );
  eventTimeRewards.rewards = rewards.map((butterflies) => butterflies + growth.butterflies);
}

/** A horse that could leave now waits for an hour. */
export function beginReadyHour(global: GlobalRecord, horse: HorseRecord): void {
  if (isReady(horse) && !horseAway(global)) horse.eventCounter ??= now();
}

/** What is left of it, in seconds; undefined while it doesn't run. The first horse has all the time in the world. */
export function readyTimeLeft({ first_horse_gift }: GlobalRecord, horse: HorseRecord): number | undefined {
  if (horse.eventCounter === null || !isReady(horse) || first_horse_gift) return undefined;
  return Math.min(readySeconds, readySeconds - (now() - horse.eventCounter));
}

/** The horse leaves for the next event of its cycle. */
export function startEvent(global: GlobalRecord, horse: HorseRecord): void {
  const event = horse.eventsArray[horse.events];
  const seconds = horse.eventTimeRewards?.duration[horse.events] ?? 0;
  for (const other of rows(global.horses)) other.eventCounter = null;
  horse.events += 1;
  horse.second_event += 1;
  Object.assign(horse.on_event, { onEvent: true, time_started: now(), event_id: event.id });
  global.eventTimer = { start: now(), text_time: seconds, fullTime: seconds, second: 0, id: Number(horse.horse_id) };
}

/** The event that the horse is away for. */
export const runningEvent = (global: GlobalRecord, horse: HorseRecord): HorseEvent => eventsOf(global, horse)[horse.events - 1];

export const eventTimeLeft = ({ eventTimer: { fullTime, second } }: GlobalRecord): number => Math.max(0, fullTime - second);

/** Time goes by for all horses. Gives the one that has come back with its gift. */
export function passTime({ global, stars }: PlayerRecord, seconds: number): HorseRecord | undefined {
  const away = horseAway(global);
  if (away) {
    global.eventTimer.second += seconds;
    if (eventTimeLeft(global) > 0) return undefined;
    endEvent(global, away, stars);
    return away;
  }
  for (const horse of rows(global.horses)) {
    // A clock that was set back doesn't keep it ready for longer.
    if (horse.eventCounter !== null) horse.eventCounter = Math.min(horse.eventCounter, now());
    if ((readyTimeLeft(global, horse) ?? 1) <= 0) Object.assign(horse, { progress: restedProgress, eventCounter: null });
  }
  return undefined;
}

export function endEvent(global: GlobalRecord, horse: HorseRecord, stars: number): void {
  if (!hasGift(global, horse)) global.receiveGift.push({ receiveGift: false, horseId: Number(horse.horse_id) });
  horse.on_event = { onEvent: false, time_started: 0, event_id: 0, stars_finished: stars };
  horse.progress = 0;
  Object.assign(global.eventTimer, { text_time: 0, fullTime: 0, second: 0 });
}

/** What the horse has brought. */
export const giftOf = (horse: HorseRecord): Goods => rewardAt(horse, horse.events - 1);

/** The player has taken it. The horse rests until she has won some stars. */
export function takeGift({ global, stars }: PlayerRecord, horse: HorseRecord): void {
  global.receiveGift = global.receiveGift.filter(({ horseId }) => horseId !== horse.horse_id);
  if (horse.events > golden) {
    horse.events = 0;
    horse.goldenEventCounter += 1;
  }
  if (global.first_horse_gift) {
    global.first_horse_gift = false;
    horse.eventTimeRewards!.duration[0] = usualFirst.seconds;
    horse.eventTimeRewards!.rewards[0] = usualFirst.butterflies;
  }
  horse.stars_counter = stars + row(global.horse_shop, Number(horse.horse_type)).needs_stars;
  horse.progress_2 = { pr1: 1, pr2: 1, pr3: 1, pr4: 1 };
  global.requiredItemsInfo[`horse_${Number(horse.horse_id) as 1 | 2 | 3 | 4}`] = noFoods();
}
