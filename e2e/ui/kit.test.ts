import type { PointData } from 'pixi.js';
import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, describe, expect, inject, test } from 'vitest';
import type { InputField } from '../../src/ui/InputField';
import type { GoodsCard } from '../../src/ui/shop/GoodsCard';
import type { ShopPanel } from '../../src/ui/shop/ShopPanel';
import { useBrowser } from '../browser';

declare global {
  interface Window {
    /** What a test wants to remember in the page. */
    notes: unknown[];
  }
}

const browser = useBrowser();
let page: Page;
const complaints: string[] = [];

beforeAll(async () => {
  page = await browser.newPage({ hasTouch: true });
  page.on('pageerror', ({ message }) => complaints.push(message));
  page.on('console', (message) => message.type() === 'warning' && complaints.push(message.text()));
  await page.goto(`${inject('address')}?gallery`);
  await page.waitForFunction(() => window.kit && window.game?.cache.has('rubies_buy_card_5') && !window.game.load.isLoading);
});

/** Each test begins on a fresh screen, empty or with one of the pieces. */
async function open(name?: string): Promise<void> {
  await page.evaluate(async (name) => {
    const { gallery, exhibits } = window.kit!;
    const nothing = { key: '', name: '', show: () => {} };
    gallery.open(exhibits.find((exhibit) => exhibit.name === name) ?? nothing);
    window.notes = [];
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
  }, name);
}

/** Lets the game's own time run ahead. */
const pass = (milliseconds: number) =>
  page.evaluate((milliseconds) => {
    for (let time = 0; time < milliseconds; time += 20) window.game!.clock.update(20);
  }, milliseconds);

const notes = () => page.evaluate(() => window.notes);

/** Whether a pop-up is open, the map may move, and which step is shown. */
const state = () =>
  page.evaluate(() => {
    const { popUps, screen } = window.game!;
    return [popUps.isOpen, popUps.isMapFree, screen!.getComponent('walkthrough')!.shownStep];
  });
const atRest = [false, true, ''];
const inPopUp = [true, false, ''];

const middle = { x: 569, y: 320 };
const yes = [middle.x - 109, middle.y + 75] as const;

beforeEach(() => open());

test('every piece opens without a complaint', async () => {
  const names = await page.evaluate(() => window.kit!.exhibits.map(({ name }) => name));
  for (const name of names) await open(name);
  expect(complaints).toEqual([]);
}, 180_000);

test('a question closes before its answer is heard, and what is open below it stays open', async () => {
  const ask = () =>
    page.evaluate(() => {
      const game = window.game!;
      window.kit!.ask(game, 'Sure?', () => window.notes.push(game.popUps.isOpen));
    });
  await ask();
  await ask();
  for (const after of [inPopUp, atRest]) {
    await page.mouse.click(...yes);
    expect(await state()).toEqual(after);
  }
  expect(await notes()).toEqual([true, false]);
});

test('a message goes at the first touch anywhere, once', async () => {
  await page.evaluate(() => {
    window.kit!.tell(window.game!, 'Hello', () => window.notes.push('closed'));
  });
  expect(await state()).toEqual(inPopUp);
  await page.touchscreen.tap(1130, 630);
  await page.touchscreen.tap(1130, 630);
  expect(await notes()).toEqual(['closed']);
  expect(await state()).toEqual(atRest);
});

test('a line takes so many letters, and the keys of the game are letters in it', async () => {
  await open('line to write in');
  const line = () => page.evaluate(() => (window.game!.hud.children.find((part) => 'setText' in part) as InputField | undefined)?.value);
  await page.mouse.click(middle.x, middle.y);
  await page.keyboard.type(' and Orvia with her horses');
  await page.keyboard.press('Enter');
  expect(await line()).toBe('Reraza and Orvia wit');
  await page.keyboard.type('!');
  expect(await line()).toBe('Reraza and Orvia wit');
  // Left while she writes, it goes without a trace.
  await page.mouse.click(middle.x, middle.y);
  await open();
  expect(await page.evaluate(() => document.querySelectorAll('input').length)).toBe(0);
  expect(complaints).toEqual([]);
});

test('news can be sent away while they come in, and are gone when they have faded', async () => {
  await open('news with picture and character');
  const shown = await page.evaluate(() => window.game!.hud.children.length);
  await page.touchscreen.tap(20, 600);
  expect(await state()).toEqual(atRest);
  await pass(800);
  expect(await page.evaluate(() => window.game!.hud.children.length)).toBe(shown - 1);
});

test('nothing below a wait layer can be pressed', async () => {
  await page.evaluate(() => {
    const game = window.game!;
    const { addButton, LoaderAnimation } = window.kit!;
    addButton(game, 'btn_cancel2', { x: 1082, y: 56, priority: 150, parent: game.hud, onPress: () => window.notes.push('below') });
    const layer = new LoaderAnimation(game);
    layer.show('Please wait');
    Object.assign(window, { arrive: () => layer.destroy() });
  });
  await page.mouse.click(1082, 56);
  expect(await notes()).toEqual([]);
  await page.evaluate(() => (window as unknown as { arrive(): void }).arrive());
  await page.mouse.click(1082, 56);
  expect(await notes()).toEqual(['below']);
});

test('the curtain keeps input off while it moves, and starts the next screen when it has closed', async () => {
  const isLocked = () => page.evaluate(() => window.game!.input.isLocked);
  await open('curtain, opening');
  expect(await isLocked()).toBe(true);
  await pass(900);
  expect(await isLocked()).toBe(false);
  await open('curtain, closing');
  await page.evaluate(() => Object.assign(window.game!.hud.children[0]!, { label: 'old' }));
  await pass(500);
  await page.waitForFunction(() => window.game!.hud.children[0]?.label !== 'old');
});

describe('a step of the tutorial', () => {
  /** Shows a step over a button that notes which step it finds on screen. */
  const show = (id: string, options = {}, place = { x: 100, y: 100 }) =>
    page.evaluate(
      ([id, options, place]) => {
        const game = window.game!;
        const { global } = game.config;
        const walkthrough = game.screen!.getComponent('walkthrough')!;
        window.kit!.addButton(game, 'btn_cancel2', {
          ...place,
          parent: game.hud,
          onPress: () => window.notes.push(walkthrough.shownStep),
        });
        const step = global.walkthrough_map_shop_bridge;
        step.pass = false;
        return [walkthrough.show({ x: 512, y: 288 }, step, id, options), walkthrough.show({ x: 512, y: 288 }, step, id, options)];
      },
      [id, options, place] as const,
    );

  test('is shown once and ends before the pressed control hears of the press', async () => {
    expect(await show('any')).toEqual([true, false]);
    expect(await state()).toEqual([false, false, 'any']);
    await page.touchscreen.tap(100, 100);
    expect(await notes()).toEqual(['']);
    expect(await state()).toEqual(atRest);
  });

  test('catches the press that ends it when it darkens the screen', async () => {
    await show('any', { darkLayer: true });
    for (const heard of [[], ['']]) {
      await page.mouse.click(100, 100);
      expect(await notes()).toEqual(heard);
    }
  });

  test('keeps a press on its words from what lies behind them', async () => {
    await show('any', { lasts: true }, { x: 880, y: 320 });
    await page.touchscreen.tap(880, 320);
    expect(await notes()).toEqual([]);
    expect(await state()).toEqual([false, false, 'any']);
    await page.evaluate(() => window.game!.screen!.getComponent('walkthrough')!.hide());
  });

  test('waits while something covers what it points at', async () => {
    const shownStep = () => page.evaluate(() => window.game!.screen!.getComponent('walkthrough')!.shownStep);
    await page.evaluate(() => {
      const game = window.game!;
      const button = window.kit!.addButton(game, 'btn_cancel2', { x: 300, y: 300, parent: game.hud });
      window.kit!.tell(game, 'Hello');
      game.config.global.walkthrough_help_btn.pass = false;
      game.screen!.getComponent('walkthrough')!.offer('help_btn', button);
    });
    await page.waitForTimeout(300);
    expect(await shownStep()).toBe('');
    await page.touchscreen.tap(1130, 630);
    await page.waitForFunction(() => window.game!.screen!.getComponent('walkthrough')!.shownStep === 'help_btn');
  });

  test('can last until the player does what it asks for', async () => {
    await show('any', { lasts: true, darkLayer: true });
    await page.touchscreen.tap(100, 100);
    expect(await state()).toEqual([false, false, 'any']);
    await page.evaluate(() => window.game!.screen!.getComponent('walkthrough')!.hide());
    expect(await state()).toEqual(atRest);
  });
});

/** All within one frame, however slow the machine is. */
const swipe = (from: readonly [number, number], to: readonly [number, number]) =>
  page.evaluate(
    ([from, to]) => {
      const fire = (type: string, [clientX, clientY]: readonly [number, number]) =>
        window.game!.app.canvas.dispatchEvent(new PointerEvent(type, { pointerId: 7, clientX, clientY, bubbles: true }));
      fire('pointerdown', from);
      for (const share of [0.2, 0.5, 0.8, 1])
        fire('pointermove', [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]);
      fire('pointerup', to);
    },
    [from, to] as const,
  );

/** All texts on the screen. */
const shown = () =>
  page.evaluate(() => {
    const texts: string[] = [];
    const look = (node: { children: readonly unknown[]; text?: string }) => {
      if (node.text) texts.push(node.text);
      for (const child of node.children) look(child as typeof node);
    };
    look(window.game!.hud);
    return texts;
  });

describe('a menu of cards', () => {
  /** Where the holder stands; it follows the window behind which it moves. */
  const holder = `window.game.hud.children.find((layer) => 'list' in layer).list.children[1]`;
  const place = () => page.evaluate<number>(`${holder}.y`);

  test('flings on after a swipe and comes back from its ends', async () => {
    await open('menu of 30 presents');
    const first = await place();
    await swipe([569, 500], [569, 200]);
    const released = await place();
    expect(released).toBeLessThan(first - 250);
    await pass(1100);
    expect(await place()).toBeLessThan(released - 300);
    // Eleven presents and the card that shows more.
    const last = first + 544 - 12 * 113;
    for (const [start, by, end] of [
      [first, 300, first],
      [last, -300, last],
    ] as const) {
      await page.evaluate(`${holder}.y = ${start}`);
      await swipe([569, 320], [569, 320 + by]);
      await pass(1700);
      expect(await place()).toBeCloseTo(end);
    }
    await page.touchscreen.tap(569, 535);
    await swipe([569, 500], [569, 200]);
    await pass(1700);
    expect(await place()).toBeLessThan(last - 300);
  });

  test('closes the gaps of presents that were accepted one after the other', async () => {
    await open('menu of 3 presents, which stays');
    for (const y of [223, 110]) await page.touchscreen.tap(850, y);
    await pass(3000);
    expect(await page.evaluate(`${holder}.children.map(({ y }) => y)`)).toEqual([0]);
    expect(await shown()).toContain('30 Coins');
  });

  test('gives a building of a special event away to those who could pay it, and nothing is built or paid', async () => {
    for (const diamonds of [119, 120]) {
      await page.evaluate((diamonds) => Object.assign(window.game!.config, { diamonds }), diamonds);
      await open('store for special events');
      await page.touchscreen.tap(257, 486);
      if (diamonds === 119) expect(await shown()).toContain("You don't have enough diamonds.");
      await pass(3000);
      expect(await state()).toEqual(diamonds === 119 ? inPopUp : atRest);
    }
    expect(
      await page.evaluate(() => [window.game!.config.diamonds, window.game!.input.isLocked, window.game!.hud.children.length]),
    ).toEqual([120, false, 2]);
  });

  test('goes as far as the wheel turns, and no further than its ends', async () => {
    await open('menu of 30 presents');
    const first = await place();
    await page.mouse.move(569, 320);
    for (const [turn, end] of [
      [120, first - 120],
      [-300, first],
    ] as const) {
      await page.mouse.wheel(0, turn);
      await pass(400);
      expect(await place()).toBeCloseTo(end);
    }
  });
});

test('what is earned is there at once, and is counted when it has flown into the bar', async () => {
  await open('top bar, with gifts');
  const coins = await page.evaluate(() => {
    const game = window.game!;
    game.purse.earn({ coins: 120 }, { from: { x: 500, y: 400 } });
    return game.config.coins;
  });
  expect(await shown()).toEqual(expect.arrayContaining(['+120', String(coins - 120)]));
  await pass(2800);
  expect(await shown()).toContain(String(coins));
});

test('a bar marks all segments that it has filled, also in a single frame', async () => {
  const marks = await page.evaluate(() => {
    const game = window.game!;
    window.kit!.exhibits.find(({ name }) => name === 'bars in segments')!.show(game);
    game.clock.update(3000);
    const tick = game.cache.picture('popup_daily_challenge_icon_complete');
    return game.hud.children.map(({ children }) => children.filter((part) => (part as { texture?: unknown }).texture === tick).length);
  });
  expect(marks.filter(Boolean)).toEqual([2, 5, 2]);
});

describe('a shop', () => {
  const coins = () => page.evaluate(() => window.game!.config.coins);
  const buy = [569, 560] as const;

  test('scrolls when the finger starts on a button, whose tap still buys', async () => {
    await open('shop with tabs');
    await pass(1000);
    const before = await coins();
    await swipe(buy, [300, 560]);
    expect(await coins()).toBe(before);
    await open('shop with tabs');
    await pass(1000);
    await page.touchscreen.tap(...buy);
    expect(await coins()).toBeLessThan(before);
  });

  test('is only stopped by a tap while it still runs on, whatever runs past under the finger', async () => {
    await open('shop with tabs');
    await pass(1000);
    const before = await coins();
    await swipe([700, 300], [500, 300]);
    await pass(100);
    const tapButton = () =>
      page.evaluate(() => {
        const { app, hud } = window.game!;
        const shop = hud.children.find((node) => 'tabButton' in node)!;
        const cards = shop.children.flatMap(({ children }) => children as unknown as GoodsCard[]);
        const isNear = ({ x }: PointData) => x > 200 && x < 900;
        const { x, y } = cards.flatMap(({ button }) => button?.getGlobalPosition() ?? []).find(isNear)!;
        for (const type of ['pointerdown', 'pointerup']) {
          app.canvas.dispatchEvent(new PointerEvent(type, { pointerId: 7, clientX: x, clientY: y, bubbles: true }));
        }
      });
    await tapButton();
    await pass(200);
    expect(await coins()).toBe(before);
    await tapButton();
    expect(await coins()).toBeLessThan(before);
  });

  test('shows the tab that was pressed larger than the others', async () => {
    await open('shop with tabs');
    await page.touchscreen.tap(65, 197);
    const sizes = await page.evaluate(() => {
      const shop = window.game!.hud.children.find((node) => 'tabButton' in node) as unknown as ShopPanel;
      return [0, 1, 2].map((tab) => shop.tabButton(tab)!.scale.x);
    });
    expect(sizes).toEqual([1, 0.9, 0.9]);
  });

  test('remembers where the player has left each tab, however quickly she closes it', async () => {
    const leave = async () => {
      await page.evaluate(() => {
        const shop = window.game!.hud.children.find((node) => 'tabButton' in node) as unknown as ShopPanel;
        Object.assign(shop, { options: { onClose: (left: unknown) => window.notes.push(left) } });
        shop.close();
      });
      return notes();
    };
    await open('shop with tabs');
    expect(await leave()).toEqual([{ tab: 1, cards: [0, 3, 0] }]);
    await open('shop with tabs');
    for (const [tab, distance] of [
      [443, -1500],
      [320, 0],
    ] as const) {
      await page.touchscreen.tap(65, tab);
      await pass(1000);
      await page.mouse.move(569, 320);
      await page.mouse.wheel(0, -distance);
    }
    expect(await leave()).toEqual([{ tab: 1, cards: [0, 3, 5] }]);
  });

  test('sells a balloon for what the player has, and not for a ruby less', async () => {
    for (const diamonds of [299, 300]) {
      await page.evaluate((diamonds) => Object.assign(window.game!.config, { diamonds, social: undefined }), diamonds);
      await open('store of balloons');
      await pass(1000);
      await page.touchscreen.tap(859, 520);
      await page.touchscreen.tap(...yes);
      expect(await page.evaluate(() => window.game!.config.social?.ownedBallons)).toEqual(diamonds === 300 ? [1, 2] : [1]);
    }
  });
});

test('what a card tells is over at a tap, and a reward only at Claim', async () => {
  await open('card with a button');
  await pass(900);
  await page.touchscreen.tap(1100, 600);
  expect(await state()).toEqual(atRest);
  await open('reward for care');
  await pass(900);
  await page.touchscreen.tap(1100, 100);
  expect(await state()).toEqual(inPopUp);
  await page.touchscreen.tap(569, 476);
  await pass(1000);
  expect(await state()).toEqual(atRest);
});

describe('a generic pop-up', () => {
  test('closes as it opened, with input off meanwhile', async () => {
    await open('generic pop-up, bare');
    await pass(900);
    expect(await state()).toEqual(inPopUp);
    await page.touchscreen.tap(1100, 600);
    expect(await state()).toEqual(atRest);
    await pass(300);
    expect(await page.evaluate(() => [window.game!.input.isLocked, window.game!.hud.children.length])).toEqual([false, 2]);
  });

  test('stays when it must be confirmed, whatever is pressed beside it', async () => {
    await open('with two buttons and a line');
    await pass(900);
    await page.mouse.click(1100, 600);
    await page.mouse.click(569, 250);
    expect(await state()).toEqual(inPopUp);
  });
});
