/*
 * Lays out a scene by arithmetic: each name in the table yields both a label and a drawing, and
 * its row and column fix where it lies. The wall bears the scene's name, with chapter3_level2
 * lettered as "chapter 3, level 2".
 */
import { lettering } from '../../art/kit/lettering';
import { palette } from '../../art/kit/palette';
import { noto } from '../../art/kit/svg';
import type { Scene } from '../../art/scenes/lib/scene';

/**
 * Ten names fill a row: the last lies at x 962 of 1024, and an eleventh would fall outside at
 * 1062.
 */
const objects = [
  'herb alarm-clock anchor red-apple balloon bell bicycle books bouquet broom',
  'camera candle carrot cheese-wedge chess-pawn compass cookie crown drum feather',
  'fishing-pole glasses guitar hammer hourglass-done key kite ladder light-bulb locked',
  'magnet mirror mushroom old-key paintbrush pear pencil pineapple scissors scroll',
  'spiral-shell soccer-ball sunflower teapot telescope top-hat trumpet umbrella violin watch',
].map((row) => row.split(' '));

/**
 * Only a dash turns into a space, so the first letter gets none: alarm-clock becomes Alarm Clock.
 */
const labelOf = (name: string) => name.replace(/(^|-)(\w)/g, (_, dash: string, letter: string) => (dash && ' ') + letter.toUpperCase());

/** A plain wall with fifty things in rows, so that a scene can be played before it is painted. */
export const placeholderScene = (name: string): Scene => ({
  name,
  scenery: {
    wall: `<rect width="1024" height="576" fill="${palette.paperEdge}"/>${lettering(name.replace('_', ', ').replace(/(\d)/g, ' $1'), {
      x: 512,
      y: 288,
      size: 90,
      colour: palette.paper,
    })}`,
  },
  light: '<rect width="1024" height="576" fill="#808080"/>',
  things: objects.flatMap((row, at) =>
    row.map((object, column) => ({
      label: labelOf(object),
      art: noto(object, { x: 64, y: 64, size: 128 }),
      x: 62 + column * 100,
      y: 62 + at * 98,
      size: 62,
      pose: 'leans' as const,
    })),
  ),
});
