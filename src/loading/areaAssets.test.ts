/*
 * Checks which assets an area asks for, and which of them it waits for, by looking for telling
 * keys in the lists of `assetsOf`. `player` builds the surroundings from one started game, and a
 * test changes the record or passes other fields before it asks. Most expectations name a few
 * keys, so the sets may grow without breaking them.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord, row } from '../record';
import { startGame } from '../record/samples/startGame';
import type { AssetsPackage } from '../record/tables/StartFields';
import { assetsOf, type Surroundings } from './areaAssets';

const started = startGame({ ...defaultRecord(), device: 'android' });

/** A player in the first scene, with some of it changed. */
function player(changes: Partial<Surroundings> = {}, selected = { chapter: 1, level: 1 }): Surroundings {
  // Cloned because tests write into the record, while `started` is shared by them all.
  const config = structuredClone(started.config);
  Object.assign(config.global, { selected_chapter: selected.chapter, selected_level: selected.level });
  // With an empty cache nothing counts as loaded, and with the first scene completed all assets
  // come in `now`. The changes stand last, so they win over these defaults.
  return { ...started, config, cache: { has: () => false }, first_hog_completed: true, ...changes };
}

/**
 * Looks at `now` alone; for a new player in a scene, what comes in `later` would be missed.
 */
const keys = (area: AssetsPackage, game: Surroundings) => assetsOf(area, game).now.map(({ key }) => key);

describe('a scene', () => {
  it('comes with its films and people until its story is told', () => {
    const game = player({}, { chapter: 1, level: 6 });
    expect(keys('scene', game)).toEqual(
      expect.arrayContaining(['chapter1_level6_item49', 'cutscene_chapter1_level6_clue2', 'character3_2', 'gui_bottom_bg']),
    );
    // The story counts as told when the last clue is found; films and speakers are then left out.
    for (const clue of row(row(game.config.global.chapters, 1).levels, 6).clues) clue.found = true;
    expect(keys('scene', game).filter((key) => /^(cutscene_chapter|character(3|10))/.test(key))).toEqual([]);
    // The dog comes back by another way: once found, he is added whether or not the story is told.
    game.config.global.dog_found = true;
    expect(keys('scene', game)).toContain('character10_0');
  });

  it('has nobody for those who say nothing', () => {
    // Replaces all conversations, so this is the only one; its 0 on the right stands for nobody.
    // The pattern below leaves out character 1, who is always at hand and comes with the common
    // assets.
    const game = player({ global: { conversation_chapter1_level1: ['', { ...line, character_right: 0 }] } });
    expect(keys('scene', game).filter((key) => /^character(0|[2-9])_/.test(key))).toEqual([]);
  });

  it('brings the dog as a whole, and later his single poses', () => {
    expect(keys('scene', player())).toContain('pop_up_dog_found_animation2');
    // `character10_0` in the cache means that the whole set has been loaded before, so just the
    // poses of the conversation are asked for.
    expect(keys('scene', player({ cache: { has: (key) => key === 'character10_0' } }))).not.toContain('pop_up_dog_found_animation2');
  });

  it('lets a new player begin with what she sees first', () => {
    const { now, later } = assetsOf('scene', player({ first_hog_completed: false }));
    const [first, rest] = [now, later.flat()].map((entries) => new Set(entries.map(({ key }) => key))) as [Set<string>, Set<string>];
    // No key may stand in both lists, or the player would wait for something that was meant to
    // follow.
    expect([...first].filter((key) => rest.has(key))).toEqual([]);
    expect(['chapter1_level1_bg', 'gui_bottom_bg', 'character1_3'].every((key) => first.has(key))).toBe(true);
    expect(['pop_up_end_scene_mobilna_bg', 'map_build_item1', 'character1_1'].every((key) => rest.has(key))).toBe(true);
  });
});

/**
 * Declared below its first use, which works because the tests run after the whole module has been
 * read. Used directly in the body of `describe`, it would throw.
 */
const line = {
  ...{ character_left: 1, character_right: 2, character_left_animations: 0, character_right_animations: 0 },
  ...{ talk: 'left' as const, message: 'Hello!' },
};

it.each([
  ['android', 1, '', 'assets/chapter1/btn_chapter1.png', 'game'],
  ['android', 3, '_full', 'orviaskeepsake/chapter3/btn_chapter3.png', 'chapter3_full'],
  ['desktop', 1, '', 'assets/chapter1/btn_chapter1.png', 'chapter1_full'],
  ['desktop', 3, '_z2', 'assets/chapter3/btn_chapter3.png', 'chapter3_z2'],
] as const)('scene selection on %s finds chapter %i, installed as "%s"', (device, chapter, type, path, bundle) => {
  const game = player({ path_to_folder: device === 'desktop' ? 'assets' : 'orviaskeepsake' });
  game.config.device = device;
  const { chapters } = game.config.global;
  // Selection numbers chapters by their position in the record, not by `id`, so the copy has to be
  // added at the end.
  chapters.push({ ...structuredClone(row(chapters, 2)), id: 3 });
  // Read by chapter number, hence the filler at 0. An empty `type` leaves the choice to device and
  // chapter: chapter 1 comes from "game" on Android, but from "chapter1_full" on the desktop.
  game.downloadedChapters = ['', { z1: true, z2: true, type: '' }, { z1: true, z2: true, type: '' }, { z1: true, z2: true, type }];
  const button = assetsOf('scene_select', game).now.find(({ key }) => key === `scene_select_mobilna_btn_chapter${chapter}`);
  expect(button).toMatchObject({ path, bundle });
});

it('the valley brings ranch and fun house once they are there', () => {
  const game = player();
  const marks = ['map', 'ranch_map', 'funhouse_bg'];
  // Filtering `marks` instead of the keys keeps the order of `marks`, so the lists can be compared
  // directly.
  expect(marks.filter((key) => keys('map', game).includes(key))).toEqual(['map']);
  Object.assign(game.config.global, { ranch_sketch_found: true, funhouse_ready_to_build: true });
  expect(marks.filter((key) => keys('map', game).includes(key))).toEqual(marks);
});
