import { scenes } from '../../art/scenes';
import { box, fill } from '../../art/scenes/lib/brush';
import { pool } from '../../art/scenes/lib/light';
import { canvas, type Scene } from '../../art/scenes/lib/scene';
import { eveningRooms } from './eveningRooms';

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

/** So many things of a room are known well to whoever has played it in the other house. */
const wellKnown = 21;

/** A room in which the player first looks for what came last in the other house: else she would find the same things once more. */
function byLamplight(name: string, { scenery, light, things }: Scene, clues: readonly string[]): Scene {
  const named = things.map((thing) => ({ ...thing, label: otherNames[thing.label] ?? thing.label }));
  const others = named.filter(({ label }) => !clues.includes(label));
  const found = [...others.slice(wellKnown), ...others.slice(0, wellKnown)];
  for (const [at, clue] of clues.entries()) {
    const thing = named.find(({ label }) => label === clue);
    if (!thing) throw new Error(`${name} has no ${clue}`);
    found.splice(cluePlaces[at]!, 0, thing);
  }
  return { name, scenery, light: light + lamplight, things: found };
}

export const eveningScenes: Record<string, Scene> = Object.fromEntries(
  Object.entries(eveningRooms).map(([key, { like, clues }]) => [key, byLamplight(key, scenes[like], clues)]),
);
