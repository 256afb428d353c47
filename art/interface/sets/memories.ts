/*
 * Draws the picture parts for a cinema room and its films as strings of SVG, and files them by
 * name in two tables. In memories an entry pairs a size with a drawing that works from that width
 * and height; larger drawings such as hall and filmStrip are functions above the table, small ones
 * are written in place. In memoryStrips a drawing gets a time instead and returns the picture for
 * that moment. Parts are joined as text and SVG paints in that order, so moving a term in a sum
 * changes what covers what. Nothing is kept between calls.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { across, area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { darkCorners } from '../backdrops';
import { curtain } from '../cards';
import { projector, reel } from '../cinema';
import { rays } from '../effects/light';
import * as signs from '../icons/signs';
import { logo } from '../logo';
import { goldLine, paper, sunken } from '../materials';
import { lifted, solid, tones } from '../paint';
import { shown } from '../paintings/painting';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { labelled, type Pictures, sized } from '../picture';
import { box, oval, polygon } from '../shapes';
import type { Strips } from '../strips';

/**
 * Both filmStrip and oldFilm start from this colour, and the golden edges of the strip are mixed
 * from it, so a change here reaches all of them.
 */
const film = mix(palette.woodDark, palette.night, 0.25);

/** A strip of film with open windows; its ends are cut so that copies join. */
function filmStrip(width: number, height: number, windows: readonly string[], band: number): string {
  // The number of holes is rounded to a whole one and the step is stretched to fit. For a width of
  // 1020 and a band of 17, 1020 / 15.64 gives 65 holes, 15.69 apart. Each is centred in its step,
  // so half a step is left at either end and the rhythm goes on across a join. Array.from passes
  // only the item and its index, so the third parameter always takes its default, the same count.
  const holes = Array.from({ length: Math.round(width / (band * 0.92)) }, (_, at, all = Math.round(width / (band * 0.92))) => {
    const x = ((at + 0.5) / all) * width - band * 0.24;
    return box(x, band * 0.28, band * 0.48, band * 0.44, 4) + box(x, height - band * 0.72, band * 0.48, band * 0.44, 4);
  }).join('');
  // Windows and holes stand in one path with the outer rectangle, and the even-odd rule turns them
  // into openings. They must not overlap: where two of them cross, the film would be filled again.
  // With a band of 77 the upper holes end at 55.44, clear of a window that starts at 77. The edge
  // lines are 3 wide and lie 1.5 inside, so they end flush with the picture.
  return (
    `<path fill-rule="evenodd" d="M0,0H${width}V${height}H0Z${windows.join('')}${holes}" fill="${film}"/>` +
    line(`M0,1.500H${width}M0,${height - 1.5}H${width}`, mix(film, palette.goldDark, 0.45), 3) +
    windows.map((window) => line(window, mix(film, palette.goldDark, 0.35), 3)).join('')
  );
}

/** Scratches and dust on old film. */
function oldFilm(width: number, height: number): string {
  // Scratches and dust take their numbers from one source in turn: 16 scratches use three each, 48
  // in all, before the dust begins. Changing the number of scratches therefore moves the dust too.
  const chance = random(6);
  const scratches = Array.from(
    { length: 16 },
    () => `M${chance.between(0, width)},${chance.between(0, height * 0.5)}v${chance.between(60, height * 0.6)}`,
  ).join('');
  // Four numbers go into each speck: its place, then its two radii, the second with a slightly
  // lower limit so that specks come out a little flat.
  const dust = Array.from({ length: 70 }, () =>
    oval(chance.between(0, width), chance.between(0, height), chance.between(1, 3), chance.between(1, 2.4)),
  ).join('');
  // The ground must come first, since it fills the whole picture. Scratches are one path and dust
  // another, so the faint opacity counts once for each and crossing scratches do not grow
  // brighter. A long scratch may run past the lower edge: at a height of 654 it can start at 327
  // and go down by 392.
  return (
    area(box(0, 0, width, height), slant(mix(film, palette.wood, 0.25), film)) +
    line(scratches, palette.paperEdge, 1, 'opacity="0.16"') +
    area(dust, palette.paperEdge, 'opacity="0.2"')
  );
}

/** The private cinema: its light screen between curtains, the projector at the lower left. */
function hall(width: number, height: number): string {
  // The screen measures 910 by 450, the same as memory_room_mask and rays in the table below, so
  // keep the three in step. Its middle is at 756, 300, where the glow behind it is centred as
  // well. These places are fixed numbers for a hall of 1400 by 640 and do not follow width and
  // height.
  const screen = box(301, 75, 910, 450, 8);
  const wine = { ...tones.ruby, light: tones.ruby.base, base: tones.ruby.dark, dark: tones.ruby.edge, edge: palette.night };
  const seat = (x: number) =>
    solid(`M${x},640V600Q${x},574 ${x + 32},570Q${x + 64},574 ${x + 64},600V640Z`, wine, { edge: 2, depth: 6 }) +
    line(`M${x + 9},640V604Q${x + 10},584 ${x + 32},580Q${x + 54},584 ${x + 55},604V640`, tones.gold.dark, 1.4, 'opacity="0.6"');
  // A seat is 64 wide and the step is 70, which leaves gaps of 6. The last one starts at 338 + 14
  // * 70 = 1318 and ends at 1382, just inside the width of 1400.
  const seats = Array.from({ length: 15 }, (_, at) => seat(338 + at * 70)).join('');
  // The screen is laid over the inner edges of the curtains, and the floor and seats come after
  // it. The shade that darkens both sides spans the whole picture, so the projector is added last
  // to stay out of it.
  return (
    area(box(0, 0, width, height), mix(palette.night, palette.rubyDark, 0.3)) +
    `<g transform="translate(0 0)">${curtain(330, 590, wine, 8)}</g><g transform="translate(1186 0)">${curtain(214, 590, wine, 5)}</g>` +
    area(box(0, 0, width, 64), down(wine.dark, wine.edge)) +
    area(oval(756, 300, 560, 330), fading('#fff3cf', 0.2, 0.5)) +
    area(screen, slant('#fffaf0', palette.cream, palette.paper)) +
    sunken(screen, 14, 0.45) +
    goldLine(screen, 10) +
    area(box(0, 548, width, 92), down(mix(palette.night, palette.woodDark, 0.4), palette.night)) +
    seats +
    area(box(0, 0, width, height), across('rgba(27,13,30,0.15)', 'rgba(27,13,30,0)', 'rgba(27,13,30,0)', 'rgba(27,13,30,0.55)')) +
    projector()
  );
}

/** Smoke that crosses the picture and clears: the cut between two films. */
function smoke(width: number, height: number, time: number): string {
  // The source is made anew for each moment and asked once per band in the same order. A band
  // keeps its offset from frame to frame only because the same start gives the same numbers;
  // without that the edge of the smoke would jump.
  const chance = random(31);
  const bands = Array.from({ length: 12 }, (_, at) => {
    // This is the right end of the band, which trails 1.3 widths behind it. Halfway, with no
    // offset and a width of 512, it is 0.95 * 512 = 486.4; the band then starts at -179.2 and is
    // fully dark from -12.8 to 320, the middle half of its gradient.
    const front = (time * 2.5 - 0.3 + chance.between(-0.12, 0.12)) * width;
    const y = (at / 12) * height;
    // The band's number goes into the id, so that each of the twelve bands finds its own gradient.
    const key = `smoke${at}`;
    // The gradient uses the picture's own coordinates, so it can begin and end outside the band's
    // box. The box is 8 taller on both sides than its share: at a height of 288 a share is 24 and
    // the box 40, which hides the seams between bands.
    return (
      `<linearGradient id="${key}" gradientUnits="userSpaceOnUse" x1="${front - width * 1.3}" y1="0" x2="${front}" y2="0"><stop offset="0" stop-color="#1b0d1e" stop-opacity="0"/><stop offset="0.25" stop-color="#1b0d1e"/><stop offset="0.75" stop-color="#1b0d1e"/><stop offset="1" stop-color="#1b0d1e" stop-opacity="0"/></linearGradient>` +
      area(box(0, y - 8, width, height / 12 + 16), `url(#${key})`)
    );
  });
  // At time 0 the smoke is still wholly to the left. At time 1 the tails are only at about 0.9 of
  // the width, so a remainder would show at the right; returning nothing there makes the last
  // moment clear.
  return time <= 0 || time >= 1 ? '' : bands.join('');
}

/** Where the words of a film are written. */
const subtitle = (width: number, height: number) => {
  // For 940 by 136 the plate covers 10 to 930 across and 9 to 124 down. The margin leaves room for
  // the 8 wide edge line, half of which lies outside the plate.
  const plate = box(10, 9, width - 20, height - 21, 26);
  return lifted(line(plate, tones.gold.edge, 8), 4) + goldLine(plate, 5) + paper(plate, 2);
};

/** The memory room with its films, and the film that opens the game. */
export const memories: Pictures = {
  memory_room_main_screen: sized(1400, 640, hall),
  memory_room_mask: sized(
    910,
    450,
    (width, height) => `<g filter="blur(7px)">${area(box(18, 16, width - 36, height - 32, 14), '#ffffff')}</g>`,
  ),
  memory_room_light: sized(1010, 460, (width, height) =>
    area(
      polygon([
        [2, height / 2 - 12],
        [width, 0],
        [width, height],
        [2, height / 2 + 12],
      ]),
      across('rgba(255,255,255,0.9)', 'rgba(255,255,255,0.45)', 'rgba(255,255,255,0)'),
    ),
  ),
  reel_select_filmstrip: sized(1020, 90, (width, height) =>
    filmStrip(
      width,
      height,
      [0, 1, 2].map((at) => box(14 + at * 334, 17, 324, height - 34, 6)),
      17,
    ),
  ),
  filmska_lenta_brown: sized(1676, 600, (width, height) => {
    // The window leaves 77 above and below, the same as the band given to filmStrip: 77 + 446 =
    // 523, and 600 - 523 = 77.
    const [y, high] = [77, 446];
    // Half a window, 395.5 of 791, so that two copies side by side make a whole one. It begins at
    // -9 so that its outer side line falls beyond the picture and no stroke marks the join.
    const half = `M-9,${y}H395.5V${y + high}H-9Z`;
    const other = `M${width + 9},${y}H${width - 395.5}V${y + high}H${width + 9}Z`;
    // The middle window runs from 442.5 to 1233.5, which leaves bars of 47 towards both halves.
    // Changing the window's width means changing 395.5 as well.
    return filmStrip(width, height, [half, box((width - 791) / 2, y, 791, high, 14), other], 77);
  }),
  filmsko_platno: sized(
    1400,
    640,
    (width, height) =>
      area(box(0, 0, width, height), slant('#ffffff', palette.cream, palette.paper)) + sunken(box(0, 0, width, height), 40, 0.4),
  ),
  brown_overlay: sized(1160, 654, oldFilm),
  vignette: sized(1024, 576, (width, height) => darkCorners(width, height, 0.95)),
  clue_background_b: sized(420, 300, (width, height) =>
    area(oval(width / 2, height / 2, width / 2, height / 2), fading(palette.night, 0.35, 0.85)),
  ),
  ok_presents: sized(
    340,
    110,
    (width) =>
      lettering('ORVIA’S KEEPSAKE', { x: width / 2, y: 38, size: 40, colour: palette.cream, maxWidth: width - 10 }) +
      lettering('presents', { x: width / 2, y: 82, size: 30, font: 'hand', colour: palette.goldLight }),
  ),
  rays: sized(910, 450, (width, height) =>
    clipped(box(0, 0, width, height), rays(width / 2, height / 2, width * 0.56, 0.12, 0.9, tones.sun.light)),
  ),

  cutscene_popup: sized(940, 136, subtitle),
  cutscene_btn_next: labelled(150, 70, { text: 'Next', icon: signs.arrow }),
  cutscene_intro_thumb: sized(
    1024,
    576,
    (width, height) =>
      `${shown(valleyAtDusk)({ x: 0, y: 0, width, height })}<g transform="translate(${width / 2 - 250} 62) scale(0.9)">${logo(560)}</g>`,
  ),
};

/**
 * A strip's size is written twice, once for the strip and once in the numbers its drawing gets, so
 * change both together.
 */
export const memoryStrips: Strips = {
  animation_reel: {
    width: 140,
    height: 140,
    frames: 12,
    loop: true,
    // Over the whole loop the reel makes a fifth of a turn, 72 degrees. The loop closes only as
    // long as the reel looks the same after that angle.
    draw: (time) => reel(70, 70, 60, (time * Math.PI * 2) / 5, { ...tones.stone, edge: tones.wood.edge }),
  },
  cutscene_transition: { width: 512, height: 288, frames: 10, hold: 2, draw: (time) => smoke(512, 288, time) },
};
