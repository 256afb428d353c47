import type { PointData } from 'pixi.js';
import type { Group } from '../../engine/Group';
import type { View } from '../../engine/input/PanZoom';
import type { Game } from '../../Game';
import { playForever } from '../../ui/playForever';

const flock = 10;
/** They come and go where nobody sees it. */
const beyond = 60;
/** On their pictures they fly to the upper right. */
const heading = -Math.PI / 4;

const between = (from: number, to: number) => from + Math.floor(Math.random() * (to - from + 1));

/** Birds that cross the valley from its upper or lower edge to one of its ends. */
export function addBirds({ clock }: Game, parent: Group, size: View): void {
  for (let bird = 0; bird < flock; bird += 1) {
    const { from, to } = drawFlight(size);
    const picture = playForever(`animation_map_bird${between(1, 2)}`, between(8, 30), {
      ...from,
      anchor: 0.5,
      scale: between(3, 6) / 10,
      rotation: Math.atan2(to.y - from.y, to.x - from.x) - heading,
      parent,
    });
    clock.tween(picture, to, 1000 * between(80, 90), { repeat: Number.POSITIVE_INFINITY });
  }
}

function drawFlight({ width, height }: View): { from: PointData; to: PointData } {
  const way = between(0, width / 2);
  const rise = Math.tan((between(40, 70) * Math.PI) / 180) * way;
  const [start, end] = Math.random() < 0.5 ? [way, width + beyond] : [width - way, -beyond];
  const isFromBelow = Math.random() < 0.5;
  return {
    from: { x: start, y: isFromBelow ? height + beyond : -beyond },
    to: { x: end, y: isFromBelow ? height + beyond - rise : rise - beyond },
  };
}
