import { cache } from '../../engine/files/AssetCache';
import { Picture } from '../../engine/Picture';
import { playForever } from '../../ui/playForever';
import type { SeenValley } from './seenValley';

const place = { x: 3185, y: 910 };
const horseScale = 0.6;

/** A friend's ranch as it is seen from the valley, with its horses. */
export class Ranch extends Picture {
  constructor({ stable, hippodrome, horses }: SeenValley['ranch']) {
    super('special_building_1_more_levels_0', { ...place, anchor: 0.5 });
    const look = { anchor: 0.5, parent: this };
    new Picture(`ranch_mirror_stable_${stable}`, { x: -155, y: -138, ...look });
    new Picture(`ranch_mirror_hippodrome_${hippodrome}`, { x: -85, y: 33, ...look });
    playForever('animation_map_ranch', 10, { x: 48, y: -211, ...look });
    for (const { type, x, y, isAway } of horses) {
      const small = { ...look, scale: horseScale };
      if (!isAway && Math.random() < 0.7) stand(new Picture(`horse_${type}_front`, { x, y, ...small }), `horse_${type}_front`);
      else if (!isAway) playForever(`horse_${type}_back`, 20, { x: x + 10, y: y - 15, ...small });
      // The hay comes with the ranch, where not every visitor has been.
      else if (cache.has('runch_hay')) playForever('runch_hay', 10, { x, y, ...small });
    }
  }
}

/** Now and then it stamps with a leg. */
function stand(horse: Picture, picture: string, times = 1 + Math.floor(5 * Math.random())): void {
  const isTired = times === 0;
  const onEnd = () => stand(horse, picture, isTired ? undefined : times - 1);
  horse.play(isTired ? `${picture}_leg` : picture, { rate: 20, onEnd });
}
