/*
 * Checks that a strip that does not loop rests on its last frame when a long step jumps past it.
 * At 10 frames a second, 250 ms lead to frame 2; 650 ms would be frame 6, which is held at 3.
 */
import '../../bench';
import { Container, Sprite, Texture } from 'pixi.js';
import { expect, it } from 'vitest';
import { stageLabel } from './isShown';
import { StripPlayer } from './StripPlayer';

it('ends with its last frame, however long the one before took', () => {
  const frames = Array.from({ length: 4 }, () => new Texture());
  const sprite = new Sprite();
  new Container({ label: stageLabel }).addChild(sprite);
  new StripPlayer(sprite, frames, { rate: 10 });
  for (const passed of [250, 400]) StripPlayer.update(passed);
  expect(frames.indexOf(sprite.texture)).toBe(3);
});
