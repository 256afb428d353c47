/*
 * Shows one card per newly opened food, one after another: closing a card starts the search again,
 * and when no food is left `onEnd` runs, at once if there was none to begin with.
 */
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';
import { showCard } from '../../ui/popUps/showCard';
import { nextNewFood } from '../horses/food';

/** Tells of each food that the player's stars have opened since she was here last, and then goes on. */
export function showNewFoods(game: Game, onEnd: () => void): void {
  const { config, saveGameManager } = game;
  const food = nextNewFood(config);
  if (!food) {
    onEnd();
    return;
  }
  // Recorded and saved before the card opens, so the food counts as shown even if the app is
  // closed while the card is up.
  config.global.newHorseFoodItemPopUpForShow = { shown: true, item: food };
  saveGameManager.saveGame();
  showCard(
    game,
    {
      panel: 'popup_new_item_unlocked',
      backdrop: 'glow_new_item_unlocked',
      speaker: { picture: 'character16_2', x: 850 },
      draw(panel) {
        new Label(food.name, { y: -54, size: 28, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: panel }).fitInto(280);
        new Picture(`horse_food_${food.id}`, { y: 26, anchor: 0.5, parent: panel });
      },
    },
    () => showNewFoods(game, onEnd),
  );
}
