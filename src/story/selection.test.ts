/*
 * Drives the level selection through one game that all tests share, so the selection, free plays,
 * butterflies and energy are set back before each test. Other changes to the record stay: a test
 * placed after the one that completes the scenes no longer starts with a newcomer's chapters.
 * Results are read from the game's state after simulated presses, drags and passing time.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { newcomer, openGame, type Player } from '../../bench';
import { rows } from '../record';

let player: Player;

beforeAll(async () => {
  player = await openGame({ record: newcomer() });
});

beforeEach(async () => {
  const { config } = player.game;
  Object.assign(config.global, { selected_chapter: 1, selected_level: 1, freePlays: { buyed: false, counter: 0, rewarded: false } });
  config.butterflies = 0;
  await player.visit('level_select');
  // Set after the visit, so that the tests count from exactly 100 whatever opening the screen does
  // to the energy.
  config.energy = 100;
});

const play = 'scene_select_mobilna_btn_play';

const state = () => {
  const { config, input, screens } = player.game;
  return { energy: config.energy, freePlays: config.global.freePlays.counter, screen: screens.key, begins: input.isLocked };
};

test('takes the price of a play once, however often the button is tapped', async () => {
  const place = await player.find(play);
  await player.drag(place);
  await player.drag(place);
  // One play costs 30: 100 - 30 = 70, where a second payment would leave 40.
  expect(state()).toMatchObject({ energy: 70, begins: true });
});

test('takes a free play before energy', async () => {
  Object.assign(player.game.config.global.freePlays, { buyed: true, counter: 1 });
  await player.press(play);
  expect(state()).toMatchObject({ energy: 100, freePlays: 0, begins: true });
});

test('takes nothing from a player who cannot pay', async () => {
  player.game.config.energy = 29;
  await player.press(play);
  expect(state()).toMatchObject({ energy: 29, screen: 'level_select', begins: false });
});

test('scrolls on after a finger, and comes back from beyond its end', async () => {
  const slider = () => (player.game.screen as unknown as { cards: { slider: { x: number } } }).cards.slider;
  const start = slider().x;
  player.touch('pointerdown', { x: 1000, y: 300 });
  for (let x = 950; x >= 300; x -= 50) player.touch('pointermove', { x, y: 300 });
  player.touch('pointerup', { x: 300, y: 300 });
  // The finger has gone 700 to the left, and more than 500 of that must show before any time
  // passes.
  expect(slider().x).toBeLessThan(start - 500);
  // Time for the cards to run on and come back; they rest at 1138 - 40 - 2359 = -1261.
  await player.pass(5000);
  // The last card stands 40 pixels before the edge.
  expect(slider().x).toBeCloseTo(1138 - 40 - 7 * 337, 0);
});

test('leads to the last stars of the story, but not away from a chapter that she has gone back to', async () => {
  const { config } = player.game;
  const scenes = rows(config.global.chapters).flatMap(({ levels }) => rows(levels));
  for (const scene of scenes) Object.assign(scene, { locked: false, completed: true, progress: 1 });
  // The only scene short of full progress, so the visit has to select its chapter.
  scenes[9]!.progress = 0.8;
  await player.visit('level_select');
  expect(config.global.selected_chapter).toBe(2);
  await player.press('scene_select_mobilna_btn_up');
  // Leaves and returns: chapter 2 still lacks progress, yet it must not be selected again.
  for (const screen of ['map_build', 'level_select'] as const) await player.visit(screen);
  expect(config.global.selected_chapter).toBe(1);
});

test('keeps the card of the next chapter when a finger misses its button', async () => {
  const answer = vi.fn();
  player.game.show.nextChapter(1, answer);
  const { x, y } = await player.find('new_chapter_available_play_animation');
  // Misses the button by going 190 to the left, but stays on the panel, which must not count as
  // pressing beside it.
  await player.drag({ x: x - 190, y });
  expect(answer).not.toHaveBeenCalled();
  await player.pass(500);
  await player.drag({ x, y });
  expect(answer).toHaveBeenCalledExactlyOnceWith(true);
});
