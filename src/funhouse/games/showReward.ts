import { type Reward, rewardText } from '../../economy/Reward';
import type { Game } from '../../Game';
import type { DrawnReward } from './drawReward';

const looks: Record<DrawnReward['type'], Omit<Reward, 'value'>> = {
  coins: { type: 'Coins', icon: 'popup_buy_coins' },
  diamonds: { type: 'Rubies', icon: 'popup_buy_diamonds' },
  energy: { type: 'Energy', icon: 'popup_buy_energy' },
  maps: { type: 'Maps', icon: 'suprise_boxes_map' },
  mood_points: { type: 'Mood Points', icon: 'popup_buy_mood_points' },
  surprise_boxes: { type: 'Surprise Boxes', icon: 'popup_new_surprise_box_box' },
};

/** Shows what a won game has brought. An advert brings it once more. */
export function showReward(game: Game, { type, amount }: DrawnReward, title: string | undefined, onEnd: () => void): void {
  const reward = { ...looks[type], value: amount };
  const onDouble = () => void game.show.advert(reward).then(onEnd);
  const words = title ? { title, text: `You've got ${rewardText(reward)}` } : {};
  game.show.reward({ reward, ...words }, { onClaim: onEnd, onDouble });
}
