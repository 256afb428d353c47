import { existsSync } from 'node:fs';
import type { CDPSession, Page } from 'playwright-core';
import { launchBrowser } from '../e2e/launchBrowser';
import { lateRecord } from '../src/record/samples/lateRecord';
import { startServer } from '../src/sync/samples/startServer';
import type { Valley } from '../src/valley/Valley';

// npm run measure: what the built game costs a player, as one line of JSON.
if (!existsSync('dist/index.html')) throw new Error('There is no built game: "npm start" makes it');

const frames = 120;
const slowdown = 4;
const mega = 1024 * 1024;

const rounded = (value: number) => Math.round(value * 100) / 100;

/** Counts what comes over the network, as compressed as it comes. */
async function countTraffic(devtools: CDPSession): Promise<{ bytes: number; requests: number }> {
  const traffic = { bytes: 0, requests: 0 };
  await devtools.send('Network.enable');
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    traffic.bytes += encodedDataLength;
    traffic.requests += encodedDataLength > 0 ? 1 : 0;
  });
  return traffic;
}

/** The time that the game's own code takes for a frame, on a processor slowed down like a phone's. */
async function scriptTime(page: Page, devtools: CDPSession): Promise<number> {
  const spent = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value;
  };
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const before = await spent();
  await page.evaluate(async (frames) => {
    for (let count = 0; count < frames; count += 1) await new Promise(requestAnimationFrame);
  }, frames);
  const after = await spent();
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return ((after - before) * 1000) / frames;
}

/** A valley with 150 buildings and 400 path tiles. */
function fullValley(): ReturnType<typeof lateRecord> {
  const record = lateRecord();
  const { global } = record;
  const [road] = global.tiles;
  global.buildings = global.buildings.slice(0, 150);
  global.tiles = Array.from({ length: 400 }, (_, at) => ({
    ...road,
    x: 38 * (42 + 2 * (at % 50)),
    y: 23 * (40 + 2 * Math.floor(at / 50)),
  }));
  return record;
}

/** Opens it and shows as much of it as can be seen at once; gives the milliseconds until it was there. */
async function openValley(page: Page): Promise<number> {
  const open = () =>
    page.evaluate(async () => {
      const { screens } = window.game!;
      const last = (screens.current as Valley).map;
      const start = performance.now();
      screens.start('map_build');
      while (screens.key !== 'map_build' || !(screens.current as Valley).map || (screens.current as Valley).map === last) {
        await new Promise(requestAnimationFrame);
      }
      await new Promise(requestAnimationFrame);
      (screens.current as Valley).map.camera.show({ x: 2800, y: 1300 }, 0.5);
      return performance.now() - start;
    });
  await page.evaluate((record) => void (window.game!.config = record), fullValley());
  await open();
  return open();
}

const server = await startServer();
const browser = await launchBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 1138, height: 640 } });
  await page.screenshot(); // the browser's own start doesn't count
  const devtools = await page.context().newCDPSession(page);
  const traffic = await countTraffic(devtools);
  const hasLoaded = (screen: string) =>
    page.waitForFunction((key) => window.game?.screens?.key === key && !window.game.load.isLoading, screen, { timeout: 120_000 });

  await page.goto(server.address);
  await hasLoaded('cutscene_intro_video');
  const firstPicture = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0].startTime);
  await page.evaluate(() => window.game!.screens.start('chapter1_level1'));
  await hasLoaded('chapter1_level1');
  const { bytes, requests } = { ...traffic }; // more follows in the background
  await page.waitForFunction(() => !window.game!.input.isLocked);
  const scene = await scriptTime(page, devtools);
  const { heap, textures, record } = await page.evaluate(() => {
    const { config, textures } = window.game!;
    const { usedJSHeapSize } = (performance as unknown as { memory: { usedJSHeapSize: number } }).memory;
    return { heap: usedJSHeapSize, textures: textures.held, record: JSON.stringify(config).length };
  });
  const valleyOpening = await openValley(page);
  const valley = await scriptTime(page, devtools);
  const valleyTextures = await page.evaluate(() => window.game!.textures.held);
  console.log(
    JSON.stringify({
      firstPictureMilliseconds: rounded(firstPicture),
      firstSceneMegabytes: rounded(bytes / mega),
      firstSceneRequests: requests,
      sceneScriptMillisecondsPerFrame: rounded(scene),
      heapMegabytes: rounded(heap / mega),
      textureMegabytes: rounded(textures / mega),
      recordKilobytes: rounded(record / 1024),
      fullValleyOpensMilliseconds: rounded(valleyOpening),
      fullValleyScriptMillisecondsPerFrame: rounded(valley),
      fullValleyTextureMegabytes: rounded(valleyTextures / mega),
    }),
  );
} finally {
  await browser.close();
  await server.stop();
}
