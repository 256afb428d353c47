import { placedBuildings } from '../buildings/placed';
import { type GlobalRecord, type HookRecord, type HorseRecord, type PlayerRecord, rows, type UpgradeName } from '../record';
import { haveBushlands } from '../record/bushland';
import { canPlay } from '../record/canPlay';
import { hasChallenges } from '../record/dailyChallenges';
import { type CareNeed, hasGift, horseAway, horseName, horsesAtHome, isReady, needsToMeet } from '../record/horses';
import { pick } from '../record/random';
import { hasStarsLeft } from '../record/scenesOf';
import { findSpecialBuildingDone } from '../record/specialBuildings';
import { isOnRanch } from '../record/UpgradeSite';
import { upgradePlan } from '../record/upgradePlan';
import { nextScene } from './nextScene';

/** What an arrow can point at. */
export type ArrowGoal =
  'scenes' | 'energy' | 'coins' | 'buildingShop' | 'surpriseBox' | 'album' | 'dogShop' | 'mail' | 'challenges' | 'ranch';

/** A card of the table in `hintCards.ts`, by the number under which the record counts how often it was waved away. */
export interface CardHint {
  card: number;
  text?: string;
  /** Whose picture it shows: the type of a horse. */
  horse?: number;
  /** The place of that horse on the ranch. */
  slot?: number;
  /** The special building that can grow. */
  building?: UpgradeName;
}

/** The special building can grow. */
interface UpgradeHint {
  upgrade: UpgradeName;
}

export type Hint = { arrow: ArrowGoal } | { horse: number; hasGift: boolean } | UpgradeHint | CardHint;

/** The urgent come first, in their order. Of the others one of the first group that has any is drawn. */
type Rank = 'urgent' | 1 | 2 | 3;
type Candidate = [rank: Rank, hint: Hint];

const priceOfTreats = 100;
const sadMood = 20;
/** Waved away so often, a card doesn't come back. */
const lastRefusal = 2;
/** Up to this number a card comes back when the story has gone on. */
const lastSmallCard = 0.3;

const upgradeCards = { home: 1, stable: 2, hippodrome: 2.1, lakeDock: 3, airport: 3.1 } as const;

const needTexts: Record<CareNeed, string> = {
  pr1: " seems to be hungry, let's feed him.",
  pr2: "'s fur needs grooming.",
  pr3: ' seems to have a cold, come in time to heal it.',
  pr4: ' seems to be sad, if you want to pay him little attention.',
};

/** Whether the player could be shown this now; what remains is chosen from the others. */
type Welcome = (hint: Hint) => boolean;
const always: Welcome = () => true;

/** The one thing worth doing that a player on the valley who rests is pointed at. */
export function valleyHint(config: PlayerRecord, random = Math.random, isWelcome = always): Hint {
  const { global } = config;
  const knowsRanch = global.selected_chapter > 1;
  const horses = knowsRanch ? horsesAtHome(global) : [];
  const hints: Candidate[] = [
    ...storyHints(config),
    // The story has just told of it.
    ...when(global.ranch_sketch_found, ['urgent', { arrow: 'ranch' }]),
    ...when(config.surprise_boxes >= 1, [2, { arrow: 'surpriseBox' }]),
    ...when(config.maps >= global.map_locks_cost && haveBushlands(config), [3, { card: 0.3 }]),
    ...when(global.collection_seen.length > 0, [2, { arrow: 'album' }]),
    ...when(config.mood_points < sadMood && global.dog_found && config.coins >= priceOfTreats, [3, { arrow: 'dogShop' }]),
    ...when(
      global.activeMessages.some(({ read }) => !read),
      [2, { arrow: 'mail' }],
    ),
    ...(knowsRanch && hasRanchReward(global) ? told(config, 'urgent', { card: 2.4 }, { arrow: 'ranch' }) : []),
    ...(horses.some((horse) => wishes(config, horse).length > 0)
      ? told(config, 1, careCard(config, horses, random), { arrow: 'ranch' })
      : []),
    ...upgradeHints(config),
    ...(horseAway(global) ? [] : horses.filter(isReady).flatMap((horse) => told(config, 1, eventCard(global, horse), { arrow: 'ranch' }))),
  ];
  return choose(hints, config, random, isWelcome) ?? { arrow: pastime(config) };
}

/** There is always something to win, also while the player waits for a building and its butterflies. */
function pastime(config: PlayerRecord): ArrowGoal {
  if (!canPlay(config)) return 'energy';
  return hasChallenges(config) ? 'challenges' : 'scenes';
}

/** The same on the ranch. Nothing there is worth more than the way back to the valley. */
export function ranchHint(config: PlayerRecord, random = Math.random, isWelcome = always): Hint | 'valley' {
  const { global } = config;
  if (!global.walkthrough_open_horse_selection.pass) return 'valley';
  const { name } = findSpecialBuildingDone(global);
  const upgrade = isOnRanch(name) ? upgradeHints(config) : [];
  const horses = horsesAtHome(global);
  const gifts = rows(global.horses).filter((horse) => hasGift(global, horse));
  const candidates: Candidate[] = [
    ...upgrade,
    ...horses.filter((horse) => wishes(config, horse).length > 0).map((horse): Candidate => [3, { horse: slotOf(horse), hasGift: false }]),
    ...(horseAway(global) ? [] : horses.filter(isReady).map((horse): Candidate => [1, { horse: slotOf(horse), hasGift: false }])),
    ...gifts.map((horse): Candidate => [1, { horse: slotOf(horse), hasGift: true }]),
  ];
  return choose(candidates, config, random, isWelcome) ?? 'valley';
}

/** What the record keeps of a card that is shown, and then maybe waved away. */
export function noteCard(config: PlayerRecord, card: number, isRefused: boolean): void {
  const record = cardRecord(config.global, card);
  if (!record) return;
  record.shownOnLevel = standing(config);
  if (isRefused) record.canceled += 1;
}

/** Butterflies come with buildings: so many coins take the player to the next ones. */
const cheapestBuilding = ({ global, stars }: PlayerRecord): number =>
  Math.min(...rows(global.map_shop_group2).flatMap(({ price, stars_needed }) => (stars_needed > stars ? [] : [price])));

/** The way to the next scene: play, build for butterflies, or get what that takes. */
function storyHints(config: PlayerRecord): Candidate[] {
  const { butterflies, coins, global } = config;
  const enoughCoins = cheapestBuilding(config);
  const { isUnfinished, butterflies: price } = nextScene(config);
  const lacksButterflies = price !== undefined && butterflies < price;
  const hints: Candidate[] = [];
  if (canPlay(config) && (isUnfinished || (price !== undefined && !lacksButterflies))) hints.push([1, { arrow: 'scenes' }]);
  else if (!canPlay(config) && price === undefined) hints.push(...told(config, 2, { card: 0.1 }, { arrow: 'energy' }));
  if (lacksButterflies && coins >= enoughCoins && !isBuilding(global)) hints.push([1, { arrow: 'buildingShop' }]);
  else if (coins < enoughCoins) hints.push(...told(config, 2, { card: 0.2 }, { arrow: 'coins' }));
  return hints;
}

/** A card tells her once; until she has got further, the place itself is enough. */
function told(config: PlayerRecord, rank: Rank, card: CardHint, place: Hint): Candidate[] {
  const isNew = cardRecord(config.global, card.card)?.shownOnLevel !== standing(config);
  return [...when(isNew, [rank, card]), [rank === 'urgent' ? rank : 3, place]];
}

function upgradeHints(config: PlayerRecord): Candidate[] {
  const { name } = findSpecialBuildingDone(config.global);
  const plan = upgradePlan(config, name);
  if (!plan.canStart || !config.global.walkthrough_first_home_upgrade.pass) return [];
  const card = { card: upgradeCards[name], text: `The ${plan.name} is ready to build.`, building: name };
  return told(config, 'urgent', card, { upgrade: name });
}

function choose(candidates: readonly Candidate[], config: PlayerRecord, random: () => number, isWelcome: Welcome): Hint | undefined {
  const offered = candidates.filter(([, hint]) => isWelcome(hint) && !('card' in hint && !isOffered(config, hint.card)));
  const of = (rank: Rank) => offered.filter(([other]) => other === rank).map(([, hint]) => hint);
  const [urgent] = of('urgent');
  if (urgent) return urgent;
  const group = ([1, 2, 3] as const).map(of).find(({ length }) => length > 0) ?? [];
  return group[Math.floor(random() * group.length)];
}

/** How far she is: by the next scene or, when the story is through, by her stars. */
const standing = (config: PlayerRecord): number => (hasStarsLeft(config.global) ? nextScene(config).level : config.stars);

function isOffered(config: PlayerRecord, card: number): boolean {
  const record = cardRecord(config.global, card);
  if (!record?.canceled) return true;
  if (card > lastSmallCard) return record.canceled < lastRefusal;
  if (record.shownOnLevel === standing(config)) return false;
  Object.assign(record, { canceled: 0, shownOnLevel: null });
  return true;
}

const cardRecord = ({ hookArray }: GlobalRecord, card: number): HookRecord | undefined => hookArray.find(({ id }) => id === card);

const when = (isDue: boolean, candidate: Candidate): Candidate[] => (isDue ? [candidate] : []);

const isBuilding = (global: GlobalRecord): boolean => placedBuildings(global).some(({ status }) => status === 'in_construction');

const hasRanchReward = ({ receiveGift, butterflies_in_ranch: { stable, hippodrome } }: GlobalRecord): boolean =>
  receiveGift.length > 0 || stable || hippodrome;

const slotOf = ({ horse_id }: HorseRecord): number => Number(horse_id);

/** What a horse wants before it is ready for its next event. */
const wishes = (config: PlayerRecord, horse: HorseRecord): CareNeed[] => (isReady(horse) ? [] : needsToMeet(config, horse));

function careCard(config: PlayerRecord, horses: readonly HorseRecord[], random: () => number): CardHint {
  const needs = horses.flatMap((horse) => wishes(config, horse).map((need) => ({ horse, need })));
  const { horse, need } = pick(needs, random);
  return { card: 2.3, text: horseName(config.global, Number(horse.horse_type)) + needTexts[need], horse: Number(horse.horse_type) };
}

const eventCard = (global: GlobalRecord, horse: HorseRecord): CardHint => ({
  card: 2.5,
  text: `${horseName(global, Number(horse.horse_type))} is ready to go on event.`,
  horse: Number(horse.horse_type),
  slot: slotOf(horse),
});
