import { scenes } from '../../art/scenes';
import { box, fill } from '../../art/scenes/lib/brush';
import { pool } from '../../art/scenes/lib/light';
import { canvas, type Scene } from '../../art/scenes/lib/scene';

/** The house in Prague was built from the same plans as the one in the valley, so its rooms are that house's, by lamplight. */
const rooms = {
  chapter3_level1: { like: 'chapter1_level5', clues: ['Oil Lamp', 'Bed'] },
  chapter3_level2: { like: 'chapter1_level3', clues: ['Slipper', 'Umbrella'] },
  chapter3_level3: { like: 'chapter1_level4', clues: ['Opera Glasses', 'Fountain Pen'] },
  chapter3_level4: { like: 'chapter2_level4', clues: ['Thermos', 'Straw Hat'] },
  chapter3_level5: { like: 'chapter1_level2', clues: ['Radio', 'Hourglass'] },
  chapter3_level6: { like: 'chapter1_level6', clues: ['Hiking Boot', 'Paper Lantern'] },
} satisfies Record<string, { like: keyof typeof scenes; clues: [string, string] }>;

/** Things that belong to the story of the other house. */
const otherNames: Record<string, string> = {
  "Patricia's Photo": 'Photo',
  'Red Postage Stamp': 'Postage Stamp',
  'List of Politicians': 'List',
  'Ranch Plan': 'Map',
};

const lamplight = fill(box(canvas), '#39407c', 0.42) + pool(512, 250, 470, '#ffb65e', 0.62);

/** The places of the two clues among a scene's things. */
const cluePlaces = [0, 14];

function byLamplight(name: string, { scenery, light, things }: Scene, clues: readonly string[]): Scene {
  const found = things.map((thing) => ({ ...thing, label: otherNames[thing.label] ?? thing.label }));
  for (const [at, clue] of clues.entries()) {
    const place = cluePlaces[at]!;
    const from = found.findIndex(({ label }) => label === clue);
    if (from === -1) throw new Error(`${name} has no ${clue}`);
    [found[place], found[from]] = [found[from]!, found[place]!];
  }
  return { name, scenery, light: light + lamplight, things: found };
}

export const eveningScenes: Record<string, Scene> = Object.fromEntries(
  Object.entries(rooms).map(([key, { like, clues }]) => [key, byLamplight(key, scenes[like], clues)]),
);

/** The key of the room that an evening scene's key borrows from: "animation_chapter3_level2" moves like the hallway at home. */
export const borrowedFrom = (key: string): string =>
  key.replace(/chapter3_level\d/, (scene) => rooms[scene as keyof typeof rooms]?.like ?? scene);
