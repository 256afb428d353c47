/*
 * Draws the backs and faces of the cards as SVG markup. Backs and faces are functions of the same
 * width and height, so one can take the other's place while a card turns. A face is made by
 * joining a picture with a ground tone; the pictures are either fetched from other modules or
 * painted here as icons. The last function wraps either side as an icon, drawn at 156 x 136 and
 * scaled to the wanted size.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, line, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { type Icon, icon } from '../icons/icon';
import { balloon } from '../icons/things';
import { goldLine, paper } from '../materials';
import { solid, type Tone, tones } from '../paint';
import { object } from '../picture';
import { box, circle, oval, spark } from '../shapes';
import { awning, stripes } from './carnival';

/** The cards of the memory game. They turn by growing narrow, so nothing shines beyond their edge. */

const card = (width: number, height: number) => box(2, 2, width - 4, height - 4, 13);

/**
 * Black silk for the hat of the rabbit. Its edge colour also fills the opening behind the rabbit,
 * while the hat's front is painted after the animal and hides its lower part.
 */
const silk: Tone = {
  light: mix(palette.night, palette.sky, 0.35),
  base: mix(palette.night, palette.ruby, 0.12),
  dark: palette.night,
  edge: '#170d22',
};

const goldenHat = icon(() => {
  const { sun } = tones;
  return (
    solid('M27,16Q50,10 73,16L69,66H31Z', sun, { edge: 3, depth: 6 }) +
    area('M30,52H70L69,65H31Z', tones.ruby.dark) +
    solid('M6,66Q50,80 94,66Q92,84 50,88Q8,84 6,66Z', sun, { edge: 3, depth: 4 })
  );
});

export function cardBack(width: number, height: number): string {
  const outline = card(width, height);
  const [x, y] = [width / 2, height / 2];
  const step = 26;
  // Crossing diagonals at 45 degrees, each as wide as the card is high. Their starts run from -130
  // to 208; at 156 x 136 the clipped field needs those from -112 to 132. The count is fixed, so a
  // much larger card would show bare corners.
  const lattice = Array.from({ length: 14 }, (_, at) => {
    const start = (at - 5) * step;
    return `M${start},0L${start + height},${height}M${start + height},0L${start},${height}`;
  }).join('');
  // The lattice runs past the card and has to be clipped; the disc is painted later and covers its
  // middle, which leaves a calm ground for the hat.
  return (
    area(outline, tones.ruby.edge) +
    area(box(4, 4, width - 8, height - 8, 11), slant(tones.ruby.base, tones.ruby.dark, tones.ruby.dark)) +
    clipped(box(12, 12, width - 24, height - 24, 7), line(lattice, tones.ruby.light, 1.6, 'opacity="0.4"')) +
    goldLine(box(11, 11, width - 22, height - 22, 8), 3) +
    area(circle(x, y, 42), tones.ruby.edge) +
    area(circle(x, y, 39), round(tones.ruby.base, tones.ruby.dark)) +
    goldLine(circle(x, y, 40), 2.6) +
    goldenHat({ x, y: y - 1, size: 58 }) +
    area(
      [spark(24, 24, 7), spark(width - 24, 24, 7), spark(24, height - 24, 7), spark(width - 24, height - 24, 7)].join(''),
      tones.sun.light,
    )
  );
}

/** A face on cream paper; each has a ground of its own colour behind its picture. */
const cardFace = (motif: Icon, ground: Tone) => (width: number, height: number) => {
  const [x, y] = [width / 2, height / 2];
  // The shadow on the ground reaches below this field and is clipped to it. The picture is not
  // clipped and keeps its size of 98, whatever the card measures.
  const field = box(13, 13, width - 26, height - 26, 8);
  return (
    area(card(width, height), tones.wood.base) +
    paper(box(4, 4, width - 8, height - 8, 11)) +
    area(field, down(mix(ground.light, '#ffffff', 0.25), mix(ground.light, ground.base, 0.35))) +
    clipped(field, area(oval(x, height - 12, 76, 26), ground.dark, 'opacity="0.28"')) +
    line(field, tones.gold.dark, 2.4) +
    motif({ x, y, size: 98 })
  );
};

/** The hat stands on its crown, so that the rabbit can look out of it. */
const rabbitInHat = icon(
  () =>
    area(oval(50, 62, 46, 11), silk.edge) +
    object('rabbit-face')({ x: 50, y: 31, size: 72 }) +
    solid('M22,63Q50,74 78,63L73,96Q50,104 27,96Z', silk, { edge: 3, depth: 6 }) +
    area('M23.4,72Q50,82 76.6,72L75,82Q50,92 25,82Z', slant(tones.ruby.light, tones.ruby.base, tones.ruby.dark)) +
    solid('M4,62Q50,84 96,62Q98,72 84,76Q50,86 16,76Q2,72 4,62Z', silk, { edge: 2.6, depth: 3 }),
);

/**
 * The dotted path peaks at y 18, behind the upper ball, and its ends vanish under the two lower
 * ones because the balls are painted later. The band on each ball is drawn from 22 left to 22
 * right of its middle and cut to the radius of 21.
 */
const juggling = icon(
  () =>
    line('M16,70Q50,-34 84,70', palette.cream, 4, 'stroke-dasharray="1 9" opacity="0.9"') +
    (
      [
        [20, 66, tones.ruby],
        [50, 24, tones.sun],
        [80, 66, tones.blue],
      ] as const
    )
      .map(
        ([x, y, tone]) =>
          line(circle(x, y, 21), tone.edge, 5) +
          area(circle(x, y, 21), round(mix(tone.light, '#ffffff', 0.3), tone.base, tone.dark)) +
          clipped(circle(x, y, 21), line(`M${x - 22},${y + 9}Q${x},${y - 6} ${x + 22},${y + 3}`, palette.cream, 7)) +
          area(oval(x - 7, y - 10, 6, 3.6), '#ffffff', `opacity="0.8" transform="rotate(-32 ${x - 7} ${y - 10})"`),
      )
      .join(''),
);

/**
 * The stick comes first, so that the apple hides its upper end; the golden coat then covers the
 * lower part of the fruit, and the gloss lies on top.
 */
const candyApple = icon(
  () =>
    solid(box(46, 54, 8, 48, 4), tones.oak, { edge: 2.6, depth: 2 }) +
    solid('M50,16C66,4 92,12 91,40C90,66 70,80 50,78C30,80 10,66 9,40C8,12 34,4 50,16Z', tones.ruby, { edge: 3.2, depth: 9 }) +
    area('M14,52Q26,62 34,56T52,60T70,56T86,52Q78,78 50,78Q22,78 14,52Z', slant(tones.sun.light, tones.sun.base, tones.sun.dark)) +
    area([circle(30, 66, 2.6), circle(46, 70, 2.6), circle(62, 66, 2.6), circle(74, 62, 2.4)].join(''), palette.cream) +
    solid('M50,18C50,6 62,-2 76,0C74,12 64,20 50,18Z', tones.leaf, { edge: 2.4, depth: 3 }) +
    area(oval(29, 28, 8, 12), '#ffffff', 'opacity="0.8" transform="rotate(28 29 28)"'),
);

/**
 * Painted from the wall outwards: the awning overlaps the window's upper edge, and the sign
 * overlaps the awning. The stripes do not divide evenly: the last teal one starts at 73.6 and is
 * cut at 81, so it is 7.4 wide instead of 7.8.
 */
const ticketBooth = icon(
  () =>
    solid(box(16, 34, 68, 62, 3), tones.teal, { edge: 3, depth: 4 }) +
    stripes(19, 66, 62, 28, 7.8, [palette.cream, tones.teal.base]) +
    area(box(26, 40, 48, 24, 3), mix(palette.night, palette.wood, 0.4)) +
    area(box(12, 62, 76, 7, 3), slant(tones.gold.light, tones.gold.base, tones.gold.dark)) +
    object('admission-tickets')({ x: 50, y: 53, size: 24 }) +
    awning(8, 16, 84, 26, 6, [tones.ruby, tones.paper]) +
    solid(box(24, 0, 52, 19, 5), tones.violet, { edge: 2.6, depth: 2 }) +
    lettering('TICKETS', { x: 50, y: 10, size: 13, colour: tones.sun.light, maxWidth: 44 }),
);

/**
 * The place in this list is the number by which a card icon asks for its face: 2 is the rabbit.
 * Reordering changes which picture a number shows, and a number outside 0 to 5 finds no function
 * and throws. Face 0 is valid, which is why the closed card is recognised by undefined and not by
 * a falsy value.
 */
export const cardFaces = [
  cardFace(object('carousel-horse'), tones.violet),
  cardFace(balloon, tones.water),
  cardFace(rabbitInHat, tones.leaf),
  cardFace(juggling, tones.teal),
  cardFace(candyApple, tones.sun),
  cardFace(ticketBooth, tones.rosy),
] as const;

/** A card as an icon: open with one of the faces, or closed. */
export const cardIcon =
  (face?: number): Icon =>
  ({ x, y, size, rotation = 0 }) =>
    `<g transform="translate(${x} ${y}) rotate(${rotation}) scale(${size / 156}) translate(-78 -68)">${(face === undefined ? cardBack : cardFaces[face]!)(156, 136)}</g>`;
