import { shaded, sunlit } from './colour';
import { onShadyWall, onSunnyWall, type Spot, slope } from './projection';

/** The front of a body, from its left foot over its top to its right foot: x from the left end, up from the floor. */
export type Outline = readonly (readonly [x: number, up: number])[];

interface PrismLook {
  side: 'sunny' | 'shady'; // the wall that its front is parallel to
  depth: number; // how far it reaches back
  colour: string | ((edge: number) => string); // of its sides, counted along the outline, and of its front (-1)
  front?: string; // art on its front
  seams?: { colour: string; width: number; rows: number }; // the bars of a glass house, the folds of a metal roof
}

const short = (value: number) => Number(value.toFixed(2));

/** A body whose front has any outline and reaches straight back: cars, vaults, stepped gables. */
export function prism(leftEnd: Spot, outline: Outline, { side, depth, colour, front = '', seams }: PrismLook): string {
  const sunny = side === 'sunny';
  const back = { x: sunny ? depth : -depth, up: 2 * depth * slope }; // counted as on the front
  const tone = (edge: number) => (typeof colour === 'string' ? colour : colour(edge));
  const sides = outline.slice(1).map(([toX, toUp], edge) => {
    const [x, up] = outline[edge]!;
    const [right, rise] = [toX - x, toUp - up];
    if (right * back.up - rise * back.x <= 0) return ''; // it faces away from us
    const light = (0.3 * right + (sunny ? 0.34 : 0.1) * rise) / Math.hypot(right, rise);
    const fill = light > 0 ? sunlit(tone(edge), light) : shaded(tone(edge), -light);
    const corners = [
      [x, up],
      [toX, toUp],
      [toX + back.x, toUp + back.up],
      [x + back.x, up + back.up],
    ];
    const bars = seams
      ? Array.from({ length: seams.rows + 1 }, (_, row) => {
          const [backX, backUp] = [(back.x * row) / seams.rows, (back.up * row) / seams.rows];
          return `M${short(x + backX)} ${short(-up - backUp)}L${short(toX + backX)} ${short(-toUp - backUp)}`;
        }).join('') +
        `M${short(x)} ${short(-up)}l${short(back.x)} ${short(-back.up)}M${short(toX)} ${short(-toUp)}l${short(back.x)} ${short(-back.up)}`
      : '';
    return `<path d="M${corners.map(([px, py]) => `${short(px!)} ${short(-py!)}`).join('L')}z" fill="${fill}" stroke="${fill}" stroke-width="0.5"/>${seams ? `<path d="${bars}" stroke="${seams.colour}" stroke-width="${seams.width}"/>` : ''}`;
  });
  const fill = sunny ? sunlit(tone(-1), 0.08) : shaded(tone(-1), 0.24);
  const face = `<path d="M${outline.map(([x, up]) => `${short(x)} ${short(-up)}`).join('L')}z" fill="${fill}"/>`;
  const farFirst = sunny ? sides : sides.toReversed();
  return (sunny ? onSunnyWall : onShadyWall)(leftEnd, farFirst.join('') + face + front);
}
