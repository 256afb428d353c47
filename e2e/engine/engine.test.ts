/*
 * Checks the engine in a real browser: who gets a press, what loading, drawing and time do, and
 * how errors, calls and a lost graphics card are survived. Nearly all tests share one page, whose
 * screen and log are emptied before each. A test builds its scene inside the page, acts on it with
 * mouse, touch or made-up pointer events, and then compares the log or values handed back from the
 * page.
 */
import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, describe, expect, inject, test } from 'vitest';
import { useBrowser } from '../browser';
import { Hand } from '../Hand';

const browser = useBrowser();
let page: Page;

/**
 * Reading also empties the log, so a second call in the same test gives just what has happened
 * since the first.
 */
const log = () => page.evaluate(() => window.bench.log.splice(0));

/**
 * The script runs in the page before the page's own code, so it can change what the browser offers
 * before the engine asks for it. It travels as source text and can use nothing from outside its
 * own body.
 */
async function openBench(script = () => {}): Promise<Page> {
  const page = await browser.newPage({ hasTouch: true });
  await page.addInitScript(script);
  await page.goto(`${inject('address')}e2e/engine/bench.html`);
  await page.waitForFunction(() => window.bench);
  return page;
}

beforeAll(async () => {
  page = await openBench();
});

/** Each test begins with an empty screen. */
beforeEach(() =>
  page.evaluate(() => {
    // Brackets reach a member that TypeScript would not let a test call with a dot. The log is
    // emptied last, so nothing written during the clearing is left in it.
    window.bench['clear']();
    window.bench.log.length = 0;
  }),
);

describe('a press', () => {
  test('goes to the highest priority, then to the topmost, and to nobody else', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      // Listens to the input as a whole, not to one picture. It hears of a press before the
      // picture does, and also of one that hits nothing.
      bench.input.onDown.add(() => bench.log.push('anywhere'));
      bench.square('important', 100, 100, 200, 5);
      bench.square('below', 200, 200, 200);
      bench.square('above', 250, 250, 200);
    });
    // The squares cover 100 to 300, 200 to 400 and 250 to 450 both ways. 280 lies in all three,
    // and priority 5 wins; 320 lies in the last two, and the one added later is on top; (220, 380)
    // is in 'below' alone; 600 is in none.
    for (const [x, y] of [
      [280, 280],
      [320, 320],
      [220, 380],
      [600, 600],
    ] as const)
      await page.mouse.click(x, y);
    expect(await log()).toEqual([
      ...['anywhere', 'important down', 'important tap'],
      ...['anywhere', 'above down', 'above tap'],
      ...['anywhere', 'below down', 'below tap'],
      'anywhere',
    ]);
  });

  test('reaches what is transparent, but nothing hidden, masked out or destroyed', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('transparent', 0, 0, 100).picture.alpha = 0;
      const holder = new bench.Group({ parent: bench.hud });
      bench.square('in a hidden group', 100, 0, 100, 0, holder);
      holder.visible = false;
      const list = new bench.Group({ parent: bench.hud });
      bench.square('scrolled away', 200, 0, 100, 0, list);
      bench.square('in the list', 300, 0, 100, 0, list);
      // The mask covers x from 300 to 400, so of the two squares in the list the one at 200 falls
      // outside it and the one at 300 stays within reach.
      list.mask = new bench.Picture(bench.Texture.WHITE, { x: 300, width: 100, height: 100, parent: bench.hud });
      bench.square('destroyed', 400, 0, 100).picture.destroy();
      bench.square('disabled', 500, 0, 100).press.enabled = false;
    });
    // Six squares of 100 stand side by side, and each gets one tap in its middle: 50, 150 and so
    // on to 550.
    for (let x = 50; x < 600; x += 100) await page.touchscreen.tap(x, 50);
    expect(await log()).toEqual(['transparent down', 'transparent tap', 'in the list down', 'in the list tap']);
  });

  test('counts where the picture is solid when its exact shape matters', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      const canvas = document.createElement('canvas');
      canvas.width = canvas.height = 100;
      // Just the left half is painted. With its anchor in the middle and double scale, the picture
      // covers 0 to 200 around (100, 100), so it is solid up to x = 100: 60 hits and 150 misses,
      // although both are inside its rectangle.
      canvas.getContext('2d')!.fillRect(0, 0, 50, 100);
      const half = new bench.Picture(bench.Texture.from(canvas), { x: 100, y: 100, anchor: 0.5, scale: 2, parent: bench.hud });
      bench.pressable(half, { exact: true }).onDown.add(() => bench.log.push('solid'));
    });
    await page.mouse.click(150, 100);
    expect(await log()).toEqual([]);
    await page.mouse.click(60, 100);
    expect(await log()).toEqual(['solid']);
  });

  test('of a finger reaches a small thing beside it, unless it touches another one', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('ground', 0, 0, 400);
      bench.square('small', 200, 200, 20);
      bench.square('neighbour', 220, 200, 30);
    });
    // 'small' covers x from 200 to 220. A finger at 190 is 10 pixels beside it and still gets it;
    // 222 is just as near but lies on 'neighbour', which wins; 180 is 20 away, too far, and goes
    // to the ground.
    for (const x of [190, 222, 180]) await page.touchscreen.tap(x, 210);
    // A mouse gets no such help: the same 190 that reached 'small' by finger hits the ground.
    await page.mouse.click(190, 210);
    const taps = (await log()).filter((text) => text.endsWith('tap'));
    expect(taps).toEqual(['small tap', 'neighbour tap', 'ground tap', 'ground tap']);
  });

  test('is no tap when it wanders off, and drags along its axis and within its bounds', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      const { press } = bench.square('row', 100, 100, 100);
      // The bounds limit the row's own x to 100 through 250, that is, 100 plus the width of 150.
      // The height of 0 does no harm, since the row moves along x alone.
      press.drag = { axis: 'x', bounds: new bench.Rectangle(100, 0, 150, 0) };
    });
    await page.mouse.move(120, 120);
    await page.mouse.down();
    // From 120 to 220 is 100 to the right, so the row goes from 100 to 200. The 70 pixels
    // downwards are ignored because of the axis.
    await page.mouse.move(220, 190, { steps: 4 });
    expect(await page.evaluate(() => window.bench.hud.children[0].position)).toMatchObject({ _x: 200, _y: 100 });
    // Without bounds the row would now be at 680; it stops at 250. Letting go here gives no tap,
    // as the log shows.
    await page.mouse.move(700, 120);
    await page.mouse.up();
    expect(await page.evaluate(() => window.bench.hud.children[0].x)).toBe(250);
    expect(await log()).toEqual(['row down']);
  });

  test('ends with a mouse that comes back without its button held', async () => {
    await page.evaluate(() => {
      window.bench.square('row', 100, 100, 100).press.drag = {};
    });
    await page.mouse.move(120, 120);
    await page.mouse.down();
    const x = await page.evaluate(() => {
      // It carries the id of the press under way, so the engine takes it for the same mouse, and
      // buttons: 0 says that nothing is held any more. This is what a page sees when the button
      // was let go outside it.
      const back = { pointerId: window.bench.input.active.id, pointerType: 'mouse', buttons: 0, clientX: 300, clientY: 120 };
      window.dispatchEvent(new PointerEvent('pointermove', back));
      return window.bench.hud.children[0].x;
    });
    await page.mouse.up();
    // The move to 300 must end the press and not drag the row along, so the row is still at 100,
    // and no tap follows.
    expect(x).toBe(100);
    expect(await log()).toEqual(['row down']);
  });

  test('on a button drags the list that holds it once it wanders off', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      const list = new bench.Group({ x: 100, y: 100, parent: bench.hud });
      bench.pressable(list).drag = { axis: 'y' };
      bench.pressable(list).onDragStart.add(() => bench.log.push('list'));
      // With priority 5 the button gets the press before the list does. The list can take over
      // only once the button has given the press up.
      const { press } = bench.square('button', 0, 0, 200, 5, list);
      press.onUp.add((_, isOver) => bench.log.push(`up ${isOver}`));
    });
    await page.mouse.move(150, 150);
    await page.mouse.down();
    await page.mouse.move(150, 190, { steps: 8 });
    await page.mouse.up();
    // At (150, 190) the pointer is still over the button, which covers 100 to 300. It is told 'up
    // false' all the same, so that it does not act as pressed, and that comes before the list
    // begins to move.
    expect(await log()).toEqual(['button down', 'up false', 'list']);
    // The hand goes down 40 pixels from a list at 100. The exact place is left open, because the
    // list joins in on the way.
    expect(await page.evaluate(() => window.bench.hud.children[0].y)).toBeGreaterThan(120);
  });

  test('of a finger may tremble where a mouse has gone on', async () => {
    await page.evaluate(() => void window.bench.square('button', 0, 0, 100));
    // About 16 pixels apart, and both on the button. That much still makes a tap for a finger,
    // while for a mouse it is a drag and the tap is lost.
    const places = [
      { x: 50, y: 50 },
      { x: 66, y: 52 },
    ];
    await (await Hand.on(page, true)).stroke(...places);
    expect(await log()).toEqual(['button down', 'button tap']);
    await new Hand(page).stroke(...places);
    expect(await log()).toEqual(['button down']);
  });

  test('tells whoever answers it that it is one half of a double click', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      // The flag is read while the press is being handed out, when it speaks of this very press.
      // Read after the double click, it could not tell the two halves apart.
      bench.square('button', 0, 0, 100).press.onDown.add(() => bench.log.push(bench.input.isRepeated ? 'again' : 'first'));
    });
    await page.mouse.dblclick(50, 50);
    expect((await log()).filter((text) => !text.startsWith('button'))).toEqual(['first', 'again']);
  });

  test('needs the main button of a mouse', async () => {
    await page.evaluate(() => void window.bench.square('button', 0, 0, 100));
    await page.mouse.click(50, 50, { button: 'right' });
    await page.mouse.click(50, 50, { button: 'middle' });
    expect(await log()).toEqual([]);
  });

  test('that belongs to several quick clicks does not reach what the first one has laid open', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('ground', 0, 0, 400);
      const { picture, press } = bench.square('button', 0, 0, 100, 5);
      // The tap takes the button away, so the next click at the same place would find the ground
      // under it.
      press.onTap.add(() => picture.destroy());
    });
    // The second and third click belong to the first and must not fall through to the ground. The
    // double click at 250 gives two ground taps: there, nothing has changed between its halves.
    await page.mouse.click(50, 50, { clickCount: 3 });
    await page.mouse.dblclick(250, 250);
    expect((await log()).filter((text) => text.endsWith('tap'))).toEqual(['button tap', 'ground tap', 'ground tap']);
  });

  test('of a hasty finger does not reach it either, but another place', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('ground', 0, 0, 400);
      const { picture, press } = bench.square('button', 0, 0, 100, 5);
      press.onTap.add(() => picture.destroy());
    });
    // The second tap at 50 comes right after the button has gone and is swallowed. The one at 250
    // is just as quick but far enough away to count, so quickness alone must not block a tap.
    for (const x of [50, 50, 250]) await page.touchscreen.tap(x, 50);
    expect((await log()).filter((text) => text.endsWith('tap'))).toEqual(['button tap', 'ground tap']);
  });

  test('of a quick finger reaches what lies beside the last, where all is as it was', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('one', 0, 0, 100);
      bench.square('other', 100, 0, 100);
    });
    // Ten pixels apart, the taps are as close as those of a hasty finger, but the first has
    // removed nothing. 95 is on 'one' and 105 on 'other', and both have to count.
    for (const x of [95, 105]) await page.touchscreen.tap(x, 50);
    expect((await log()).filter((text) => text.endsWith('tap'))).toEqual(['one tap', 'other tap']);
  });

  test('counts although the page has missed the end of the one before', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('button', 0, 0, 100);
      bench.input.maxPointers = 1;
      // A press at an empty place whose end never comes. With one pointer allowed, it would keep
      // its place for good and shut out the tap that follows, if a new press could not replace it.
      bench.app.canvas.dispatchEvent(new PointerEvent('pointerdown', { pointerId: 77, clientX: 300, clientY: 300, isPrimary: true }));
    });
    await page.touchscreen.tap(50, 50);
    expect(await log()).toEqual(['button down', 'button tap']);
  });

  test('is caught by a layer that goes when it hears of the press', async () => {
    await page.evaluate(() => {
      const { bench } = window;
      bench.square('button', 0, 0, 100);
      const { picture } = bench.square('layer', 0, 0, 200, 5);
      // The layer is destroyed after it was hit but before it is told. It logs nothing itself, and
      // the button under it must not inherit the press, so the log stays empty.
      bench.input.onDown.add(() => picture.destroy());
    });
    await page.mouse.click(50, 50);
    expect(await log()).toEqual([]);
  });

  test('counts for nothing while input is locked, and a new screen takes every lock off', async () => {
    await page.evaluate(() => {
      window.bench.square('button', 0, 0, 100);
      window.bench.input.lock('curtain');
    });
    await page.mouse.click(50, 50);
    expect(await log()).toEqual([]);
    // The reset needs no name of a lock, so a curtain that was never lifted can not leave the next
    // screen deaf.
    await page.evaluate(() => window.bench.input.reset());
    await page.mouse.click(50, 50);
    expect(await log()).toEqual(['button down', 'button tap']);
  });
});

test('two fingers pinch, unless only one may count', async () => {
  const pinch = (limit: number) =>
    page.evaluate((maxPointers) => {
      const { input, app } = window.bench;
      let growth = 0;
      input.reset();
      input.maxPointers = maxPointers;
      input.onPinch.add((more) => {
        growth += more;
      });
      // Made by hand, because each event must carry a pointer id of its own to pass for a second
      // finger.
      const fire = (type: string, pointerId: number, clientX: number) =>
        app.canvas.dispatchEvent(new PointerEvent(type, { pointerId, clientX, clientY: 100, bubbles: true }));
      fire('pointerdown', 1, 100);
      fire('pointerdown', 2, 200);
      fire('pointermove', 2, 350);
      fire('pointerup', 1, 100);
      fire('pointerup', 2, 350);
      return growth;
    }, limit);
  // The fingers start 100 apart, at 100 and 200, and end 250 apart, at 100 and 350: a growth of
  // 150. With a limit of one the second finger is left out, and there is no gap to measure.
  expect(await pinch(2)).toBe(150);
  expect(await pinch(1)).toBe(0);
});

test('a finger that does not count moves nothing', async () => {
  const place = await page.evaluate(() => {
    const { input, app } = window.bench;
    const fire = (type: string, pointerId: number, clientX: number) =>
      app.canvas.dispatchEvent(new PointerEvent(type, { pointerId, clientX, clientY: 100, bubbles: true, pointerType: 'touch' }));
    fire('pointerdown', 1, 100);
    fire('pointerdown', 2, 200);
    fire('pointermove', 2, 350);
    return input.active.x;
  });
  // The first finger has stayed at 100. Were the second one counted, its move to 350 would show up
  // here and drag whatever the first one holds.
  expect(place).toBe(100);
});

test('the mouse is a hand over what can be pressed, and no longer when its screen has ended', async () => {
  const cursor = () => page.evaluate(() => window.bench.app.canvas.style.cursor);
  await page.evaluate(() => window.bench.square('button', 0, 0, 100));
  await page.mouse.move(50, 50);
  expect(await cursor()).toBe('pointer');
  await page.evaluate(() => {
    // Destroyed under a resting mouse, the button can not notice the mouse leaving, so the cursor
    // has to be put right without its help.
    window.bench.hud.children[0].destroy();
    window.bench.input.reset();
  });
  await page.mouse.move(60, 60);
  expect(await cursor()).toBe('default');
});

test('destroying goes through all children and ends strips, tweens and presses', async () => {
  const left = await page.evaluate(async () => {
    const { bench } = window;
    const holder = new bench.Picture(bench.Texture.WHITE, { parent: bench.hud });
    const child = new bench.Picture(bench.Texture.WHITE, { parent: holder });
    bench.cache.strips.set('blink', { frames: [bench.Texture.WHITE, bench.Texture.EMPTY], byName: {} });
    child.play('blink', { rate: 30, loop: true });
    bench.clock.tween(child, { x: 100, scale: { x: 2 } }, 50);
    holder.destroy();
    // Twice the length of the tween and about three frames of the strip at 30 a second: had either
    // outlived its picture, it would have touched a destroyed one by now.
    await new Promise((resolve) => setTimeout(resolve, 100));
    return [child.destroyed, bench.hud.children.length];
  });
  expect(left).toEqual([true, 0]);
});

test('a strip plays its frames once in table order, and waits while hidden', async () => {
  const shown = await page.evaluate(async () => {
    const { bench } = window;
    // All three share the same white source, so their labels are all that tells which frame is
    // showing.
    const frames = ['one', 'two', 'three'].map((label) => new bench.Texture({ source: bench.Texture.WHITE.source, label }));
    bench.cache.strips.set('count', { frames, byName: {} });
    const picture = new bench.Picture('count', { parent: bench.hud });
    const seen = new Set<string>();
    picture.visible = false;
    const ended = new Promise<void>((resolve) => {
      picture.play('count', { rate: 2, onEnd: resolve });
    });
    await new Promise((resolve) => setTimeout(resolve, 200));
    seen.add(`hidden: ${picture.texture.label}`);
    picture.visible = true;
    // At two frames a second each stays for about half a second, so a look every 10 milliseconds
    // misses none. The set keeps the order in which labels were first seen, which lets the
    // comparison check the order too.
    bench.clock.every(10, () => seen.add(picture.texture.label!));
    await ended;
    return [...seen];
  });
  expect(shown).toEqual(['hidden: one', 'one', 'two', 'three']);
});

test('a missing or broken file is reported once and left out, and loading goes on', async () => {
  const warnings: string[] = [];
  // Stays on the shared page after this test, but writes into a list that belongs to this test
  // alone.
  page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
  const cached = await page.evaluate(async () => {
    const { load, cache } = window.bench;
    const image = (key: string, path: string) => ({ kind: 'image' as const, key, bundle: 'game', path });
    const dot = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
    // One path leads nowhere, and one leads to a file that is no image. The good picture comes
    // after them, so having it proves that loading went on, and it is asked for twice under one
    // key, which must do no harm.
    load.add([image('missing', '/nowhere.webp'), image('broken', '/package.json'), image('dot', dot), image('dot', dot)]);
    await load.start();
    return { missing: cache.has('missing'), broken: cache.has('broken'), dot: cache.has('dot') };
  });
  expect(cached).toEqual({ missing: false, broken: false, dot: true });
  expect(warnings.filter((text) => text.includes('could not be loaded'))).toHaveLength(2);
});

test('assets for later follow by themselves, and hurry when a screen wants them', async () => {
  const steps = await page.evaluate(async () => {
    const { load, cache } = window.bench;
    const dot = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
    const images = Array.from({ length: 9 }, (_, at) => ({ kind: 'image' as const, key: `dot${at}`, bundle: 'game', path: dot }));
    const state = () => [load.isLoading, load.isFollowing, images.filter(({ key }) => cache.has(key)).length];
    // Files for later start to follow without start() and do not count as loading, so a screen
    // need not wait for them.
    load.addLater(images);
    const steps = [state()];
    // The last three are now wanted at once. Loading is on from this moment, although nothing has
    // arrived yet.
    load.add(images.slice(6));
    steps.push(state());
    await load.start();
    // How many of the other six have arrived by now depends on the speed of the machine, so they
    // are not counted; the three that were wanted must be there.
    steps.push([load.isLoading, load.lacks(images.slice(6))]);
    while (load.isFollowing) await new Promise((resolve) => setTimeout(resolve, 10));
    return [...steps, state()];
  });
  expect(steps).toEqual([
    [false, true, 0],
    [true, true, 0],
    [false, false],
    [false, false, 9],
  ]);
});

test('what nobody sees leaves a full graphics card, and returns when it is shown', async () => {
  const held = await page.evaluate(async () => {
    const { bench } = window;
    // A picture of 1000 by 1000 takes 4 bytes a pixel, 4,000,000 in all. Three make 12,000,000,
    // which is over the limit of 10,000,000 given below.
    const canvas = Object.assign(document.createElement('canvas'), { width: 1000, height: 1000 });
    const path = canvas.toDataURL();
    bench.load.add(['one', 'two', 'three'].map((key) => ({ kind: 'image', key, bundle: 'game', path })));
    await bench.load.start();
    const pictures = ['one', 'two', 'three'].map((key) => new bench.Picture(key, { parent: bench.hud }));
    const memory = new bench.TextureMemory(bench.app.renderer as ConstructorParameters<typeof bench.TextureMemory>[0], 10_000_000);
    const look = async () => {
      // A picture goes to the graphics card when it is drawn, so some frames have to pass before
      // the memory is measured.
      for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
      memory.tidy(performance.now());
      // Counts whole pictures; rounding down drops the small textures that the engine holds
      // besides.
      return Math.floor(memory.held / 4_000_000);
    };
    const all = await look();
    for (const picture of pictures.slice(1)) picture.visible = false;
    await new Promise((resolve) => setTimeout(resolve, 1500)); // so long it may be needed again
    const one = await look();
    for (const picture of pictures) picture.visible = true;
    return [all, one, await look()];
  });
  // All three stay while they are in view, even over the limit. Of those hidden long enough both
  // go, and they come back by being shown, without a new load.
  expect(held).toEqual([3, 1, 3]);
});

/** As on older phones. */
function withoutWebGL2(): void {
  const { prototype } = HTMLCanvasElement;
  const { getContext } = prototype;
  prototype.getContext = function (this: HTMLCanvasElement, ...request: unknown[]) {
    // Only the newer kind of context is refused. Everything else goes to the browser's own
    // function with the same canvas and arguments, so WebGL 1 and 2D still work.
    return request[0] === 'webgl2' ? null : Reflect.apply(getContext, this, request);
  } as typeof getContext;
}

test.each([2, 1])('a picture that is made ready before it is drawn looks the same with WebGL %i', async (version) => {
  // The patch must be there before the engine makes its renderer, so version 1 needs a page of its
  // own; version 2 uses the shared one.
  const device = version === 1 ? await openBench(withoutWebGL2) : page;
  const [drawn, ready] = await device.evaluate(async () => {
    const { bench } = window;
    // Neither side is a power of two, which WebGL 1 treats more strictly, and the ends of the
    // gradient are translucent, so mistakes with size or alpha would change the image.
    const canvas = Object.assign(document.createElement('canvas'), { width: 700, height: 701 });
    const context = canvas.getContext('2d')!;
    const colours = context.createLinearGradient(0, 0, 700, 701);
    for (const [at, colour] of ['#f008', '#0f0', '#00f4'].entries()) colours.addColorStop(at / 2, colour);
    context.fillStyle = colours;
    context.fillRect(0, 0, 700, 701);
    const path = canvas.toDataURL();
    bench.load.add(['drawn', 'ready'].map((key) => ({ kind: 'image', key, bundle: 'game', path })));
    await bench.load.start();
    // Just one of two equal pictures is made ready. The other goes to the card when it is drawn,
    // and serves as the measure.
    await bench.textures.prepare(['ready']);
    return ['drawn', 'ready'].map((key) => bench.app.renderer.extract.canvas(bench.cache.picture(key)).toDataURL!());
  });
  // Two blank images would be equal too. The length makes sure that there is something to compare.
  expect(ready!.length).toBeGreaterThan(10_000);
  expect(ready === drawn).toBe(true);
});

test('what was drawn once into a texture is there again when the graphics card comes back', async () => {
  const [before, after] = await page.evaluate(async () => {
    const { app, bake, Group, hud, Picture, Rectangle, Texture } = window.bench;
    const parts = new Group();
    new Picture(Texture.WHITE, { x: 20, y: 20, width: 30, height: 30, tint: 0xff0000, parent: parts });
    // The baked area begins at (10, 10), so the red square from (20, 20) ends up at (10, 10) in a
    // texture of 50 by 50. Its pixels exist on the graphics card alone and have no file to be
    // loaded from again.
    new Picture(bake(app.renderer, parts, new Rectangle(10, 10, 50, 50)), { x: 100, parent: hud });
    const look = async () => {
      await new Promise(requestAnimationFrame);
      return app.renderer.extract.canvas(hud).toDataURL!();
    };
    const before = await look();
    const card = (app.renderer as unknown as { gl: WebGLRenderingContext }).gl.getExtension('WEBGL_lose_context')!;
    // Listening starts before the card is lost, so the event can not slip by.
    const isBack = new Promise((resolve) => app.canvas.addEventListener('webglcontextrestored', resolve));
    card.loseContext();
    // Draws while the card is away, since the game's frames go on then as well and must not break
    // the recovery.
    await look();
    card.restoreContext();
    await isBack;
    return [before, await look()];
  });
  expect(before!.length).toBeGreaterThan(200);
  expect(after).toBe(before);
});

test('what moves on a screen waits for its first picture', async () => {
  const passed = await page.evaluate(() => {
    const { clock, screens } = window.bench;
    return new Promise((resolve) => {
      const run = (hook: string) => {
        if (hook === 'update') resolve(clock.passed);
        const end = performance.now() + 1500;
        // Keeps the page busy for a second and a half, as building a heavy screen would; no frame
        // can be drawn meanwhile. If that time were handed to the first update, whatever moves
        // would jump ahead by it.
        while (hook === 'create' && performance.now() < end);
        return true;
      };
      screens.add('slow', { game: undefined, init: () => {}, run });
      screens.start('slow');
    });
  });
  expect(passed).toBeLessThan(1500);
});

test('a page that has slept goes on where it was', async () => {
  const passed = await page.evaluate(() => {
    const { bench } = window;
    const { time } = bench.clock;
    // Makes the last frame seem eight hours old, 28,800,000 milliseconds, and then runs one frame
    // by hand. The clock must not take that gap for playing time, or every timer would fall due at
    // once.
    bench['lastFrame'] -= 8 * 3_600_000;
    bench['frame']();
    return bench.clock.time - time;
  });
  expect(passed).toBe(0);
});

test('a film and its tune rest while a call covers the game, and go on where they were', async () => {
  const times = await page.evaluate(async () => {
    const { bench } = window;
    bench.cache.films.set('film', '/assets/cutsceneVideo/1.mp4');
    const film = await new Promise<InstanceType<typeof bench.Film>>((resolve) => {
      // The film is handed on from its own onStart, which works because that call comes after the
      // constructor has returned. Being muted lets it start without a touch from the player.
      const film = new bench.Film('film', { width: 640, height: 360, muted: true, onEnd: () => {}, onStart: () => resolve(film) });
    });
    const video = film.texture.source.resource as HTMLVideoElement;
    bench.cache.sounds.set('tune', '/assets/chapter1/cutsceneVideo/cutscene_chapter1_level6_clue2_tune.mp3');
    const tune = bench.sounds.play('tune', { loop: true })!;
    // The place in the tune stays at 0 until it is really playing. Pausing earlier would compare
    // two zeros and prove nothing.
    while (!tune['howl'].seek(tune['id'])) await new Promise((resolve) => setTimeout(resolve, 50));
    const timesAfter = async (milliseconds: number) => {
      await new Promise((resolve) => setTimeout(resolve, milliseconds));
      return [video.currentTime, tune['howl'].seek(tune['id'])];
    };
    bench.pause();
    bench.sounds.muted = true;
    // The first 100 milliseconds let both come to rest; from then on half a second must not move
    // either of them.
    const held = await timesAfter(100);
    const later = await timesAfter(500);
    bench.resume();
    bench.sounds.muted = false;
    const last = await timesAfter(500);
    tune.stop();
    return { held, later, last };
  });
  expect(times.later).toEqual(times.held);
  for (const [at, time] of times.last.entries()) expect(time).toBeGreaterThan(times.later[at]!);
});

test('an error ends one call: it is reported, all else goes on, and a screen that can not begin says so', async () => {
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  const told = await page.evaluate(async () => {
    const { bench } = window;
    const { clock, input, screens, log } = bench;
    // Gives back a function that throws, so the error comes up when the engine calls it and not
    // while the test sets things up.
    const fail = (text: string) => () => {
      throw new Error(text);
    };
    input.onDown.add(fail('listener'));
    // Added after the failing listener, so it is heard only if the error has not stopped the
    // round.
    input.onDown.add(() => log.push('other listener'));
    input.onDown.dispatch(input.active);
    clock.after(1, fail('timer'));
    clock.tween({ x: 0 }, { x: 1 }, 1, { onUpdate: fail('tween'), onEnd: () => log.push('end') });
    // The clock itself has to reach 100, so this wait ends only if the failing timer and tween
    // have not stopped it.
    await new Promise((resolve) => clock.after(100, () => resolve(undefined)));
    // Answering false to 'create' is how a screen says that it can not begin.
    const run = (hook: string) => hook !== 'create';
    screens.add('broken', { game: undefined, init: () => {}, run });
    screens.start('broken');
    return new Promise((resolve) => screens.failed.add((key) => resolve([...log, key])));
  });
  expect(told).toEqual(['other listener', 'end', 'broken']);
  // The order and any further errors are left open; what counts is that each of the three has
  // reached the page as uncaught.
  expect(errors).toEqual(expect.arrayContaining(['listener', 'timer', 'tween']));
});
