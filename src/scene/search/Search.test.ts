/*
 * Plays whole scenes through a simulated player and checks what the game shows and counts. enter
 * opens the game on a late record, play starts a fresh play with a chosen draw, names reads the
 * word bar, and lookFor and find turn a name into a tap on a visible pixel. The tests of the yard
 * share one player, so what one leaves in the record is still there for the next, and each of them
 * starts with a play of its own.
 */
import type { PointData } from 'pixi.js';
import sharp from 'sharp';
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { lateRecord, openGame, type Player } from '../../../bench';
import { row } from '../../record';
import type { LayoutTable } from '../SceneLayout';

/** How a play of the scene is to begin. */
interface PlayOptions {
  /** Which of the two clues were found before. */
  clues?: readonly [boolean, boolean];
  /** The list leaves out so many of the first objects. */
  from?: number;
}

/**
 * Works only while the scene is on the screen; anywhere else the component is missing and the
 * first use throws.
 */
const scene = ({ game }: Player) => game.screen!.getComponent('hog_sets')!;

/** Somebody who comes back to a scene that she has nearly finished. */
async function enter(chapter: number, level: number, hasTouch: boolean): Promise<Player> {
  const record = lateRecord();
  const selection = { selected_chapter: chapter, selected_level: level, selected_scene_to_play: `chapter${chapter}_level${level}` };
  Object.assign(record.global, selection);
  // The screen goes by this name for the office too; selected_scene_to_play decides which painting
  // it shows.
  return openGame({ record, hasTouch, screen: 'chapter1_level1' });
}

/** Begins another play. */
async function play(player: Player, { clues = [true, true], from = 0 }: PlayOptions = {}): Promise<void> {
  const { game } = player;
  const { chapters, selected_chapter, selected_level } = game.config.global;
  const record = row(row(chapters, selected_chapter).levels, selected_level);
  // No play introduces anything new any more, so that the list is left to the draw.
  Object.assign(record, { number_of_playing: 99, progress: 0.9 });
  // Progress of 0.9 is far enough for a clue that appears in 1, so a clue marked as not found is
  // sure to be asked for.
  for (const [at, found] of clues.entries()) Object.assign(record.clues[at], { found, appears_in: 1 });
  let removed = 0;
  // Has to be set before the visit, which draws the list. The first calls give 0 and strike
  // objects from the front of the draw, the later ones give 0.9999 and strike them from its end.
  scene(player).random = () => (removed++ < from ? 0 : 0.9999);
  await player.visit('chapter1_level1');
  // Earlier than this a tap could be lost, as the input may still be locked.
  await player.until(() => scene(player).levelTimer.getSeconds() > 0 && !game.input.isLocked);
}

/** The names on the word bar. */
function names(player: Player): string[] {
  const { bottomGui, number_of_objects_for_taking: count } = scene(player);
  // A place without a name yields an empty array, which flat drops. The result can therefore be
  // shorter than the bar, and an index in it is not always the place on the bar.
  return Array.from({ length: count }, (_, place) => bottomGui?.getItemLocation(place)?.text ?? []).flat();
}

/** A point of the screen at which the thing of this name can be seen, near its middle. */
async function lookFor({ game }: Player, name: string): Promise<PointData> {
  const { cache, config, world } = game;
  const { selected_chapter, selected_scene_to_play: key } = config.global;
  const parts = cache.table<LayoutTable>(`${key}_items_positions`).skins.default;
  // Each slot holds its part under the slot's own name again. A name that no part bears makes this
  // throw.
  const [item, { [item]: part }] = Object.entries(parts).find(([item, slot]) => slot[item].label === name)!;
  const picture = sharp(`built/assets/chapter${selected_chapter}/hog/${key}/${item}.png`).ensureAlpha().extractChannel('alpha');
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  const middle = { x: info.width / 2, y: info.height / 2 };
  let [nearest, distance] = [middle, Number.POSITIVE_INFINITY];
  // The channel has one byte for each pixel, row by row: in a picture 100 wide, byte 250 is x 50,
  // y 2. The middle itself may be a hole, as in a ring, so the nearest pixel that is almost opaque
  // is taken.
  for (let at = 0; at < data.length; at += 1) {
    if (data[at] <= 200) continue;
    const pixel = { x: at % info.width, y: Math.floor(at / info.width) };
    const fromMiddle = Math.hypot(pixel.x - middle.x, pixel.y - middle.y);
    if (fromMiddle < distance) [nearest, distance] = [pixel, fromMiddle];
  }
  // The file is measured in pixels, the layout in units of the scene; the resolution converts one
  // to the other. The layout counts y upwards, hence the minus, just as in SceneStage.
  const { resolution } = cache.picture(`${key}_${item}`).source;
  // What zooms is the first thing in the world, and the painting the first thing in that.
  return world.children[0].children[0].toGlobal({
    x: part.x + (nearest.x - middle.x) / resolution,
    y: -part.y + (nearest.y - middle.y) / resolution,
  });
}

/** Taps the thing of this name, which leaves the picture. */
async function find(player: Player, name: string): Promise<void> {
  const count = scene(player).objects_counter;
  // A drag with a single point is a tap.
  await player.drag(await lookFor(player, name));
  await player.until(() => scene(player).objects_counter === count + 1, 10_000);
}

test.each([
  ['yard', 1, 1, false],
  ['office', 2, 3, true],
] as const)('every thing in the %s can be found where it is seen', async (_, chapter, level, hasTouch) => {
  // One player goes through all five plays, so the names add up in one set.
  const player = await enter(chapter, level, hasTouch);
  const listed = new Set<string>();
  for (const options of [
    { clues: [false, true], from: 0 },
    { clues: [true, false], from: 11 },
    { clues: [true, true], from: 22 },
    { clues: [true, true], from: 34 },
    { clues: [true, true], from: 36 },
  ] as const) {
    await play(player, options);
    for (let count = 1; count <= 12; count += 1) {
      const [name] = names(player);
      // All names are noted before each find, so those that move up during the play are caught as
      // well.
      for (const each of names(player)) listed.add(each);
      await find(player, name);
    }
  }
  // A clue takes one of the twelve names. The five plays thus ask for objects 1 to 11, 12 to 22,
  // 23 to 34, 35 to 46 and 37 to 48 in the order of the draw, which makes 48 objects and two
  // clues.
  expect(listed.size).toBe(50);
});

test.each([
  ['a double tap on the wrong place counts once', 2, 1],
  ['who hammers on one spot is asked not to rush', 5, 3],
])('%s', async (_, taps, wrongTaps) => {
  const player = await enter(1, 1, true);
  await play(player);
  // Every second tap of a quick row goes free: of five taps the first, third and fifth count.
  // Those three are just what Haste needs for a check, while two taps leave it at one.
  for (let tap = 0; tap < taps; tap += 1) {
    await player.drag({ x: 60, y: 300 });
    await player.pass(80);
  }
  expect(player.game.scoreManager.failed_clicks).toBe(wrongTaps);
  expect(player.sees(/^Don't rush!/)).toBe(taps > 2);
});

describe('in the yard', () => {
  let player: Player;
  beforeAll(async () => {
    player = await enter(1, 1, false);
  });

  // Half of the screen's width of 1138, and 42 above its lower edge, where the trail of a hint
  // starts.
  const dog = { x: 569, y: 598 };
  const food = { x: 643, y: 597 };
  const settings = { x: 1100, y: 35 };
  const notches = async (count: number, deltaY: number) => {
    for (let turn = 0; turn < count; turn += 1) player.wheel({ x: 569, y: 320 }, deltaY);
    await player.pass(40);
  };
  // The first child of the world is the group that zooms and scrolls.
  const view = () => {
    const { x, scale } = player.game.world.children[0];
    return { x, zoom: scale.x, wrongTaps: player.game.scoreManager.failed_clicks };
  };

  test('who tries the game has a scene searched for her', async () => {
    await play(player, { clues: [false, true] });
    player.game.speedrun_is_enabled = true;
    await player.until(() => scene(player).completedScene);
    // Left on, it would go on searching in the tests that follow with the same player.
    player.game.speedrun_is_enabled = false;
  });

  test('a player zooms and pushes the scene about or loses her finger to a call, and nothing of it counts as a tap', async () => {
    await play(player, { from: 4 });
    // A trackpad's many small turns are one step of the zoom, each notch of a mouse is another.
    await notches(5, -12);
    await player.until(() => view().zoom === 1 + 64 / 1138);
    // Nine steps are the most there are, 1 + 9 * 64 / 1138 = 1.5062, so the twelve notches also
    // show that the zoom stops there.
    await notches(12, -100);
    await player.until(() => view().zoom > 1.506);
    const { x } = view();

    // Four moves of 25 make 100, so the very first of them has to push the scene already.
    await player.drag({ x: 300, y: 300 }, { x: 325, y: 300 }, { x: 350, y: 300 }, { x: 375, y: 300 }, { x: 400, y: 300 });
    expect(view()).toMatchObject({ x: x + 100, wrongTaps: 0 });

    // The toolbox lies at the edge of the yard, the shovel is still in view.
    await player.until(() => scene(player).bottomGui!.getItemLocation(0)!.alpha < 1);
    await find(player, 'Shovel');

    // A cancelled finger comes up as not over the scene, so it is no tap although it never moved.
    for (const type of ['pointerdown', 'pointercancel'] as const) player.touch(type, { x: 300, y: 200 });
    await player.pinch({ x: 500, y: 200 }, -400);
    await player.until(() => view().zoom === 1);
    expect(view()).toEqual({ x: 0, zoom: 1, wrongTaps: 0 });
  });

  test('the dog shows the next thing in the whole scene, and gets tired', async () => {
    await play(player);
    const { game } = player;
    game.config.mood_points = 22;
    await notches(1, -100);
    // The second tap falls into the hint that is still running. It must neither cost mood again
    // nor count as another hint, so the mood drops once, from 22 to 20.
    for (const place of [dog, dog]) await player.drag(place);
    await player.until(() => game.canZoom);
    expect({ mood: game.config.mood_points, hints: game.scoreManager.hint_used, zoom: view().zoom }).toEqual({
      mood: 20,
      hints: 1,
      zoom: 1,
    });
  });

  test('the dog comes back from his shop in his new collar', async () => {
    await play(player);
    await player.drag(food);
    await player.until(() => player.game.popUps.isOpen);
    // Changes the record only; the dog has to pick the collar up from there when the shop closes.
    player.game.config.global.pet_upgrade_group2[2]!.equipped = true;
    await player.press('btn_cancel');
    await player.until(() => !player.game.popUps.isOpen && player.sees('petUpgrade_group2_item2a'));
  });

  test('what she wins by searching is celebrated when the scene is over, not in the shop of the dog', async () => {
    await play(player, { clues: [false, true] });
    const { game } = player;
    game.config.mood_points = 20;
    const { challenge1 } = game.challengeManager.set;
    const claim = 'popup_daily_challenge_reward_btn_claim';
    Object.assign(challenge1, { completed: false });
    Object.assign(challenge1.properties, { method: 'HiddenObjects', description: 'Find an object', count: 0, needed: 1 });
    // The clue comes first on the bar, so the second name is an ordinary object. Finding it
    // fulfils the challenge, which needs one.
    await find(player, names(player)[1]);
    await player.drag(food);
    await player.press('mapSB_btn_buy');
    await player.pass(2000);
    expect(player.sees('Find an object')).toBe(false);
    await player.play(() => !game.popUps.isOpen, claim, 'btn_cancel');
    await player.search();
    await player.play(() => player.sees('Find an object'), claim, /^(Tap|Click) anywhere/);
  });

  test('while the last clue flies to its name, nothing opens that the end of the scene would cover', async () => {
    await play(player, { clues: [false, true] });
    const { game } = player;
    // Eleven finds leave the clue as the only name.
    for (let count = 1; count < 12; count += 1) await find(player, names(player)[1]);
    const opened = vi.spyOn(game.popUps, 'add');
    // Looked up before the taps, because the first of them sets the clue flying and the last one
    // is meant for the spot it has left.
    const clue = await lookFor(player, names(player)[0]);
    for (const place of [clue, settings, dog, food, clue]) await player.drag(place);
    // What the clue is comes with the end, and nothing else has come before.
    await player.until(() => scene(player).completedScene && game.popUps.isOpen);
    const { hint_used, failed_clicks } = game.scoreManager;
    expect({ opened: opened.mock.calls.length, hints: hint_used, wrongTaps: failed_clicks }).toEqual({ opened: 1, hints: 0, wrongTaps: 0 });
  });
});
