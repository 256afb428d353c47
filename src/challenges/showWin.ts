/*
 * Turns a win into a call of the rewards show, which gets the goods, a text and a function that
 * draws the upper part. A task shows its own icon and description; a day or a week shows the bar
 * of days instead. The given onEnd is handed on to the show.
 */
import type { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { resizePicture } from '../ui/resizePic';
import { SegmentBar } from '../ui/SegmentBar';
import { challengeIcon } from './challengeIcon';
import { daysOfWeek, type Win } from './countFacts';

/** Shows what a completed task, day or week has brought. */
export function showWin(game: Game, { kind, reward, challenge, day }: Win, onEnd: () => void): void {
  if (kind === 'challenge' && challenge) {
    const { description, icon_key } = challenge.properties;
    const draw = (panel: Group) => {
      addRibbon('popup_daily_challenge_task', panel);
      const icon = new Picture(challengeIcon(game, icon_key), { y: -96, anchor: 0.5, parent: panel });
      // Sized first, because the mark of completion is placed by the icon's width.
      resizePicture(icon, 150, 112);
      new Picture('popup_daily_challenge_icon_complete', { x: icon.width / 2, y: icon.y - 48, anchor: 0.5, parent: panel });
    };
    game.show.rewards({ look: 'challenge', goods: reward, text: description, draw }, onEnd);
    return;
  }
  const text = kind === 'week' ? 'Weekly Challenge Completed!' : `Day ${day} Completed!`;
  // Set by draw and used by fill, so the show has to draw before it calls onOpen.
  let bar: SegmentBar;
  const draw = (panel: Group) => {
    addRibbon('popup_daily_challenge_daily', panel);
    const days = new Picture('popup_dailu_challenge_days_img', { y: -96, anchor: 0.5, scale: 0.85, parent: panel });
    // In the groove that is drawn below them.
    bar = new SegmentBar(game, { x: -206, y: 63, width: 72, sound: 'popup_daily_challenge_reward_item_sound', parent: days });
  };
  // Day 3 starts with two segments full and fills the third; a week fills all five.
  const fill = () => (kind === 'week' ? bar.fillTo(daysOfWeek, { bursts: 'all' }) : bar.fillTo(day!, { from: day! - 1, bursts: 'last' }));
  game.show.rewards({ look: 'challenge', goods: reward, text, draw, onOpen: fill }, onEnd);
}

const addRibbon = (picture: string, parent: Group) => new Picture(picture, { y: -214, anchor: 0.5, parent });
