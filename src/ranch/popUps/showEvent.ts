/*
 * Lays out a card for one event in one of three states. A locked event shows a dimmed picture
 * under a padlock and a hint, and nothing else. Otherwise the card lists the rewards, then either
 * the duration or the word that it is completed, and ends with a progress bar. The rows measure
 * themselves as they are built, because the widths of their texts are known only then.
 */
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';
import { showCard } from '../../ui/popUps/showCard';
import { durationText } from '../../ui/timeTexts';
import type { HorseEvent } from '../horses/events';

/**
 * Width of the full bar; the filling and the percent bubble are both placed from it, so they stay
 * in line.
 */
const barLength = 300;

/** Tells about one event of a horse: what it brings, how long it takes, and how near it is. */
export function showEvent(game: Game, { isGolden, picture, reward, seconds, state, title }: HorseEvent, progress: number): void {
  // The endings add up in this order: a golden event that is locked gives
  // `popUp_event_golden_locked`.
  const panel = `popUp_event${isGolden ? '_golden' : ''}${state === 'locked' ? '_locked' : ''}`;
  showCard(game, {
    panel,
    glow: isGolden ? 'glow_event_golden' : 'glow_event',
    speaker: { picture: 'character16_2', x: 900 },
    title,
    layout: { title: -180, wrap: 420 },
    draw(card) {
      new Picture(picture, { y: -86, anchor: 0.5, width: 220, height: 121, alpha: state === 'locked' ? 0.6 : 1, parent: card });
      const written = { fill: Color.ORVIA_BROWN, anchor: 0.5, parent: card };
      if (state === 'locked') {
        new Picture('event_locker', { y: -86, anchor: 0.5, parent: card });
        new Label('Complete previous to unlock this event', { ...written, y: 38, size: 22 }).fitInto(310);
        return;
      }
      // Butterflies are always listed, even at 0; rubies only when there are some.
      addRow(card, 38, 'Rewards', [
        ['popUp_event_butterfly', String(reward.butterflies)],
        ...(reward.diamonds ? [['popUp_event_rubbies', String(reward.diamonds)] as const] : []),
      ]);
      if (state === 'finished') new Label('Completed', { ...written, y: 98, size: 28 });
      else addRow(card, 98, 'Duration', [['icon_time', durationText(seconds)]]);
      // A finished event fills the bar whatever `progress` says.
      addProgress(card, state === 'finished' ? 1 : progress);
    },
  });
}

/** A word and what it is worth, in pictures. */
function addRow(parent: Group, y: number, title: string, values: readonly (readonly [picture: string, text: string])[]): void {
  const written = { size: 24, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 } };
  const line = new Group({ y, parent });
  let x = new Label(title, { ...written, parent: line }).width + 18;
  for (const [picture, text] of values) {
    const icon = new Picture(picture, { x, anchor: { x: 0, y: 0.5 }, parent: line });
    icon.scale.set(36 / icon.height);
    x += icon.width + 6;
    x += new Label(text, { ...written, x, parent: line }).width + 16;
  }
  // Each value leaves a gap of 16 behind it, and the last one must not count: with `x` at 216 the
  // row is 200 wide and starts at -100, which centres it.
  line.x = -(x - 16) / 2;
}

/**
 * `share` runs from 0 to 1. At 0.25 the filling is 75 wide from -150, so it ends at -75, and the
 * bubble stands there too: 300 * (0.25 - 0.5). At either end of the range the bubble is left out.
 */
function addProgress(parent: Group, share: number): void {
  const y = 158;
  new Picture('event_progress_bg', { y, anchor: 0.5, parent });
  new Picture('event_progress', { x: -barLength / 2, y, anchor: { x: 0, y: 0.5 }, width: barLength * share, parent });
  if (share <= 0 || share >= 1) return;
  const bubble = new Picture('progress_percents_panel', { x: barLength * (share - 0.5), y: y - 26, anchor: 0.5, parent });
  new Label(`${Math.round(100 * share)}%`, { y: -3, size: 15, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: bubble });
}
