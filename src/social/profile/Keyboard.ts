import { Group, type Placement } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';

/** A sign, or one of the keys with a name. */
export type Key = string;

const lines: readonly (readonly Key[])[] = [
  [...'1234567890'],
  [...'qwertyuiop'],
  [...'asdfghjkl', 'backspace'],
  ['capslock', ...'zxcvbnm', 'done'],
  ['accents', ' '],
];
/** What the letters turn into, one by one. */
const accents = { qwertyuiop: 'àáâäãåæçèé', asdfghjkl: 'êëìíîïñòó', zxcvbnm: 'ôöøùúûü' };
const accented = new Map(Object.entries(accents).flatMap(([plain, others]) => [...plain].map((letter, at) => [letter, others[at]!])));
const first = { x: -457, y: -180 };
const step = { x: 102, y: 78 };
/** Wider keys stand so far to the right of their column. */
const shift: { readonly [key: Key]: number } = { done: 54, ' ': 306 };
/** So far below its place it waits. */
const below = 500;

/** What the keys of a real keyboard are called here. */
const realKeys: { readonly [key: string]: Key } = { Backspace: 'backspace', Enter: 'done' };
/** What they can write. */
const sign = /^[\p{L}\p{N} ]$/u;

/** A keyboard on the screen. Who has a real one may type on that. */
export class Keyboard extends Group {
  private readonly isOn = { capslock: false, accents: false };
  /** The signs on the keys, with what they are at first. */
  private readonly letters = new Map<Label, string>();

  constructor(
    private readonly game: Game,
    place: Placement & { y: number },
    onKey: (key: Key) => void,
  ) {
    super({ ...place, y: place.y + below });
    pressable(new Picture('keyboard_panel', { anchor: 0.5, parent: this }));
    for (const [row, keys] of lines.entries()) {
      for (const [column, key] of keys.entries()) {
        const x = first.x + column * step.x + (shift[key] ?? 0);
        this.addKey(key, x, first.y + row * step.y, onKey);
      }
    }
    game.clock.tween<Group>(this, { y: place.y }, 300);
    const type = ({ altKey, ctrlKey, key, metaKey }: KeyboardEvent) => {
      const typed = realKeys[key] ?? (sign.test(key) ? key : undefined);
      if (typed && !altKey && !ctrlKey && !metaKey) onKey(typed);
    };
    window.addEventListener('keydown', type);
    this.once('destroyed', () => window.removeEventListener('keydown', type));
  }

  private addKey(key: Key, x: number, y: number, onKey: (key: Key) => void): void {
    const { game } = this;
    const look = { x, y, sound: 'popup_daily_challenge_card_popin', parent: this };
    if (key === 'capslock' || key === 'accents') {
      const button = addButton(game, `keyboard_key_${key}`, {
        ...look,
        onPress: () => {
          this.isOn[key] = !this.isOn[key];
          button.show(`keyboard_key_${key}${this.isOn[key] ? '_on' : ''}`);
          this.showLetters();
        },
      });
    } else if (key === ' ') addButton(game, 'keyboard_key_space', { ...look, onPress: () => onKey(key) });
    else if (key.length > 1) addButton(game, `keyboard_key_${key}`, { ...look, onPress: () => onKey(key) });
    else {
      const label = new Label(key, { size: 50, anchor: 0.5 });
      addButton(game, 'keyboard_key', { ...look, onPress: () => onKey(label.text) }).addChild(label);
      this.letters.set(label, key);
    }
  }

  private showLetters(): void {
    for (const [label, letter] of this.letters) {
      const shown = (this.isOn.accents && accented.get(letter)) || letter;
      label.text = this.isOn.capslock ? shown.toUpperCase() : shown;
    }
  }
}
