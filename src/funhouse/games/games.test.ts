/*
 * Plays the games of the fun house from the booth to the reward by presses and drags, once for
 * each device in the list of extremes. All tests of a device share one player and one record,
 * which is reset before each test, so a test should close its game before it ends. The helpers at
 * the bottom read the state of a running game to find a good move, and the tests then make that
 * move with the finger.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { extremes, lateRecord, openGame, type Player } from '../../../bench';
import { row, rows } from '../../record';
import { funHouseGames } from '../../record/funHousePlans';
import type { Hall } from '../Hall';
import type { Attraction } from './Attraction';
import type { BubbleShooter } from './bubbles/BubbleShooter';
import type { Dungeon } from './dungeon/Dungeon';
import type { Mahjong } from './mahjong/Mahjong';
import type { Match3 } from './match3/Match3';
import type { Memory } from './memory/Memory';
import { games } from './openGame';
import type { SpinTheWheel } from './wheel/SpinTheWheel';
import type { FindWords } from './words/FindWords';

/**
 * Ties each id to the class of its game, so that open(3) is typed as Mahjong. Nothing checks this
 * at run time.
 */
interface Games {
  1: SpinTheWheel;
  2: Match3;
  3: Mahjong;
  4: Dungeon;
  5: Memory;
  6: FindWords;
  7: BubbleShooter;
}

test('each row of the table has its game', () => {
  // Object.keys lists number-like keys in ascending order, however they were written, so the rows
  // must come in ascending order of id as well.
  expect(Object.keys(games).map(Number)).toEqual(rows(funHouseGames).map(({ id }) => id));
});

const leave = 'findwordsgame_btn_leave';
const yes = 'pop_up_confirm_btn_yes';

describe.each(extremes)('with $name', (device) => {
  let player: Player;
  beforeAll(async () => {
    player = await openGame({ record: lateRecord(), screen: 'funhouse', ...device });
  });

  // This is a function because the body of describe runs before beforeAll has set the player.
  const record = (id: keyof Games) => row(player.game.config.global.fun_house_games, id);

  /** The lessons are known, and no game rests. */
  beforeEach(() => {
    // Go by the use of firstTimeOpen and not by its name: true means that the lesson is known, and
    // the test of the lesson sets it to false.
    for (const game of rows(player.game.config.global.fun_house_games)) Object.assign(game, { played: false, firstTimeOpen: true });
    // The records were changed without the hall's knowledge, so its booths have to be shown anew.
    (player.game.screen as Hall)['showBooths']();
  });

  async function open<Id extends keyof Games>(id: Id): Promise<Games[Id]> {
    await player.press(`funhouse_btn_${id}`);
    // Takes the topmost child that has an onEnd, so that other things on the hud are passed over.
    // The cast trusts that id and class agree.
    return player.game.hud.children.findLast((node) => 'onEnd' in node) as Games[Id];
  }

  /** Takes the reward, and whatever else the day's challenges bring for it. */
  const claim = (play: Attraction) => player.play(() => play.destroyed, 'popup_daily_challenge_reward_btn_claim', 'btn_claim_reward');

  test('the wheel is spun once, and then rests', async () => {
    const wheel = await open(1);
    // Whoever wins another spin takes it.
    await player.play(() => record(1).played, 'btn_claim_reward', 'wheel_spin_button');
    await claim(wheel);
    await player.press('funhouse_btn_1');
    expect(player.game.popUps.isOpen).toBe(false);
  });

  test('a game can be left: free before the first points, later for the price of the play', async () => {
    // Nothing has been scored here, so a single press on the button closes the game without a
    // question.
    const untouched = await open(3);
    await player.press(leave);
    expect([untouched.destroyed, record(3).played]).toEqual([true, false]);

    const begun = await open(3);
    // The first pair marks the game as scored. From then on leaving must be confirmed, and it uses
    // up the play without counting as a win.
    for (const place of nextPair(begun)!) await player.drag(place);
    await player.press(leave);
    expect(begun.destroyed).toBe(false);
    await player.press(yes);
    await player.until(() => begun.destroyed);
    expect(record(3)).toMatchObject({ played: true, level_completed: 0 });
  });

  test('a tap on the words of the lesson ends it, and the next one counts', async () => {
    record(2).firstTimeOpen = false;
    const play = await open(2);
    expect(player.game.popUps.isOpen).toBe(true);
    await player.drag({ x: device.width / 2, y: 340 });
    // The tap before this one only ended the lesson; this one must already reach the button of the
    // game itself.
    await player.drag(leave);
    expect(play.destroyed).toBe(true);
  });

  test('match-3 is won by swipes', async () => {
    const play = await open(2);
    const { board, field } = play;
    board.points = 280;
    // Rows count upwards here: a higher row has a smaller y, unlike in the dungeon.
    const placeOf = (column: number, row: number) => ({ x: field.x + 80 * column, y: field.y - 80 * row });
    for (;;) {
      // nextSwap reads the board as it stands, so the gems must have come to rest first.
      await player.until(() => !play['isMoving'] || board.isWon);
      if (board.isWon) break;
      const { column, row } = nextSwap(play);
      // The swipe goes 72 of the 80 units to the gem at the right, with a stop after 32.
      await player.drag(placeOf(column, row), placeOf(column + 0.4, row), placeOf(column + 0.9, row));
    }
    expect(record(2).played).toBe(true);
    await claim(play);
  });

  test('mahjong is won by taps, and its reward belongs to the player before she claims it', async () => {
    const before = JSON.stringify(player.game.config);
    const play = await open(3);
    // The pair is looked up anew each time, because every match changes which tiles are free.
    for (let pair = nextPair(play); pair; pair = nextPair(play)) for (const place of pair) await player.drag(place);
    expect(record(3)).toMatchObject({ level_completed: 1, played: true });
    expect(JSON.stringify(player.game.config)).not.toBe(before);
    await claim(play);
  });

  test('the dungeon is won by paths', async () => {
    const play = await open(4);
    const { board, field } = play;
    board.points = 290;
    while (!board.isWon) {
      // The finger goes from middle to middle. On a slanting step it passes the two stones beside
      // its way at about 57 units, outside their reach of 35, so they don't join the path.
      const [start, ...way] = nextPath(play).map(({ column, row }) => ({ x: field.x + 80 * column, y: field.y + 80 * row }));
      await player.drag(start, ...way);
    }
    expect(record(4).played).toBe(true);
    await claim(play);
  });

  test('memory is won by taps', async () => {
    const play = await open(5);
    const { cards, table } = play;
    for (let face = 1; face <= 6; face += 1) {
      // Each face lies on two cards: one search from the front and one from the back find both.
      for (const card of [table.faces.indexOf(face), table.faces.lastIndexOf(face)]) {
        // No card answers while another one turns.
        while (!table.found.has(card) && !table.tried.includes(card)) {
          await player.drag({ x: cards[card].x, y: cards[card].y });
          await player.pass(100);
        }
      }
      // found counts cards and not pairs, so the third face brings it to 6.
      await player.until(() => table.found.size === 2 * face);
    }
    expect(table.points).toBe(210);
    await claim(play);
  });

  test('a word is found by one quick stroke', async () => {
    const play = await open(6);
    const { board, search } = play;
    const { word, start, step } = search.hinted!;
    const placeOf = (letter: number) =>
      board.toGlobal(board.placeOf({ row: start.row + letter * step.row, column: start.column + letter * step.column }));
    // Only the first and the last letter are given, so those between must be picked up from the
    // stretch that the finger jumps over.
    await player.drag(placeOf(0), placeOf(word.length - 1));
    expect([...search.found]).toEqual([word]);
    for (const button of [leave, yes]) await player.press(button);
    await player.until(() => play.destroyed);
  });

  test('a bubble flies alike at every frame rate', async () => {
    const flights = [];
    // Each of these divides 200 and 400 evenly, so all three flights last equally long: 5 and 10
    // updates at 40 ms, 20 and 40 at 10 ms.
    for (const frame of [40, 20, 10]) {
      const play = await open(7);
      await player.press('bubbleshooter_bg'); // ends the lesson in aiming
      const { clock } = player.game;
      const pass = (milliseconds: number) => {
        for (let time = 0; time < milliseconds; time += frame) clock.update(frame);
      };
      const { world } = play;
      world.isCharging = true;
      pass(200);
      world.fire();
      pass(400);
      flights.push([world.shot!.x, world.shot!.y]);
      // Leaving before any points keeps the booth open for the next round of the loop.
      await player.press(leave);
    }
    // toEqual allows no tolerance for numbers: the places must agree to the last digit.
    expect(flights[1]).toEqual(flights[0]);
    expect(flights[2]).toEqual(flights[0]);
  });
});

/** The places of two tiles that belong together; none when the table is empty. */
function nextPair({ board, table }: Mahjong) {
  if (table.matches.length === 0 && table.tiles.length > 0) table.reshuffle();
  // The index in table.tiles also finds the picture, so the board's children must keep the same
  // order as the tiles.
  return table.matches[0]?.map((tile) => board.children[table.tiles.indexOf(tile)].getGlobalPosition());
}

/** A gem that bursts with others when it changes places with the one at its right. */
function nextSwap(play: Match3) {
  const { board } = play;
  for (;;) {
    for (const gem of board.gems) {
      const { column, row } = board.placeOf(gem);
      const other = board.at({ column: column + 1, row });
      if (!other) continue;
      // The swap is tried on the real board and taken back at once, so that the player's swipe
      // finds the gems as they were.
      board.swap(gem, other);
      const bursts = board.hasRun;
      board.swap(gem, other);
      if (bursts) return { column, row };
    }
    play['reshuffle']();
  }
}

/** At least three neighbours of one kind. */
function nextPath(play: Dungeon) {
  const { board } = play;
  const cells = Array.from({ length: 40 }, (_, at) => ({ column: at % 8, row: Math.floor(at / 8) }));
  for (;;) {
    for (const start of cells) {
      board.path = [];
      board.enter(start);
      // Cells that don't fit leave the path alone, so all can be tried until none makes it longer.
      while (cells.some((cell) => !board.isInPath(cell) && board.enter(cell)));
      const { path } = board;
      // The path found survives this, since StoneBoard puts a new array in place of the old one
      // and doesn't change it. The board must be cleared before the finger draws the path.
      board.path = [];
      if (path.length > 2) return path;
    }
    play['reshuffle']();
  }
}
