import type { Game } from '../Game';
import { row } from '../record';
import { ask } from '../ui/popUps/ask';
import { tell } from '../ui/popUps/tell';
import { landing } from '../ui/topBar/flyGoods';
import { teach } from '../ui/walkthrough/steps';
import { isFirstMeal } from './horses/food';
import { horsePrice } from './horses/places';
import { showReminder } from './popUps/showReminder';
import { doors, leaveRanch } from './ranchBar';
import type { Visit } from './Visit';

/** Where the player is in the story of her first horse. Each chapter of it can be left at any time and goes on at the next visit. */
export function storyPart({ config }: Pick<Game, 'config'>): 'reminder' | 'shop' | 'meeting' | 'meal' | 'over' {
  const { first_horse, first_horse_gift, open_horse_selection, ranch_walk } = config.global;
  if (!ranch_walk) return 'reminder';
  if (!first_horse) return 'shop';
  if (!open_horse_selection) return 'meeting';
  return first_horse_gift ? 'meal' : 'over';
}

/** False when nothing new is to be told. */
export function goOnWithStory(ranch: Visit): boolean {
  const { game } = ranch;
  const { global } = game.config;
  const part = storyPart(game);
  if (part === 'reminder') showReminder(game, () => global.ranch_sketch_found && meetKeeper(ranch));
  else if (part === 'meeting') meetHorse(ranch);
  else return false;
  return true;
}

/** Shows what the story waits for. False when that is nothing that could be pointed at. */
export function remindOfStory(ranch: Visit): boolean {
  const part = storyPart(ranch.game);
  if (part === 'shop') pointAtShop(ranch);
  else if (part === 'meal' && isFirstMeal(ranch.game.config.global)) pointAtHorse(ranch);
  else return false;
  return true;
}

/** The clue has led here: the ranch opens, and a first horse could move in. */
function meetKeeper(ranch: Visit): void {
  const { game } = ranch;
  const { config, saveGameManager, show } = game;
  const { global } = config;
  show.conversation('conversation_map_ranch_intro', () => {
    Object.assign(global, { ranch_walk: true, ranch_sketch_found: false, runch_is_open: true });
    saveGameManager.saveGame();
    const goOn = () => (config.coins >= horsePrice(global, 1) ? pointAtShop(ranch) : lackMoney(game));
    ask(game, 'Continue to buy the horse?', goOn, () => {
      global.exit_ranch_walk = true;
      leaveRanch(game);
    });
  });
}

function lackMoney(game: Game): void {
  const text =
    "Sorry, you don't have enough money to buy a horse now.\nYou can wait some time or you can sell some building to earn money.";
  tell(game, text, () => leaveRanch(game));
}

function pointAtShop({ bar, game }: Visit): void {
  const button = bar.button(doors.shop);
  if (button) teach(game, 'buy_horses', button, { angle: 'left' });
}

/** The first horse is there, and hungry. */
export function meetHorse(ranch: Visit): void {
  const { game } = ranch;
  game.show.conversation('conversation_map_ranch_buy_horse', () => {
    game.config.global.open_horse_selection = true;
    game.saveGameManager.saveGame();
    pointAtHorse(ranch);
  });
}

function pointAtHorse({ game, yard }: Visit): void {
  const view = yard.viewOf(row(game.config.global.horses, 1));
  if (view) teach(game, 'open_horse_selection', view, { angle: 'right' });
}

/** The first gift is taken: when it has landed, the keeper has a word for it. */
export function praiseHorse({ attention, clock, show }: Game): void {
  const praise = () => show.conversation('conversation_map_ranch_horse_done', () => {});
  clock.after(landing, () => attention.ask(praise));
}
