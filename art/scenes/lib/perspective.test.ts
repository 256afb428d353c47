/*
 * Checks that `laid` keeps the shapes of paths and obeys nested groups, and that the planes of a
 * room and the faces of a block fit together. Most path cases use a plane that only shifts, so the
 * expected numbers can be worked out by hand.
 */
import { describe, expect, it } from 'vitest';
import { extentOf } from '../../kit/render';
import { block, laid, room } from './perspective';

/**
 * The eye is 220 above the floor and 156 above the corner in the picture, so a unit at the corner
 * measures 156 / 220, about 0.71.
 */
const hall = room({ corner: [352, 352], horizon: 196, eye: 220, turn: 22 });

const drawn = (path: string) => `<path d="${path}" fill="#000000"/>`;
/** Moves a drawing without bending it. */
const aside = (x: number, y: number): [number, number] => [x + 100, y + 50];

describe('a drawing laid into a room', () => {
  // In the second case the control point (10, -10) is mirrored at (20, 0), which gives (30, 10).
  // In the third, Z goes back to (0, 0), so the relative move starts there.
  it.each([
    ['corners by their sides', 'M10 10h20v20h-20Z', 'M10 10L30 10L30 30L10 30Z'],
    ['one curve after another', 'M0 0q10 -10 20 0t20 0', 'M0 0Q10 -10 20 0Q30 10 40 0'],
    ['the second shape of a path', 'M0 0h5v5Zm20 0h5v5Z', 'M0 0L5 0L5 5ZM20 0L25 0L25 5Z'],
  ])('keeps %s', (_, short, long) => {
    expect(laid(drawn(short), aside)).toBe(laid(drawn(long), aside));
  });

  // The short arc fills only a quarter; the long way round would make its box 40 wide.
  it.each([
    ['a circle', 'M-20 0a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z', { x: 80, y: 30, width: 40, height: 40 }],
    ['an arc that goes the short way', 'M-20 0A20 20 0 0 1 0 -20L0 0Z', { x: 80, y: 30, width: 20, height: 20 }],
  ])('keeps the roundness of %s', (_, path, area) => {
    const found = extentOf({ width: 1, height: 1, body: laid(drawn(path), aside) })!;
    for (const side of ['x', 'y', 'width', 'height'] as const) expect(found[side]).toBeCloseTo(area[side], 0);
  });

  // The innermost step comes first: (5, 0) doubles to (10, 0), turns to (0, 10), moves to (10, 10)
  // and lands on (110, 60).
  it('minds the groups that it was moved, turned and scaled by', () => {
    const grouped = `<g transform="translate(10 0) rotate(90)"><g transform="scale(2)">${drawn('M0 0L5 0')}</g></g>${drawn('M0 0L5 0')}`;
    expect(laid(grouped, aside).match(/M[^"]*/g)).toEqual(['M110 50L110 60', 'M100 50L105 50']);
  });

  it('meets the walls where they meet', () => {
    const [x, y] = hall.at(0, 0, 0);
    expect([x, y]).toEqual([352, 352]);
    expect(hall.front()(0, 0)).toEqual([x, y]);
    expect(hall.side()(0, 0)).toEqual([x, y]);
    expect(hall.level()(0, 0)).toEqual([x, y]);
  });
});

// The faces return plain words without tags, which `laid` passes on unchanged, so the result shows
// the painting order. In the second case the viewer stands level with the middle of the box and
// sees neither side.
it('shows the side of a piece of furniture that the viewer sees', () => {
  const faces = (x: number) => {
    const seen = { front: () => 'front ', side: () => 'side ', top: () => 'top ' };
    return block(hall, { x, z: 0, width: 100, height: 50, depth: 40 }, seen);
  };
  expect([faces(100), faces(hall.viewer.x - 50)]).toEqual(['side front top ', 'front top ']);
});
