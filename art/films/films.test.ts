/*
 * Checks films by their colours: flat sheets go through framesOf and develop, and colourAt reads a
 * single point of the finished picture. Pure red, pure blue and a middle grey are chosen so that
 * each way of mixing gives a different, easily reckoned result.
 */
import { describe, expect, it } from 'vitest';
import { develop } from './lib/develop';
import { type Cel, type Film, framesOf, type Placed, rate, screen, stillOf } from './lib/film';

const sheet = (colour: string, width: number = screen.width, height: number = screen.height): Cel => ({
  width,
  height,
  body: `<path d="M0 0H${width}V${height}H0Z" fill="${colour}"/>`,
});
const filling = (cel: Cel): Placed => ({ cel, x: screen.width / 2, y: screen.height / 2 });
const [red, blue] = [sheet('#ff0000'), sheet('#0000ff')].map(filling) as [Placed, Placed];

const film = (loop: boolean): Film => ({
  loop,
  shots: [
    { seconds: 1, fade: 0.5, draw: () => [red] },
    { seconds: 1, fade: 0.5, draw: () => [blue] },
  ],
});

/** How much red, green and blue a point has, in quarters, on a picture of 64 by 36. */
async function colourAt(cels: readonly Placed[] | Film, x: number, y: number, moment = 0): Promise<number[]> {
  const frame = 'shots' in cels ? framesOf(cels)[Math.round(moment * rate)]! : { cels };
  const [picture] = develop([frame], 1 / 16);
  // The picture has four bytes a point and 64 points a row. For 500, 300 that is row 18, column
  // 31, so byte (18 * 64 + 31) * 4 = 4732. Rounding to quarters swallows small differences: 127
  // and 128 both become 0.5.
  const at = (Math.floor(y / 16) * 64 + Math.floor(x / 16)) * 4;
  return [...picture!.slice(at, at + 3)].map((value) => Math.round(value / 64) / 4);
}

describe('a film', () => {
  // A fade takes up the last half second of its shot, so 0.75 and 1.75 are both half-way through
  // one.
  it.each([
    ['shows its first shot', 0.25, false, [1, 0, 0]],
    ['fades into the next one', 0.75, false, [0.5, 0, 0.5]],
    ['grows dark at its end', 1.75, false, [0, 0, 0.5]],
    ['comes back to its beginning when it repeats', 1.75, true, [0.5, 0, 0.5]],
  ])('%s', async (_, moment, loop, colour) => {
    expect(await colourAt(film(loop), 500, 300, moment)).toEqual(colour);
  });

  it('lets a shot run already while it comes in', () => {
    const times: number[] = [];
    const draw = (time: number) => {
      times.push(time);
      return [blue];
    };
    // The first shot's fade sets how early the second begins. Its first drawing comes one frame
    // after the fade starts, hence the added 1 / rate.
    framesOf({ shots: [film(false).shots[0]!, { seconds: 0.5, draw }] });
    expect(Math.min(...times)).toBeCloseTo(-0.5 + 1 / rate);
  });

  it('is stood for by its first picture', () => {
    expect(stillOf(film(true)).cels).toEqual([red]);
  });
});

describe('a cel', () => {
  const small = sheet('#808080', 320, 64);
  const place = { cel: small, x: 512, y: 288 };

  // Grey is 0.5 in each channel. At half opacity red gives 0.5 * 1 + 0.5 * 0.5 = 0.75, while shade
  // multiplies: 1 * 0.5 and 0 * 0.5.
  it.each<[string, Partial<Placed>, number[]]>([
    ['covers what lies below', {}, [0.5, 0.5, 0.5]],
    ['lets it through', { opacity: 0.5 }, [0.75, 0.25, 0.25]],
    ['shines on it', { paint: 'shine' }, [1, 0.5, 0.5]],
    ['shades it', { paint: 'shade' }, [0.5, 0, 0]],
  ])('%s', async (_, change, colour) => {
    expect(await colourAt([red, { ...place, ...change }], 512, 288)).toEqual(colour);
  });

  it('turns around its middle and grows from there', async () => {
    // The small sheet covers 352 to 672 across and 256 to 320 down, so it reaches the second point
    // alone. Upright it covers 128 to 448 down but just 480 to 544 across. Four times as large, it
    // covers both.
    const [above, beside] = [
      [512, 176],
      [640, 288],
    ] as const;
    const covers = async (change: Partial<Placed>, [x, y]: readonly [number, number]) =>
      (await colourAt([red, { ...place, ...change }], x, y))[1] === 0.5;
    expect([await covers({}, above), await covers({}, beside)]).toEqual([false, true]);
    expect([await covers({ turn: 90 }, above), await covers({ turn: 90 }, beside)]).toEqual([true, false]);
    expect([await covers({ scale: 4 }, above), await covers({ scale: 4 }, beside)]).toEqual([true, true]);
  });
});
