/*
 * Draws the backdrops on which the games are laid out: a felt table, a stone cellar, a shooting
 * range, a wheel stand and a sheet of newsprint. Each exported function takes a width and a height
 * and returns SVG markup as one string. The terms of the long sums are painted in the order in
 * which they stand, so a later one covers an earlier one and moving a term changes what is in
 * front. Outlines are built first as path strings and then reused for fill, clip, shadow and rim,
 * which keeps these aligned. Some places follow width and height while others are plain numbers
 * that fit 1280 x 640, so a change of size has to look at both kinds.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { darkCorners } from '../backdrops';
import { goldLine, paper, planks, sunken } from '../materials';
import { lifted, solid, toneOf, tones } from '../paint';
import { object } from '../picture';
import { box, circle, oval, polygon, spark } from '../shapes';
import { around, awning, between, bulbs, garland, playField, post, stageFloor, stripes } from './carnival';

/** The rooms in which the games are played, 1280 x 640. The narrowest screen shows the middle 1024. */

/** A small dark plate for one line of light text. */
const scorePlate = (x: number, y: number, width: number, height: number) => {
  // The given point is the middle of the plate, not its corner: x 300 with a width of 300 covers
  // 150 to 450. The same outline then serves the shadow, the fill, the sunken edge and the gold
  // rim.
  const plate = box(x - width / 2, y - height / 2, width, height, 14);
  return (
    lifted(area(plate, tones.wood.edge), 4) +
    area(plate, down(mix(palette.night, tones.wood.edge, 0.3), palette.night)) +
    sunken(plate, 4) +
    goldLine(plate, 3.4)
  );
};

/** A small lantern that stands on its foot. */
const lantern = (x: number, y: number) => {
  // Here x is the middle and y the ground. The glass ends 8 above it and the red foot, painted
  // last, covers that lower edge from y - 10 to y + 1.
  const glass = `M${x - 17},${y - 54}H${x + 17}L${x + 23},${y - 8}H${x - 23}Z`;
  return (
    area(circle(x, y - 30, 110), fading(tones.sun.base, 0.08, 0.65)) +
    line(`M${x - 15},${y - 68}C${x - 15},${y - 98} ${x + 15},${y - 98} ${x + 15},${y - 68}`, tones.gold.edge, 4) +
    solid(`M${x - 21},${y - 54}Q${x},${y - 84} ${x + 21},${y - 54}Z`, tones.ruby, { edge: 2.6, depth: 3 }) +
    line(glass, tones.gold.edge, 5) +
    area(glass, down(tones.sun.base, '#fffbe0', tones.sun.light)) +
    line(`M${x - 7},${y - 52}L${x - 9},${y - 10}M${x + 7},${y - 52}L${x + 9},${y - 10}`, tones.gold.dark, 2) +
    lifted(solid(box(x - 27, y - 10, 54, 11, 4), tones.ruby, { edge: 2.4, depth: 2 }), 4)
  );
};

/** Green felt under the light of two lanterns, which leave the corners to the buttons; the middle stays quiet for the tiles. */
export function feltTable(width: number, height: number): string {
  const felt = toneOf(mix(tones.leaf.dark, tones.teal.dark, 0.55));
  // The cloth leaves 82 of bare planks at each side. The lanterns stand at 41 and width - 41, the
  // middle of those strips, so the three numbers belong together.
  const cloth = box(82, 14, width - 164, height - 28, 30);
  // Each step adds two crossing diagonals that move sideways by as much as they fall. The count
  // starts at -13, thus at x -650, because a line from there has only reached -10 at the bottom of
  // a height of 640; starting later would leave the lower left corner without lattice. What sticks
  // out over the cloth is cut off by the clip below.
  const lattice = Array.from({ length: 44 }, (_, at) => {
    const start = (at - 13) * 50;
    return `M${start},0L${start + height},${height}M${start + height},0L${start},${height}`;
  }).join('');
  // The ornament is drawn for the upper left, with its own corner at the origin. As the turn is
  // applied before the move, quarter turns of 0, 90, 180 and -90 make it fit the four corners, and
  // x and y name the place of its outer corner: 98 and 30 are 16 inside the cloth's edge at 82 and
  // 14.
  const corner = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${line('M0,62V22Q0,0 22,0H62M12,50V26Q12,12 26,12H50', tones.gold.base, 2.4, 'opacity="0.7"')}${area(spark(26, 26, 9), tones.gold.light, 'opacity="0.8"')}</g>`;
  return (
    planks(box(0, 0, width, height), 'right', tones.wood, 4) +
    area(cloth, slant(mix(felt.base, felt.light, 0.12), felt.base, felt.dark)) +
    clipped(cloth, line(lattice, felt.light, 1.4, 'opacity="0.13"')) +
    area(oval(width / 2, height * 0.47, 540, 330), fading(tones.sun.light, 0.05, 0.32)) +
    sunken(cloth, 12, 0.7) +
    goldLine(cloth, 5) +
    corner(98, 30, 0) +
    corner(width - 98, 30, 90) +
    corner(width - 98, height - 30, 180) +
    corner(98, height - 30, -90) +
    darkCorners(width, height, 0.4) +
    lantern(41, height / 2 + 6) +
    lantern(width - 41, height / 2 + 6) +
    scorePlate(300, 47, 300, 50)
  );
}

/** Dressed stones in courses, each of a slightly different tint. */
function masonry(width: number, height: number): string {
  // One source of chance serves the whole wall. Each stone takes its width first, then the colour
  // to mix in and the strength of the mix.
  const chance = random(11);
  const base = mix(tones.violet.dark, palette.stoneDark, 0.42);
  const stones: string[] = [];
  // A course is 49 high and holds stones of 45, set in by 2, which leaves joints of 4. Odd courses
  // begin at -50 so that their first joint does not stand under that of the course above. The
  // inner loop has no step in its head: x grows by the width just drawn, so that width must stay
  // above zero for the loop to end. The last stone of a course may reach past the right edge.
  for (let y = 0, row = 0; y < height; y += 49, row += 1)
    for (let x = row % 2 ? -50 : 0; x < width; ) {
      const wide = chance.between(72, 116);
      const tint = mix(base, chance.pick([palette.wood, palette.night, palette.stone, tones.violet.base]), chance.between(0.05, 0.22));
      const stone = box(x + 2, y + 2, wide - 4, 45, 9);
      stones.push(area(stone, slant(mix(tint, palette.stone, 0.3), tint, mix(tint, palette.night, 0.3))));
      x += wide;
    }
  // The dark ground comes first and shows through as mortar wherever the stones leave a gap.
  return area(box(0, 0, width, height), mix(base, palette.night, 0.68)) + stones.join('');
}

/**
 * The y is the foot of the candle and tall the height of the wax alone. The flame rises 30 above
 * that, so a candle of 56 needs 86 of free height.
 */
const candle = (x: number, y: number, tall: number) =>
  solid(box(x - 8, y - tall, 16, tall, 4), tones.paper, { edge: 2, depth: 3 }) +
  line(`M${x},${y - tall}V${y - tall - 6}`, palette.ink, 2) +
  area(
    `M${x},${y - tall - 30}Q${x + 12},${y - tall - 12} ${x},${y - tall - 4}Q${x - 12},${y - tall - 12} ${x},${y - tall - 30}Z`,
    down('#fff3a0', tones.sun.base, tones.brick.light),
  );

/** An arched niche in the wall with three candles. */
function niche(x: number, y: number): string {
  // The niche is 96 wide: straight sides from y + 70 up to y - 14, then a half circle of radius 48
  // whose top lies at y - 62.
  const hole = `M${x - 48},${y + 70}V${y - 14}a48,48 0 0 1 96,0V${y + 70}Z`;
  // The two wide lines come before the dark filling, which hides their inner halves and leaves a
  // stone border outside. The glow is painted twice, once clipped to the hole and once larger over
  // the wall. The middle candle follows the outer two to stand in front of them, and the sill
  // comes last because it covers all three feet.
  return (
    line(hole, mix(palette.stoneDark, palette.night, 0.45), 16) +
    line(hole, palette.stoneDark, 11) +
    area(hole, down(palette.night, mix(palette.night, tones.clay.dark, 0.5))) +
    clipped(hole, area(circle(x, y + 6, 76), fading(tones.sun.base, 0.1, 0.85))) +
    area(circle(x, y, 150), fading(tones.sun.base, 0.1, 0.5)) +
    candle(x - 25, y + 70, 38) +
    candle(x + 25, y + 70, 30) +
    candle(x, y + 70, 56) +
    solid(box(x - 58, y + 68, 116, 13, 4), tones.stone, { edge: 2.4, depth: 3 })
  );
}

/** The cellar of the fun house with the board of match three, the dungeon and the memory game. */
export function vault(width: number, height: number): string {
  // The field runs from 310 to 970, so its middle is 640 and agrees with width / 2 only at a width
  // of 1280. The bulbs lie 9 outside it, at 91 above and 541 below. The upper row is broken
  // between 520 and 760 to leave room for the score plate, which covers 554 to 726 at that width.
  return (
    masonry(width, height) +
    area(box(0, 0, width, height), fading(tones.sun.light, 0.05, 0.22)) +
    darkCorners(width, height, 0.55) +
    niche(190, 226) +
    niche(width - 190, 226) +
    garland([0, 20], [318, 86], 22, 9) +
    garland([width - 318, 86], [width, 20], 22, 9) +
    playField(310, 100, 660, 432) +
    bulbs([...between([322, 91], [520, 91], 8), ...between([760, 91], [958, 91], 8), ...between([322, 541], [958, 541], 24)], 4) +
    scorePlate(width / 2, 55, 172, 52)
  );
}

/** A canvas wall in broad stripes, lit from the middle. */
const canvasWall = (width: number, height: number, colours: [string, string]) =>
  stripes(0, 0, width, height, 80, colours) +
  area(oval(width / 2, height / 2, width * 0.6, height * 0.7), fading(tones.sun.light, 0.05, 0.4)) +
  darkCorners(width, height, 0.6);

/** The shooting gallery: a night sky between two posts, the counter with the cannon's base below. The field is as large as a screen allows. */
export function gallery(width: number, height: number): string {
  // The sky is 812 wide and keeps its distance from the middle at any width; at 1280 it runs from
  // 234 to 1046. The counter is the height at which sky and posts end and the front begins.
  const [left, right, counter] = [width / 2 - 406, width / 2 + 406, 590];
  const sky = box(left, 0, right - left, counter);
  const chance = random(5);
  // The sparks keep 10 from the sides of the sky and end above the counter at 590. They are joined
  // into one path that is filled once with a single opacity.
  const stars = Array.from({ length: 46 }, () =>
    spark(chance.between(left + 10, right - 10), chance.between(50, 570), chance.between(2, 7)),
  ).join('');
  // The disc reaches from 523 to 623 and so lies across the counter's edge at 590. It is painted
  // after the front and the gold edge, otherwise its lower part would vanish behind them.
  const [pivotX, pivotY] = [width / 2 + 4, 573];
  const baseDisc = circle(pivotX, pivotY, 50);
  const front = box(0, counter, width, height - counter);
  const prizes = (x: number, names: readonly string[]) =>
    names
      .map((name, at) => {
        // Three names give shelves at 178, 296 and 414, each with its prize centred 42 above the
        // board. The shelves run from 118 to 218 at the left, while the narrowest screen begins at
        // 128, so it loses only 10 of the board's end.
        const y = 178 + at * 118;
        return (
          lifted(object(name)({ x, y: y - 42, size: 78 }), 3) +
          lifted(planks(box(x - 50, y, 100, 12, 3), 'right', tones.oak) + line(box(x - 50, y, 100, 12, 3), tones.wood.edge, 2), 3)
        );
      })
      .join('');
  // The prizes come before the posts, which hide the inner ends of the shelves.
  return (
    canvasWall(width, height, [mix(tones.ruby.dark, palette.night, 0.15), mix(palette.paper, palette.ruby, 0.14)]) +
    area(sky, down('#1d1f52', mix('#27306e', tones.blue.dark, 0.3), '#38507f')) +
    area(stars, '#ffffff', 'opacity="0.4"') +
    area(oval(width / 2, 300, 380, 270), fading(tones.blue.light, 0.05, 0.28)) +
    line(`M${left + 8},496H${right - 8}`, tones.ruby.light, 3, 'stroke-dasharray="12 9" opacity="0.85"') +
    prizes(168, ['teddy-bear', 'balloon', 'wrapped-gift']) +
    prizes(width - 168, ['rabbit', 'lollipop', 'crown']) +
    post(left - 20, 0, 22, counter) +
    post(right - 2, 0, 22, counter) +
    planks(front, 'right', tones.oak, 8) +
    area(front, down('rgba(27,13,30,0)', 'rgba(27,13,30,0.35)')) +
    goldLine(`M-6,${counter}H${width + 6}`, 7) +
    lifted(solid(baseDisc, tones.wood, { edge: 3, depth: 8 }), 4) +
    goldLine(circle(pivotX, pivotY, 43), 3) +
    awning(0, 0, width, 34, 32, [tones.ruby, tones.paper]) +
    scorePlate(width / 2 + 230, 613, 160, 42)
  );
}

/** The stage with the stand of the great wheel; the right side is free for the host. */
export function wheelStage(width: number, height: number): string {
  // The hub of the wheel. Legs, foot, arm, disc and bulbs are all measured from this point, so the
  // stand moves as a whole when it changes; the floor and the light at 952 do not follow.
  const [x, y] = [494.5, 312.5];
  const floor = 520;
  // The side mirrors the beam around the hub. With 1 it runs from 564.5 to 598.5 at the hub's
  // height down to 660.5 to 708.5 at 612, so it grows from 34 to 48 in width.
  const leg = (side: 1 | -1) => {
    const beam = polygon(`${x + side * 70},${y} ${x + side * 104},${y} ${x + side * 214},612 ${x + side * 166},612`, 3);
    return lifted(planks(beam, 'down', tones.oak, 3) + line(beam, tones.wood.edge, 3), 5);
  };
  // The foot is painted after the legs and begins at 600, which hides their cut ends at 612. It
  // reaches 232 to each side, a little further than the legs with their 214.
  const foot = box(x - 232, 600, 464, 24, 8);
  // Only the outer 46 of the arm stay in sight: it ends 272 from the hub, and the disc of radius
  // 226 is painted over the rest.
  const arm = box(x + 150, y - 26, 122, 46, 14);
  // A beam of light 40 wide at the top and 300 wide where it lands. It fades on its way down and
  // is blurred, since a sharp edge would make it look solid.
  const spot = (from: number, to: number) =>
    area(
      polygon(`${from - 20},60 ${from + 20},60 ${to + 150},${floor + 60} ${to - 150},${floor + 60}`),
      down('rgba(255,240,200,0.5)', 'rgba(255,240,200,0.03)'),
      'filter="blur(5px)"',
    );
  return (
    canvasWall(width, height, [mix(tones.violet.base, tones.ruby.dark, 0.4), mix(tones.violet.base, tones.ruby.base, 0.5)]) +
    stageFloor(floor, width, height - floor, tones.wood) +
    area(oval(952, floor + 70, 170, 34), fading(tones.sun.light, 0.2, 0.7)) +
    spot(952, 952) +
    garland([0, 96], [320, 96], 40, 10) +
    garland([320, 96], [640, 96], 40, 10) +
    garland([640, 96], [960, 96], 40, 10) +
    garland([960, 96], [width, 96], 40, 10) +
    area(circle(x, y, 300), fading(tones.sun.base, 0.4, 0.55)) +
    leg(-1) +
    leg(1) +
    lifted(planks(foot, 'right', tones.wood, 3) + line(foot, tones.wood.edge, 3), 4) +
    lifted(planks(arm, 'right', tones.oak, 2) + line(arm, tones.wood.edge, 3), 4) +
    lifted(area(circle(x, y, 226), tones.violet.edge), 6) +
    area(circle(x, y, 224), slant(tones.teal.light, tones.teal.base, tones.teal.dark)) +
    goldLine(circle(x, y, 223), 5) +
    bulbs(around(x, y, 216, 36), 3) +
    awning(0, 0, width, 86, 16, [tones.ruby, tones.paper])
  );
}

/** A page of puzzles on a desk: the list of words at its left, the letters on the large clean sheet. */
export function newspaper(width: number, height: number): string {
  // The sheet begins at -40, outside the picture, so its left edge is never seen; the right edge
  // at 1120 leaves a strip of desk for the pencil and the magnifying glass.
  const page = box(-40, 6, 1160, height - 20, 6);
  // The title at 721 stands over the middle of this field, and the double rules in the heading
  // begin and end 4 inside its edges at 346 and 1096.
  const field = box(346, 68, 750, 486, 8);
  const chance = random(3);
  // Lines of small print are mere strokes, 9 apart. The sixth of each group of six is cut to
  // between 0.4 and 0.8 of the width, like the end of a paragraph. The article of 20 rows has
  // three such lines, at 5, 11 and 17; the columns of 5 rows under the field have none.
  const column = (x: number, y: number, wide: number, rows: number) =>
    Array.from({ length: rows }, (_, at) => `M${x},${y + at * 9}h${wide * (at % 6 === 5 ? chance.between(0.4, 0.8) : 1)}`).join('');
  const print = mix(palette.ink, palette.paperEdge, 0.62);
  const heading = 'M350,34H596M350,41H596M846,34H1092M846,41H1092';
  // Only wide screens show what is printed at the left of the list.
  const engraving = box(12, 22, 112, 104, 3);
  // Article and engraving share the left edge 12 and the width 112. Both end at 124, just before
  // 128, where the narrowest screen begins.
  const article = column(12, 140, 112, 20);
  return (
    planks(box(0, 0, width, height), 'right', tones.wood, 6) +
    darkCorners(width, height, 0.5) +
    `<g transform="rotate(1.6 640 320)">${lifted(area(page, palette.paperEdge) + line(page, tones.wood.base, 1.4, 'opacity="0.6"'), 5)}</g>` +
    lifted(area(page, palette.wood), 5) +
    paper(page, 4) +
    line(heading, print, 1.6) +
    area(box(140, 14, 194, 584), palette.woodLight, 'opacity="0.14"') +
    line('M140,14V598M334,14V598', print, 1.4, 'opacity="0.7"') +
    area(engraving, palette.paperEdge) +
    `<g opacity="0.6">${object('ferris-wheel')({ x: 68, y: 74, size: 92 })}</g>` +
    line(engraving, print, 1.6) +
    line(article, print, 2.6, 'opacity="0.45"') +
    line(column(356, 574, 225, 5) + column(608, 574, 225, 5) + column(860, 574, 225, 5), print, 2.6, 'opacity="0.55"') +
    lettering('Cross Words', { x: 721, y: 38, size: 38, colour: mix(palette.ink, palette.paperEdge, 0.2) }) +
    area(field, '#fffaf0', 'opacity="0.85"') +
    line(field, print, 2.2) +
    lifted(object('pencil')({ x: 1196, y: 470, size: 120, rotation: 12 }), 5) +
    lifted(object('magnifying-glass-tilted-right')({ x: 1176, y: 286, size: 124 }), 5)
  );
}
