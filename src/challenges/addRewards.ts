/*
 * Lays out a reward as one row of icons with amounts, ordered by the names of the kinds, so the
 * order in which a record was filled doesn't show.
 */
import type { Container } from 'pixi.js';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { ChallengeRewardRecord } from '../record';
import { Color } from '../ui/enums';

export const sortedRewards = (reward: ChallengeRewardRecord): [string, number][] =>
  Object.entries(reward).sort(([one], [other]) => (one < other ? -1 : 1));

/** Small icons with their amounts, side by side. */
export function addRewards(reward: ChallengeRewardRecord, place: { x: number; y: number }, parent: Container): Group {
  const row = new Group({ ...place, parent });
  let x = 0;
  for (const [name, amount] of sortedRewards(reward)) {
    new Picture(`popup_daily_challenge_icon_${name}`, { x, anchor: 0.5, parent: row });
    const { width } = new Label(amount, { x: x + 24, size: 24, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent: row });
    // A step is at least 84; a label 50 wide makes it 112, so the next icon keeps clear of the
    // text.
    x += Math.max(84, width + 62);
  }
  return row;
}
