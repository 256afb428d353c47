/*
 * Draws each pose of the cast and each visitor small, and collects the names of those whose paint
 * touches the left or right edge.
 */
import { expect, it } from 'vitest';
import { raster } from '../../kit/render';
import { still } from '../frames';
import { cast } from './index';
import { visitors } from './visitors';

it('keeps hands and elbows of everybody within the picture', () => {
  const figures = [
    ...cast.flatMap(({ number, person, poses }) =>
      Object.entries(poses).map(([pose, drawn]) => ({ name: `character${number}_${pose}`, person, pose: drawn! })),
    ),
    ...Object.entries(visitors).map(([name, { person, pose }]) => ({ name, person, pose })),
  ];
  const cut = figures.filter(({ person, pose }) => {
    const { width, height, pixels } = raster(still(person, pose), 0.25);
    // The fourth byte is opacity; up to 120 of 255 counts as empty, so faint edges pass.
    const isPainted = (x: number, y: number) => pixels[4 * (y * width + x) + 3]! > 120;
    // Rows at the top and bottom are free to be painted between the outer columns.
    return Array.from({ length: height }, (_, y) => y).some((y) => isPainted(0, y) || isPainted(width - 1, y));
  });
  expect(cut.map(({ name }) => name)).toEqual([]);
});
