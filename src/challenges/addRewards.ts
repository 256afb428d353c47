import type { Container } from 'pixi.js';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { ChallengeRewardRecord } from '../record';
import { Color } from '../ui/enums';

export const sortedRewards = (reward: ChallengeRewardRecord): [string, number][] =>
  Object.entries(reward).sort(([one], [other]) => (one < other ? -1 : 1));

/** Small icons with their amounts, side by side. */
export function addRewards(reward: ChallengeRewardRecord, { x, y }: { x: number; y: number }, parent: Container): void {
  for (const [at, [name, amount]] of sortedRewards(reward).entries()) {
    new Picture(`popup_daily_challenge_icon_${name}`, { x: x + 84 * at, y, anchor: 0.5, parent });
    const place = { x: x + 84 * at + 24, y, anchor: { x: 0, y: 0.5 } };
    new Label(amount, { ...place, size: 24, fill: Color.ORVIA_BROWN, parent });
  }
}
