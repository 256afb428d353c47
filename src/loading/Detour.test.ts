import { expect, test, vi } from 'vitest';
import { errorsIn, lateRecord, line, openGame } from '../../bench';

test('a scene whose files have vanished gives the energy back, and opens when they are there again', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'level_select' });
  /** She pays for the second scene, and the curtain closes. */
  const play = () => {
    const { config, screens } = player.game;
    config.energy = 370; // so much doesn't grow with time
    Object.assign(config.global, { selected_chapter: 1, selected_level: 2, selected_scene_to_play: 'chapter1_level2', paidPlay: 'energy' });
    screens.start('chapter1_level1');
  };
  line.fault = (path) => (/^\/(packages\/parts|assets\/chapter1)\//.test(path) ? 404 : undefined);
  const warn = vi.spyOn(console, 'warn').mockReturnValue(); // of each missing file
  const errors = await errorsIn(async () => {
    play();
    await player.reach('detour');
  });
  warn.mockRestore();
  expect(errors).toEqual([expect.stringContaining('The painting of chapter1_level2 lacks')]);
  await player.arrive();
  expect(player.game.config.energy).toBe(400);
  line.fault = () => undefined;
  await player.press('pop_up_notification_popup');
  await player.reach('level_select');
  await player.arrive();
  play();
  await player.reach('chapter1_level1');
  await player.arrive();
});
