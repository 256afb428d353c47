/*
 * Drives one running game through the pieces of the gallery with taps, swipes, wheel turns and
 * passing time, then reads back pop-up state, config, texts and positions. The player and the game
 * are opened once and shared, so whatever a test writes into the config is still there for the
 * next one. The screen is fresh for each test, because an empty exhibit is opened first. Time
 * moves through player.pass and player.until, or through the clock directly, so the waits decide
 * whether a check falls during a movement or after it.
 */
import type { PointData } from 'pixi.js';
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { openGame, type Player } from '../../bench';
import type { Game } from '../Game';
import { addButton } from './addButton';
import { exhibits } from './gallery/exhibits';
import { openGallery } from './gallery/openGallery';
import { ask } from './popUps/ask';
import { LoaderAnimation } from './popUps/LoaderAnimation';
import { tell } from './popUps/tell';
import type { GoodsCard } from './shop/GoodsCard';
import type { ShopPanel } from './shop/ShopPanel';
import type { StepOptions } from './walkthrough/StepOptions';

let player: Player;
let game: Game;

beforeAll(async () => {
  player = await openGame();
  game = player.game;
  openGallery(game);
  // Waits for this picture and for the loader to fall idle, so that no test starts while pictures
  // are still coming in.
  await player.until(() => game.cache.has('rubies_buy_card_5') && !game.load.isLoading);
});

/** Each test begins on a fresh screen, empty or with one of the pieces. */
async function open(name?: string): Promise<void> {
  // A name that matches no exhibit, like no name at all, gives an empty screen instead of an
  // error, so a misspelt name shows up only in later checks.
  window.kit!.gallery.open(exhibits.find((exhibit) => exhibit.name === name) ?? { key: '', name: '', show: () => {} });
  await player.pass(120);
}
beforeEach(() => open());

/**
 * A drag of a single point has nowhere to move to and so serves as a tap.
 */
const tap = (x: number, y: number) => player.drag({ x, y });

/**
 * Goes in four moves, at 20, 50, 80 and 100 percent of the way: a swipe of -300 downwards passes
 * -60, -150 and -240 before it ends at -300.
 */
const swipe = (from: PointData, right: number, down = 0) =>
  player.drag(from, ...[0.2, 0.5, 0.8, 1].map((share) => ({ x: from.x + share * right, y: from.y + share * down })));

/**
 * Looked up at each call, so that no test holds on to the component of an earlier screen.
 */
const walkthrough = () => game.screen!.getComponent('walkthrough')!;

/** Whether a pop-up is open, the map may move, and which step is shown. */
const state = () => [game.popUps.isOpen, game.popUps.isMapFree, walkthrough().shownStep];
/**
 * Both follow the order of state(): pop-up open, map free, name of the step, which is empty when
 * none is shown.
 */
const atRest = [false, true, ''];
const inPopUp = [true, false, ''];

const middle = { x: 569, y: 320 };
/**
 * PopUpConfirm draws Yes at 403, 363 around a centre of 512, 288, which is 109 to the left and 75
 * down; from this middle that gives 460, 395.
 */
const yes = [middle.x - 109, middle.y + 75] as const;

test('a question closes before its answer is heard, and what is open below it stays open', async () => {
  const heard: boolean[] = [];
  // Each callback notes whether a pop-up is open at the moment of the answer. The upper question
  // finds the lower one still there and notes true; the lower one, already closed itself, notes
  // false.
  for (const _ of ['below', 'above']) ask(game, 'Sure?', () => heard.push(game.popUps.isOpen));
  for (const after of [inPopUp, atRest]) {
    await player.press('pop_up_confirm_btn_yes');
    expect(state()).toEqual(after);
  }
  expect(heard).toEqual([true, false]);
});

test('a message goes at the first touch anywhere, once', async () => {
  let times = 0;
  tell(game, 'Hello', () => {
    times += 1;
  });
  expect(state()).toEqual(inPopUp);
  // The second tap lands where the message used to be and must not call the callback again.
  for (const _ of ['first', 'second']) await tap(1130, 630);
  expect(times).toBe(1);
  expect(state()).toEqual(atRest);
});

test('news can be sent away while they come in, and are gone when they have faded', async () => {
  await open('news with picture and character');
  // Counted while the news is still there. The state is at rest right after the tap, but the node
  // leaves the hud only once it has faded, hence the second wait before the count drops by one.
  const shown = game.hud.children.length;
  await player.pass(400);
  await tap(20, 600);
  expect(state()).toEqual(atRest);
  await player.pass(800);
  expect(game.hud.children).toHaveLength(shown - 1);
});

test('nothing below a wait layer can be pressed', async () => {
  const heard: string[] = [];
  // Even with a priority of 150 the button must lose to the layer. The same tap after destroy
  // proves that it was the layer that held the press back.
  addButton(game, 'btn_cancel2', { x: 1082, y: 56, priority: 150, parent: game.hud, onPress: () => heard.push('below') });
  const layer = new LoaderAnimation(game);
  layer.show('Please wait');
  await tap(1082, 56);
  expect(heard).toEqual([]);
  layer.destroy();
  await player.pass(1000);
  await tap(1082, 56);
  expect(heard).toEqual(['below']);
});

test('the curtain keeps input off while it moves, and starts the next screen when it has closed', async () => {
  await open('curtain, opening');
  expect(game.input.isLocked).toBe(true);
  await player.pass(900);
  expect(game.input.isLocked).toBe(false);
  await open('curtain, closing');
  // Taken before the curtain has closed; its destruction is the sign that the old screen has made
  // way for the next.
  const [old] = game.hud.children;
  await player.until(() => old!.destroyed, 2000);
});

describe('a step of the tutorial', () => {
  // Holds one entry for each press that reached the button. An empty string means that the step
  // had already ended by then.
  let heard: string[];

  /** Shows a step over a button that notes which step it finds on screen. */
  function show(options: StepOptions = {}, place = { x: 100, y: 100 }): boolean[] {
    heard = [];
    addButton(game, 'btn_cancel2', { ...place, parent: game.hud, onPress: () => heard.push(walkthrough().shownStep) });
    const step = game.config.global.walkthrough_map_shop_bridge;
    // The config outlives the test, so the mark is taken back to let the same step be shown again.
    // The two attempts that follow return one result each.
    step.pass = false;
    return [1, 2].map(() => walkthrough().show({ x: 512, y: 288 }, step, 'any', options));
  }

  test('is shown once and ends before the pressed control hears of the press', async () => {
    expect(show()).toEqual([true, false]);
    // No pop-up counts as open during a step, yet the map is held.
    expect(state()).toEqual([false, false, 'any']);
    await tap(100, 100);
    expect(heard).toEqual(['']);
    expect(state()).toEqual(atRest);
  });

  test('catches the press that ends it when it darkens the screen', async () => {
    show({ darkLayer: true });
    // The first tap only ends the step, so nothing is heard; the second reaches the button, which
    // finds no step on screen.
    for (const after of [[], ['']]) {
      await tap(100, 100);
      expect(heard).toEqual(after);
      await player.pass(1000);
    }
  });

  test('keeps a press on its words from what lies behind them', async () => {
    // The button lies under the words of the step. Because the step lasts, the tap may neither end
    // it nor get through.
    show({ lasts: true }, { x: 880, y: 320 });
    await tap(880, 320);
    expect(heard).toEqual([]);
    expect(state()).toEqual([false, false, 'any']);
  });

  test('waits while what it points at is covered or out of sight', async () => {
    const button = addButton(game, 'btn_cancel2', { x: 300, y: 300, parent: game.hud });
    tell(game, 'Hello');
    game.config.global.walkthrough_help_btn.pass = false;
    walkthrough().offer('help_btn', button);
    await player.pass(300);
    expect(walkthrough().shownStep).toBe('');
    // Moved out of sight before the tap that removes the message, so there is no moment at which
    // the button is both uncovered and visible.
    button.x = -60;
    await tap(1130, 630);
    await player.pass(1000);
    expect(walkthrough().shownStep).toBe('');
    button.x = 300;
    await player.until(() => walkthrough().shownStep === 'help_btn');
  });

  test('can last until the player does what it asks for', async () => {
    show({ lasts: true, darkLayer: true });
    await tap(100, 100);
    expect(state()).toEqual([false, false, 'any']);
    // With lasts set a tap leaves the step standing, and it takes this call to end it and free the
    // map.
    walkthrough().hide();
    expect(state()).toEqual(atRest);
  });
});

describe('a menu of cards', () => {
  /** It follows the window behind which it moves. */
  const holder = () => {
    // The menu is recognised by its list property, which the type of a hud child doesn't tell,
    // hence the cast.
    const menu = game.hud.children.find((layer) => 'list' in layer) as unknown as { list: Game['hud'] };
    return menu.list.children[1]!;
  };

  test('flings on after a swipe and comes back from its ends', async () => {
    await open('menu of 30 presents');
    const first = holder().y;
    await swipe({ x: 569, y: 500 }, 0, -300);
    const released = holder().y;
    expect(released).toBeLessThan(first - 250);
    await player.pass(1100);
    expect(holder().y).toBeLessThan(released - 300);
    // Eleven presents and the card that shows more.
    const last = first + 544 - 12 * 113;
    // Twelve cards of 113 make 1356, so last lies 1356 - 544 = 812 above first. Each row starts at
    // one end, pulls 300 beyond it and expects the list back at that same end.
    for (const [start, by, end] of [
      [first, 300, first],
      [last, -300, last],
    ] as const) {
      holder().y = start;
      await swipe(middle, 0, by);
      await player.pass(1700);
      expect(holder().y).toBeCloseTo(end);
    }
    // With the list at its end this taps the card that shows more. Coming to rest over 300 beyond
    // the former end proves that the list has grown.
    await tap(569, 535);
    await swipe({ x: 569, y: 500 }, 0, -300);
    await player.pass(1700);
    expect(holder().y).toBeLessThan(last - 300);
  });

  test('closes the gaps of presents that were accepted one after the other', async () => {
    await open('menu of 3 presents, which stays');
    // The second tap follows without a wait, while the first present may still be leaving. The one
    // that remains must move up to 0.
    for (const y of [223, 110]) await tap(850, y);
    await player.pass(3000);
    expect(holder().children.map(({ y }) => y)).toEqual([0]);
    expect(player.sees('30 Coins')).toBe(true);
  });

  test('gives a building of a special event away to those who could pay it, and nothing is built or paid', async () => {
    // The price is 120, so 119 is the largest sum that falls short: it brings the message and
    // leaves the menu open, while 120 closes it.
    for (const diamonds of [119, 120]) {
      game.config.diamonds = diamonds;
      await open('store for special events');
      await tap(257, 486);
      if (diamonds === 119) expect(player.sees("You don't have enough diamonds.")).toBe(true);
      await player.pass(3000);
      expect(state()).toEqual(diamonds === 119 ? inPopUp : atRest);
    }
    // After the round with 120 the sum is untouched, input is free, and the hud holds as many
    // children as after a bare pop-up has gone.
    expect([game.config.diamonds, game.input.isLocked, game.hud.children.length]).toEqual([120, false, 2]);
  });

  test('goes as far as the wheel turns, and no further than its ends', async () => {
    await open('menu of 30 presents');
    const first = holder().y;
    // A turn moves the list by its own amount. Turning back 300 from first - 120 would lead to
    // first + 180, so the list stops at first.
    for (const [turn, end] of [
      [120, first - 120],
      [-300, first],
    ] as const) {
      player.wheel(middle, turn);
      await player.pass(400);
      expect(holder().y).toBeCloseTo(end);
    }
  });
});

test('what is earned is there at once, and is counted when it has flown into the bar', async () => {
  await open('top bar, with gifts');
  game.purse.earn({ coins: 120 }, { from: { x: 500, y: 400 } });
  // Read after earning, so the 120 are already included; the bar must still show the sum without
  // them until the coins have landed.
  const { coins } = game.config;
  expect(player.texts).toEqual(expect.arrayContaining(['+120', String(coins - 120)]));
  await player.pass(2800);
  expect(player.texts).toContain(String(coins));
});

test('a bar marks all segments that it has filled, also in a single frame', () => {
  // Shown directly, as open would let time pass first. The whole 3000 then go by in one update,
  // and each bar must still mark all the segments it passed.
  exhibits.find(({ name }) => name === 'bars in segments')!.show(game);
  game.clock.update(3000);
  const tick = game.cache.picture('popup_daily_challenge_icon_complete');
  const marks = game.hud.children.map(({ children }) => children.filter((part) => 'texture' in part && part.texture === tick).length);
  // Hud children without a tick count 0 and are dropped, which leaves the three bars.
  expect(marks.filter(Boolean)).toEqual([2, 5, 2]);
});

describe('a shop', () => {
  const buy = { x: 569, y: 560 };
  const shop = () => game.hud.children.find((node) => 'tabButton' in node) as unknown as ShopPanel;

  test('scrolls when the finger starts on a button, whose tap still buys', async () => {
    const { coins } = game.config;
    await open('shop with tabs');
    await player.pass(1000);
    await swipe(buy, -269);
    // Coins were read before either opening: the swipe must leave them alone, and the tap in the
    // reopened shop must lower them.
    expect(game.config.coins).toBe(coins);
    await open('shop with tabs');
    await player.pass(1000);
    await player.drag(buy);
    expect(game.config.coins).toBeLessThan(coins);
  });

  test('is only stopped by a tap while it still runs on, whatever runs past under the finger', async () => {
    await open('shop with tabs');
    await player.pass(1000);
    const { coins } = game.config;
    await swipe({ x: 700, y: 300 }, -100);
    await player.pass(400);
    const tapButton = () => {
      // Cards without a button yield an empty list and drop out. The places are read at the moment
      // of the touch, because the cards are still moving.
      const cards = shop().children.flatMap(({ children }) => children as unknown as GoodsCard[]);
      const places = cards.flatMap(({ button }) => button?.getGlobalPosition() ?? []);
      const place = places.find(({ x }) => x > 200 && x < 900)!;
      // Down and up follow at once, with no time passing between them in which the cards could run
      // on.
      for (const type of ['pointerdown', 'pointerup'] as const) player.touch(type, place);
    };
    tapButton();
    await player.pass(200);
    expect(game.config.coins).toBe(coins);
    await player.pass(700);
    tapButton();
    expect(game.config.coins).toBeLessThan(coins);
  });

  test('shows the tab that was pressed larger than the others', async () => {
    await open('shop with tabs');
    await tap(65, 197);
    expect([0, 1, 2].map((tab) => shop().tabButton(tab)!.scale.x)).toEqual([1, 0.9, 0.9]);
  });

  test('remembers where the player has left each tab, however quickly she closes it', async () => {
    const left: unknown[] = [];
    const leave = () => {
      // Replaces the options of the open shop, so that its close reports the places to this test.
      Object.assign(shop(), { options: { onClose: (places: unknown) => left.push(places) } });
      shop().close();
    };
    await open('shop with tabs');
    leave();
    await open('shop with tabs');
    // The tabs stand 123 apart, so 443 is the third and 320 the second. The third is wheeled on by
    // 1500 and ends at card 5; the second is only visited, and the shop is closed straight away.
    for (const [tab, distance] of [
      [443, -1500],
      [320, 0],
    ] as const) {
      await tap(65, tab);
      await player.pass(1000);
      player.wheel(middle, -distance);
    }
    leave();
    expect(left).toEqual([
      { tab: 1, cards: [0, 3, 0] },
      { tab: 1, cards: [0, 3, 5] },
    ]);
  });

  test('sells a balloon for what the player has, and not for a ruby less', async () => {
    for (const diamonds of [299, 300]) {
      // Clearing social undoes what the round before bought. The price is 300: with 299 only
      // balloon 1 is owned, with 300 balloon 2 joins it.
      Object.assign(game.config, { diamonds, social: undefined });
      await open('store of balloons');
      await player.pass(1000);
      await tap(859, 520);
      await tap(...yes);
      expect(game.config.social?.ownedBallons).toEqual(diamonds === 300 ? [1, 2] : [1]);
    }
  });
});

test('what a card tells is over at a tap, and a reward only at Claim', async () => {
  await open('card with a button');
  await player.pass(900);
  await tap(1100, 600);
  expect(state()).toEqual(atRest);
  await open('reward for care');
  await player.pass(900);
  // This tap beside the reward must change nothing, unlike the one on the card before; the next
  // one hits Claim.
  await tap(1100, 100);
  expect(state()).toEqual(inPopUp);
  await tap(569, 476);
  await player.pass(1000);
  expect(state()).toEqual(atRest);
});

describe('a generic pop-up', () => {
  test('closes as it opened, with input off meanwhile', async () => {
    await open('generic pop-up, bare');
    await player.pass(900);
    expect(state()).toEqual(inPopUp);
    await tap(1100, 600);
    expect(state()).toEqual(atRest);
    await player.pass(300);
    // The state is at rest at the tap, but input comes back and the layer goes only after the
    // closing movement.
    expect([game.input.isLocked, game.hud.children.length]).toEqual([false, 2]);
  });

  test('stays when it must be confirmed, whatever is pressed beside it', async () => {
    await open('with two buttons and a line');
    await player.pass(900);
    await tap(1100, 600);
    // The first tap falls beside the panel and this one on it, away from the buttons; neither
    // counts as an answer.
    await tap(569, 250);
    expect(state()).toEqual(inPopUp);
  });
});
