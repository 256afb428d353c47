import type { Game } from '../Game';
import { addFreePlays } from '../record/addFreePlays';
import type { Reward, RewardType } from './Reward';

/** What top bars count, by the names of its signals: `updateCoins`, `animateCoins`. */
type Counted = 'Coins' | 'Diamonds' | 'Energy' | 'Butterflies';

interface Goods {
  field:
    | 'coins'
    | 'diamonds'
    | 'energy'
    | 'butterflies'
    | 'maps'
    | 'surprise_boxes'
    | 'mood_points'
    | 'bricks'
    | 'wood'
    | 'tiles'
    | 'cement';
  counted?: Counted;
  /** Where it flies to in the valley's top bar. */
  goal?: string;
}

const goods: Record<Exclude<RewardType, 'Free plays'>, Goods> = {
  Coins: { field: 'coins', counted: 'Coins', goal: 'coins_label' },
  Rubies: { field: 'diamonds', counted: 'Diamonds', goal: 'diamonds_label' },
  Energy: { field: 'energy', counted: 'Energy', goal: 'energy_bar' },
  Butterflies: { field: 'butterflies', counted: 'Butterflies' },
  Maps: { field: 'maps' },
  'Surprise Boxes': { field: 'surprise_boxes' },
  'Mood Points': { field: 'mood_points' },
  Bricks: { field: 'bricks' },
  Wood: { field: 'wood' },
  Tiles: { field: 'tiles' },
  Cement: { field: 'cement' },
};

const mostMood = 100;

/** Gives the player what she has earned: through the top bar where that counts it, else straight into the record. */
export function payReward(game: Game, { type, value }: Reward): void {
  const { config } = game;
  if (type === 'Free plays') {
    addFreePlays(config.global, value);
    game.updateEnergy.dispatch();
  } else {
    const { field, counted, goal } = goods[type];
    const change = counted && game[`update${counted}`];
    if (counted && goal && game.screens.key === 'map_build' && game.animateCoins.isHeard) {
      // The valley's top bar lets all goods fly alike, whichever signal brings them.
      const { game_width, game_height } = game;
      game.animateCoins.dispatch('undefined', counted, value, game_width / 2, game_height / 2, goal, `suprise_boxes_${field}`);
    } else if (change?.isHeard) change.dispatch('increase', value);
    else config[field] += value;
    config.mood_points = Math.min(mostMood, config.mood_points);
  }
  game.saveGameManager.saveGame();
}
