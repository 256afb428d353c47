/*
 * Plays on the world without a screen, calling `step` in loops instead of waiting for a clock. For
 * the levels, a simple player tries many angles with a copy of the loaded ball and the same `fly`
 * that the world uses, so it knows where the real shot will stop. For the single shots, small
 * boards are written out by hand, and the grid, the signals and the falling balls are read
 * afterwards.
 */
import { describe, expect, it } from 'vitest';
import { seeded } from '../../../record/samples/seeded';
import { type Ball, BubbleGrid } from './BubbleGrid';
import { BubbleWorld, cannonPlace, fly } from './BubbleWorld';
import { levels } from './levels';

const isNear = (one: Ball, other: Ball) => Math.hypot(one.x - other.x, one.y - other.y) < 35;

/** The bubbles of a ball's colour that it would come together with. */
function groupOf(ball: Ball, balls: readonly Ball[]): Set<Ball> {
  const group = new Set([ball]);
  // The set grows while it is walked, so bubbles found on the way are asked for their neighbours
  // too.
  for (const member of group) {
    for (const other of balls) if (other.colour === ball.colour && isNear(member, other)) group.add(other);
  }
  return group;
}

/** Where a shot at this angle ends. */
function landing(world: BubbleWorld, angle: number): Ball {
  const { colour } = world.loaded!;
  const direction = (angle * Math.PI) / 180;
  // A copy, so that trying an angle leaves the loaded ball where it is.
  const shot = { colour, ...cannonPlace, velocityX: 12.5 * Math.sin(direction), velocityY: -12.5 * Math.cos(direction) };
  while (fly(shot, world.grid));
  return shot;
}

/** Shoots where the most bubbles come together, and if there are none, high up. Tells whether that has won. */
function play(level: string, random: () => number): boolean | undefined {
  const world = new BubbleWorld(level, random);
  const ends: boolean[] = [];
  world.onEnd.add((isWon) => ends.push(isWon));
  // A play without an end after 300 shots gives undefined, which fails the test instead of hanging
  // it.
  for (let shots = 0; ends.length === 0 && shots < 300; ) {
    if (world.loaded) {
      const balls = world.grid.all;
      const worth = (angle: number) => {
        const end = landing(world, angle);
        // Height never outweighs a bubble: three at y 300 are worth 2700, two at y 16 only 1984.
        return 1000 * Math.min(3, groupOf(end, balls).size) - end.y;
      };
      // From -80 to 80 degrees, as far as the cannon turns.
      const angles = Array.from({ length: 65 }, (_, at) => 2.5 * (at - 32));
      world.angle = angles.reduce((best, angle) => (worth(angle) > worth(best) ? angle : best));
      world.isCharging = true;
      // Fifteen steps raise the speed from 5 to 12.5, with which `landing` reckons.
      for (let step = 0; step < 15; step += 1) world.step();
      world.fire();
      shots += 1;
    }
    world.step();
  }
  return ends[0];
}

describe('the levels', () => {
  it.each(levels.map((level, at) => ({ at, level })))('level $at hangs together and can be won', ({ level }) => {
    expect(new BubbleGrid(level).takeLoose()).toEqual([]);
    expect([1, 2, 3].map((seed) => play(level, seeded(seed)))).toEqual([true, true, true]);
  });
});

describe('a shot', () => {
  const world = (...rows: string[]) => new BubbleWorld(rows.join(''), seeded());
  // The level reader drops the spaces, so this is one even row of 20 empty cells.
  const empty = '- '.repeat(20);

  /** Fires a ball of this colour and waits until it has found its place. */
  function shoot(play: BubbleWorld, angle: number, colour: number): { matched: number; isWon?: boolean } {
    const result: { matched: number; isWon?: boolean } = { matched: 0 };
    play.onMatch.add((balls) => (result.matched = balls.length));
    play.onEnd.add((isWon) => (result.isWon = isWon));
    play.loaded!.colour = colour;
    play.angle = angle;
    play.fire();
    // The step that clears the shot also sends the signals, so the result is complete here.
    while (play.shot) play.step();
    return result;
  }

  it('takes three of a colour with it, and all that hung from them', () => {
    // The shot settles under the two 2s; without them the 3 hangs on nothing, so four fall and
    // only colour 1 is left to load.
    const play = world('1--------22--------1', '--------3----------');
    expect(shoot(play, 0, 2)).toEqual({ matched: 3 });
    expect(play.grid.all.map(({ colour }) => colour)).toEqual([1, 1]);
    expect(play.falling.length).toBe(4);
    expect(play.loaded?.colour).toBe(1);
  });

  it('stays where it touches when it finds fewer', () => {
    const play = world('---------23---------');
    expect(shoot(play, 0, 2)).toEqual({ matched: 0 });
    expect(play.grid.all.length).toBe(3);
  });

  it('ends the play when nothing is left, and then nothing can be fired', () => {
    const play = world('---------22---------');
    expect(shoot(play, 0, 2)).toEqual({ matched: 3, isWon: true });
    play.fire();
    expect([play.loaded, play.shot]).toEqual([undefined, undefined]);
  });

  it('loses the play when it stays too low, also with a match', () => {
    // Twelve rows of 1 and 2 in turn hold up the 3s at y 352. The shot comes to rest a row lower,
    // at 380, past the limit of 370.
    const column = Array.from({ length: 12 }, (_, row) => `---------${1 + (row % 2)}---------${row % 2 ? '' : '-'}`);
    expect(shoot(world(...column, '---------3----------'), 0, 3)).toEqual({ matched: 0, isWon: false });
    expect(shoot(world(...column, '--------33----------'), 0, 3)).toEqual({ matched: 3, isWon: false });
  });

  it('comes back from the walls and is never flat', () => {
    const play = world(`1${empty.slice(2)}`);
    // The point lies at almost 90 degrees, which is cut to 80.
    play.aim(cannonPlace.x + 300, cannonPlace.y - 1);
    expect(play.angle).toBe(80);
    play.fire();
    for (let step = 0; step < 1000 && play.shot; step += 1) {
      play.step();
      expect(play.grid.all.every(({ x }) => x >= 16 && x <= 624)).toBe(true);
    }
    // Two balls of one colour are too few for a match, so both must still hang.
    expect(play.grid.all.length).toBe(2);
  });
});
