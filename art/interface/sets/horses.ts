/*
 * Paints the horses of the shop: each breed looking over a stable door, each breed as a whole, and
 * one locked horse shown as an outline with a question mark. The names of the pictures come from
 * the keys of the breeds, so a new breed brings its two pictures along.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, id } from '../../kit/svg';
import { horses as breeds, drawHorse, drawHorseFront, drawHorseHead, type Horse, horseShadow, horseSize } from '../../people/horse';
import { filters } from '../../people/paint';
import { planks } from '../materials';
import { lifted, tones, volume } from '../paint';
import { type Pictures, sized } from '../picture';
import { box } from '../shapes';

/** The lower half of a stable's door. */
function halfDoor(x: number, y: number, width: number, height: number): string {
  // The rail is wider than the door by 6 on each side and is painted after it, so it covers the
  // door's upper edge.
  const door = box(x, y, width, height, 5);
  const rail = box(x - 6, y - 5, width + 12, 13, 5);
  // Seven seams divide the door into eight equal boards.
  const boards = Array.from({ length: 7 }, (_, at) => `M${x + ((at + 1) * width) / 8},${y + 6}V${y + height}`).join('');
  return lifted(
    area(door, tones.wood.edge) +
      planks(door, 'down', tones.oak) +
      line(boards, tones.wood.dark, 1.6, 'opacity="0.8"') +
      volume(door, tones.oak.light, tones.wood.edge, 4) +
      line(rail, tones.wood.edge, 3) +
      planks(rail, 'right', tones.wood) +
      volume(rail, tones.oak.light, tones.wood.edge, 3),
    3,
  );
}

/** A horse looks out over its door; of one that nobody knows yet, only the outline is seen. */
const atDoor = (horse: Horse, isKnown = true) =>
  sized(270, 185, (width) => {
    // Body and head go through the same placing, so they still fit together after being drawn
    // apart.
    const placed = (drawing: string) =>
      `<g transform="translate(${width / 2 - 124} -3) scale(0.74)">${isKnown ? drawing : outlined(drawing)}</g>`;
    // The door lies between body and head. The head's clip ends at 126 on the right but reaches
    // 190 on the left, so there it can hang over the rail.
    return (
      filters +
      clipped(box(0, 0, width, 130), placed(drawHorseFront(horse))) +
      halfDoor(22, 124, width - 44, 42) +
      lifted(clipped(`M0,0H${width}V126H${width / 2 + 30}L100,172L0,190Z`, placed(drawHorseHead(horse))), 4)
    );
  });

function outlined(drawing: string): string {
  // Ties the filter to the group that uses it; a locked horse needs two, for body and head.
  const key = id('outline');
  // The flood fills the area with one colour, and the composite keeps it only where the drawing is
  // opaque.
  return `<filter id="${key}" x="0" y="0" width="1" height="1"><feFlood flood-color="${mix(palette.night, palette.stoneDark, 0.25)}"/><feComposite in2="SourceAlpha" operator="in"/></filter><g filter="url(#${key})">${drawing}</g>`;
}

/**
 * Which breed is taken matters only for the outline, since its colours are replaced.
 */
const unknown = atDoor(breeds[1]!, false);

/** The horse shop, and each horse as a whole. */
export const horses: Pictures = {
  ...Object.fromEntries(Object.entries(breeds).map(([breed, horse]) => [`horse_${breed}_thumbnail`, atDoor(horse)])),
  ...Object.fromEntries(
    Object.entries(breeds).map(([breed, horse]) => [
      `horse_${breed}_selection`,
      sized(horseSize.width, horseSize.height, () => filters + horseShadow + drawHorse(horse)),
    ]),
  ),
  horse_locked: sized(
    270,
    185,
    () => unknown().body + lettering('?', { x: 127, y: 84, size: 74, colour: tones.sun.base, outline: tones.gold.edge }),
  ),
};
