/*
 * Draws windows, doors, signs, ivy and other things that belong on a wall, as flat SVG text that
 * the caller places on the wall. As y grows downwards in SVG, a height `up` is written as -up, and
 * shapes start at their lower edge. Windows and doors share `opening` for their outline and use it
 * several times in different sizes, so the frame shows as the part the inner shape leaves free.
 * Gradients come as a `def` and a `fill`, and the `def` has to be part of the returned text.
 * Within a piece the order of the parts is the order of painting.
 */
import { mix } from '../../kit/colour';
import { down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id, noto } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';

/*
 * Everything here is flat art for a wall, drawn as seen from the front:
 * x counts from the left end of the wall, `up` from the floor.
 */

const short = (value: number) => Number(value.toFixed(1));

/** The outline of an opening, square or with a round top. */
function opening(x: number, up: number, width: number, height: number, arched: boolean): string {
  // An arch is a half circle over the full width, so straight sides take up only the rest: 14 wide
  // and 18 high means 11 straight and a radius of 7. The height should be at least half the width.
  // In both forms the highest point is at `height`.
  const top = arched
    ? `v${short(width / 2 - height)}a${width / 2} ${width / 2} 0 0 1 ${width} 0v${short(height - width / 2)}`
    : `v${-height}h${width}v${height}`;
  return `M${short(x)} ${short(-up)}${top}z`;
}

/**
 * Measures are for the glass. Frame, sill, shutters and window box reach beyond it, so windows
 * need some room between them.
 */
interface WindowLook {
  x: number;
  up: number;
  width?: number;
  height?: number;
  frame?: string;
  shutters?: string;
  flowers?: string; // colour of the blossoms in the window box
  arched?: boolean;
  lit?: boolean; // warm light in the room
  boarded?: boolean;
}

/**
 * Builds a window in layers from the wall outwards: shadow, frame, glass, reflection, bars and
 * sill. Shutters, boards and flowers are added after these because they lie in front.
 */
export function windowOn({
  x,
  up,
  width = 14,
  height = 18,
  frame = colours.white,
  shutters,
  flowers,
  arched = false,
  lit = false,
  boarded = false,
}: WindowLook): string {
  const glass = lit
    ? down(palette.goldLight, palette.gold)
    : down(mix(palette.tealDark, palette.sky, 0.25), mix(palette.tealDark, palette.sky, 0.75));
  const middle = short(x + width / 2);
  // `glass.def` goes in first and must stay, because the fill of the pane refers to it. The shadow
  // behind the frame is set 0.6 to the right and 0.6 lower, so it shows on those two sides.
  const parts = [
    glass.def,
    `<path d="${opening(x - 1.2, up - 1.8, width + 3.4, height + 3.4, arched)}" fill="${palette.night}" opacity="0.28"/>`,
    `<path d="${opening(x - 1.8, up - 1.2, width + 3.6, height + 3, arched)}" fill="${frame}"/>`,
    `<path d="${opening(x, up, width, height, arched)}" fill="${glass.fill}"/>`,
    `<path d="M${short(x + 1)} ${short(-up - 2)}L${short(x + width * 0.7)} ${short(-up - height + 1)}h${short(width * 0.2)}L${short(x + 1)} ${short(-up - 7)}z" fill="${palette.cream}" opacity="0.35"/>`,
    `<path d="M${middle} ${short(-up)}v${-height}M${short(x)} ${short(-up - height * 0.55)}h${width}" stroke="${frame}" stroke-width="1.5"/>`,
    `<path d="M${short(x)} ${short(-up - height + (arched ? width / 2 : 0.7))}h${width}" stroke="${palette.night}" stroke-width="1.4" opacity="${arched ? 0 : 0.3}"/>`,
    `<rect x="${short(x - 3)}" y="${short(-up)}" width="${width + 6}" height="2.6" rx="0.6" fill="${sunlit(frame, 0.3)}"/><rect x="${short(x - 3)}" y="${short(-up + 2.4)}" width="${width + 6}" height="1.4" fill="${palette.night}" opacity="0.25"/>`,
  ];
  // Each shutter is a little wider than half the window, so the pair would cover the glass. Both
  // stand clear of the frame, which reaches 1.8 past the glass.
  if (shutters)
    parts.push(
      shutter(x - width / 2 - 2.6, up, width / 2 + 0.6, height, shutters),
      shutter(x + width + 2, up, width / 2 + 0.6, height, shutters),
    );
  if (boarded) parts.push(boards(x, up, width, height));
  // The box is 2 wider than the glass on each side and comes last, so blossoms hang over the sill
  // and the lower glass.
  if (flowers) parts.push(windowBox(x - 2, up - 1, width + 4, flowers));
  return parts.join('');
}

/**
 * The slats start 2 above the lower edge and follow every 3, so 18 high gives 6, the last at 17.
 * The light line on the left edge makes the shutter stand out from the wall.
 */
function shutter(x: number, up: number, width: number, height: number, colour: string): string {
  const slats = Array.from(
    { length: Math.floor(height / 3) },
    (_, i) => `M${short(x + 1)} ${short(-up - i * 3 - 2)}h${short(width - 2)}`,
  ).join('');
  return `<rect x="${short(x)}" y="${short(-up - height)}" width="${short(width)}" height="${height}" rx="0.7" fill="${colour}"/><path d="${slats}" stroke="${shaded(colour, 0.3)}" stroke-width="1"/><path d="M${short(x + 0.5)} ${short(-up)}v${-height}" stroke="${sunlit(colour, 0.45)}" stroke-width="0.9"/>`;
}

function boards(x: number, up: number, width: number, height: number): string {
  // Turns a board about its own middle, so it stays centred on the window whatever the tilt. The
  // dark strip sits inside the group and tilts along as the lower edge.
  const board = (y: number, tilt: number) =>
    `<g transform="rotate(${tilt} ${x + width / 2} ${y})"><rect x="${x - 3}" y="${y - 2}" width="${width + 6}" height="4" fill="${palette.woodLight}"/><rect x="${x - 3}" y="${y + 1.2}" width="${width + 6}" height="1" fill="${palette.woodDark}"/></g>`;
  // The opposite tilts make the boards look nailed on in haste.
  return board(-up - height * 0.7, 8) + board(-up - height * 0.3, -11);
}

function windowBox(x: number, up: number, width: number, blossom: string): string {
  // The seed comes from the place, so a window keeps its blossoms whenever it is drawn, without a
  // seed from the caller. A box at x = 10, up = 20 uses 90.
  const chance = random(Math.round(x * 7 + up));
  let [green, heads, lights] = ['', '', ''];
  // One and a half dots for each unit of width: the box of a standard window is 18 wide and gets
  // 27. About half become leaves, three in ten blossoms and two in ten light spots.
  for (let i = 0; i < width * 1.5; i += 1) {
    // Holds the end of one attribute and the whole of the next: it is put in after `cx="` and
    // closes both quotes itself, so the text around it must not.
    const at = `${short(x + chance.between(0, width))}" cy="${short(-up - chance.between(-0.5, 4.5))}"`;
    if (chance.chance(0.5)) green += `<circle cx="${at} r="1.7"/>`;
    else if (chance.chance(0.6)) heads += `<circle cx="${at} r="1.5"/>`;
    else lights += `<circle cx="${at} r="1"/>`;
  }
  // Leaves, blossoms and light spots are painted in that order, whatever order they were drawn in.
  // The box covers the dots that hang below its rim.
  return `<g fill="${palette.leaf}">${green}</g><g fill="${blossom}">${heads}</g><g fill="${sunlit(blossom, 0.6)}">${lights}</g><rect x="${short(x)}" y="${short(-up)}" width="${width}" height="4.2" rx="0.8" fill="${palette.wood}"/><rect x="${short(x)}" y="${short(-up)}" width="${width}" height="1" fill="${palette.woodLight}"/>`;
}

/**
 * There is no `up`: a door stands on the floor of the wall.
 */
interface DoorLook {
  x: number;
  width?: number;
  height?: number;
  colour?: string;
  frame?: string;
  arched?: boolean;
  glazed?: boolean; // a pane in the upper half, as shops have it
}

/**
 * The frame is the same outline 2.4 larger at the sides and the top but not at the foot, so the
 * door leaf reaches the floor. `glazed` adds a pane over the grooves.
 */
export function doorOn({
  x,
  width = 17,
  height = 32,
  colour = palette.teal,
  frame = colours.white,
  arched = false,
  glazed = false,
}: DoorLook): string {
  const leaf = down(sunlit(colour, 0.15), shaded(colour, 0.25));
  // Under an arch the grooves end a quarter of the width below the top. A door 17 wide and 32 high
  // has them up to about 27.8, while the arch over the outer ones is at about 30.9, so they stay
  // on the leaf.
  const grooves = [0.25, 0.5, 0.75].map((share) => `M${short(x + width * share)} 0v${short(-height + (arched ? width / 4 : 0))}`).join('');
  // The pane reaches from 0.44 to 0.86 of the height, just above the knob at 0.42.
  const pane = glazed
    ? `<rect x="${short(x + width * 0.18)}" y="${short(-height * 0.86)}" width="${short(width * 0.64)}" height="${short(height * 0.42)}" fill="${mix(palette.tealDark, palette.sky, 0.7)}"/><path d="M${short(x + width * 0.2)} ${short(-height * 0.5)}l${short(width * 0.45)} ${short(-height * 0.34)}h3l${short(-width * 0.45)} ${short(height * 0.36)}z" fill="${palette.cream}" opacity="0.5"/>`
    : '';
  return `${leaf.def}<path d="${opening(x - 2.4, 0, width + 4.8, height + 2.4, arched)}" fill="${frame}"/><path d="${opening(x, 0, width, height, arched)}" fill="${leaf.fill}"/>
<path d="${grooves}" stroke="${shaded(colour, 0.4)}" stroke-width="0.8"/>${pane}<path d="M${short(x + 0.6)} 0v${short(-height + (arched ? width / 2 : 0))}" stroke="${palette.night}" stroke-width="1.4" opacity="0.35"/>
<circle cx="${short(x + width * 0.82)}" cy="${short(-height * 0.42)}" r="1.4" fill="${palette.gold}"/>`;
}

/** A shop window: wide, with goods from the picture set behind the glass. */
export function showcase({
  x,
  up,
  width,
  height,
  frame = palette.wood,
  goods = [],
}: {
  x: number;
  up: number;
  width: number;
  height: number;
  frame?: string;
  goods?: readonly string[];
}): string {
  const glass = down(mix(palette.gold, palette.cream, 0.55), mix(palette.gold, palette.wood, 0.3));
  // Goods fill 0.62 of the height unless their share of the width is too narrow. In a window 60 by
  // 20, four goods get 12.4 and six get 9.5. Counting at least one keeps the division valid for an
  // empty window.
  const size = Math.min(height * 0.62, (width / Math.max(1, goods.length)) * 0.95);
  // The width is split into equal parts with one picture in the middle of each. Raising them by
  // half their size makes them stand on the lower edge.
  const shown = goods.map((name, i) => noto(name, { x: x + (width * (i + 0.5)) / goods.length, y: -up - size * 0.5, size })).join('');
  // Goods come after the lit background and before the white streak, so they seem to be behind
  // glass.
  return `${glass.def}<rect x="${x - 2}" y="${-up - height - 2}" width="${width + 4}" height="${height + 4}" rx="1" fill="${frame}"/><rect x="${x}" y="${-up - height}" width="${width}" height="${height}" fill="${glass.fill}"/>${shown}
<path d="M${x} ${short(-up - height * 0.3)}L${short(x + width * 0.35)} ${-up - height}h${short(width * 0.16)}L${x} ${-up}z" fill="#ffffff" opacity="0.22"/><rect x="${x - 3}" y="${-up + 1}" width="${width + 6}" height="2.4" fill="${sunlit(frame, 0.35)}"/>`;
}

/** A board on the wall that tells by a picture, never by letters, what the house is. */
export function signOn({
  x,
  up,
  width = 26,
  height = 15,
  picture,
  colour = palette.cream,
}: {
  x: number;
  up: number;
  width?: number;
  height?: number;
  picture: string;
  colour?: string;
}): string {
  const board = down(sunlit(colour, 0.2), shaded(colour, 0.1));
  // The shadow is moved 1 to the right and 2 down and painted first. The picture is sized by the
  // height alone, so a wider board gets more space beside it, not a larger picture.
  return `${board.def}<rect x="${x + 1}" y="${-up - height + 2}" width="${width}" height="${height}" rx="2.5" fill="${palette.night}" opacity="0.35"/><rect x="${x}" y="${-up - height}" width="${width}" height="${height}" rx="2.5" fill="${board.fill}" stroke="${palette.wood}" stroke-width="2"/>${noto(picture, { x: x + width / 2, y: -up - height / 2, size: height * 0.94 })}`;
}

/** Timber framing over plaster: posts, a rail and braces. */
export function timberFrame(width: number, height: number, colour: string = palette.wood): string {
  // Lines along the edge are moved in by 1.5, because a stroke spreads to both sides of its line.
  // Otherwise half of each beam would lie outside the wall.
  const beams = `M1.5 0V${-height}M${width - 1.5} 0V${-height}M0 ${-height * 0.55}H${width}M0 ${-height + 1.5}H${width}M0 -1.5H${width}`;
  // The same lines are painted twice, and the wider dark stroke leaves an edge of 0.6 on both
  // sides of each beam.
  return `<path d="${beams}" stroke="${shaded(colour, 0.25)}" stroke-width="3.6" fill="none"/><path d="${beams}" stroke="${colour}" stroke-width="2.4" fill="none"/>`;
}

/** Ivy that climbs from the foot of a wall. */
export function ivyOn(x: number, width: number, height: number, seed: number): string {
  // Here `x` is the middle of the plant at the foot of the wall, not its left end.
  const chance = random(seed);
  // From dark to light, as the layers are painted. Later layers have smaller leaves and move up
  // and to the left, so the dark ones remain visible as depth.
  const layers = [shaded(palette.leafDark, 0.25), palette.leafDark, palette.leaf, palette.leafLight];
  const leaves = layers.map((fill, layer) => {
    let path = '';
    // The number holds for each of the four layers: ivy 60 wide and 40 high has 150 leaves in
    // each, 600 in all. Large walls therefore make long pictures.
    for (let i = 0; i < (width * height) / 16; i += 1) {
      // The power pushes leaves towards the foot: a draw of 0.5 gives 0.38 of the height. The
      // growth is thick below and thin above.
      const up = height * chance.next() ** 1.4;
      // Half the width at the foot, shrinking to 0.3 of that at the full height, so the plant
      // narrows as it climbs.
      const reach = (width / 2) * (1 - (up / height) * 0.7);
      const size = chance.between(1.3, 2.4) - layer * 0.15;
      path += `<circle cx="${short(x + chance.between(-reach, reach) - layer * 0.5)}" cy="${short(-up - layer * 0.5)}" r="${short(size)}"/>`;
    }
    return `<g fill="${fill}">${path}</g>`;
  });
  return leaves.join('');
}

/** A clock face. */
export function clockOn(x: number, up: number, radius: number): string {
  // The gradient needs a name of its own in the picture, or several clocks would share one.
  const key = id('k');
  // One mark at the top is turned about 0, 0 in steps of 30 degrees. This works because the group
  // below first moves that point to the middle of the clock.
  const marks = Array.from(
    { length: 12 },
    (_, i) => `<path d="M0 ${short(-radius * 0.78)}v${short(radius * 0.16)}" transform="rotate(${i * 30})"/>`,
  ).join('');
  // `x` and `up` give the middle of the face. The two rims are full discs behind it and reach 2.4
  // beyond `radius`. The hands are fixed, so clocks of any size show the same time.
  return `<radialGradient id="${key}" cx="0.35" cy="0.3"><stop offset="0" stop-color="#ffffff"/><stop offset="1" stop-color="${palette.paperEdge}"/></radialGradient>
<g transform="translate(${x} ${-up})"><circle r="${radius + 2.4}" fill="${palette.woodDark}"/><circle r="${radius + 1.4}" fill="${palette.gold}"/><circle r="${radius}" fill="url(#${key})"/><g stroke="${palette.ink}" stroke-width="1">${marks}</g><path d="M0 0V${short(-radius * 0.68)}M0 0L${short(radius * 0.42)} ${short(radius * 0.12)}" stroke="${palette.ink}" stroke-width="1.7" stroke-linecap="round"/></g>`;
}
