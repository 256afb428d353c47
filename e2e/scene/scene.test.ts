import type { Container, Texture } from 'pixi.js';
import { beforeAll, expect, test, vi } from 'vitest';
import { useBrowser } from '../browser';
import { SceneVisit } from './SceneVisit';

// Two scenes are searched to the last thing.
vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

const browser = useBrowser();

/** In the yard with a mouse, in the office with a finger. */
let yard: SceneVisit;
let office: SceneVisit;
beforeAll(async () => {
  const open = async (hasTouch: boolean, chapter: number, level: number) =>
    SceneVisit.open(await browser.newPage({ hasTouch }), chapter, level);
  [yard, office] = await Promise.all([open(false, 1, 1), open(true, 2, 3)]);
});

test.each(['yard', 'office'])('every thing in the %s can be found where it is seen', async (place) => {
  const visit = place === 'yard' ? yard : office;
  const listed = new Set<string>();
  for (const play of [
    { clues: [false, true], from: 0 },
    { clues: [true, false], from: 11 },
    { clues: [true, true], from: 22 },
    { clues: [true, true], from: 34 },
    { clues: [true, true], from: 36 },
  ] as const) {
    await visit.play(play);
    for (let count = 1; count <= 12; count += 1) {
      const names = await visit.names();
      for (const name of names) listed.add(name);
      const [x, y] = await visit.lookFor(names[0]);
      if (visit === yard) await visit.page.mouse.click(x, y);
      else await visit.page.touchscreen.tap(x, y);
      await visit.hasFound(count, names[0]);
    }
  }
  expect(listed.size).toBe(50);
});

test('who tries the game has a scene searched for her', async () => {
  await yard.play({ clues: [false, true] });
  await yard.page.evaluate(() => {
    window.game!.speedrun_is_enabled = true;
  });
  await yard.page.waitForFunction(() => window.game!.screen!.getComponent('hog_sets')!.completedScene);
  await yard.page.evaluate(() => {
    window.game!.speedrun_is_enabled = false;
  });
});

test('a player zooms and pushes the scene about or loses her finger to a call, and nothing of it counts as a tap', async () => {
  const { page } = yard;
  await yard.play({ from: 4 });
  const state = () =>
    page.evaluate(() => {
      const { x, scale } = window.game!.world.children[0]!;
      return { x, zoom: scale.x, wrongTaps: window.game!.scoreManager.failed_clicks };
    });
  // A trackpad's many small turns are one step of the zoom, each notch of a mouse is another.
  for (let turn = 0; turn < 5; turn += 1) await page.mouse.wheel(0, -12);
  await page.waitForFunction(() => window.game!.world.children[0]!.scale.x === 1 + 64 / 1138);
  for (let turn = 0; turn < 12; turn += 1) await page.mouse.wheel(0, -100);
  await page.waitForFunction(() => window.game!.world.children[0]!.scale.x > 1.506);
  const { x } = await state();

  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(400, 300, { steps: 4 });
  await page.mouse.up();
  expect(await state()).toMatchObject({ x: x + 100, wrongTaps: 0 });

  // The toolbox lies at the edge of the yard, the shovel is still in view.
  const dimmed = () => window.game!.screen!.getComponent('hog_sets')!.bottomGui!.getItemLocation(0)!.alpha < 1;
  await page.waitForFunction(dimmed);
  await page.mouse.click(...(await yard.lookFor('Shovel')));
  await yard.hasFound(1, 'Shovel');

  await page.evaluate(() => {
    const at = { pointerId: 1, clientX: 300, clientY: 200, bubbles: true };
    for (const type of ['pointerdown', 'pointercancel']) window.game!.app.canvas.dispatchEvent(new PointerEvent(type, at));
  });
  await page.evaluate(pinchTogether);
  await page.waitForFunction(() => window.game!.world.children[0]!.scale.x === 1);
  expect(await state()).toEqual({ x: 0, zoom: 1, wrongTaps: 0 });
});

test('the dog shows the next thing in the whole scene, and gets tired', async () => {
  const { page } = yard;
  await yard.play({});
  await page.evaluate(() => {
    window.game!.config.mood_points = 22;
  });
  await page.mouse.wheel(0, -100);
  const dog = [569, 598] as const;
  await page.mouse.click(...dog);
  await page.mouse.click(...dog);
  await page.waitForFunction(() => window.game!.canZoom);
  const state = await page.evaluate(() => {
    const { config, scoreManager, world } = window.game!;
    return { mood: config.mood_points, hints: scoreManager.hint_used, zoom: world.children[0].scale.x };
  });
  expect(state).toEqual({ mood: 20, hints: 1, zoom: 1 });
});

test('the dog comes back from his shop in his new collar', async () => {
  const { page } = yard;
  await yard.play({});
  const plus = [643, 597] as const;
  await page.mouse.click(...plus);
  await page.waitForFunction(() => window.game!.popUps.isOpen);
  await page.evaluate(() => {
    window.game!.config.global.pet_upgrade_group2[2]!.equipped = true;
  });
  const wayOut = [1082, 46] as const;
  await page.mouse.click(...wayOut);
  await page.waitForFunction(() => {
    const { app, popUps } = window.game!;
    const isSeen = (node: Container): boolean =>
      ('texture' in node && (node.texture as Texture).label === 'petUpgrade_group2_item2a') || node.children.some(isSeen);
    return !popUps.isOpen && isSeen(app.stage);
  });
});

test('while the last clue flies to its name, nothing opens that the end of the scene would cover', async () => {
  const { page } = yard;
  await yard.play({ clues: [false, true] });
  for (let count = 1; count < 12; count += 1) {
    const [, name] = await yard.names();
    await page.mouse.click(...(await yard.lookFor(name)));
    await yard.hasFound(count, name);
  }
  const opened = await page.evaluateHandle(() => {
    const { popUps } = window.game!;
    const opened: object[] = [];
    const { add } = popUps;
    popUps.add = (popUp) => {
      opened.push(popUp);
      add.call(popUps, popUp);
    };
    return opened;
  });
  const clue = await yard.lookFor((await yard.names())[0]);
  await page.mouse.click(...clue);
  const [settings, dog, food] = [
    [1100, 35],
    [569, 598],
    [643, 597],
  ] as const;
  for (const [x, y] of [settings, dog, food, clue]) await page.mouse.click(x, y);
  // What the clue is comes with the end, and nothing else has come before.
  await page.waitForFunction(() => window.game!.screen!.getComponent('hog_sets')!.completedScene && window.game!.popUps.isOpen);
  const state = await page.evaluate((opened) => {
    const { hint_used, failed_clicks } = window.game!.scoreManager;
    return { opened: opened.length, hints: hint_used, wrongTaps: failed_clicks };
  }, opened);
  expect(state).toEqual({ opened: 1, hints: 0, wrongTaps: 0 });
});

/** Two fingers close in, the second one frame by frame. */
function pinchTogether(): Promise<void> {
  const { canvas } = window.game!.app;
  const finger = (type: string, pointerId: number, clientX: number) =>
    canvas.dispatchEvent(new PointerEvent(type, { pointerId, clientX, clientY: 200, bubbles: true }));
  finger('pointerdown', 1, 300);
  finger('pointerdown', 2, 700);
  return new Promise((resolve) => {
    const close = (x: number) => {
      finger('pointermove', 2, x);
      if (x > 300) {
        requestAnimationFrame(() => close(x - 20));
        return;
      }
      finger('pointerup', 1, 300);
      finger('pointerup', 2, 300);
      resolve();
    };
    close(680);
  });
}
