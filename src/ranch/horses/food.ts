import type { GlobalRecord, HorseFoodRecord, HorseRecord, PlayerRecord, RequiredFoodsRecord } from '../../record';
import { foodsOf, isGoldenNext } from '../../record/horses';
import { pick, type Random } from '../../record/random';

const apple = 1;
const carrot = 2;
/** Each of the three foods fills so much; the last one fills the rest. */
const mouthful = 0.35;
/** So many stars away a food is near. */
const fewStars = 3;

/** The next meal is still to be chosen. */
export const noFoods = (): RequiredFoodsRecord => ({
  array: [1, 2, 3].map(() => ({ item: null, given: false })),
  needsChangeArray: true,
});

/** The first horse eats apples, for nothing, until she has been fed once. */
export const isFirstMeal = ({ first_horse_gift, progressUpdated }: GlobalRecord): boolean => first_horse_gift && !progressUpdated;

/** The horse asks for the first carrot of all, which is for nothing as well. */
export function wantsFirstCarrot({ firstTimeUnlockFoodItem: lesson, global }: PlayerRecord, horse: HorseRecord): boolean {
  const [first] = foodsOf(global, horse).array;
  return lesson.unlockItem && !lesson.walkPassed && first.item === carrot && !first.given;
}

const isFirstCarrot = (config: PlayerRecord, horse: HorseRecord, food: number): boolean =>
  food === carrot && wantsFirstCarrot(config, horse);

/** What a horse may ask for. Before its golden event that is also the next new food, when its stars are near. */
function foodsToAskFor({ global, stars }: PlayerRecord, horse: HorseRecord): number[] {
  const { foodItemsConf: foods } = global;
  const open = foods.filter(({ locked }) => !locked).map(({ id }) => id);
  const next = foods.find(({ locked }) => locked);
  const isNear = next && next.starsNeed <= stars + fewStars;
  return isGoldenNext(horse) && isNear ? [...open, next.id] : open;
}

/** The three foods that a horse asks for. It chooses anew for each meal. */
export function wantedFoods(config: PlayerRecord, horse: HorseRecord, random: Random = Math.random): RequiredFoodsRecord['array'] {
  const { firstTimeUnlockFoodItem: lesson, global } = config;
  const foods = foodsOf(global, horse);
  const open = foodsToAskFor(config, horse);
  const canBeHad = foods.array.every(({ item, given }) => given || (item !== null && open.includes(item)));
  if (!foods.needsChangeArray && canBeHad) return foods.array;
  const isLesson = lesson.unlockItem && !lesson.walkPassed && open.includes(carrot);
  const chosen = isFirstMeal(global) ? [apple, apple, apple] : isLesson ? [carrot, apple, apple] : [0, 0, 0].map(() => pick(open, random));
  foods.array = chosen.map((item) => ({ item, given: false }));
  foods.needsChangeArray = false;
  horse.progress_2.pr1 = 0;
  return foods.array;
}

export const isWanted = ({ global }: PlayerRecord, horse: HorseRecord, food: number): boolean =>
  foodsOf(global, horse).array.some(({ item, given }) => item === food && !given);

export const foodPrice = (config: PlayerRecord, horse: HorseRecord, food: number): number =>
  isFirstMeal(config.global) || isFirstCarrot(config, horse, food) ? 0 : config.global.foodItemsConf[food - 1].price;

/** The horse gets one of its foods. Gives how much of its meal it has had by now, from 0 to 1. */
export function eat(config: PlayerRecord, horse: HorseRecord, food: number): number {
  const foods = foodsOf(config.global, horse);
  if (isFirstCarrot(config, horse, food)) config.firstTimeUnlockFoodItem.walkPassed = true;
  foods.array.find(({ item, given }) => item === food && !given)!.given = true;
  const eaten = foods.array.filter(({ given }) => given).length;
  horse.progress_2.pr1 = Math.min(1, eaten * mouthful);
  foods.needsChangeArray = eaten === foods.array.length;
  return horse.progress_2.pr1;
}

/** A food that the player's stars have opened and of which she hasn't heard yet. */
export function nextNewFood(config: PlayerRecord): HorseFoodRecord | undefined {
  const { global, stars } = config;
  const { foodItemsConf: foods, newHorseFoodItemPopUpForShow: last } = global;
  if (last && !last.shown) return last.item;
  const next = foods.find(({ locked }) => locked);
  if (!next || stars < next.starsNeed) return undefined;
  next.locked = false;
  config.firstTimeUnlockFoodItem.unlockItem = true;
  global.newHorseFoodItemPopUpForShow = { shown: false, item: next };
  return next;
}

/** The stars that a locked food still asks for. */
export const starsMissing = (config: PlayerRecord, { locked, starsNeed }: HorseFoodRecord): number =>
  locked ? Math.max(1, starsNeed - config.stars) : 0;
