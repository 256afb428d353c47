import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture, type PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../enums';
import { BakedPicture } from './BakedPicture';
import { CurvedText } from './CurvedText';
import { addBorder, addFlowers, addInsidePanel, addLowerPart, addSheet, addStroke, addVines, type Flowers } from './panelParts';

interface PanelOptions extends Flowers {
  panel_width: number;
  panel_height: number;
  /** Tints the ribbon of the headline. */
  color?: number;
  /** Tints its gleam and the glow around the panel. */
  secondary_color?: number;
  headline_text?: string;
  headlineShouldHaveStripes?: boolean;
  /** So far from the panel's left edge something will lie over the headline. */
  headlineIndent?: number;
  message_text?: string;
  /** How many buttons the message must leave room for. */
  numberOfButtons?: number;
  /** A picture under the headline. */
  cameo?: string;
  hasBorders?: boolean;
  /** A glow takes the place of the shadow. */
  hasGlow?: boolean;
  hasShadow?: boolean;
  hasFlowers?: boolean;
  hasVines?: boolean;
  hasInsidePanel?: boolean;
  /** A line so far below the middle; 0 for none. */
  strokePosition?: number;
  /** Darker below the line. */
  hasLowerPart?: boolean;
  /** This is the upper piece of two. */
  isTwoPiecePanel?: boolean;
}

/** A sheet of parchment with what a pop-up wants on it: border, ribbon, flowers, picture and message. */
export class PanelImage extends BakedPicture {
  readonly panel_width: number;
  readonly panel_height: number;

  constructor(game: Game, options: PanelOptions, placement: PictureOptions = {}) {
    super(game, drawPanel(options), placement);
    this.panel_width = options.panel_width;
    this.panel_height = options.panel_height;
  }
}

function drawPanel(options: PanelOptions): Group {
  const { panel_width: width, panel_height: height, secondary_color, hasBorders = true, strokePosition = 0 } = options;
  const size = { width, height };
  const parent = new Group();
  const around = { anchor: 0.5, parent };
  if (options.headline_text) addTails(parent, options);
  if (options.hasGlow) {
    new Picture('generic_panel_border_glow', { ...around, y: 2, width: 1.15 * width, height: 1.15 * height, tint: secondary_color });
  } else if (options.hasShadow) {
    new Picture('panel_shadow', { ...around, y: 25, width: width + 60, height: height + 50, alpha: 0.7 });
  }
  addSheet(parent, size);
  if (options.hasInsidePanel) addInsidePanel(parent, size);
  if (options.hasLowerPart) addLowerPart(parent, size, strokePosition);
  if (hasBorders) addBorder(parent, size);
  if (strokePosition) addStroke(parent, size, strokePosition);
  if (options.hasFlowers) addFlowers(parent, size, options);
  if (options.hasVines) addVines(parent, size);
  if (options.cameo && options.isTwoPiecePanel) {
    new Picture(options.cameo, { ...around, y: -height / 2 + 140, width: width - 10, height: 165 });
  }
  if (options.headline_text) addHeadline(parent, options, options.headline_text);
  if (options.cameo && !options.isTwoPiecePanel) addCameo(parent, options, options.cameo);
  if (options.message_text) addMessage(parent, options, options.message_text);
  return parent;
}

/** Between a headline and the edges of its panel. */
const margin = 20;
const ribbonWidth = ({ panel_width }: PanelOptions) => 1.0675 * panel_width;
const ribbonY = ({ panel_height, isTwoPiecePanel }: PanelOptions) => -panel_height / 2 + (isTwoPiecePanel ? 31 : 56);

/** The ends of the ribbon, behind the panel. */
function addTails(parent: Group, options: PanelOptions): void {
  for (const side of [-1, 1]) {
    const place = { x: (side * ribbonWidth(options)) / 2, y: ribbonY(options) + 20, scale: { x: -side, y: 1 } };
    new Picture('generic_headline_tail', { ...place, anchor: 0.5, tint: options.color, parent });
  }
}

function addHeadline(parent: Group, options: PanelOptions, text: string): void {
  const { color, secondary_color, headlineShouldHaveStripes, headlineIndent = 0, panel_width } = options;
  const y = ribbonY(options);
  const place = { y, anchor: 0.5, width: ribbonWidth(options), parent };
  new Picture('generic_headline_background', { ...place, tint: color });
  if (headlineShouldHaveStripes) {
    new Picture('generic_headline_background_stripe', { ...place, tint: color });
    new Picture('generic_headline_background_stripe_center_glow', { ...place, tint: secondary_color, alpha: 0.8 });
  }
  const title = new CurvedText(text, { size: 45, y: y - 6, parent });
  title.scale.set(Math.min(1, (panel_width - Math.max(margin, headlineIndent) - margin) / title.width));
  title.x = Math.max(0, headlineIndent - (panel_width - title.width) / 2);
}

/** The picture's edges fade into the sheet. */
function addCameo(parent: Group, options: PanelOptions, cameo: string): void {
  const place = { y: ribbonY(options) + 150, anchor: 0.5, width: options.panel_width - 50, height: 195, parent };
  new Picture(cameo, place).mask = new Picture('cameo_mask', place);
}

function addMessage(parent: Group, options: PanelOptions, text: string): void {
  const { panel_width, panel_height, headline_text, numberOfButtons = 0 } = options;
  const low = panel_height / 2 - 85;
  const [y, anchorY] = headline_text ? [low, numberOfButtons ? 1 : 0.5] : [numberOfButtons ? -25 : 0, 0.5];
  const message = new Label(text, {
    y,
    size: 28,
    fill: Color.ORVIA_DARK_PURPLE,
    wrap: panel_width - 50,
    anchor: { x: 0.5, y: anchorY },
    parent,
  });
  message.fitInto(panel_width - 50, headline_text ? 140 : panel_height - (numberOfButtons ? 110 : 50));
}
