/*
 * Draws the clues as strings of vector art in fixed coordinates. Large shapes are mostly written
 * straight into the box, while repeated or tilted parts such as cigars, banknotes and gloves are
 * drawn around 0, 0 and then moved and turned by placed. Parts are joined from back to front, so
 * shadows and backings come first and glints or fittings last. The two tape clues share tapeReel,
 * and the bouquet starts from ready art that it tints and gives a card. Where chance is used, the
 * seeds are written into the code or taken from a position, not passed in by the caller.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { blob, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { metal } from './metal';
import { object, tinted } from './objects';
import { shaped } from './shading';
import { tapeReel } from './tapeReel';

/** What the office building tells about the senator: art for the clues, each in a box of 128 by 128. */

/** A screwdriver with a ribbed handle. */
export const screwdriver = (colour: string = palette.teal) =>
  placed(
    metal(box({ x: -3.5, y: 4, width: 7, height: 56 }), palette.stone, 'right') +
      metal('M-3.5 56L-7 66L-5 78H5L7 66L3.5 56Z', palette.stone, 'right') +
      shaped('M-8 8V-2C-8 -8 -14 -8 -14 -16V-50Q-14 -60 0 -60T14 -50V-16C14 -8 8 -8 8 -2V8Z', colour, 0.42) +
      line('M-7 -16V-48M0 -16V-50M7 -16V-48', darker(colour, 0.5), 3) +
      fill('M-14 -46V-50Q-14 -60 0 -60T14 -50V-46Z', palette.gold) +
      line('M-8 4H8', palette.gold, 4),
    60,
    54,
    38,
  );

/** A wall calendar; one Sunday wears a thick red ring. */
export function calendar(): string {
  const sheet = 'M16 26H112V120Q64 124 16 120Z';
  // Gives the corner from which a day is set, in columns 12.2 apart and rows 13 apart. The numbers
  // and the red ring both go through it, so they stay aligned when the grid moves.
  const cell = (column: number, row: number) => [22 + column * 12.2, 56 + row * 13] as const;
  const days = times(30, (index) => {
    // The shift of 2 puts the first day in the third column. Day 30 has place 31, which is column
    // 3 of row 4, so five rows are enough.
    const place = index + 2;
    const [x, y] = cell(place % 7, Math.floor(place / 7));
    // Column 6 is the last one, which makes days 5, 12, 19 and 26 red.
    const sunday = place % 7 === 6;
    return lettering(String(index + 1), { x: x + 5, y: y + 4, size: 10, colour: sunday ? palette.ruby : palette.ink });
  });
  // Column 6 of row 2 is place 20, and that is day 19. The ring is tied to the cell and not to the
  // number, so another shift at the start of the month would put a different day inside it.
  const [ringX, ringY] = cell(6, 2);
  // The sheet has to come before the header, and the metal loops after the header whose top edge
  // they cross. The ring is last so that it runs over the numbers; its stroke is left open and
  // passes its own beginning, like a line drawn by hand.
  return (
    line('M64 4L34 24M64 4L94 24', palette.goldDark, 2.4) +
    fill(oval(64, 5, 8), palette.goldDark) +
    fill('M19 30H115V122Q67 127 19 123Z', darker(palette.paperEdge, 0.3)) +
    area(sheet, slant('#fffaf0', palette.paper)) +
    shaped('M16 22H112V46H16Z', palette.tealDark, 0.18) +
    lettering('JUNE', { x: 64, y: 34, size: 18, colour: palette.cream }) +
    times(9, (index) => metal(box({ x: 20 + index * 10.6, y: 17, width: 3.6, height: 11 }), palette.stone, 'right')) +
    days +
    line(
      pen`M${ringX - 4} ${ringY + 1}C${ringX - 3} ${ringY - 10} ${ringX + 15} ${ringY - 9} ${ringX + 14} ${ringY + 5}C${ringX + 13} ${ringY + 17} ${ringX - 6} ${ringY + 16} ${ringX - 5} ${ringY + 2}C${ringX - 4} ${ringY - 5} ${ringX + 4} ${ringY - 9} ${ringX + 11} ${ringY - 7}`,
      '#e02440',
      4.2,
    )
  );
}

/** The senator's reel, marked with a wad of pink chewing gum. */
export const audioReel = () =>
  line('M20 92C6 104 12 122 30 118C46 114 40 104 58 112C70 118 82 124 96 116', '#5a2f26', 4.4) +
  line('M20 92C6 104 12 122 30 118C46 114 40 104 58 112C70 118 82 124 96 116', '#a4674c', 1.4) +
  tapeReel(64, 56, 104) +
  area(blob(90, 24, 22, 17, random(4), 0.18), round('#ffd9e4', '#ef8fb0', '#c95f88')) +
  fill(dab(86, 21, 8, 0.4, 0.4), '#ffffff', 0.7);

/** The muddy print of a large shoe with a ribbed sole. */
export function footprint(colour = '#6d4a2c'): string {
  const chance = random(9);
  // The sole ends at 76 and the heel starts at 86, which leaves a bare strip for the arch between
  // them.
  const sole = 'M66 6C88 6 96 24 94 42C92 58 86 64 86 76H46C46 62 36 54 36 36C36 18 48 6 66 6Z';
  const heel = 'M46 86H87C90 104 84 122 66 122C48 122 43 104 46 86Z';
  // Nine curved ribs from 16 to 120, drawn wider than the shoe; the clip trims them to the
  // outline.
  const ribs = times(9, (index) => pen`M30 ${16 + index * 13}q34 -8 70 0`);
  const crumbs = times(22, () => {
    const angle = chance.between(0, Math.PI * 2);
    const size = chance.between(2, 6);
    // The crumbs lie in an oval band around 66, 62, farther out vertically than sideways. The two
    // radii are drawn separately, so a crumb need not lie exactly in the direction of its angle.
    // The blob takes further numbers from the same generator, which ties each crumb to those
    // before it.
    return blob(66 + Math.cos(angle) * chance.between(34, 46), 62 + Math.sin(angle) * chance.between(50, 62), size, size * 0.8, chance);
  });
  // Every rib is painted twice, broad and dark and then thin and light, which makes it look
  // raised. The outline stays outside the clip, since the clip would cut away the outer half of
  // its stroke.
  return (
    fill(crumbs, colour, 0.85) +
    clipped(
      sole + heel,
      shaped(sole + heel, colour, 0.16) +
        line(ribs, darker(colour, 0.5), 4.6, 0.75) +
        line(ribs, lighter(colour, 0.4), 1.2, 0.6) +
        fill(oval(64, 34, 20, 14), darker(colour, 0.45), 0.6),
    ) +
    line(sole + heel, darker(colour, 0.45), 2.4, 0.8)
  );
}

/** A heavy glass ashtray with the guests' cigar ends. */
export function ashtray(): string {
  const glass = '#6fae9e';
  // The position also seeds the wobble: x shapes the tobacco and y the two ash blobs. Moving a
  // cigar therefore changes its outline as well as its place.
  const cigar = (x: number, y: number, turn: number, band: string) =>
    placed(
      shaped(wobblyBox(-24, -6, 40, 12, random(x), 1), '#8a5a34', 0.3) +
        fill(box({ x: -8, y: -6, width: 7, height: 12 }), band) +
        fill(blob(18, 0, 12, 12, random(y), 0.2), '#8d8178') +
        fill(blob(21, -1, 6, 7, random(y), 0.2), '#d8cdbf') +
        line('M-22 -3H12', '#c99a6a', 1.6, 0.7),
      x,
      y,
      turn,
    );
  // The ovals shrink from 116 to 92, 74 and 30 across: rim, well, bed of ash and a paler patch.
  // The cigars lie on top of them, and the second is turned by -148 so that its ash end faces that
  // of the first. The lines on the front glass come last.
  return (
    area('M6 74C6 56 122 56 122 74L112 102C108 116 20 116 16 102Z', slant(lighter(glass, 0.55), glass, darker(glass, 0.35))) +
    fill(oval(64, 72, 116, 34), lighter(glass, 0.35)) +
    fill(oval(64, 74, 92, 24), darker(glass, 0.5)) +
    fill(oval(62, 78, 74, 14), '#a39a90') +
    fill(oval(52, 77, 30, 7), '#d6ccc0') +
    cigar(44, 66, -24, palette.ruby) +
    cigar(88, 62, -148, palette.gold) +
    line('M10 78C22 92 106 92 118 78', lighter(glass, 0.7), 2.4, 0.8) +
    line('M26 88L32 108M46 94L49 112M82 94L79 112M102 88L96 108', lighter(glass, 0.6), 2.6, 0.6)
  );
}

/** A portable tape recorder; one reel is missing. */
export const tapeRecorder = () =>
  line('M34 22C34 2 94 2 94 22', darker(palette.woodDark, 0.2), 7) +
  line('M36 20C38 6 90 6 92 20', palette.woodLight, 2) +
  shaped('M6 24Q6 18 12 18H116Q122 18 122 24V112Q122 118 116 118H12Q6 118 6 112Z', mix(palette.tealDark, palette.teal, 0.25), 0.24) +
  metal('M12 24H116V84H12Z', palette.stone) +
  fill('M12 24H116V84H12Z', palette.cream, 0.35) +
  tapeReel(38, 52, 46, palette.stoneDark, 0.4, 0.55) +
  fill(oval(90, 52, 44), darker(palette.cream, 0.3), 0.7) +
  area(oval(90, 52, 14), round('#ffffff', palette.stone, palette.stoneDark)) +
  fill('M86 50H94V54H86Z', palette.woodDark) +
  metal('M54 68H74V82H54Z', palette.goldDark) +
  times(5, (index) => shaped(box({ x: 14 + index * 12, y: 92, width: 9.5, height: 18 }), index === 0 ? palette.ruby : palette.cream, 0.2)) +
  fill('M78 90H114V112H78Z', palette.cream) +
  line('M82 108A15 15 0 0 1 110 108', palette.ink, 1.4) +
  line('M96 110L106 96', palette.ruby, 2.2);

/** A brass plate with the number of a desk. */
export const numberPlate = (number = '27') =>
  line('M64 6L32 34M64 6L96 34', '#b04a4a', 3) +
  fill(oval(64, 7, 8), palette.stoneDark) +
  metal('M14 30H114Q122 30 122 38V98Q122 106 114 106H14Q6 106 6 98V38Q6 30 14 30Z', palette.gold) +
  line('M15 38H113V98H15Z', darker(palette.goldDark, 0.35), 2.4) +
  lettering(number, { x: 64, y: 68, size: 62, colour: darker(palette.woodDark, 0.2) }) +
  fill([12, 116].flatMap((x) => [36, 100].map((y) => oval(x, y, 5))).join(''), darker(palette.goldDark, 0.5));

/** An open leather wallet: money in it, and an empty window where a photograph was. */
export function wallet(leather = '#7a4527'): string {
  // Drawn around its own centre, so a banknote tilts in place: the one at 84, 34 covers 16 to 52
  // in height before it is turned.
  const note = (x: number, y: number, turn: number, tone: string) =>
    placed(
      shaped(box({ x: -36, y: -18, width: 72, height: 36 }), tone, 0.14) +
        line(box({ x: -31, y: -13, width: 62, height: 26 }), darker(tone, 0.35), 1.6) +
        line(oval(0, 0, 17), darker(tone, 0.35), 1.8),
      x,
      y,
      turn,
    );
  // Two closed rectangles, one for each half of the wallet. They go into a path element written
  // out by hand, which carries the dash pattern that turns the outline into stitches.
  const stitches = 'M14 48H60V106H14ZM68 48H114V106H68Z';
  // The money is painted before the leather, whose upper edge at 42 hides the lower part of each
  // note and makes it stick out of the pocket. The window is a dark frame with a pale pane and two
  // glints, and nothing is drawn between them.
  return (
    note(84, 34, 6, '#9cc08a') +
    note(40, 36, -7, '#b7cf96') +
    note(62, 42, 1, '#a8c890') +
    shaped('M8 46Q8 42 12 42H62L64 46L66 42H116Q120 42 120 46V108Q120 114 114 114H14Q8 114 8 108Z', leather, 0.26) +
    line('M64 46V112', darker(leather, 0.5), 3) +
    `<path d="${stitches}" fill="none" stroke="${lighter(leather, 0.5)}" stroke-width="1.6" stroke-dasharray="4 3.4"/>` +
    fill('M74 58H108V98H74Z', darker(leather, 0.55)) +
    fill('M77 61H105V95H77Z', '#efe6cf', 0.5) +
    line('M80 92L98 64M88 93L103 70', '#ffffff', 2.4, 0.7) +
    shaped('M18 62H56V76H18Z', lighter(leather, 0.16), 0.16) +
    shaped('M18 80H56V94H18Z', lighter(leather, 0.16), 0.16) +
    fill('M22 58H50V63H22Z', palette.gold)
  );
}

/** A starting pistol: short, light, with a red muzzle, and plainly a thing of the race track. */
export const startingPistol = () =>
  placed(
    shaped('M16 34H96V60H60C58 66 52 68 46 66L36 108H10L20 62C14 56 12 44 16 34Z', '#5f93b0', 0.3) +
      shaped('M14 70L38 74L30 108Q20 112 8 106Z', '#e9d3a4', 0.22) +
      line('M16 82L34 85M14 90L32 93M12 98L30 101', '#a8854f', 2) +
      shaped('M96 32H118V58H96Z', palette.ruby, 0.26) +
      fill('M112 38H120V52H112Z', darker(palette.rubyDark, 0.4)) +
      line('M58 62C60 80 48 84 42 78', '#44708a', 5) +
      line('M52 64L48 74', palette.goldDark, 4) +
      shaped('M20 26L32 22L36 34H22Z', '#44708a', 0.2) +
      line('M24 41H90', '#d9eef4', 3, 0.8) +
      lettering('START', { x: 72, y: 50, size: 13, colour: palette.cream }) +
      fill(oval(32, 52, 9), palette.gold),
    0,
    0,
  );

/** Fine driving gloves with knuckle holes. */
export function drivingGloves(leather = '#b8743a'): string {
  // Left, top and lean of each finger. All have the same length, so a higher start makes a finger
  // look longer; one from -52 still ends at 2, below the palm's upper edge, and no gap opens at
  // its root.
  const fingers = [
    [-20, -36, -10],
    [-7, -52, -4],
    [7, -52, 4],
    [20, -38, 10],
  ] as const;
  // A flip of -1 mirrors the glove and moves its thumb from right to left. The mirroring sits
  // inside placed, so the turn is applied to the finished glove and keeps its direction for either
  // hand. Thumb and fingers come before the palm, which hides their roots, and the cuff covers the
  // palm's lower edge.
  const glove = (x: number, y: number, turn: number, flip: number) =>
    placed(
      `<g transform="scale(${flip} 1)">${
        placed(shaped('M-8 -24Q0 -36 8 -24L11 20H-11Z', leather, 0.3), 30, 12, 26) +
        fingers.map(([left, top, lean]) => placed(shaped('M-7.6 2Q0 -10 7.6 2V54H-7.6Z', leather, 0.36), left, top, lean)).join('') +
        shaped('M-28 -2Q0 -10 28 -2C32 14 29 28 25 38H-25C-29 26 -31 12 -28 -2Z', leather, 0.26) +
        fill([-18, -6, 6, 18].map((left) => oval(left, 3, 7, 5)).join(''), darker(leather, 0.6)) +
        fill('M-12 14Q0 9 12 14L8 30H-8Z', darker(leather, 0.5)) +
        shaped('M-26 35H26L29 56H-29Z', darker(leather, 0.4), 0.24) +
        line('M-24 40H24', '#f0d2a4', 1.8) +
        fill(oval(0, 47, 9), palette.gold)
      }</g>`,
      x,
      y,
      turn,
    );
  // The mirrored glove is painted first, so the other one lies over it where they overlap.
  return glove(34, 66, -24, -1) + glove(84, 68, 8, 1);
}

/** Fresh flowers in paper, with a card. */
export const bouquet = () =>
  tinted(object('bouquet', 0), palette.cream, 0.06) +
  placed(
    fill(box({ x: -15, y: -9, width: 32, height: 22 }), darker(palette.paperEdge, 0.3)) +
      area(box({ x: -17, y: -11, width: 32, height: 22 }), slant('#fffaf0', palette.paper)) +
      line('M-12 -5H8M-12 0H10M-12 5H2', mix(palette.ink, palette.tealDark, 0.4), 1.6) +
      fill(dab(8, 5, 6, 0.8, 0.5) + dab(11, 5, 6, -0.8, 0.5), palette.ruby),
    88,
    98,
    -12,
  );

/** A folded letter with the senator's butterfly in the sealing wax. */
export function letter(): string {
  // The line breaks are set by the list itself. Lines stand 12 apart from 20 to 68, which ends
  // them above the wax, whose top is near 75; a sixth line at 80 would run into it.
  const words = ['Well found,', 'butterfly! Hide', 'at Adele’s in', 'Prague.', 'Take the dog!']
    .map((text, index) => lettering(text, { x: 21, y: 20 + index * 12, size: 12, font: 'hand', colour: '#34477c', anchor: 'start' }))
    .join('');
  // The side, -1 or 1, mirrors the pair of ovals about the middle at 64, so both wings keep the
  // same shape.
  const wing = (side: number) => fill(oval(64 + side * 7, 88, 11, 10) + oval(64 + side * 6, 96, 8, 8), '#ffd0c8');
  // The words are painted before the seal, and the butterfly after it. The tilt of -3 is taken
  // around 0, 0, the corner of the box, and not around the middle of the sheet, so it also shifts
  // the letter slightly.
  return placed(
    fill('M16 14H116V112H16Z', darker(palette.paperEdge, 0.35)) +
      area('M12 10H112V106H12Z', slant('#fffaf0', palette.paper, palette.paperEdge)) +
      line('M12 42H112M12 74H112', darker(palette.paperEdge, 0.2), 1.2, 0.7) +
      words +
      area(blob(64, 92, 36, 34, random(3), 0.1, 12), round(lighter(palette.ruby, 0.4), palette.ruby, palette.rubyDark)) +
      line(oval(64, 92, 25), palette.rubyDark, 1.8, 0.8) +
      wing(-1) +
      wing(1) +
      line('M64 84V102M64 84L60 79M64 84L68 79', '#ffd0c8', 2),
    0,
    0,
    -3,
  );
}
