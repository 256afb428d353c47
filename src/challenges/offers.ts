/*
 * Decides which challenges make sense for a player and which have lost their goal. Each offer
 * reads the player's record and answers with a draft, or with undefined to stay out of the draw.
 * The drafts carry what is needed later to recognise the deed, to lead the player to it and to
 * describe it. Once a challenge is in the set, isHopeless looks at the record again with a laxer
 * test: being out of reach for now isn't enough to replace it.
 */
import { type ChallengeMethod, type ChallengeProperties, now, type PlayerRecord, row, rows, type ShopItemRecord } from '../record';
import { haveBushlands } from '../record/bushland';
import { hasGifts } from '../record/friendGifts';
import { playableGames } from '../record/funHouseGames';
import { type CareNeed, careNeeds, horseName, horsesAtHome, isReady, needsToMeet, openNeeds } from '../record/horses';
import { pick, type Random } from '../record/random';
import { hasStarsLeft, lastLevelReached, scenesOf } from '../record/scenesOf';
import { findSpecialBuildingDone, getIsoBuildingVersion } from '../record/specialBuildings';
import { upgradePlan } from '../record/upgradePlan';

/**
 * Laid over the defaults when the set is drawn, so an icon_key, needed or description given here
 * wins over the one from the definition.
 */
type Draft = Partial<ChallengeProperties>;
/** What a kind of challenge asks of this player now; undefined when it asks for nothing that she could do. */
type Offer = (config: PlayerRecord, random: Random) => Draft | undefined;

const pricyTreats = 100;
const deeds: Record<CareNeed, string> = { pr1: 'Feed', pr2: 'Groom', pr3: 'Heal', pr4: 'Pet' };

const capital = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
/**
 * An empty draft still counts as an offer; only undefined withdraws the challenge.
 */
const when = (isDue: boolean, draft: Draft = {}): Draft | undefined => (isDue ? draft : undefined);

/**
 * A method without an entry here is never drawn, even if the table has an active definition for
 * it.
 */
export const offers: { readonly [Method in ChallengeMethod]?: Offer } = {
  Clue(config) {
    const { clues, progress, place } = latestScene(config);
    // With the first clue still missing, progress 0.2 is enough. Once it is found, the other clues
    // count only from 0.75, so 0.5 gives no offer.
    const isNear = (!clues[0]?.found && progress >= 0.17) || (clues.some(({ found }) => !found) && progress >= 0.75);
    return when(isNear, place);
  },
  PlayScene: (config) => latestScene(config).place,
  Star(config) {
    // While there are stars left this is the last unlocked scene below full progress, and without
    // such a scene there is no offer. Otherwise the latest scene serves.
    const scene = hasStarsLeft(config.global) ? openScenes(config).findLast(({ progress }) => progress < 1) : latestScene(config);
    return scene?.place;
  },
  SceneCompleted: (config) => openScenes(config).find(({ progress }) => progress >= 0.8 && progress < 1)?.place,
  HiddenObjects(config, random) {
    // The number goes into both the goal and the text, so the two can't drift apart.
    const needed = pick([5, 8, 12], random);
    return { needed, description: `Find ${needed} hidden objects`, ...latestScene(config).place };
  },
  UnlockScene(config) {
    const { place, progress } = latestScene(config);
    // Needs a scene that is still locked, or finishing this one would have nothing to open.
    return when(progress >= 0.8 && hasLockedScene(config), place);
  },
  UseHint: (config) => latestScene(config).place,
  ClearBushland: (config) => when(config.maps >= config.global.map_locks_cost && haveBushlands(config)),
  BuyBuilding: offerBuilding,
  BuildTiles({ global, stars }, random) {
    const known = rows(global.map_shop_group3).filter(({ stars_needed }) => stars_needed <= stars);
    if (!known.length) return undefined;
    const { id, name } = pick(known, random);
    const icon = { icon_key: `map_shop_group3_item${id}`, icon_scale: 0.7 };
    // The goal isn't set here but comes from the count of the definition, which the 3 in the text
    // has to match.
    return { building_id: id, building_group: 3, ...icon, description: `Place 3 ${name} tiles` };
  },
  UpgradeSpecialBuilding(config) {
    const { global } = config;
    const { name } = findSpecialBuildingDone(global);
    const plan = upgradePlan(config, name);
    const icon = { icon_key: getIsoBuildingVersion(global, name), icon_scale: 0.6 };
    return when(Boolean(global.home_building.built[1]) && plan.canStart, { name, ...icon, description: `Upgrade the ${plan.name}` });
  },
  HorseNeeds(config, random) {
    const { global } = config;
    // One entry for each need of each horse that isn't ready, so a horse with three needs stands
    // in the draw three times.
    const wishes = horsesAtHome(global).flatMap((horse) =>
      isReady(horse) ? [] : needsToMeet(config, horse).map((need) => ({ horse_id: Number(horse.horse_type), need })),
    );
    if (!wishes.length) return undefined;
    const { horse_id, need } = pick(wishes, random);
    // The id counts from 1 while careNeeds counts from 0: the first need gets 1, and isHopeless
    // takes the 1 off again.
    return { horse_id, need_type_id: careNeeds.indexOf(need) + 1, description: `${deeds[need]} your ${horseName(global, horse_id)}` };
  },
  // Strictly more than the limit: exactly 100 coins give no offer.
  DogMoodBar: ({ coins, global, mood_points }) => when(mood_points < global.max_pet_mood && coins > pricyTreats),
  SurpriseBox: ({ surprise_boxes }) => when(surprise_boxes > 0),
  FunHouseGame(config, random) {
    // Depends on the time as well as on the record, so a game offered now may be missing from a
    // later draw.
    const games = config.global.funhouse_builded ? playableGames(config, now()) : [];
    if (!games.length) return undefined;
    const { id, name } = pick(games, random);
    return { game_id: id, icon_key: `popup_daily_challenge_funhouse${id}`, description: `Play ${capital(name)}` };
  },
  SocialVisitFriend: (config) => when(hasGifts(config)),
};

/** Whether an open challenge can't be done any more, now or later. */
export function isHopeless(config: PlayerRecord, { method, horse_id, name, need_type_id }: ChallengeProperties): boolean {
  const { global } = config;
  switch (method) {
    case 'Clue':
    case 'SceneCompleted':
      // As long as a scene is locked there is more to come. After that a single open scene at 0.9
      // keeps the challenge alive, though SceneCompleted and Clue may not offer it at that moment.
      return !hasLockedScene(config) && openScenes(config).every(({ progress }) => progress === 1);
    case 'UnlockScene':
      return !hasLockedScene(config);
    case 'ClearBushland':
      return !haveBushlands(config);
    case 'HorseNeeds':
      // A need that was met comes back with the stars, which may take days.
      return !rows(global.horses).some((horse) => horse.horse_type === horse_id && openNeeds(horse).includes(careNeeds[need_type_id! - 1]));
    case 'UpgradeSpecialBuilding':
      // Any other state leaves the challenge standing, even if the upgrade can't be started just
      // now.
      return name !== undefined && ['done', 'running'].includes(upgradePlan(config, name).state);
    default:
      return false;
  }
}

/**
 * Offers a building that the player can pay for at once and doesn't have yet, from the two groups
 * of the shop that hold buildings.
 */
function offerBuilding({ coins, diamonds, global, stars }: PlayerRecord, random: Random): Draft | undefined {
  if (!global.walkthrough_click_on_btn_build.pass) return undefined;
  const standing = new Set(global.buildings.map(({ item }) => item));
  // A price in diamonds goes before one in coins: an item with 5 diamonds asks for those alone,
  // one with 0 or none for its coins.
  const isNew = (item: ShopItemRecord) =>
    stars >= item.stars_needed && (item.diamonds ? diamonds >= item.diamonds : coins >= item.price) && !standing.has(item.source);
  // The fun house is the first of the large buildings, and for sale only between its invitation and its purchase.
  const largeBuildings = global.map_shop.slice(global.map_shop_fun_house ? 0 : 1);
  // The order matters: the place in this list plus 1 becomes building_group, which is compared
  // with what was built and also picks the tab of the shop.
  const groups = [largeBuildings, rows(global.map_shop_group2)] as const;
  const affordable = groups.flatMap((items, at) => items.filter(isNew).map((item) => ({ item, group: at + 1 })));
  if (!affordable.length) return undefined;
  const { item, group } = pick(affordable, random);
  const icon = { icon_key: item.source, icon_scale: 0.5 };
  return { building_id: item.id, building_group: group, ...icon, description: `Place a ${item.name}` };
}

function latestScene({ global }: PlayerRecord) {
  const { chapter, level } = lastLevelReached(global);
  const { clues, progress } = row(chapter.levels, level);
  // The place is kept apart from the progress because it is spread into drafts as it is.
  return { clues, progress, place: { chapter: chapter.id, level } };
}

/**
 * Keeps the order of scenesOf, on which find and findLast above depend for the scene they choose.
 */
const openScenes = ({ global }: PlayerRecord) =>
  scenesOf(global)
    .filter(({ record }) => !record.locked)
    .map(({ chapter, level, record }) => ({ progress: record.progress, place: { chapter, level } }));

const hasLockedScene = ({ global }: PlayerRecord): boolean => scenesOf(global).some(({ record }) => record.locked);
