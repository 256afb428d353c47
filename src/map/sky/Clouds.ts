import type { PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { MapCamera } from '../MapCamera';
import { wind } from './Wind';

const frame = 1000 / 60;
/** Clouds that leave this field on one side come back on the other. */
const field = { left: -3000, top: -1500, width: 9000, height: 4700 };
/** From the lowest layer, with many small clouds, to the highest, with few large ones. */
const densities = [1.6875, 1.125, 0.75, 0.5];
/** Each layer moves so much faster than the one below. */
const growth = 1.8;
const fastestDrift = 0.35;

interface Layer {
  group: Group;
  clouds: { picture: Picture; x: number; y: number }[];
  /** How far wind and camera have carried it. */
  shift: { x: number; y: number };
}

/** Clouds between the player and the valley: they drift past each other, and she sinks through them as she comes down. */
export class Clouds extends Group {
  private readonly layers: Layer[];
  private last: PointData;

  constructor(
    private readonly camera: MapCamera,
    /** Of the screen. */
    private readonly middle: PointData,
  ) {
    super();
    const amount = 0.55 + 0.3 * Math.random();
    this.layers = densities.map((density) => this.scatter(density, amount));
    this.last = camera.centre;
  }

  update(milliseconds: number): void {
    const { scale, centre } = this.camera;
    const way = { x: centre.x - this.last.x, y: centre.y - this.last.y };
    this.last = centre;
    const depth = scale - 0.5;
    const size = scale + 2 * depth;
    const drift = Math.min(fastestDrift, Math.max(-fastestDrift, (3 * wind.speed) / densities.length)) * (milliseconds / frame);
    this.layers.forEach(({ group, clouds, shift }, at) => {
      group.alpha = Math.min(1, 1.4 - 6 * depth - at / 10);
      group.visible = group.alpha > 0;
      const pace = growth ** at;
      const parallax = (scale * (1 + (2 * scale * pace) / densities.length)) / size;
      shift.x += drift * pace - way.x * parallax;
      shift.y += drift * pace * wind.slant - way.y * parallax;
      if (!group.visible) return;
      group.position.copyFrom(this.middle);
      group.scale.set(size);
      for (const { picture, x, y } of clouds) {
        picture.position.set(wrap(x + shift.x, field.left, field.width), wrap(y + shift.y, field.top, field.height));
      }
    });
  }

  private scatter(density: number, amount: number): Layer {
    const group = new Group({ parent: this });
    const clouds: Layer['clouds'] = [];
    const step = (reach: number) => (Math.random() * reach) / density / amount;
    for (let x = -500; x < 6000; x += step(6000)) {
      for (let y = step(2800); y < 2800; y += step(2800)) {
        const look = { anchor: 0.5, scale: 1 / density, alpha: 0.3 + 0.3 * density, parent: group };
        clouds.push({ picture: new Picture('cloud1', look), x: x + 1000 * Math.random() - 1500, y });
      }
    }
    return { group, clouds, shift: { x: 0, y: 0 } };
  }
}

const wrap = (value: number, from: number, length: number): number => ((((value - from) % length) + length) % length) + from;
