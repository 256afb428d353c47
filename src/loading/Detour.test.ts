/*
 * Plays through failed journeys to a scene that was already paid for. One failure ends on the
 * detour screen, the other in the loading screen's message about the connection; both must refund
 * the player and leave the scene reachable later. Faults are set on the simulated line, and each
 * test lifts them before the scene is tried again.
 */
import { expect, test, vi } from 'vitest';
import { errorsIn, lateRecord, line, openGame, type Player, setOnline } from '../../bench';

const message = 'pop_up_notification_popup';

/** She pays for the second scene, and the curtain closes. */
function play({ game }: Player): void {
  const { config, screens } = game;
  config.energy = 370; // so much doesn't grow with time
  // `paidPlay` marks the play as paid, which is what lets the refund bring 370 back to 400.
  Object.assign(config.global, { selected_chapter: 1, selected_level: 2, selected_scene_to_play: 'chapter1_level2', paidPlay: 'energy' });
  screens.start('chapter1_level1');
}

test('a scene whose files have vanished gives the energy back, and opens when they are there again', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'level_select' });
  line.fault = (path) => (/^\/(packages\/parts|assets\/chapter1)\//.test(path) ? 404 : undefined);
  const warn = vi.spyOn(console, 'warn').mockReturnValue(); // of each missing file
  const errors = await errorsIn(async () => {
    play(player);
    await player.reach('detour');
  });
  warn.mockRestore();
  expect(errors).toEqual([expect.stringContaining('The painting of chapter1_level2 lacks')]);
  await player.arrive();
  expect(player.game.config.energy).toBe(400);
  line.fault = () => undefined;
  // Closing the message sends her on from the detour; the failed goal wasn't the level selection,
  // so she lands there.
  await player.press(message);
  await player.reach('level_select');
  await player.arrive();
  play(player);
  await player.reach('chapter1_level1');
  await player.arrive();
});

test.each(['breaks', 'goes silent'])(
  'a player whose line %s on her way to a scene can turn back, and has her energy again',
  async (fault) => {
    // She starts in the valley because turning back works only once the files of the map are
    // loaded.
    const player = await openGame({ record: lateRecord(), screen: 'map_build' });
    line.asked = [];
    if (fault === 'breaks') setOnline(false);
    else line.fault = () => 'silence';
    play(player);
    await player.press(message);
    await player.reach('map_build');
    await player.arrive();
    expect(player.game.config.energy).toBe(400);
    // What doesn't come for the scene holds up no other way.
    setOnline(true);
    // The paths asked for since the list was emptied stay silent during the next visit, which has
    // to succeed without them.
    const stuck = new Set(line.asked.map(({ path }) => path));
    line.fault = (path) => (stuck.has(path) ? 'silence' : undefined);
    await player.visit('funhouse');
    line.fault = () => undefined;
    play(player);
    await player.reach('chapter1_level1');
    await player.arrive();
  },
);
