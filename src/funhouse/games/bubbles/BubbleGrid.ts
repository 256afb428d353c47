export interface Cell {
  column: number;
  row: number;
}

export interface Ball {
  /** 1 to 7. */
  colour: number;
  x: number;
  y: number;
}

const columns = 20;
const rows = 15;
const diameter = 32;
const rowHeight = 28;

/** Odd rows are shifted by half a bubble and hold one less. */
const isOdd = (row: number): boolean => row % 2 === 1;

const centreOf = ({ column, row }: Cell) => ({
  x: diameter * (column + (isOdd(row) ? 1 : 0.5)),
  y: rowHeight * row + diameter / 2,
});

const cells: readonly Cell[] = Array.from({ length: rows }, (_, row) =>
  Array.from({ length: columns - (isOdd(row) ? 1 : 0) }, (_, column) => ({ column, row })),
).flat();

/** The bubbles that hang from the upper edge, each in a cell of a honeycomb. */
export class BubbleGrid {
  private readonly balls = new Map<Cell, Ball>();

  /** Reads a level: a digit for each bubble from the upper left on, any other sign for an empty cell. */
  constructor(level: string) {
    for (const [at, sign] of [...level.replace(/\s/g, '')].entries()) {
      const cell = cells[at];
      if (cell && /[1-7]/.test(sign)) this.balls.set(cell, { colour: Number(sign), ...centreOf(cell) });
    }
  }

  get all(): Ball[] {
    return [...this.balls.values()];
  }

  get colours(): number[] {
    return [...new Set(this.all.map(({ colour }) => colour))];
  }

  touches({ x, y }: Ball): boolean {
    const reach = 0.99 * diameter;
    return this.all.some((ball) => (ball.x - x) ** 2 + (ball.y - y) ** 2 <= reach ** 2);
  }

  /** Moves a ball into the nearest empty cell. */
  add(ball: Ball): Cell {
    const distance = (cell: Cell) => {
      const { x, y } = centreOf(cell);
      return (x - ball.x) ** 2 + (y - ball.y) ** 2;
    };
    const empty = cells.filter((cell) => !this.balls.has(cell));
    const nearest = empty.reduce((best, cell) => (distance(cell) < distance(best) ? cell : best));
    this.balls.set(nearest, Object.assign(ball, centreOf(nearest)));
    return nearest;
  }

  /** Takes out the bubbles of one colour around a cell, when there are three or more. */
  takeMatch(cell: Cell): Ball[] {
    const colour = this.balls.get(cell)?.colour;
    const group = this.spread([cell], (ball) => ball.colour === colour);
    return group.size < 3 ? [] : this.take([...group]);
  }

  /** Takes out what no longer hangs from the upper row. */
  takeLoose(): Ball[] {
    const held = this.spread(
      [...this.balls.keys()].filter(({ row }) => row === 0),
      () => true,
    );
    return this.take([...this.balls.keys()].filter((cell) => !held.has(cell)));
  }

  private take(from: Cell[]): Ball[] {
    return from.map((cell) => {
      const ball = this.balls.get(cell)!;
      this.balls.delete(cell);
      return ball;
    });
  }

  /** All cells that are reached from the first ones over bubbles of a kind. */
  private spread(from: Cell[], belongs: (ball: Ball) => boolean): Set<Cell> {
    const reached = new Set(from);
    for (const cell of reached) {
      for (const next of neighboursOf(cell)) {
        const ball = this.balls.get(next);
        if (ball && belongs(ball)) reached.add(next);
      }
    }
    return reached;
  }
}

const neighbours = new Map<Cell, Cell[]>();

function neighboursOf(cell: Cell): Cell[] {
  let found = neighbours.get(cell);
  if (!found) {
    const { x, y } = centreOf(cell);
    found = cells.filter((other) => other !== cell && Math.hypot(centreOf(other).x - x, centreOf(other).y - y) < 1.1 * diameter);
    neighbours.set(cell, found);
  }
  return found;
}
