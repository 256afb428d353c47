/*
 * Checks that a direct hit beats the slack beside another thing.
 */
import { expect, it } from 'vitest';
import { findTouched } from './findTouched';

it('finds what the finger touches before what lies beside it', () => {
  const can = { left: 500, right: 585, top: 465, bottom: 530 };
  const ball = { left: 432, right: 470, top: 440, bottom: 478 };
  const find = (x: number, y: number) => findTouched([can, ball], (thing) => thing, { x, y });
  // The can stands first and its slack, from x 450, covers this point too.
  expect(find(455, 457)).toBe(ball);
  expect(find(480, 490)).toBe(can);
  expect(find(590, 490)).toBeUndefined();
});
