/*
 * Plays the story through the bench's player, who taps, lets time pass and restarts the game. The
 * first test goes from the intro to the first search. The others use solve to put the record at a
 * certain point and enter the scene selection, then compare what standing reads from it. They
 * cover paying for the next scene, closing the game meanwhile, and earning the price in the
 * valley.
 */
import { expect, test } from 'vitest';
import { openGame, type Player } from '../../bench';
import { rows } from '../record';

test('a new player hears how it all began and comes into the first scene', async () => {
  const player = await openGame();
  // The title picture, then Next until the last clip is over.
  while (player.game.screens.key === 'cutscene_intro_video') {
    // The loop ends when the screen changes, so the number of clips isn't fixed here.
    await player.drag({ x: 569, y: 200 });
    await player.drag({ x: 1070, y: 610 });
    await player.pass(400);
  }
  await player.reach('chapter1_level1');
  await player.until(() => player.game.popUps.isOpen && !player.game.input.isLocked);
  // Four lines are spoken, and the last tap ends them.
  for (let tap = 0; tap < 4; tap += 1) {
    await player.drag({ x: 569, y: 300 });
    await player.pass(500);
  }
  const { config, popUps } = player.game;
  expect({ heard: config.global.ch1_lvl1_data?.conversation_counter, isOver: !popUps.isOpen }).toEqual({ heard: 4, isOver: true });

  const whatToDo = 'Click on the Dog.';
  await player.until(() => player.sees(whatToDo));
  await player.drag({ x: 60, y: 300 }); // no dog there
  await player.pass(1000);
  expect(player.sees(whatToDo)).toBe(true);
  await player.search();
  expect(player.sees(whatToDo)).toBe(false);
});

/** The player comes out of a scene with all that there was to find until here, and with butterflies from her valley. */
function solve({ game }: Player, chapter: number, level: number): void {
  const { config, saveGameManager, screens } = game;
  const { global } = config;
  const scenes = rows(global.chapters).flatMap(({ levels }) => rows(levels));
  // The scenes form one list with six to a chapter, so chapter 2, level 1 solves the first 6 + 1 =
  // 7.
  for (const scene of scenes.slice(0, 6 * (chapter - 1) + level)) {
    Object.assign(scene, { progress: 1, completed: true, locked: false });
    for (const clue of scene.clues) clue.found = true;
  }
  config.butterflies = 30;
  // After a chapter's sixth scene the next chapter is selected already, though the level still
  // names the scene just played.
  Object.assign(global, { dog_found: true, selected_chapter: level === 6 ? chapter + 1 : chapter, selected_level: level });
  game.first_hog_completed = true;
  saveGameManager.saveGame();
  screens.start('level_select');
}

function standing({ game }: Player) {
  const { butterflies, energy, global } = game.config;
  // Counts the open scenes of the whole story, not just those of the selected chapter.
  const open = rows(global.chapters).flatMap(({ levels }) => rows(levels).filter(({ locked }) => !locked));
  return { butterflies, energy, open: open.length, place: [global.selected_chapter, global.selected_level] };
}

test('scene by scene the story leads into its second chapter, whenever the game is closed', async () => {
  const player = await openGame();
  // Each row holds the solved scene, the one that should open, and its price.
  for (const [chapter, level, next, price] of [
    [1, 1, [1, 2], 15],
    [1, 6, [2, 1], 20],
    [2, 1, [2, 2], 20],
  ] as const) {
    solve(player, chapter, level);
    await player.reach('level_select');
    await player.until(() => player.game.config.butterflies === 30 - price);
    // The solved scenes and the new one are open: after chapter 2, level 1 that makes 6 + 1 + 1 =
    // 8.
    const opened = { open: 6 * (chapter - 1) + level + 1, butterflies: 30 - price, place: next };
    expect(standing(player)).toMatchObject(opened);

    // Closed while the scene still opens before her eyes.
    await player.restart('level_select');
    // The same numbers after a restart show that the scene was saved as open together with its
    // payment, and that it isn't paid for twice.
    expect(standing(player)).toMatchObject(opened);
    await player.arrive();
    // Read before the tap on the card, because entering the scene takes energy.
    const { energy } = standing(player);
    const { cards } = player.game.screen as unknown as { cards: { card(level: number): { button: { x: number; y: number } } } };
    await player.drag(cards.card(next[1]).button);
    // This screen key is the same in every round, even for chapter 2, so the selected place below
    // tells which scene was entered.
    await player.reach('chapter1_level1');
    // Some of it may have come back meanwhile.
    expect(energy - standing(player).energy).toBeGreaterThan(25);
    expect(standing(player).place).toEqual(next);
  }
});

test('a player without butterflies is led to the valley, and what she earns there opens the next scene', async () => {
  const player = await openGame();
  solve(player, 1, 4);
  const { config, purse, screens } = player.game;
  // This has to follow solve, which hands out 30 butterflies, and precede the selection, which
  // would spend them.
  Object.assign(config, { intro_played: true, butterflies: 0 });
  config.global.temp_new_unlocked_scene = 5;
  // Other news has to wait.
  config.popUpRateUsShown.firstTimeFinishChapter = true;
  await player.reach('level_select');
  await player.play(() => screens.key === 'map_build', 'pop_up_confirm_btn_decorate');
  await player.arrive();
  purse.earn({ butterflies: 30 });
  screens.start('level_select');
  // Of the 30 earned, 15 go to scene 5, which joins the four solved ones.
  await player.until(() => config.butterflies === 15);
  expect(standing(player)).toMatchObject({ open: 5, place: [1, 5] });
});
