/*
 * Plays a whole scene up to its clue film and checks when a tap may end that film. The second clue
 * is left unfound so that this play can bring it up.
 */
import { expect, test } from 'vitest';
import { lateRecord, openGame } from '../../bench';
import { row } from '../record';

test('a tap too many in the talk leaves the film after it alone; once it says so, one skips it', async () => {
  const record = lateRecord();
  Object.assign(record.global, { selected_chapter: 2, selected_level: 6 });
  const scene = row(row(record.global.chapters, 2).levels, 6);
  scene.progress = 0.9;
  scene.clues[1]!.found = false;
  const player = await openGame({ record, screen: 'level_select' });
  await player.play(() => player.isSearching, 'scene_select_mobilna_btn_play', /^Tap anywhere/);
  await player.search();
  await player.play(() => player.hears.includes('cutscene_chapter2_level6_clue2_tune'), /^Tap anywhere/);

  const skip = 'Tap anywhere to skip';
  // Five taps 400 apart take 2000, well within the 4000 after the film's start in which taps do
  // nothing.
  for (let taps = 0; taps < 5; taps += 1) {
    await player.drag({ x: 569, y: 320 });
    await player.pass(400);
  }
  expect(player.sees('Total')).toBe(false);
  await player.until(() => player.sees(skip));
  await player.drag({ x: 569, y: 320 });
  await player.until(() => player.sees('Total'));
  // The hint belongs to the film's stage, which is destroyed on finishing.
  expect(player.sees(skip)).toBe(false);
});
