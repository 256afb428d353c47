import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { Showcase, type Thing } from '../ui/popUps/Showcase';
import { type Reward, rewardPicture, rewardText } from './Reward';

export interface RewardCard {
  reward?: Reward;
  /** Things that are no plain reward, or several of them. */
  things?: readonly Thing[];
  title?: string;
  /** What stands in large letters over the picture. */
  text?: string;
  /** There will be another reward tomorrow. */
  comesBack?: boolean;
}

export interface RewardAnswers {
  onClaim: () => void;
  /** Shows an advert that doubles it; offered only while there is one. */
  onDouble?: () => void;
}

/** Shows a reward that the player already has. */
export function showReward(
  game: Game,
  { reward, things, title = "Congratulations! You've got", text, comesBack }: RewardCard,
  { onClaim, onDouble }: RewardAnswers,
): void {
  const { game_width, game_height, shell, sounds } = game;
  sounds.play('show_surprise_audio');

  const shown = things ?? (reward ? [{ name: text ?? rewardText(reward), picture: rewardPicture(reward) }] : []);
  const card = new Showcase(game, { title, things: shown, onShown: () => enable(true) });
  const button = (picture: string, x: number, answer: () => void) =>
    addButton(game, picture, { x: game_width / 2 + x, y: game_height - 88, parent: card, onPress: () => close(answer) });
  const buttons =
    onDouble && shell.adverts?.isLoaded()
      ? [button('btn_claim_reward', -157, onClaim), button('btn_double_reward', 157, onDouble)]
      : [button('btn_claim_reward', 0, onClaim)];
  const enable = (isEnabled: boolean) => {
    for (const each of buttons) pressable(each).enabled = isEnabled;
  };
  enable(false);
  if (comesBack) {
    const below = { x: game_width / 2, y: game_height - 26, size: 22, fill: '#afd20d', anchor: 0.5, parent: card };
    new Label('Come back tomorrow for a new reward!', below);
  }

  const close = (answer: () => void) => {
    card.destroy();
    answer();
  };
}
