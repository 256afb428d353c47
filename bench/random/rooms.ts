/* One player on one device, in all rooms. Started by explore.mjs. */
import { writeStep } from './deeds';
import { live, shows } from './live';
import { lifeOf, writeLife } from './lives';
import { work } from './work';

work({
  expected: /keeps no files/,
  live: ({ seed, room, count }, isKnown) => live(lifeOf(seed, room), count, isKnown),
  shows,
  write: (life, steps) => [writeLife(life), ...steps.map(writeStep)],
});
