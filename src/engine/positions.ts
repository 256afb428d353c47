/** The screens are designed on 1024 x 576; these put a design point on the real canvas. */

interface Canvas {
  game_width: number;
  game_height: number;
}

interface Point {
  x: number;
  y: number;
}

export const design = { width: 1024, height: 576 } as const;

/** Keeps its distance from the middle of the screen: panels and what stands on them. */
export const centred = ({ game_width, game_height }: Canvas, x: number, y: number): Point => ({
  x: game_width / 2 + x - design.width / 2,
  y: game_height / 2 + y - design.height / 2,
});

/** Spreads with the screen: bars, and pictures that fill it. */
export const scaled = ({ game_width, game_height }: Canvas, x: number, y: number): Point => ({
  x: (x * game_width) / design.width,
  y: (y * game_height) / design.height,
});
