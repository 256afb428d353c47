/*
 * Compares each frame that drawFrames puts together from shared layers with the same picture
 * rastered in one go, channel by channel.
 */
import { expect, test } from 'vitest';
import { drawFrames } from './frames';
import { raster } from './render';

const size = { width: 40, height: 30 };
const blurred = (id: string) => `<filter id="${id}"><feGaussianBlur stdDeviation="3"/></filter>`;

/** A ground with a soft stripe; a ball before it that moves or hides, behind a veil that takes its colour from the ground's paint. */
const frame = (at: number, ball: number | undefined) => `<g transform="translate(1 2)">
  <g opacity="0.9"><linearGradient id="paint${at}"><stop stop-color="#e40"/><stop offset="1" stop-color="#04e"/></linearGradient>
    <rect width="30" height="20" fill="url(#paint${at})"/></g>
  <defs>${blurred(`soft${at}`)}</defs><path d="M0 12H40" stroke="#fff" stroke-width="4" filter="url(#soft${at})"/>
  ${ball === undefined ? '' : `<circle cx="${ball}" cy="12" r="6" fill="#2a2"/>`}
  <path d="M4 4H34V24H4Z" fill="url(#paint${at})" opacity="0.4"/></g>`;

test('frames whose still parts are drawn only once look like frames that are drawn in full', () => {
  // The last ball stands at 10 again: ids are numbered anew in each look, so frame 4 shares its
  // layers with frame 1. The empty body has no layers and is rastered directly.
  const pictures = [frame(1, 10), frame(2, 22), frame(3, undefined), frame(4, 10), ''].map((body) => ({ ...size, body }));
  const drawn = drawFrames(pictures, 2);
  for (const [at, picture] of pictures.entries()) {
    const whole = raster(picture, 2).pixels;
    const worst = drawn[at]!.pixels.reduce((most, value, place) => Math.max(most, Math.abs(value - whole[place]!)), 0);
    // Stacking rounds each channel to a whole number once per layer, so small differences add up
    // and exact equality would fail.
    expect(worst, `frame ${at}`).toBeLessThanOrEqual(3);
  }
});
