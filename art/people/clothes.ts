import { clipped, noto } from '../kit/svg';
import { bodice, type necklines, type Tailor } from './body';
import { darker, lighter } from './colour';
import { cloth, type Fabric } from './fabric';
import { fur } from './fur';
import { type Point, points, tube, walk } from './geometry';
import { line, shadowOn, solid } from './paint';

/** Clothes in two layers: the collar lies over the arms and the rest under them. */
export interface Outfit {
  body: string;
  collar: string;
}

const golden = '#eac07a';
const stitches = (path: string, colour = golden) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="1.1" stroke-dasharray="3 2.2" stroke-linecap="round" opacity="0.85"/>`;

const button = ([x, y]: Point, colour: string, radius = 2.6) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}" stroke="${darker(colour, 0.4)}" stroke-width="0.9"/>`;

/** The line down the middle of the chest; it bulges forward because the body is turned. */
const middleLine = (y: number): Point => [206 + 6 * Math.sin(((y - 260) / 200) * Math.PI), y];

/** A shirt, blouse or dress top with soft folds and a row of buttons. */
export function top(sewing: Tailor, fabric: Fabric, neckline: keyof typeof necklines, buttons?: string): string {
  const fold = darker(fabric.colour, 0.22);
  const folds = ['184 330, 194 362, 196 410', '234 318, 228 350, 226 400', '150 330, 168 342, 180 344', '160 420, 182 412, 200 418'];
  const row = buttons
    ? line(sewing.seam([280, 340, 400, 460].map(middleLine)), fold, 1.2, 0.8) +
      [296, 326, 356, 386, 416, 446].map((y) => button(sewing.fit(middleLine(y)), buttons)).join('')
    : '';
  return (
    solid('large', cloth(sewing.soft(bodice(neckline)), fabric)) + folds.map((way) => line(sewing.seam(way), fold, 2.4, 0.3)).join('') + row
  );
}

/** Trousers or a skirt from the waist down, with or without a belt. */
export function bottom(sewing: Tailor, fabric: Fabric, belt?: string, waist = 446): string {
  const body = sewing.soft(bodice());
  const strip = sewing.cut(`90 ${waist}, 310 ${waist}, 310 ${waist + 13}, 90 ${waist + 13}`);
  const buckle = belt
    ? clipped(body, solid('small', cloth(strip, { colour: belt, weave: 'plain' }))) +
      solid('small', `<rect x="203" y="${waist - 1}" width="18" height="15" rx="3" fill="none" stroke="#e0ac4e" stroke-width="3"/>`)
    : '';
  return (
    solid('large', clipped(body, cloth(sewing.cut(`116 ${waist}, 284 ${waist}, 284 570, 116 570`), fabric))) +
    line(sewing.seam(`212 ${waist + 14}, 214 500, 210 560`), darker(fabric.colour, 0.45), 1.4, 0.8) +
    stitches(sewing.seam(`150 ${waist + 15}, 152 ${waist + 36}, 136 ${waist + 44}`), lighter(fabric.colour, 0.5)) +
    buckle
  );
}

interface JacketCut {
  /** where it ends */
  hem: number;
  /** how far it stands open at the chest, in pixels */
  open: number;
  stitched?: boolean;
}

/** An open jacket, cardigan or waistcoat: two panels over what is worn below. */
export function jacket(sewing: Tailor, fabric: Fabric, { hem, open, stitched }: JacketCut): string {
  const body = sewing.soft(bodice());
  const nearEdge = points(`180 234, ${206 - open * 0.55} 290, ${207 - open * 0.6} 380, ${204 - open * 0.75} ${hem}`);
  const farEdge = points(`222 232, ${210 + open * 0.45} 290, ${212 + open * 0.45} 380, ${208 + open * 0.6} ${hem}`);
  // Little wider than the body that clips it: the renderer shades all of it.
  const panel = (edge: Point[], side: number, inward: number) =>
    solid('medium', clipped(body, cloth(`${sewing.seam(edge)}L${sewing.fit([side, 300])[0]} ${hem}V200Z`, fabric))) +
    (stitched ? stitches(sewing.seam(edge.map(([x, y]) => [x + inward, y]))) : '');
  const panels = panel(nearEdge, 112, -4) + panel(farEdge, 290, 4);
  return shadowOn(body, panels) + panels;
}

/** A patch pocket with a flap on the near side of the chest. */
export function pocket(sewing: Tailor, fabric: Fabric, [x, y]: Point, stitched = false): string {
  const flap = sewing.cut(`${x} ${y}, ${x + 25} ${y + 1}, ${x + 25} ${y + 9}, ${x + 13} ${y + 14}, ${x} ${y + 9}`);
  const bag = sewing.cut(`${x + 1} ${y + 2}, ${x + 24} ${y + 2}, ${x + 24} ${y + 30}, ${x + 13} ${y + 35}, ${x + 1} ${y + 30}`);
  return (
    solid('small', cloth(bag, fabric)) +
    solid('small', cloth(flap, fabric)) +
    (stitched ? stitches(bag) : '') +
    button(sewing.fit([x + 13, y + 9]), golden, 1.8)
  );
}

/** The two points of a shirt or a denim jacket. */
export const pointedCollar = (sewing: Tailor, fabric: Fabric, length = 1) =>
  solid(
    'small',
    cloth(sewing.cut(`183 226, ${164 - 6 * length} 240, ${168 - 4 * length} ${258 + 26 * length}, 188 256`), fabric) +
      cloth(sewing.cut(`217 224, ${236 + 8 * length} 238, ${234 + 6 * length} ${256 + 26 * length}, 219 254`), fabric),
  );

/** The long notched lapels of a good jacket. */
export const lapels = (sewing: Tailor, fabric: Fabric, end: number) =>
  solid(
    'small',
    cloth(sewing.cut(`181 226, 157 243, 160 272, 150 280, 204 ${end}, 190 268`), fabric) +
      cloth(sewing.cut(`219 224, 245 241, 244 270, 256 276, 214 ${end}, 216 266`), fabric),
  );

export function tie(sewing: Tailor, fabric: Fabric): string {
  return solid(
    'small',
    cloth(sewing.cut('202 262, 212 262, 222 372, 212 390, 201 372'), fabric) +
      cloth(sewing.cut('198 248, 214 248, 211 265, 202 265'), fabric),
  );
}

/** A jacket without sleeves; it lies over the arms, so it belongs to the collar layer. */
export function vest(sewing: Tailor, fabric: Fabric, open: number, hem = 446): string {
  const near = points(`184 230, 160 243, 154 262, 150 296, 136 330, 144 400, 134 ${hem}`);
  const far = points(`217 228, 240 240, 246 258, 248 292, 266 326, 254 400, 266 ${hem}`);
  const nearEdge = points(`${206 - open} ${hem + 8}, ${206 - open * 0.7} 380, ${206 - open * 0.7} 310`);
  const farEdge = points(`${210 + open} ${hem + 8}, ${212 + open * 0.6} 380, ${212 + open * 0.6} 310`);
  const panels = [
    [near, nearEdge],
    [far, farEdge],
  ]
    .map(([side, edge]) => solid('medium', cloth(`${sewing.seam(side!)}L${sewing.seam(edge!).slice(1)}Z`, fabric)))
    .join('');
  return shadowOn(sewing.soft(bodice()), panels) + panels;
}

/** A thick collar of fur or fleece around the neck; it lies over the arms. */
export const furCollar = (sewing: Tailor, colour: string) =>
  solid(
    'medium',
    fur(
      points('178 228, 150 240, 140 262, 158 282, 184 284, 207 300, 232 282, 254 276, 264 256, 246 238, 222 226, 208 246, 192 244').map(
        sewing.fit,
      ),
      {
        colour,
        root: sewing.fit([204, 232]),
        length: 13,
        hang: 0.2,
      },
    ),
  );

/** A belt with a pouch full of tools. */
export function toolBelt(sewing: Tailor, leather: Fabric): string {
  const body = sewing.soft(bodice());
  const tool = (name: string, x: number, y: number, rotation: number) => {
    const [left, top] = sewing.fit([x, y]);
    return noto(name, { x: left, y: top, size: 42, rotation });
  };
  return (
    clipped(body, solid('small', cloth(sewing.cut('90 432, 310 432, 310 450, 90 450'), leather))) +
    tool('hammer', 234, 428, -10) +
    tool('screwdriver', 256, 430, -30) +
    solid('medium', cloth(sewing.soft('222 446, 244 450, 268 446, 266 486, 244 498, 226 486'), leather)) +
    stitches(sewing.seam('228 456, 244 460, 262 456')) +
    solid('small', `<rect x="192" y="430" width="24" height="21" rx="4" fill="none" stroke="#e0ac4e" stroke-width="4"/>`)
  );
}

/** The front of dungarees with its straps; it lies over the arms. Goes with a bottom whose waist is at 424. */
export function bib(sewing: Tailor, fabric: Fabric): string {
  const body = sewing.soft(bodice());
  const strap = (way: string) => cloth(tube(points(way).map(sewing.fit), [6, 6, 6]), fabric);
  const edges = ['168 318, 206 321, 242 316', '243 340, 245 384, 270 432', '130 434, 160 386, 165 342'].map((way) =>
    sewing.seam(way).slice(1),
  );
  const pieces =
    solid('small', strap('158 226, 166 280, 176 322') + strap('238 222, 238 278, 234 320')) +
    solid('medium', cloth(`M${edges.join('L')}Z`, fabric)) +
    stitches(sewing.seam('172 324, 208 326, 238 322')) +
    solid('small', cloth(sewing.cut('186 346, 228 345, 228 380, 207 388, 186 380'), fabric)) +
    stitches(sewing.seam('189 352, 207 352, 225 351'));
  const buttons = button(sewing.fit([176, 325]), golden, 4) + button(sewing.fit([234, 323]), golden, 4);
  return shadowOn(body, pieces) + clipped(body, pieces) + buttons;
}

/** A shawl around the shoulders, held by a brooch. */
export function shawl(sewing: Tailor, fabric: Fabric, brooch: string): string {
  const far = sewing.soft('218 226, 246 240, 276 262, 284 296, 262 318, 232 320, 206 306, 214 268');
  const near = sewing.soft('183 228, 152 244, 122 266, 112 304, 138 330, 178 334, 216 308, 198 268');
  const fold = (way: string) => line(sewing.seam(way), darker(fabric.colour, 0.35), 2, 0.45);
  return (
    solid('medium', cloth(far, fabric)) +
    fold('238 246, 244 276, 222 302') +
    solid('medium', cloth(near, fabric)) +
    fold('158 254, 160 290, 196 306') +
    fold('136 276, 146 312, 190 318') +
    gem(sewing.fit([208, 306]), brooch)
  );
}

/** A golden brooch or pendant with a stone. */
export const gem = ([x, y]: Point, stone: string, radius = 7) =>
  `${solid(
    'small',
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="#f2b84b" stroke="#a8611f"/><circle cx="${x}" cy="${y}" r="${radius * 0.6}" fill="${stone}"/>`,
  )}<circle cx="${x - 1.5}" cy="${y - 1.5}" r="1.4" fill="#fff" opacity="0.9"/>`;

const neckline: readonly Point[] = points('185 240, 192 258, 206 266, 216 256, 220 238');
export const pearls = (sewing: Tailor) =>
  solid(
    'small',
    walk(neckline.map(sewing.fit), 15)
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3.4" fill="#fff6ea" stroke="#c9a99a" stroke-width="0.8"/>`)
      .join(''),
  );

export const bowTie = (sewing: Tailor, fabric: Fabric) =>
  solid(
    'small',
    cloth(sewing.soft('206 246, 186 234, 182 248, 186 262'), fabric) +
      cloth(sewing.soft('206 246, 226 232, 231 246, 226 260'), fabric) +
      cloth(sewing.soft('201 241, 211 240, 212 252, 201 253'), fabric),
  );

/** A buttoned waistcoat with a deep V; worn under a jacket. */
export function waistcoat(sewing: Tailor, fabric: Fabric, buttons: string): string {
  const body = sewing.soft(bodice());
  const piece = solid(
    'medium',
    clipped(
      body,
      cloth(
        sewing.cut('100 200, 182 232, 194 290, 209 340, 222 290, 221 230, 300 200, 300 458, 224 460, 211 472, 198 460, 100 458'),
        fabric,
      ),
    ),
  );
  return (
    shadowOn(body, piece) +
    piece +
    line(sewing.seam('210 342, 212 400, 210 460'), darker(fabric.colour, 0.4), 1.3) +
    [356, 382, 408, 434].map((y) => button(sewing.fit([205, y]), buttons, 3)).join('')
  );
}

/** A tailor's tape around the neck, both ends hanging down. */
export function tapeMeasure(sewing: Tailor): string {
  const ends = ['176 236, 158 276, 150 330, 154 388', '226 234, 246 274, 252 324, 246 364'].map((way) => points(way).map(sewing.fit));
  return solid(
    'small',
    ends
      .map((end) => {
        const marks = walk(end, 9).map(([x, y], at) => `M${x - 4.5} ${y}h${at % 3 ? 4 : 8}`);
        return cloth(tube(end, [6, 6, 6, 6]), { colour: '#f4cf55', weave: 'plain' }) + line(marks.join(''), '#6a3a20', 1.3, 0.9);
      })
      .join(''),
  );
}
