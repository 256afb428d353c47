import { rewardText } from '../../economy/Reward';
import type { Game } from '../../Game';
import type { WonGoods } from './drawReward';

/** Shows what a won game has brought. An advert brings it once more. */
export function showReward(game: Game, { type, amount }: WonGoods, title: string | undefined, onEnd: () => void): void {
  const reward = { name: type, value: amount };
  const onDouble = () => void game.show.advert(reward).then(onEnd);
  const words = title ? { title, text: `You've got ${rewardText(reward)}` } : {};
  game.show.reward({ reward, ...words }, { onClaim: onEnd, onDouble });
}
