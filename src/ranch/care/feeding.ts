/*
 * Sets up the feeding of one horse: the list of foods it asks for, the shelf to take them from
 * and, at the very first meal, a hand that shows the way. Each drop on the horse runs through
 * give, which checks the food, has the herd feed it and then brings figure, list, button and shelf
 * up to date. Its answer tells the shelf whether the food is eaten or flies back. The returned
 * objects are left to the caller.
 */
import type { Container } from 'pixi.js';
import type { Group } from '../../engine/Group';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { showCard } from '../../ui/popUps/showCard';
import { showHand } from '../../ui/showHand';
import { offerStep, stepDone, teach } from '../../ui/walkthrough/steps';
import type { Care } from '../Herd';
import { foodPrice, isFirstMeal, isWanted, starsMissing, wantsFirstCarrot } from '../horses/food';
import type { CareButton } from './CareButton';
import type { HorseFigure } from './HorseFigure';
import { Meal } from './Meal';
import { Shelf } from './Shelf';
import { keeper, tellOfCoins } from './tellOfCoins';

/** The steps in its stable stand below the horse's head. */
export const besideHorse = { angle: 'right', drop: 190 } as const;

interface Feeding {
  horse: HorseRecord;
  figure: HorseFigure;
  /** Tells how much of its meal the horse has had. */
  button: CareButton;
  parent: Group;
  onDone: (care: Care) => void;
}

/** The player feeds a horse from the shelf. Gives all that lies there for it. */
export function beginFeeding(game: Game, { button, figure, horse, onDone, parent }: Feeding): Container[] {
  const { config } = game;
  const foods = config.global.foodItemsConf;
  stepDone(game, 'feed_horse_selection');

  // Uses meal and shelf, which are declared further down. That works because it first runs on a
  // drop, when both are set.
  const give = (food: number): boolean => {
    if (!isWanted(config, horse, food)) {
      const text = "The given food doesn't match with the required food.";
      showCard(game, { title: 'Not Required', text, picture: `horse_food_${food}`, speaker: keeper });
      return false;
    }
    // Read before feeding, which may change the answer.
    const isFirst = isFirstMeal(config.global);
    const care = game.herd.feed(horse, food);
    // Nothing was fed: the player hears about coins, and the false from tellOfCoins sends the food
    // back.
    if (!care) return tellOfCoins(game, 'feed');
    figure.chew();
    meal.refresh();
    // A share of 1 means the meal is complete, and the owner takes over; otherwise the shelf moves
    // on to the next food.
    if (care.share === 1) onDone(care);
    else {
      button.refresh(true);
      // Food ids count from 1 and cards from 0, so food 3 is card 2. This holds only while
      // foodItemsConf lists the foods in the order of their ids.
      shelf.turnTo((meal.next ?? food) - 1, 400);
      if (isFirst) offerStep(game, 'food_progress', button.bar, { ...besideHorse, hideArrow: true });
    }
    return true;
  };

  const meal = new Meal(game, horse, parent);
  const shelf = new Shelf(game, {
    title: 'Feeding',
    horse: figure,
    parent,
    wares: foods.map((food) => ({
      name: food.name,
      picture: `horse_food_${food.id}`,
      price: foodPrice(config, horse, food.id),
      missing: starsMissing(config, food),
    })),
    first: (meal.next ?? 1) - 1,
    onGive: (at) => give(foods[at].id),
  });
  if (isFirstMeal(config.global)) {
    teach(game, 'first_horse_required_items', meal, besideHorse);
    // The hand repeats until wasUsed turns true, which happens at the first food the horse
    // accepts.
    const way = { from: shelf.middle, to: figure.mouth, parent, isOver: () => shelf.wasUsed };
    return [meal, shelf, showHand(game, `horse_food_${meal.next}`, way)];
  }
  if (wantsFirstCarrot(config, horse)) teach(game, 'second_food_item', meal, besideHorse);
  return [meal, shelf];
}
