import { existsSync } from 'node:fs';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { launchBrowser } from '../e2e/launchBrowser';
import type { ScreenKey } from '../src/Game';
import { lateRecord } from '../src/record/samples/lateRecord';
import { startServer } from '../src/sync/samples/startServer';
import type { Valley } from '../src/valley/Valley';

// npm run measure: what the built game costs a player, as JSON.
if (!existsSync('dist/index.html') || !existsSync('built/packages/boot.package.gz')) {
  throw new Error('There is no built game, or not the whole of it: "npm start" makes it');
}

const frames = 60;
const slowdown = 4;
const settling = 3000;
const mega = 1024 * 1024;
const patience = 300_000;

/** Megabits a second and milliseconds of delay: a good line and a bad one. */
const lines = { fast: { rate: 9, latency: 40 }, slow: { rate: 1.6, latency: 150 } };

const areas: readonly ScreenKey[] = ['map_build', 'level_select', 'chapter1_level1', 'ranch', 'funhouse', 'memoryRoom'];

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

/** The time that the game's own code takes for a frame, on a processor as slow as a phone's. Waiting for the picture doesn't count. */
async function scriptTime(page: Page, devtools: CDPSession): Promise<number> {
  // Pictures that are seen for the first time are taken in once.
  await page.waitForTimeout(settling);
  const spent = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value;
  };
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const before = await spent();
  await page.evaluate(async (frames) => {
    for (let count = 0; count < frames; count += 1) await new Promise(requestAnimationFrame);
  }, frames);
  return (slowdown * 1000 * ((await spent()) - before)) / frames;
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

/** Waits until a screen has all that it waits for, and can be used. */
const arrival = (page: Page, screen: ScreenKey) =>
  page.waitForFunction((key) => window.game?.screens?.key === key && !window.game.load.isLoading && !window.game.input.isLocked, screen, {
    timeout: patience,
  });

const open = (page: Page, screen: ScreenKey) => page.evaluate((key) => window.game!.screens.start(key), screen);

/** A page with an empty cache. */
async function newPage(browser: Browser): Promise<{ page: Page; devtools: CDPSession }> {
  const context = await browser.newContext({ viewport: { width: 1138, height: 640 } });
  const page = await context.newPage();
  return { page, devtools: await context.newCDPSession(page) };
}

async function connectBy({ rate, latency }: (typeof lines)['fast'], devtools: CDPSession): Promise<void> {
  const bytes = (rate * 1e6) / 8;
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', { offline: false, latency, downloadThroughput: bytes, uploadThroughput: bytes });
}

/** Seconds from the address to the intro. */
async function timeToIntro(browser: Browser, line: (typeof lines)['fast']): Promise<number> {
  const { page, devtools } = await newPage(browser);
  await connectBy(line, devtools);
  const start = performance.now();
  await page.goto(server.address, { waitUntil: 'commit' });
  await arrival(page, 'cutscene_intro_video');
  const seconds = (performance.now() - start) / 1000;
  await page.context().close();
  return rounded(seconds);
}

/** What a new player loads before she can search, with the whole intro. */
async function measureStart(browser: Browser): Promise<object> {
  const { page, devtools } = await newPage(browser);
  await page.screenshot(); // the browser's own start doesn't count
  const traffic = await countTraffic(devtools);
  // On the server's own machine, much that follows would come before the scene opens.
  await connectBy(lines.fast, devtools);
  await page.goto(server.address);
  await arrival(page, 'cutscene_intro_video');
  const firstPicture = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0].startTime);
  await page.waitForFunction(() => !window.game!.load.isComing('intro_6'), undefined, { timeout: patience });
  await open(page, 'chapter1_level1');
  await page.waitForFunction(() => window.game?.screens?.key === 'chapter1_level1' && !window.game.load.isLoading, undefined, {
    timeout: patience,
  });
  const { bytes, requests } = { ...traffic }; // more follows in the background
  await page.context().close();
  return {
    firstPictureMilliseconds: rounded(firstPicture),
    firstSceneMegabytes: rounded(bytes / mega),
    firstSceneRequests: requests,
  };
}

/** What an area adds for a player who has seen much, one after the other. */
async function measureAreas(browser: Browser): Promise<Record<string, object>> {
  const { page, devtools } = await newPage(browser);
  const traffic = await countTraffic(devtools);
  await page.goto(server.address);
  await arrival(page, 'cutscene_intro_video');
  await page.evaluate((record) => {
    const game = window.game!;
    game.config = record;
    game.first_hog_completed = true;
  }, fullValley());
  const found: Record<string, object> = {};
  for (const area of areas) {
    await page.evaluate(() => window.game!.load.addLater([])); // what the area before has asked for
    const before = traffic.bytes;
    await open(page, area);
    await arrival(page, area);
    const megabytes = rounded((traffic.bytes - before) / mega);
    await open(page, 'detour');
    await page.waitForFunction(() => window.game!.screens.key === 'detour');
    const start = performance.now();
    await open(page, area);
    await arrival(page, area);
    const opening = performance.now() - start;
    // As much of the valley as can be seen at once.
    if (area === 'map_build') await page.evaluate(() => (window.game!.screen as Valley).map.camera.show({ x: 2800, y: 1300 }, 0.5));
    const script = await scriptTime(page, devtools);
    const { heap, textures } = await page.evaluate(() => {
      const { usedJSHeapSize } = (performance as unknown as { memory: { usedJSHeapSize: number } }).memory;
      return { heap: usedJSHeapSize, textures: window.game!.textures.held };
    });
    found[area] = {
      megabytes,
      openingMilliseconds: rounded(opening),
      scriptMillisecondsPerFrame: rounded(script),
      heapMegabytes: rounded(heap / mega),
      textureMegabytes: rounded(textures / mega),
    };
  }
  return found;
}

const server = await startServer();
const browser = await launchBrowser();
try {
  console.log(
    JSON.stringify(
      {
        ...(await measureStart(browser)),
        introSeconds: { fast: await timeToIntro(browser, lines.fast), slow: await timeToIntro(browser, lines.slow) },
        recordKilobytes: rounded(JSON.stringify(fullValley()).length / 1024),
        areas: await measureAreas(browser),
      },
      undefined,
      1,
    ),
  );
} finally {
  await browser.close();
  await server.stop();
}
