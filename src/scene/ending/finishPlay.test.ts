/*
 * Runs `finishPlay` on a record without any screen and checks both what it returns and what it
 * leaves in the record. A new game is made before each test, because a play changes the record it
 * is given. `scene` then selects a scene, sets its progress and clues and brings `current_star` in
 * line with them. Where the size of a gain matters, the random source is passed in, which makes
 * the result exact.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { defaultRecord, type LevelRecord, row, rows } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { finishPlay } from './finishPlay';
import { starsAt } from './sceneProgress';

/**
 * Every play here gets this hint bonus, so it never causes a difference in pace between two cases.
 */
const noHints = 500;
/**
 * Takes the place of `Math.random`: in the first scene 0.7 yields a gain of 0.27, and 0 yields
 * 0.25.
 */
const lucky = () => 0.7;
const unlucky = () => 0;

let game: ReturnType<typeof newGame>;
beforeEach(() => {
  game = newGame();
});

/**
 * Adds to the sample game the fields that `finishPlay` works with beside the record.
 */
function newGame() {
  const fields = { max_combo_value: 1, current_star: 0, new_building_available: false, new_pet_item_available: false, rateUsPopUp: false };
  return Object.assign(startGame(defaultRecord()), fields, { lastKnownChapter: 43 });
}

/** Chooses a scene in the middle of its story. */
function scene(chapter: number, number: number, progress = 0, cluesFound = true): LevelRecord {
  const { global } = game.config;
  // Later chapters come from the server; their progress follows from their number alone.
  while (global.chapters.length <= chapter) global.chapters.push(structuredClone(row(global.chapters, 2)));
  Object.assign(global, { selected_chapter: chapter, selected_level: number, some_clue_found: false });
  const level = row(row(global.chapters, chapter).levels, number);
  level.progress = progress;
  for (const clue of level.clues) clue.found = cluesFound;
  // A play starts in band `current_star` + 1. A complete scene has five stars but there is no
  // sixth band, so 4 is the limit.
  game.current_star = Math.min(4, starsAt(progress));
  return level;
}

describe("a scene's progress", () => {
  // The columns after the name are chapter, scene, progress before, random source, progress after
  // and stars won. Each fifth is a star: from 0.55 to 0.713 the play passes 0.6 and wins one.
  it.each([
    ['the first play of the story', 1, 1, 0, unlucky, 0.25, 1],
    ['with luck', 1, 1, 0, lucky, 0.27, 1],
    ['a long scene', 1, 4, 0, unlucky, 0.125, 0],
    ['into the next band', 3, 1, 0.55, lucky, 0.713, 1],
    ['up to the end of the last band', 2, 1, 0.75, lucky, 0.937, 1],
    ['nearly complete is complete', 2, 1, 0.9, lucky, 1, 1],
    ['complete stays complete', 1, 1, 1, lucky, 1, 0],
    ['a late chapter, quickly', 20, 1, 0, unlucky, 0.072, 0],
  ])('%s', (_, chapter, number, before, random, after, stars) => {
    const level = scene(chapter, number, before);
    game.max_combo_value = 5;
    const { stars: starsBefore } = game.config;
    expect(finishPlay(game, noHints, random)).toMatchObject({ progressBefore: before, progress: after, starsWon: stars });
    expect(level.progress).toBe(after);
    expect(game.config.stars).toBe(starsBefore + stars);
  });

  // While the clue is missing, progress halts just before its band ends: at 0.58 in band 3, 0.78
  // in band 4 and 0.94 in the last. From 0.74 to 0.94 it still passes 0.8, hence one star.
  it.each([
    [3, 0.5, 0.58, 0],
    [4, 0.7, 0.78, 0],
    [5, 0.74, 0.94, 1],
    [5, 0.9, 0.94, 0],
    // A save from before the gate is brought back to it.
    [3, 0.65, 0.58, -1],
  ])('waits for the second clue in band %d: from %d to %d', (band, before, after, stars) => {
    const level = scene(2, 1, before);
    Object.assign(level.clues[1], { found: false, appears_in: band });
    expect(finishPlay(game, noHints, lucky)).toMatchObject({ progress: after, starsWon: stars });
  });

  it('needs at most seven plays for the five stars of the first scene', () => {
    const level = scene(1, 1, 0, false);
    let plays = 0;
    for (let progress = 0; progress < 1; plays += 1) {
      game.current_star = starsAt(progress);
      // The first missing clue whose band is reached. Without one the index is -1, which goes
      // unused, as `finishPlay` looks at it only when the flag is set.
      const at = level.clues.findIndex(({ found, appears_in }) => !found && appears_in <= game.current_star + 1);
      Object.assign(game.config.global, { some_clue_found: at >= 0, temp_clue_index_in_array: at });
      ({ progress } = finishPlay(game, noHints, unlucky));
    }
    expect(plays).toBeLessThanOrEqual(7);
    expect(game.config.stars).toBe(5);
    expect(level).toMatchObject({ progress: 1, number_of_playing: 0 });
  });
});

it('wins a star with each play, and with each fifth a gift, while no scene has a star left, until the next chapter is there', () => {
  const { global } = game.config;
  // With no star left in any scene each play wins one, even in a scene that is complete.
  for (const { levels } of rows(global.chapters)) for (const level of rows(levels)) level.progress = 1;
  const level = scene(1, 3, 1);
  level.number_of_playing = 2;
  // The two plays reach 64 and 65, and only 65 is divisible by five.
  game.config.stars = 63;
  for (const [stars, winsGift] of [
    [64, false],
    [65, true],
  ]) {
    expect(finishPlay(game, noHints)).toMatchObject({ progress: 1, starsWon: 1, isCompleted: false, winsGift });
    expect(game.config.stars).toBe(stars);
  }
  // What she is asked for keeps changing.
  expect(level.number_of_playing).toBe(4);
  // The added chapter has an unfinished first scene, so stars are left again; the complete scene
  // is then selected once more and wins nothing.
  scene(3, 1);
  scene(1, 3, 1);
  expect(finishPlay(game, noHints)).toMatchObject({ starsWon: 0, winsGift: false });
  expect(game.config.stars).toBe(65);
});

describe('a finished play', () => {
  it('counts as one more without a star, and begins the count anew with one', () => {
    // The first play stays below 0.2, where the first star is won; the second goes past it.
    const level = scene(1, 4, 0.01);
    finishPlay(game, noHints, unlucky);
    expect(level.number_of_playing).toBe(1);
    finishPlay(game, noHints, unlucky);
    expect(level.number_of_playing).toBe(0);
  });

  it('enters its clue and says whether the next play offers another one', () => {
    const level = scene(1, 1, 0.25, false);
    Object.assign(game.config.global, { some_clue_found: true, temp_clue_index_in_array: 0, dog_found_temp: true, has_conversation: true });
    expect(finishPlay(game, noHints, unlucky).findNextClue).toBe(true);
    expect(level.clues.map(({ found }) => found)).toEqual([true, false]);
    expect(level.conversation.passed).toBe(true);
    expect(game.config.global.dog_found).toBe(true);
  });

  it('opens the next scene when the last clue is found, after the sixth the next chapter', () => {
    const { global } = game.config;
    // `scene` marks the clues as found, which is the condition for opening what comes next.
    scene(1, 1);
    finishPlay(game, noHints, unlucky);
    expect(global).toMatchObject({ temp_new_unlocked_scene: 2, selected_chapter_animation: 1, last_unlocked_level: 2 });
    const second = row(global.chapters, 2);
    expect(row(second.levels, 1).locked).toBe(true);
    scene(1, 6);
    expect(finishPlay(game, noHints, unlucky).nextChapter).toBeUndefined();
    expect(row(second.levels, 1).locked).toBe(false);
    expect(game.rateUsPopUp).toBe(true);
    scene(2, 6);
    // Chapter 2 is the last in the record, so chapter 3 is named for fetching, as long as a
    // chapter beyond 2 is known.
    expect(finishPlay(game, noHints, unlucky).nextChapter).toBe(3);
    game.lastKnownChapter = 2;
    expect(finishPlay(game, noHints, unlucky).nextChapter).toBeUndefined();
  });

  it('opens what the stars have reached in the shops, in their order', () => {
    const { global } = game.config;
    game.config.stars = 60;
    scene(1, 1);
    const { unlockedItems } = finishPlay(game, noHints, unlucky);
    // `includes` compares references: the result has to hold the shops' own rows, not copies.
    const open = (shop: readonly object[]) => unlockedItems.filter((item) => shop.includes(item)).length;
    expect(open(global.map_shop_group2)).toBeGreaterThan(0);
    expect(open(global.pet_upgrade_group1)).toBeGreaterThan(0);
    expect(open(global.horse_shop)).toBe(0);
    // The 60 stars and the one won here make 61.
    expect(unlockedItems.every(({ locked, stars_needed }) => !locked && stars_needed <= 61)).toBe(true);
    expect(game).toMatchObject({ new_building_available: true, new_pet_item_available: true });
    expect(global.funhouse_ready_to_build).toBe(true);
    expect(finishPlay(game, noHints, unlucky).unlockedItems).toEqual([]);
  });

  it('lets horses ask for care that had all of it, unless they wait for more stars', () => {
    const { global } = game.config;
    const [first, second, third] = rows(global.horses);
    // A function, so each horse has an object of its own and the last check an unchanged one.
    const cared = () => ({ pr1: 1, pr2: 1, pr3: 0.999, pr4: 1 });
    Object.assign(first, { horse_id: 1, horse_type: 1, progress_2: cared(), stars_counter: 1, needCounter: 12 });
    Object.assign(second, { horse_id: 2, horse_type: 2, progress_2: cared(), stars_counter: 50 });
    Object.assign(third, { horse_id: 3, horse_type: 3, progress_2: cared(), stars_counter: null, needCounter: 1 });
    third.on_event.onEvent = true;
    global.runch_is_open = true;
    scene(1, 1);
    finishPlay(game, noHints, unlucky);
    expect(global.needsArrayPopUp).toEqual([
      { horseId: 1, arrayOfNeeds: [1, 4] },
      { horseId: 3, arrayOfNeeds: [2] },
    ]);
    // Only the needs listed for this horse, 1 and 4, start again from 0; pr2 was full too but
    // stays.
    expect(first.progress_2).toEqual({ pr1: 0, pr2: 1, pr3: 0.999, pr4: 0 });
    expect([second.progress_2, third.progress_2]).toEqual([cared(), cared()]);
  });
});
