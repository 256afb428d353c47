import type { Strip } from '../../interface/strips';
import { type Area, fill, line, oval, pen } from './brush';
import { underLight } from './light';
import { shadingDefs } from './shading';

/** The game shows the moving detail of a scene over the painting, this large and centred at the place that the scene names. */
const size = 150;

/** A strip with its place in the scene, which the chapter's table tells the game. */
export interface LivingDetail extends Strip {
  x: number;
  y: number;
}

/**
 * A detail that moves over its painted self, so it covers that at every moment.
 * It is drawn in scene coordinates; "light" is the colour that the scene's light has there.
 */
export const living = (x: number, y: number, light: string, frames: number, moment: (time: number) => string): LivingDetail => ({
  x,
  y,
  width: size,
  height: size,
  frames,
  loop: true,
  draw(time) {
    const lit = moment(time).replace(/#[0-9a-f]{6}\b/gi, (colour) => underLight(colour, light));
    return `${shadingDefs}<g transform="translate(${size / 2 - x} ${size / 2 - y})">${lit}</g>`;
  },
});

/** Swings from -1 to 1 and back, slowest at the ends. */
export const swinging = (time: number) => Math.sin(time * Math.PI * 2);

/** The water of a fountain: drops run down its four jets, and rings spread in the basin. */
export function fountainWater({ x, y, width, height }: Area, time: number): string {
  const [middle, head, basin] = [x + width / 2, y + height * 0.15, y + height * 0.42];
  const jets = [-0.3, -0.17, 0.17, 0.3].map((reach, jet) => {
    const at = (share: number): [number, number] => {
      const rest = 1 - share;
      return [
        middle + width * reach * (0.55 * rest * rest + 2 * rest * share + 1.1 * share * share),
        head * (rest * rest + 2 * rest * share) + basin * share * share,
      ];
    };
    const drops = [0, 1, 2, 3].map((drop) => {
      const share = ((drop + time + jet * 0.3) % 4) / 4;
      const [from, to] = [at(share), at(Math.min(1, share + 0.12))];
      return pen`M${from[0]} ${from[1]}L${to[0]} ${to[1]}`;
    });
    return line(drops.join(''), '#ffffff', 2.6, 0.9);
  });
  const rings = [-0.33, -0.19, 0.19, 0.33].map((reach, ring) => {
    const age = (time + ring * 0.25) % 1;
    return line(oval(middle + width * reach, basin + 2, 4 + age * 20, 2 + age * 5), '#ffffff', 1.3, Number((0.9 * (1 - age)).toFixed(2)));
  });
  const glint = fill(oval(middle, head - 1, width * (0.1 + Math.sin(time * Math.PI * 2) * 0.03), 3), '#ffffff', 0.8);
  return jets.join('') + rings.join('') + glint;
}
