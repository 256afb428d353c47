/*
 * Plays the games of the fun house from door to reward, once for each kind of player in `players`.
 * The tests of one kind share a page that stays in the hall: `open` taps a door and keeps the game
 * as `window.play`, the test plays it by hand, and `claim` or leaving leads back. Long games are
 * started near their end by setting the points, and the next move is worked out on the game's own
 * board inside the page.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { Dungeon } from '../../src/funhouse/games/dungeon/Dungeon';
import type { Match3 } from '../../src/funhouse/games/match3/Match3';
import type { Memory } from '../../src/funhouse/games/memory/Memory';
import type { FunHouseGameRecord } from '../../src/record';
import { arrival, begin } from '../arrival';
import { useBrowser } from '../browser';
import { Hand, players } from '../Hand';
import { hurry } from '../hurry';

const browser = useBrowser();

describe.each(players)('with $name', ({ width, hasTouch }) => {
  let page: Page;
  let hand: Hand;

  beforeAll(async () => {
    page = await browser.newPage({ viewport: { width, height: 640 }, hasTouch });
    hand = await Hand.on(page, hasTouch);
    await begin(page);
    await page.evaluate(() => {
      const game = window.game!;
      const { global } = game.config;
      // Intro and walkthroughs are marked as done before the hall starts, so that no guidance
      // stands between the player and the doors.
      Object.assign(game.config, { intro_played: true, stars: 500 });
      game.first_hog_completed = true;
      for (const step of [global.walkthrough_first_spin_the_wheel, global.walkthrough_first_spin, global.walkthrough_locked_game]) {
        step.pass = true;
      }
      game.screens.start('funhouse');
    });
    await arrival(page, 'funhouse');
    await hurry(page);
  }, 240_000);
  afterAll(() => page.close());

  /** The lessons are known, and no game rests. */
  beforeEach(() =>
    page.evaluate(() => {
      // `firstTimeOpen` is true once the lesson has been seen; the lesson test below sets it to
      // false to get the lesson back.
      for (const game of window.game!.config.global.fun_house_games!) Object.assign(game, { played: false, firstTimeOpen: true });
    }),
  );

  // Places in a hall 1024 wide. `open` moves them with the middle of the screen: the wheel at 153
  // is tapped at 153 when `width` is 1024, and at 281 when it is 1280.
  const doors = { wheel: [153, 201], match3: [418, 198], dungeon: [826, 198], memory: [418, 467] } as const;
  // The index of each game's record in `fun_house_games`.
  const ids = { wheel: 1, match3: 2, dungeon: 4, memory: 5 };
  const isResting = (name: keyof typeof doors) =>
    page.evaluate((id) => (window.game!.config.global.fun_house_games![id] as FunHouseGameRecord).played, ids[name]);

  async function open(name: keyof typeof doors): Promise<void> {
    const [x, y] = doors[name];
    // The card of the last reward may still be closing.
    await page.waitForFunction(() => !window.game!.popUps.isOpen && !window.game!.input.isLocked);
    await hand.tap(width / 2 - 512 + x, y);
    await page.evaluate(() => {
      // What she has won before may still be flying to the bar, in front of it.
      window.play = window.game!.hud.children.findLast((node) => 'onEnd' in node);
    });
  }
  // `window.play` still holds the game after it has closed, so its end can be read there. The type
  // stands for whichever game is open.
  const isGone = () => page.evaluate(() => (window.play as Match3).destroyed);

  /** Taps Claim until the reward is there, and with it the way back to the hall. */
  async function claim(): Promise<void> {
    await page.waitForFunction(() => window.game!.popUps.isOpen);
    // The loop ends with the game itself, not with the card, so a tap that had no effect is simply
    // made again 200 ms later.
    while (!(await isGone())) {
      await hand.tap(width / 2, 552);
      await page.waitForTimeout(200);
    }
  }

  test('the wheel is spun once, and then rests', async () => {
    await open('wheel');
    await page.waitForTimeout(500);
    // Whoever wins another spin takes it.
    while (!(await isResting('wheel'))) {
      await hand.tap(width / 2 - 145, 312);
      await page.waitForTimeout(500);
      // Still not resting after a spin means that another spin was won; this tap takes it, and the
      // loop turns the wheel again.
      if (!(await isResting('wheel'))) await hand.tap(width / 2, 552);
    }
    await claim();
    await open('wheel');
    // A resting wheel doesn't open: the tap on its door brings up nothing.
    expect(await page.evaluate(() => window.game!.popUps.isOpen)).toBe(false);
  });

  test('a game can be left: free before the first points, later for the price of the play', async () => {
    await open('match3');
    await hand.tap(92, 573);
    expect([await isGone(), await isResting('match3')]).toEqual([true, false]);
    await open('match3');
    // Puts the game into the state after the first points without playing for them. From here on
    // leaving asks first and costs the play.
    await page.evaluate(() => (window.play as Match3)['markScored']());
    await hand.tap(92, 573);
    expect(await isGone()).toBe(false);
    await hand.tap(width / 2 - 109, 395);
    await page.waitForFunction(() => (window.play as Match3).destroyed);
    expect(await isResting('match3')).toBe(true);
  });

  test('a tap on the words of the lesson ends it, and the next one counts', async () => {
    await page.evaluate(() => {
      Object.assign(window.game!.config.global.fun_house_games![2], { firstTimeOpen: false });
    });
    await open('match3');
    expect(await page.evaluate(() => window.game!.popUps.isOpen)).toBe(true);
    await hand.tap(width / 2, 340);
    // Follows the tap on the lesson without a wait. If the lesson took this one too, the game
    // would still be there.
    await hand.tap(92, 573);
    expect(await isGone()).toBe(true);
  });

  test('match-3 is won by swipes', async () => {
    await open('match3');
    await page.evaluate(() => {
      (window.play as Match3).board.points = 280;
    });
    for (;;) {
      // A swipe needs a board at rest. A won board is enough as well, since no further swap is
      // looked for then.
      await page.waitForFunction(() => !(window.play as Match3)['isMoving'] || (window.play as Match3).board.isWon);
      const swap = await page.evaluate(() => {
        const { board, field } = window.play as Match3;
        if (board.isWon) return undefined;
        const globalPlace = (x: number, y: number) => ({ x: field.x + 80 * x, y: field.y - 80 * y });
        for (;;) {
          // Each gem is swapped with its right neighbour on the board alone, checked for a run and
          // swapped back, so the board is unchanged when the hand makes the real swipe. In the
          // last column there is no neighbour to try.
          for (const gem of board.gems) {
            const { column, row } = board.placeOf(gem);
            const other = board.at({ column: column + 1, row });
            if (!other) continue;
            board.swap(gem, other);
            const bursts = board.hasRun;
            board.swap(gem, other);
            // The stroke goes right by 0.4 and then 0.9 of a cell of 80 pixels. From a gem at x =
            // 260 it passes 292 and ends at 332.
            if (bursts) return [globalPlace(column, row), globalPlace(column + 0.4, row), globalPlace(column + 0.9, row)];
          }
          // No swap to the right makes a run, so the gems are mixed and the search begins again.
          (window.play as Match3)['reshuffle']();
        }
      });
      if (!swap) break;
      await hand.stroke(...swap);
    }
    expect(await isResting('match3')).toBe(true);
    await claim();
  });

  test('the dungeon is won by paths', async () => {
    await open('dungeon');
    await page.evaluate(() => {
      (window.play as Dungeon).board.points = 290;
    });
    for (;;) {
      const path = await page.evaluate(() => {
        const { board, field } = window.play as Dungeon;
        if (board.isWon) return undefined;
        // Eight columns and five rows, counted row by row: number 13 is column 5, row 1.
        const cells = Array.from({ length: 40 }, (_, at) => ({ column: at % 8, row: Math.floor(at / 8) }));
        for (;;) {
          for (const start of cells) {
            board.path = [];
            board.enter(start);
            // Lengthens the path by whatever cell `enter` accepts and starts over after each
            // success, until no cell can be added. The work is done in the condition, so the loop
            // has no body.
            while (cells.some((cell) => !board.isInPath(cell) && board.enter(cell)));
            const { path } = board;
            // A new array takes the place of the trial path. `path` keeps the old one, and the
            // real stroke starts from an empty board path.
            board.path = [];
            // At least three cells make a path worth drawing. Rows count downwards here, while in
            // match-3 they count upwards.
            if (path.length > 2) return path.map(({ column, row }) => ({ x: field.x + 80 * column, y: field.y + 80 * row }));
          }
          (window.play as Dungeon)['reshuffle']();
        }
      });
      if (!path) break;
      await hand.stroke(...path);
    }
    expect(await isResting('dungeon')).toBe(true);
    await claim();
  });

  test('memory is won by taps', async () => {
    await open('memory');
    for (let face = 1; face <= 6; face += 1) {
      const pair = await page.evaluate((face) => {
        const { cards, table } = window.play as Memory;
        // A face lies on two cards, so its first and its last index are the pair.
        return [table.faces.indexOf(face), table.faces.lastIndexOf(face)].map((card) => ({ card, x: cards[card].x, y: cards[card].y }));
      }, face);
      for (const { card, x, y } of pair) {
        const isOpen = () =>
          page.evaluate((card) => {
            const { found, tried } = (window.play as Memory).table;
            return found.has(card) || tried.includes(card);
          }, card);
        // No card answers while another one turns.
        while (!(await isOpen())) {
          await hand.tap(x, y);
          await page.waitForTimeout(100);
        }
      }
      // Waits until the pair counts as found before the next face is tried: 2 cards after the
      // first, 12 after the sixth.
      await page.waitForFunction((found) => (window.play as Memory).table.found.size === found, 2 * face);
    }
    // The points of a play in which the cards were opened pair by pair, without a wrong guess.
    expect(await page.evaluate(() => (window.play as Memory).table.points)).toBe(210);
    await claim();
  });
});
