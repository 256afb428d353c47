/*
 * Draws the pop-ups that announce a new or next chapter and the reminder of what the fun house
 * still needs, and exports them as one table of sized pictures. The chapter notices are panels
 * with a hole cut through them, so that something laid behind can show, and gold edges and ribbons
 * are added after the cut. The fun house poster instead paints its own night scene and clips it to
 * a window. Positions are worked out from the width and height given in the table, but many
 * lengths are fixed, so a new size needs a look at both.
 */
import { lettering } from '../../kit/lettering';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { wallpaper } from '../../scenes/lib/room';
import { goldenWords } from '../effects/goldenWords';
import { building } from '../icons/buildings';
import * as goods from '../icons/goods';
import * as signs from '../icons/signs';
import { goldLine, paper, sunken } from '../materials';
import { pierced, tones } from '../paint';
import { shown } from '../paintings/painting';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { panel } from '../panels';
import { labelled, type Pictures, sized } from '../picture';
import { ribbon } from '../ribbons';
import { box, oval } from '../shapes';

/** A plate that lies on a panel and carries a line of text. */
const plate = (x: number, y: number, width: number, height: number) => {
  // The given point is the middle of the plate, while box wants the upper left corner, hence the
  // halves. The rounding follows the height: a plate 44 high gets corners of 17.6.
  const outline = box(x - width / 2, y - height / 2, width, height, height * 0.4);
  return paper(outline, 3) + sunken(outline, 3, 0.35) + line(outline, tones.gold.dark, 1.6, 'opacity="0.8"');
};

/** The notice of a new chapter. Its window shows the chapter's picture, which the game lays behind it. */
function newChapter(width: number, height: number): string {
  // The common middle of window, plate and ribbon lies 33 right of the picture's middle. At 810 by
  // 480 it is 438 by 248, which leaves 68 free at the left of the panel and 2 at its right.
  const [x, y] = [width / 2 + 33, height / 2 + 8];
  // Given in the coordinates of the whole picture, here 158 to 718 across and 136 to 342 down. The
  // same outline serves for the hole and for its gold edge, so the two cannot part.
  const window = box(x - 280, y - 112, 560, 206, 12);
  // The panel is smaller than the picture of 810 by 480 and is therefore placed by a group of its
  // own.
  const [wide, high] = [740, 444];
  // The panel draws from its own corner, so it is moved to 68 by 26 before the hole is cut.
  // Cutting first would move the hole along with it, away from the gold edge.
  const frame = `<g transform="translate(${x - wide / 2} ${height / 2 - high / 2 + 8})">${panel({ width: wide, height: high, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 118 })}</g>`;
  return (
    pierced(frame, window, width, height) +
    goldLine(window, 5) +
    plate(x, height / 2 - 139, 470, 44) +
    ribbon({ x, y: 36, width: 440, height: 52, text: 'New Chapter' })
  );
}

/** The next chapter is open: name above, a teaser behind the window, a few words below. */
function nextChapter(width: number, height: number): string {
  // At 640 by 430 the window measures 430 by 152. That is the width of chapter_unlocked_default,
  // whose height of 245 is greater, so at its own size only a part of that teaser fits in the
  // window.
  const window = box(width / 2 - 215, height / 2 - 68, 430, 152, 10);
  return (
    pierced(panel({ width, height, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 100 }), window, width, height) +
    goldLine(window, 4.5) +
    ribbon({ x: width / 2, y: 34, width: 360, height: 50, text: 'Next Chapter' })
  );
}

/** Nobody knows yet where the story goes. */
const unknown = (width: number, height: number) =>
  shown(valleyAtDusk, { x: 690, y: 380, width: 500 })({ x: 0, y: 0, width, height }) +
  area(box(0, 0, width, height), palette.night, 'opacity="0.45"') +
  area(oval(width / 2, height / 2, width * 0.4, height * 0.5), fading(tones.sun.light, 0.1, 0.6)) +
  goldenWords('?', { x: width / 2, y: height / 2 - 4, size: 150, arch: { span: 1000, rise: 0 } });

/** The fun house at night, with room below for what it still needs. */
function funHousePoster(width: number, height: number): string {
  // The window is 518 by 208 at a width of 600 and starts at 41 by 41. The wallpaper repeats these
  // numbers, so they have to change together.
  const view = box(41, 41, width - 82, 208, 12);
  // Wallpaper, glow and house are stacked from back to front. The glow reaches down to 350, far
  // past the window's lower edge at 249, and relies on the clipping further down to be cut off
  // there.
  const night =
    `<g transform="translate(41 41)">${wallpaper({ x: 0, y: 0, width: width - 82, height: 208, colour: '#3b2c63', figure: 'none' })}</g>` +
    area(oval(width / 2, 200, 250, 150), fading(tones.sun.base, 0.1, 0.7)) +
    `<g transform="translate(${width / 2 - 170} 50)">${building('map_build_funhouse')(340, 196)}</g>`;
  // There are 21 lamps for 20 gaps, so one hangs at each end and one exactly in the middle.
  const lamps = Array.from({ length: 21 }, (_, at) => {
    // Lamps are 24.2 apart at a width of 600, from 58 to 542. Half a sine wave makes the chain
    // sag, since y grows downwards: it hangs at 54 at both ends and at 76 for the lamp in the
    // middle.
    const [x, y] = [58 + at * ((width - 116) / 20), 54 + 22 * Math.sin((at / 20) * Math.PI)];
    // The remainder walks through the four colours again and again and never leaves the list,
    // which is why the exclamation mark holds.
    const tone = [tones.ruby, tones.sun, tones.leaf, tones.blue][at % 4]!;
    return area(oval(x, y, 11, 11), fading(tone.light, 0.15, 0.7)) + area(oval(x, y, 4.4, 5.4), tone.light);
  });
  // A capsule, as its rounding of 18 is half its height. It lies across the window's lower edge,
  // so it has to be painted after the clipped scene; the star fills its left part and the rest
  // stays empty.
  const stars = box(36, height / 2 + 1, 104, 36, 18);
  return panel({
    width,
    height,
    flowers: ['bottomLeft', 'bottomRight'],
    flowerSize: 92,
    content:
      clipped(view, night + lamps.join('')) +
      sunken(view, 7) +
      goldLine(view, 4) +
      area(stars, tones.wood.edge, 'opacity="0.9"') +
      goldLine(stars, 2) +
      goods.star({ x: width / 2 - 232, y: height / 2 + 18, size: 42 }) +
      ribbon({ x: width / 2, y: 36, width: 330, height: 50, text: 'Fun House', tone: tones.ruby }),
  });
}

/** Four equal stretches of a way to go, marked with the stars they need. */
function starsToGo(width: number, height: number): string {
  // At 490 by 84 the channel runs from 33 to 393, and its middle lies at 54, below the picture's
  // own middle, to leave room above for numbers and stars.
  const [left, long, middle] = [33, 360, height / 2 + 12];
  // Half of the height of 22 is taken off so that the channel lies evenly around the middle line.
  const channel = box(left, middle - 11, long, 22, 11);
  // The channel's length of 360 must stay four times the step of 90 used below, or the last number
  // no longer stands at its end. No tick is drawn for the fourth part, because the channel stops
  // there.
  const marks = [1, 2, 3, 4].map((part) => {
    // The marks fall at 123, 213, 303 and 393 and read 10, 20, 30 and 40. Number and star are set
    // to either side of this x, so the pair as a whole stands over the tick.
    const x = left + part * 90;
    return (
      (part < 4 ? line(`M${x},${middle - 9}V${middle + 9}`, tones.gold.base, 2.5) : '') +
      lettering(String(part * 10), { x: x - 11, y: middle - 26, size: 25, colour: tones.wood.edge }) +
      goods.star({ x: x + 15, y: middle - 27, size: 24 })
    );
  });
  return (
    line(channel, tones.gold.edge, 10) +
    goldLine(channel, 6) +
    area(channel, tones.wood.edge) +
    sunken(channel, 4, 0.8) +
    marks.join('') +
    `<g transform="translate(${width - 94} ${height / 2 - 38})">${building('map_build_funhouse')(90, 78)}</g>`
  );
}

/** Pop-ups about what comes next: chapters and the fun house. */
export const chapters: Pictures = {
  popup_new_chapter_available_bg: sized(810, 480, newChapter),
  popup_new_chapter_available_glow: sized(1000, 640, (width, height) =>
    area(oval(width / 2, height / 2, width / 2, height / 2), fading(tones.sun.base, 0.25, 0.75)),
  ),
  new_chapter_popup: sized(640, 430, nextChapter),
  chapter_unlocked_default: sized(430, 245, unknown),

  popup_fun_house_reminder_bg: sized(1400, 640, (width, height) => area(box(0, 0, width, height), palette.night, 'opacity="0.8"')),
  popup_fun_house_reminder_popup_goto: sized(600, 460, funHousePoster),
  popup_fun_house_reminder_popup: sized(490, 84, starsToGo),
  popUpFunHouseCharacter_btn_build: labelled(210, 66, { text: 'Build', icon: signs.hammer, tone: tones.leaf }),
};
