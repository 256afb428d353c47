/*
 * Composes a film poster from scene paintings, veils of colour and bitmap lettering, and hands the
 * result to BakedPicture as one group. paintPoster makes a Sheet for the chapter and gives it to
 * one of four look functions, which fill it from the bottom up: paintings, then tints, then text.
 * What is added later lies on top, so the order of calls within a look matters. The mask goes on
 * once the look is complete.
 */
import { Graphics, Rectangle } from 'pixi.js';
import { BitmapLabel, type BitmapLabelOptions } from '../../engine/BitmapLabel';
import { Group } from '../../engine/Group';
import { Picture, type PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import { row } from '../../record';
import { BitmapFont } from '../../ui/enums';
import { BakedPicture } from '../../ui/generic/BakedPicture';
import { starring } from './starring';

const { CHI_TOWN, GRADO, GRENADIER, RITZY_REMIX, ROCHESTER } = BitmapFont;
const yellow = { light: 0xfaf866, warm: 0xfce854, strong: 0xfcec34 };
const blue = 0x3e5870;
const red = 0xcb3d14;
/** How many people are named. */
const stars = 4;

type Lettering = Pick<BitmapLabelOptions, 'x' | 'y' | 'size' | 'tint' | 'anchor'> & { shadow?: number; shadowTint?: number };

/** The poster of a chapter's film, as large as the cinema's screen. Four looks take turns from chapter to chapter. */
export function paintPoster(game: Game, chapter: number, placement: PictureOptions): BakedPicture {
  const parts = new Group();
  const sheet = new Sheet(game, chapter);
  // The remainder picks the look: chapter 1 gets collage, 2 night, 3 presents, and 4 comes round
  // to plain at index 0.
  [plain, collage, night, presents][chapter % 4](sheet);
  const { wide: width, high: height } = sheet;
  sheet.mask = new Picture('memory_room_mask', { anchor: 0.5, width, height, parent: parts });
  parts.addChild(sheet);
  // The sheet is centred on 0, 0, so the area to bake starts half a width and half a height before
  // it.
  return new BakedPicture(game, parts, placement, new Rectangle(-width / 2, -height / 2, width, height));
}

/** What all posters are put together from; 0, 0 is the middle. */
class Sheet extends Group {
  readonly wide: number;
  readonly high = 450;
  readonly title: string;

  constructor(
    private readonly game: Game,
    readonly chapter: number,
  ) {
    super();
    // The width follows the game's, 910 at a game width of 1400, while the height is fixed.
    this.wide = (game.game_width * 910) / 1400;
    this.title = `"${row(row(game.config.global.chapters, chapter).levels, 1).title}"`;
    // Black lies under everything else and shows through gaps and where a painting is absent. It
    // is drawn with wide, so that has to be set first.
    this.colour(0, 1);
  }

  /** The painting of a scene, on the whole sheet or between two corners. */
  paint(level: number, [left, top, right, bottom] = [-this.wide / 2, -this.high / 2, this.wide / 2, this.high / 2]): Picture | undefined {
    const key = `chapter${this.chapter}_level${level}_bg`;
    // A painting that isn't in the cache is left out, and the caller gets undefined, which it must
    // check before using the result.
    if (!this.game.cache.has(key)) return undefined;
    return new Picture(key, { x: left, y: top, width: right - left, height: bottom - top, parent: this });
  }

  colour(color: number, alpha: number): void {
    this.addChild(new Graphics().rect(-this.wide / 2, -this.high / 2, this.wide, this.high).fill({ color, alpha }));
  }

  write(font: string, text: string | number, { shadow, shadowTint, ...look }: Lettering): void {
    // The look comes after the default anchor, so a caller can align a text to one side.
    const label = new BitmapLabel(font, text, { anchor: 0.5, ...look, parent: this });
    if (shadow) label.createShadow(shadow, shadowTint);
    const room = this.wide - 90;
    // Long texts are shrunk, short ones never enlarged. On a sheet 910 wide there is room for 820,
    // so a label of 1000 gets the scale 0.82.
    if (label.width > room) label.scale.set(room / label.width);
  }

  /** Some of those who are seen in the film, side by side at the lower edge. */
  cast(font: string, look: { size: number; tint: number; shadow?: number }): void {
    const { config, global } = this.game;
    // The names come longest first, so the cut keeps the longest ones.
    const names = starring(global, config, this.chapter).slice(0, stars);
    this.write(font, names.join('     '), { ...look, y: this.high / 2 - 45 });
  }
}

function plain(sheet: Sheet): void {
  const { wide, high, chapter, title } = sheet;
  const [x, y] = [wide / 2, high / 2];
  // Without a corner at the lower left and one at the upper right.
  const shape = () => new Graphics().poly([-x, -y, -x, 50, x - 400, y, x, y, x, -50, 400 - x, -y]);
  const painting = sheet.paint(2);
  // The shape is built twice: this one clips the painting, the next is seen as a red tint and is
  // drawn even without a painting.
  if (painting) painting.mask = sheet.addChild(shape().fill(0));
  sheet.addChild(shape().fill({ color: red, alpha: 0.35 }));
  // Anchored at its left end, a text starts 40 from the edge and grows inwards; right mirrors
  // this.
  const left = { x: 40 - x, anchor: { x: 0, y: 0.5 } };
  const right = { x: x - 40, anchor: { x: 1, y: 0.5 } };
  const slogan = { size: 65, tint: 0, shadow: 4, shadowTint: yellow.strong };
  sheet.write(ROCHESTER, 'watch today', { ...left, ...slogan, y: -160 });
  sheet.write(ROCHESTER, 'replay later', { ...right, ...slogan, y: 115 });
  sheet.write(GRADO, title, { ...right, size: 37, tint: yellow.strong, y: -160, shadow: 4 });
  sheet.write(GRADO, `CHAPTER ${chapter}`, { size: 165, tint: yellow.strong, shadow: 8 });
  sheet.write(GRADO, 'starring:', { ...left, size: 37, tint: yellow.strong, y: 125, shadow: 4 });
  sheet.cast(GRADO, { size: 37, tint: yellow.strong, shadow: 4 });
}

function collage(sheet: Sheet): void {
  const { wide, high, chapter, title } = sheet;
  // This leaves a border of 12.5 around the four paintings. The gaps between them are 15 wide, as
  // from 42.5 to 57.5, and the upper and lower rows are split at different places.
  const [x, y] = [wide / 2 - 12.5, high / 2 - 12.5];
  sheet.paint(5, [-x, -y, 42.5, -7.5]);
  sheet.paint(4, [57.5, -y, x, -7.5]);
  sheet.paint(3, [-x, 7.5, -57.5, y]);
  sheet.paint(2, [-42.5, 7.5, x, y]);
  sheet.colour(blue, 0.25);
  sheet.write(CHI_TOWN, 'CHAPTER', { y: -120, size: 135, tint: yellow.light, shadow: 8 });
  sheet.write(CHI_TOWN, chapter, { y: -5, size: 180, tint: yellow.light, shadow: 8 });
  sheet.write(CHI_TOWN, title, { y: 110, size: 60, tint: yellow.warm, shadow: 8 });
  sheet.cast(GRENADIER, { size: 45, tint: yellow.warm, shadow: 4 });
}

function night(sheet: Sheet): void {
  const { high, chapter, title } = sheet;
  sheet.paint(2);
  sheet.colour(0, 0.5);
  sheet.write(GRENADIER, `CHAPTER ${chapter}`, { y: -30, size: 175, tint: yellow.warm });
  sheet.write(GRENADIER, title.toUpperCase(), { y: 80, size: 80, tint: yellow.warm });
  // This is 40 below the upper edge: 40 - 225 = -185.
  sheet.write(ROCHESTER, 'The adventure continues', { y: 40 - high / 2, size: 45, tint: yellow.warm });
  sheet.cast(ROCHESTER, { size: 45, tint: yellow.warm });
}

function presents(sheet: Sheet): void {
  sheet.paint(2);
  sheet.colour(0x0a000f, 0.5);
  const { wide: width, high: height, chapter } = sheet;
  // The rays are stretched over the whole sheet and lie above the dark veil, so it doesn't dim
  // them.
  new Picture('rays', { anchor: 0.5, width, height, alpha: 0.5, parent: sheet });
  new Picture('ok_presents', { y: -135, anchor: 0.5, parent: sheet });
  sheet.write(RITZY_REMIX, 'CHAPTER', { y: -30, size: 120, tint: yellow.strong, shadow: 16 });
  sheet.write(RITZY_REMIX, chapter, { y: 70, size: 140, tint: yellow.strong, shadow: 16 });
  sheet.cast(GRENADIER, { size: 45, tint: 0xffffff, shadow: 4 });
}
