import { expect, test, vi } from 'vitest';
import { begin } from './arrival';
import { useBrowser } from './browser';
import { Firefox } from './Firefox';
import type { GamePage } from './Hand';
import { Player } from './Player';

// On a busy machine it takes long; each of its waits has its own end.
vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

/** Lies under whatever a tap anywhere puts away. */
const told = 'transp_bottom';

const isInValley = () => window.game!.screens.key === 'map_build';
const isSearching = () => {
  const { popUps, screens, screen } = window.game!;
  const scene = screens.key === 'chapter1_level1' && screen!.getComponent('hog_sets');
  return scene && !popUps.isOpen && !scene.completedScene && scene.levelTimer.getSeconds() > 0;
};

async function playFirstDay(page: GamePage): Promise<void> {
  const player = new Player(page);
  await begin(page);
  // The game's time runs eight times as fast.
  await page.evaluate(() => void setInterval(() => window.game!['step'](100), 16));

  // She hears how it all began, and finds the dog.
  await player.until(isSearching, 'cutscene_btn_next', 'cutscene_intro_thumb', told);
  // The game's time runs on also when the browser has stopped drawing.
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await player.search();
  await player.until(isInValley, 'pop_up_end_scene_mobilna_continue_to_map', told);
}

test.concurrent('a new player sees how it all began, searches the yard and comes into her valley', async () => {
  const page = await browser.newPage();
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await playFirstDay(page);

  // When she comes back, the browser has kept what she has done.
  await page.reload();
  await page.waitForFunction(() => window.game?.config?.global.chapters[1]?.levels[1]?.progress);
  expect(errors).toEqual([]);
  await page.close();
});

test.concurrent('so does a player with Firefox', async ({ onTestFinished, skip }) => {
  const page = await Firefox.open();
  if (!page) {
    console.log('No Firefox starts on this machine, so nobody has played in one.');
    return skip();
  }
  onTestFinished(page.close);
  await playFirstDay(page);
});
