/*
 * Draws a button from layered plates, a gleam, a label and an optional icon, all centred on the
 * group's origin. The label is shrunk to the room that is left, and the press handling is attached
 * last, to the group as a whole.
 */
import { FillGradient, Graphics } from 'pixi.js';
import { cache } from '../../engine/files/AssetCache';
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type ButtonOptions, makeButton } from '../addButton';
import { Color } from '../enums';

interface GenericButtonOptions extends Placement, ButtonOptions {
  text: string;
  width?: number;
  height?: number;
  /** A picture before the text. */
  icon?: string;
  color?: number;
  /** Of the gleam in the middle. */
  color2?: number;
  fontSize?: number;
}

const gold = new FillGradient({
  end: { x: 0, y: 1 },
  colorStops: ['#fff3c9', '#f2b84b', '#c77f2a'].map((color, at) => ({ color, offset: at / 2 })),
});

const goldEdge = 0x7d4a14;

/** A button of any size and colour. Its parts stay alive: tint `btn_background`, or change the words of `description_text`. */
export class GenericButton extends Group {
  readonly btn_background: Graphics;
  readonly btn_central_glow: Picture;
  readonly description_text: Label;

  constructor(game: Game, options: GenericButtonOptions) {
    const { text, width = 250, height = 45, icon, color, color2, fontSize = 30, priority, sound, onPress, onTap, ...placement } = options;
    super(placement);
    const middle = { anchor: 0.5, parent: this };
    // The radius shrinks with the inset, which keeps the corners concentric: at height 45 it is
    // 16.2 for the outer plate and 12.7 at inset 3.5.
    const plate = (inset: number) =>
      new Graphics().roundRect(inset - width / 2, inset - height / 2, width - 2 * inset, height - 2 * inset, height * 0.36 - inset);
    this.addChild(plate(0).fill(goldEdge), plate(1).fill(gold));
    this.btn_background = this.addChild(plate(3.5).fill({ texture: cache.picture('generic_btn_background'), textureSpace: 'local' }));
    // `||` also replaces 0, so pure black cannot be chosen as a colour; the same holds for
    // `color2`.
    this.btn_background.tint = color || Color.ORVIA_BUTTON_GREEN;
    const glow = { ...middle, width: width / 1.3, height: height - 7, tint: color2 || Color.ORVIA_BUTTON_YELLOW, alpha: 0.25 };
    this.btn_central_glow = new Picture('generic_btn_background_central_glow', glow);
    const outline = { color: '#33283a', width: fontSize / 6 };
    this.description_text = new Label(text, { ...middle, y: -height / 40, size: fontSize, fill: Color.ORVIA_CREAM, wrap: width, outline });
    if (icon) this.addIcon(icon, width, height);
    else this.description_text.fitInto(width - 24, height - 4);
    // Without a handler the group remains a mere drawing that does not react.
    if (onPress || onTap) makeButton(game, this, { priority, sound, onPress, onTap });
  }

  /** Icon and text stand in the middle together. */
  private addIcon(key: string, width: number, height: number): void {
    const icon = new Picture(key, { anchor: { x: 1, y: 0.5 }, parent: this });
    icon.scale.set((height - 15) / icon.height);
    // The text must be fitted before the icon is placed, because its final width decides where the
    // icon goes.
    this.description_text.fitInto(width - 29 - icon.width, height - 4);
    this.description_text.x = icon.width / 2;
    // Leaves 5 pixels between the two. With an icon 30 wide and a text 100 wide, the text is
    // centred at 15 and covers -35 to 65, and the icon ends at -40.
    icon.x = icon.width / 2 - this.description_text.width / 2 - 5;
  }
}
