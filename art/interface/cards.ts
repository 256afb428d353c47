import { mix } from '../kit/colour';
import { across, area, down, line, round } from '../kit/paint';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { goldLine, paper, planks, sunken } from './materials';
import { lifted, type Tone, tones, volume } from './paint';
import { meadow } from './paintings/meadow';
import { ribbon } from './ribbons';
import { box, circle } from './shapes';

/** Cards, and the parts that lie on them. */

/** The body of a tall card: a coloured board with a golden edge. */
function cardBoard(width: number, height: number, tone: Tone): string {
  const board = box(9, 7, width - 18, height - 17, 22);
  return (
    lifted(area(board, tone.edge)) + planks(board, 'down', tone, 3) + volume(board, tone.light, tone.edge, 5, 0.6) + goldLine(board, 6)
  );
}

/** A sheet that lies sunk in a card. */
const inlay = (path: string, fill: string, depth = 5) => fill + sunken(path, depth, 0.5) + goldLine(path, 2);

/** Where a scene card shows its painting, seen from a picture that begins this far below the card's top. */
const sceneWindow = (top = 0) => box(19, 70 - top, 310, 282, 12);

/** A painting of 348 x 340, cut to the window of the scene card. The game lays it 13 pixels below the card's top. */
export function sceneThumb(painting: string): string {
  const view = sceneWindow(13);
  return clipped(view, painting) + sunken(view, 6);
}

/** A closed curtain with soft folds, for what is not open yet. */
export function curtain(width: number, height: number, tone: Tone = tones.violet, count = 9): string {
  const fold = width / count;
  const folds = Array.from({ length: count }, (_, at) =>
    area(box(at * fold, 0, fold + 1, height), across(tone.dark, tone.base, mix(tone.base, tone.dark, 0.6), tone.edge)),
  );
  return folds.join('');
}

/** From one scene's card to the next. */
const cardStep = 337;

/** The card of a hidden-object scene: title field, window, a tray for the clues or for what they open, room for the button. A wider card holds several scenes. */
export function sceneCard(width: number, height: number): string {
  const title = box(19, 18, width - 38, 46, 14);
  const scenes = Math.round(width / cardStep);
  const part = (at: number) => {
    const foot = box(19, 361, 310, height - 382, 14);
    const tray = box(42, 368, 264, 64, 20);
    const drawn =
      inlay(sceneWindow(), area(sceneWindow(), down(tones.wood.base, tones.wood.dark))) +
      inlay(foot, paper(foot, 5), 3) +
      area(tray, mix(palette.paperEdge, palette.woodLight, 0.35), 'opacity="0.7"') +
      sunken(tray, 5, 0.55) +
      line(tray, tones.gold.dark, 1.5, 'opacity="0.7"');
    return `<g transform="translate(${at * cardStep} 0)">${drawn}</g>`;
  };
  return cardBoard(width, height, tones.oak) + inlay(title, paper(title), 3) + Array.from({ length: scenes }, (_, at) => part(at)).join('');
}

/** A round sheet of parchment with a dark groove at its rim, in which the progress is drawn as a ring. */
export function progressDisc(size: number, ring: number): string {
  const middle = size / 2;
  const groove = middle - ring / 2;
  return (
    area(circle(middle, middle, middle), palette.woodDark) +
    line(circle(middle, middle, groove), down(palette.woodDark, palette.wood), ring) +
    area(circle(middle, middle, middle - ring), round(palette.cream, palette.paper, palette.paperEdge)) +
    line(circle(middle, middle, middle - ring - size * 0.012), tones.gold.base, size * 0.014)
  );
}

/** A card of the building shop: name ribbon, picture field, fields for cost and reward, room for the button. */
export function shopCard(width: number, height: number, tone: Tone = tones.oak, accent: Tone = tones.teal): string {
  const middle = width / 2;
  const sheet = box(19, 17, width - 38, height - 38, 15);
  const view = box(middle - 135, 84, 270, 176, 14);
  const hollow = box(middle - 135, 268, 270, 66, 14);
  return (
    cardBoard(width, height, tone) +
    inlay(sheet, paper(sheet, 2), 4) +
    inlay(view, clipped(view, meadow({ x: middle - 135, y: 84, width: 270, height: 176 }))) +
    area(hollow, mix(palette.paperEdge, palette.woodLight, 0.25), 'opacity="0.6"') +
    sunken(hollow, 3, 0.4) +
    line(hollow, tones.gold.dark, 1.3, 'opacity="0.7"') +
    line(`M${middle - 120},358H${middle - 16}M${middle + 16},358H${middle + 120}`, tones.gold.dark, 1.6) +
    area(circle(middle, 358, 4), tones.gold.base) +
    ribbon({ x: middle, y: 58, width: width - 12, height: 50, tone: accent })
  );
}

/** A loose sheet of parchment with a thin golden edge. */
export function sheet(x: number, y: number, width: number, height: number): string {
  const outline = box(x, y, width, height, 18);
  return lifted(line(outline, tones.gold.edge, 8), 3) + paper(outline) + goldLine(outline, 5);
}

/** A sheet with a ribbon on top and one long hollow, in which two rewards look as much at home as three. */
export function rewardsPanel(width: number, height: number): string {
  const hollow = box(width / 2 - 123, height / 2 - 25, 246, 78, 39);
  return (
    sheet(10, 26, width - 20, height - 38) +
    area(hollow, mix(palette.paperEdge, palette.woodLight, 0.25), 'opacity="0.7"') +
    sunken(hollow, 4, 0.5) +
    ribbon({ x: width / 2, y: 31, width: width * 0.84, height: 42, text: 'Rewards' })
  );
}

/** The sheets of the end-of-scene screen, 1024 x 576: the score on the left, the leaderboard with room for its title on the right. */
export const endOfSceneSheets = (): string =>
  sheet(48.5, 64, 266, 88) +
  ribbon({ x: 181.5, y: 62, width: 240, height: 42, text: 'Score' }) +
  sheet(709, 108, 309, 388) +
  ribbon({ x: 863.5, y: 111, width: 310, height: 46 });

/** One row of a list. The tone tells whose row it is. */
export function listRow(width: number, height: number, tone: Tone = tones.paper): string {
  const outline = box(4, 2, width - 12, height - 5, 13);
  return (
    area(box(4, 4, width - 12, height - 5, 13), tone.edge, 'opacity="0.55"') +
    area(outline, down(mix(tone.light, '#ffffff', 0.25), mix(tone.light, tone.base, 0.6), tone.base)) +
    volume(outline, '#ffffff', tone.dark, 2.5, 0.6)
  );
}
