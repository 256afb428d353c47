import type { scenes } from '../../art/scenes';

/** The house in Prague was built from the same plans as the one in the valley, so its rooms are that house's, by lamplight. */
export const eveningRooms = {
  chapter3_level1: { like: 'chapter1_level5', clues: ['Oil Lamp', 'Bed'] },
  chapter3_level2: { like: 'chapter1_level3', clues: ['Slipper', 'Umbrella'] },
  chapter3_level3: { like: 'chapter1_level4', clues: ['Opera Glasses', 'Fountain Pen'] },
  chapter3_level4: { like: 'chapter2_level4', clues: ['Thermos', 'Straw Hat'] },
  chapter3_level5: { like: 'chapter1_level2', clues: ['Radio', 'Hourglass'] },
  chapter3_level6: { like: 'chapter1_level6', clues: ['Hiking Boot', 'Paper Lantern'] },
} satisfies Record<string, { like: keyof typeof scenes; clues: [string, string] }>;

/** The key of the room that an evening scene's key borrows from: "animation_chapter3_level2" moves like the hallway at home. */
export const borrowedFrom = (key: string): string =>
  key.replace(/chapter3_level\d/, (scene) => eveningRooms[scene as keyof typeof eveningRooms]?.like ?? scene);
