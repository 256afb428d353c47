/*
 * Draws a one-line text field in the canvas and lends it an HTML input while the player types. A
 * tap creates the input over the line and hides the label; each change is written back to the
 * label at once, so `value` is up to date even during typing. Losing the focus is the one way out,
 * and it takes away the input and its resize listener.
 */
import { Graphics } from 'pixi.js';
import { Group, type Placement } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import type { Game } from '../Game';
import { Color } from './enums';

const plain = {
  size: 26,
  fill: Color.ORVIA_BROWN as string,
  width: 300,
  /** Between the border and the text. */
  padding: 12,
  borderWidth: 3,
  borderColor: Color.ORVIA_GOLD as string,
  borderRadius: 10,
  backgroundColor: Color.ORVIA_CREAM as string,
  cursorColor: Color.ORVIA_PURPLE as string,
  selectionColor: '#f2cf87',
  /** So many letters fit in. */
  max: 100,
};

/**
 * The casts to string in `plain` let a caller choose colours outside the enum.
 */
type InputStyle = typeof plain;

/** A line of text that the player can change. Meanwhile a field of the page lies over it, for which phones show their keyboard. */
export class InputField extends Group {
  readonly text: Label;
  private readonly style: InputStyle;
  private readonly lineHeight: number;
  private editor?: HTMLInputElement;

  constructor(
    private readonly game: Game,
    { x, y, parent, ...style }: Placement & Partial<InputStyle>,
  ) {
    super({ x, y, parent });
    this.style = { ...plain, ...style };
    const { size, fill, width, padding, borderWidth, borderColor, borderRadius, backgroundColor } = this.style;
    this.lineHeight = 1.3 * size;
    // With the plain style a line is 1.3 * 26 = 33.8 high and the box 33.8 + 2 * 12 = 57.8.
    const box = new Graphics().roundRect(0, 0, width, this.lineHeight + 2 * padding, borderRadius);
    this.addChild(box.fill(backgroundColor).stroke({ width: borderWidth, color: borderColor }));
    this.text = new Label('', { x: padding, y: padding + this.lineHeight / 2, anchor: { x: 0, y: 0.5 }, size, fill, parent: this });
    pressable(this).onTap.add(() => this.edit());
    // Blurring runs the clean-up in edit(), or else the input would stay on the page without its
    // field.
    this.once('destroyed', () => this.editor?.blur());
  }

  get value(): string {
    return this.text.text;
  }

  setText(text: string): void {
    const { max, padding, width } = this.style;
    // Text set by code is cut here, as maxLength holds back just what is typed. What remains is
    // fitted into 300 - 2 * 12 = 276 with the plain style.
    this.text.text = text.slice(0, max);
    this.text.fitInto(width - 2 * padding);
  }

  private edit(): void {
    const { cursorColor, fill, max, selectionColor, size } = this.style;
    const editor = document.createElement('input');
    this.editor = editor;
    Object.assign(editor, { value: this.value, maxLength: max });
    Object.assign(editor.style, { font: `${size}px Acme`, color: fill, caretColor: cursorColor });
    editor.style.setProperty('--selection', selectionColor);
    this.cover(editor);
    this.game.app.canvas.after(editor);
    this.text.visible = false;

    const follow = () => this.cover(editor);
    window.addEventListener('resize', follow);
    editor.addEventListener('input', () => this.setText(editor.value));
    editor.addEventListener('keydown', (event) => {
      event.stopPropagation(); // the game's own keys are letters here
      if (event.key === 'Enter') editor.blur();
    });
    // Enter, a tap elsewhere and the end of this field all arrive here. There is nothing to save,
    // but the label may be destroyed by now and is then left alone.
    editor.addEventListener('blur', () => {
      window.removeEventListener('resize', follow);
      editor.remove();
      if (!this.destroyed) this.text.visible = true;
    });
    // An input can take the focus only once it is in the page, so this comes after it was
    // inserted.
    editor.focus();
  }

  /** Lays the page's field over the line, however large the canvas is shown. */
  private cover(editor: HTMLInputElement): void {
    const { padding, width } = this.style;
    const { canvas } = this.game.app;
    const { x, y } = this.toGlobal({ x: padding, y: padding });
    // Page pixels for one unit of the game: a canvas 640 pixels wide for a game width of 1280
    // gives 0.5. Position is multiplied by it, while width and height stay in game units and are
    // scaled by the transform, together with the font.
    const zoom = canvas.clientWidth / this.game.game_width;
    Object.assign(editor.style, {
      left: `${canvas.offsetLeft + x * zoom}px`,
      top: `${canvas.offsetTop + y * zoom}px`,
      width: `${width - 2 * padding}px`,
      height: `${this.lineHeight}px`,
      transform: `scale(${zoom})`,
    });
  }
}
