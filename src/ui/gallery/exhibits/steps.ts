/*
 * Sample walkthrough steps for the gallery, each tied to a key. Every entry calls `show` while the
 * list is built, which only stores the step's key, target and options in a function. The
 * configuration and the screen are looked up later, when that function gets the game.
 */
import type { PointData } from 'pixi.js';
import type { Game } from '../../../Game';
import type { WalkthroughKey } from '../../../record/types';
import type { StepOptions } from '../../walkthrough/StepOptions';
import type { Exhibit } from '../Exhibit';

const show = (key: WalkthroughKey, target: PointData, options?: StepOptions) => (game: Game) => {
  const step = game.config.global[key];
  // `step` is the configuration's own object, not a copy, so this reset stays after the exhibit is
  // gone.
  step.pass = false;
  // Without a current screen or a `walkthrough` component nothing happens. The name goes without
  // its prefix: `walkthrough_speed_up` becomes `speed_up`.
  game.screen?.getComponent('walkthrough')?.show(target, step, key.slice('walkthrough_'.length), options);
};

/**
 * One object shared by four entries, so whoever receives it must not change it.
 */
const middle = { x: 512, y: 288 };

export const steps: readonly Exhibit[] = [
  { key: 'k', name: 'step, bubble on the right', show: show('walkthrough_messagebox_icon', { x: 93, y: 396 }) },
  {
    key: 'l',
    name: 'step, on the left, mirrored',
    show: show('walkthrough_collection_icon', { x: 900, y: 300 }, { angle: 'left', flip: true }),
  },
  {
    key: 'm',
    name: 'step above, dark, with cancel',
    show: show('walkthrough_speed_up', { x: 512, y: 450 }, { angle: 'up', darkLayer: true, cancelButton: true }),
  },
  { key: 'n', name: 'step below', show: show('walkthrough_food_progress', { x: 300, y: 100 }, { angle: 'down' }) },
  { key: 'o', name: 'step with a character', show: show('walkthrough_first_spin_the_wheel', middle, { angle: 'hide', hideArrow: true }) },
  { key: 'p', name: 'step about a mini-game', show: show('walkthrough_first_time_match3', middle, { angle: 'hide', hideArrow: true }) },
  { key: 'q', name: 'step, how to zoom', show: show('walkthrough_zoom_map', middle, { angle: 'hide' }) },
  { key: 'r', name: 'step, arrow only', show: show('walkthrough_first_item', middle, { hideTextBg: true }) },
  { key: 's', name: 'step about the first stamp', show: show('walkthrough_postage_stamp_1', { x: 290, y: 211 }) },
];
