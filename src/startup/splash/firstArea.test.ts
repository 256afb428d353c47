/*
 * Checks that `chooseFirstArea` weighs the chosen scene first, then the dog or the first scene
 * played, and last whether the valley was entered. A selected level of 0 leads to the intro even
 * when the other signs say otherwise.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from '../../record';
import { chooseFirstArea } from './firstArea';

it.each([
  ['first_time', 'a new player', {}, false],
  ['first_time', 'one who has never chosen a scene, wherever else she was', { selected_level: 0, dog_found: true }, true],
  ['scene_select', 'one who has played the first scene', {}, true],
  ['scene_select', 'one who has found the dog', { dog_found: true }, false],
  ['map', 'one who knows the valley', { dog_found: true, entered_map_once: true }, true],
])('opens "%s" for %s', (area, _, { entered_map_once = false, ...global }: Record<string, unknown>, hasPlayed) => {
  const record = Object.assign(defaultRecord(), { entered_map_once });
  Object.assign(record.global, { selected_chapter: 1, selected_level: 3, dog_found: false }, global);
  expect(chooseFirstArea(record, hasPlayed)).toBe(area);
  // Each record starts at level 3 or 0; only the way into the intro resets it to 1.
  expect(record.global.selected_level).toBe(area === 'first_time' ? 1 : 3);
});
