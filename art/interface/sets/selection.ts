/*
 * Draws the screens for choosing a chapter or scene: buttons, card frames, chapter medallions, the
 * closing popup and one sheen strip. The list of paintings called places drives two groups of
 * entries through byChapter, the numbered chapter buttons and the pictures for what comes next.
 * The chapter buttons pass through detail, which turns part of a painting into an icon, and then
 * chapter, which sets that icon in a numbered medallion. Their keys are built from list positions,
 * so the order of places decides which picture belongs to which chapter.
 */
import { lettering } from '../../kit/lettering';
import { area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { eveningOutside, roomAjar } from '../backdrops';
import { badge } from '../bars';
import { columnCover } from '../boards';
import { button } from '../buttons';
import { curtain, progressDisc, sceneCard, sceneThumb } from '../cards';
import { filmBadge } from '../cinema';
import { sheen } from '../effects/light';
import * as goods from '../icons/goods';
import type { Icon } from '../icons/icon';
import { goldLine, sunken } from '../materials';
import { medallion } from '../medallion';
import { dimmed, lifted, solid, tones } from '../paint';
import { libraryArchive } from '../paintings/archive';
import { type Painting, shown } from '../paintings/painting';
import { officeBuilding, oldCity } from '../paintings/teasers';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { panelMargin } from '../panels';
import { alone, type Pictures, sized, whole } from '../picture';
import { picturePanel } from '../picturePanel';
import { ribbon } from '../ribbons';
import { box, circle, polygon } from '../shapes';
import { fleeting, type Strips } from '../strips';

/** A round part of a painting, used like an icon. */
const detail = (painting: Painting, middleX: number, middleY: number, width: number): Icon => {
  // The painting's cut-out is chosen once here, and the returned icon merely places it. An icon at
  // (56, 53) with size 60 draws the view into the square from (26, 23) and clips it to a circle of
  // radius 30 with the same centre.
  const view = shown(painting, { x: middleX, y: middleY, width });
  return ({ x, y, size }) => clipped(circle(x, y, size / 2), view({ x: x - size / 2, y: y - size / 2, width: size, height: size }));
};

/**
 * On the 112 canvas the medallion is centred at (56, 53) and reaches down to y = 100. The badge
 * starts at (39, 74), so it overlaps the lower rim and must be drawn after it. The number sits at
 * y = 91, which is 74 plus half of the badge's 34, and goes on last.
 */
const chapter = (number: number, picture: Icon) =>
  sized(
    112,
    112,
    (size) =>
      medallion({ x: size / 2, y: size / 2 - 3, radius: 47, picture, share: 1 }) +
      `<g transform="translate(${size / 2 - 17} 74)">${badge(34)}</g>` +
      lettering(String(number), { x: size / 2, y: 91, size: 23, colour: palette.cream }),
  );

/**
 * A way of 1 points up and -1 points down. Both come from one upward outline, so the pair stays
 * symmetrical.
 */
const arrow = (way: 1 | -1) =>
  sized(84, 46, (width, height) => {
    // The outline is plotted for the 84 by 46 canvas, with the tip at x = 42 and the feet at 10
    // and 74, which is also what width - 10 gives.
    const shape = polygon('42,5 74,34 62,41 42,24 22,41 10,34', 4);
    // For the downward arrow, scale(1 -1) mirrors about y = 0 and the translation by the height
    // brings the shape back into view: the tip goes from y = 5 to 46 - 5 = 41. The call to lifted
    // stays outside the mirrored group, so whatever it adds is not turned upside down, while the
    // shading from solid is.
    return lifted(
      `<g transform="translate(0 ${way === 1 ? 0 : height}) scale(1 ${way})">${solid(way === 1 ? shape : polygon(`42,5 ${width - 10},34 62,41 42,24 22,41 10,34`, 4), tones.gold, { edge: 2.4, depth: 4 })}</g>`,
      3,
    );
  });

function memoryRoomCard(width: number, height: number): string {
  // At 126 by 260 the board spans 7..117 across and 7..250 down. Its middle is therefore x = 62,
  // one left of the canvas middle, which is why the words are set at width / 2 - 1.
  const board = box(7, 7, width - 16, height - 17, 16);
  // The plain ruby shape goes underneath, and the curtain is clipped to the same board so that its
  // folds keep the rounded corners. The film badge shrinks from 230 by 150 to about 122 by 80 and
  // ends near y = 118, above the two words at 160 and 190.
  return (
    lifted(area(board, tones.ruby.edge)) +
    clipped(board, curtain(width, height, tones.ruby, 7)) +
    sunken(board, 8, 0.6) +
    goldLine(board, 5) +
    `<g transform="translate(${width / 2 - 61} 38) scale(0.53)">${filmBadge(230, 150)}</g>` +
    ['Memory', 'Room']
      .map((word, at) => lettering(word, { x: width / 2 - 1, y: 160 + at * 30, size: 28, colour: palette.cream, outline: tones.ruby.edge }))
      .join('')
  );
}

/**
 * The popup is made 440 plus two panel margins high, so the margins cancel out and the view
 * becomes 440 - 54 = 386 high. The lettering follows the finished panel, because it has to lie
 * over the darkened foot of the view.
 */
const toBeContinued = (width: number, height: number) =>
  picturePanel({
    width,
    height,
    viewHeight: height - 2 * (panelMargin + 27),
    flowers: ['topRight', 'bottomLeft'],
    // The view's own size is renamed so that it does not hide the popup's width and height. The
    // night colour starts fully clear 130 above the view's lower edge and reaches 0.9 there, which
    // gives the pale lettering a dark ground.
    view: ({ x, y, width: wide, height: high }) =>
      shown(valleyAtDusk)({ x, y, width: wide, height: high }) +
      area(box(x, y + high - 130, wide, 130), down('rgba(43,27,58,0)', 'rgba(43,27,58,0.9)')),
  }) +
  lettering('To be continued...', { x: width / 2, y: height - 102, size: 46, colour: palette.cream, outline: palette.night }) +
  lettering('New chapters are on their way!', {
    x: width / 2,
    y: height - 62,
    size: 25,
    colour: palette.goldLight,
    outline: palette.night,
  });

/** Where the story goes on after each chapter: that is promised at its end, and stands on the next one's button. */
const places: readonly Painting[] = [officeBuilding, oldCity, libraryArchive];

/**
 * Numbers handed to key and draw start at 1. The button entries add one more, so the three places
 * give buttons 2 to 4 but next pictures 1 to 3; button 1 is written out separately with the
 * valley. Another painting at the end of places adds an entry to both groups. The draw function
 * also receives the number as a second argument, even where a shared helper is passed in directly.
 */
const byChapter = (key: (chapter: number) => string, draw: (place: Painting, chapter: number) => Pictures[string]): Pictures =>
  Object.fromEntries(places.map((place, at) => [key(at + 1), draw(place, at + 1)]));

/** The choice of chapters and scenes. */
export const selection: Pictures = {
  scene_select_mobilna_btn_play: sized(230, 66, (width, height) =>
    button({ width, height, text: 'Play', price: { icon: goods.energy, amount: '30' } }),
  ),
  scene_select_mobilna_btn_play_energized: sized(230, 66, (width, height) =>
    button({ width, height, text: 'Play', tone: tones.sun, price: { icon: goods.freePlay, amount: '1' } }),
  ),
  icon_peperutka: alone(60, 54, goods.butterfly),
  scene_select_mobilna_icon_clue: alone(76, 64, goods.clue),
  scene_select_mobilna_star_full: alone(40, 38, goods.star),
  scene_select_mobilna_star_empty: alone(40, 38, goods.starEmpty),
  scene_select_mobilna_frame: sized(348, 512, sceneCard),
  thumb_locked: sized(348, 340, (width, height) => sceneThumb(roomAjar(width, height) + goods.lock({ x: width / 2, y: 264, size: 100 }))),
  scene_select_mobilna_circle: sized(112, 112, (size) => progressDisc(size, 6)),

  scene_select_mobilna_frame2: sized(685, 512, sceneCard),
  scene_select_mobilna_frame3: sized(1022, 512, sceneCard),
  thumb_completed: sized(176, 60, (width, height) =>
    ribbon({ x: width / 2, y: height / 2 - 2, width: width - 10, height: 35, text: 'Completed', tone: tones.leaf }),
  ),
  btn_unlock: sized(230, 66, (width, height) => button({ width, height, text: 'Unlock', icon: goods.butterfly, tone: tones.violet })),
  popup_to_be_continued: sized(700 + 2 * panelMargin, 440 + 2 * panelMargin, toBeContinued),

  scene_select_mobilna_btn_chapter1: chapter(1, detail(valleyAtDusk, 1050, 260, 330)),
  ...byChapter(
    (number) => `scene_select_mobilna_btn_chapter${number + 1}`,
    (place, number) => chapter(number + 1, detail(place, 512, 290, 600)),
  ),
  scene_select_mobilna_btn_chapter_locked: sized(
    112,
    112,
    (size) =>
      dimmed(medallion({ x: size / 2, y: size / 2 - 3, radius: 47, picture: () => '', tone: tones.stone }), 0.75) +
      goods.lock({ x: size / 2, y: size / 2 - 5, size: 52 }),
  ),
  scene_select_mobilna_above_chapter_select: sized(130, 640, columnCover),
  scene_select_mobilna_btn_up: arrow(1),
  scene_select_mobilna_btn_down: arrow(-1),
  memory_room_curtains_card: sized(126, 260, memoryRoomCard),
  mapSB_bg: sized(1280, 640, eveningOutside),
  ...byChapter((number) => `chapter${number}_next`, whole),
};

export const selectionStrips: Strips = {
  scene_select_play_lens: {
    density: fleeting,
    width: 306,
    height: 460,
    frames: 14,
    // The callback gets the time alone, so the 306 by 460 of the strip is repeated here, both for
    // the rounded shape and for the sheen's own measurements.
    draw: (time) => sheen(box(0, 0, 306, 460, 12), 306, 460, time, 0.5),
  },
};
