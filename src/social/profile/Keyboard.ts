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
];
const first = { x: -457, y: -114 };
const step = { x: 102, y: 82 };
/** The last key is twice as wide. */
const beforeDone = 54;
/** So far below its place it waits. */
const below = 500;

/** What the keys of a real keyboard are called here. */
const realKeys: { readonly [key: string]: Key } = { Backspace: 'backspace', Enter: 'done' };

/** A keyboard on the screen. Who has a real one may type on that. */
export class Keyboard extends Group {
  private isUpper = false;
  private readonly letters: Label[] = [];

  constructor(
    private readonly game: Game,
    place: Placement & { y: number },
    onKey: (key: Key) => void,
  ) {
    super({ ...place, y: place.y + below });
    pressable(new Picture('keyboard_panel', { anchor: 0.5, parent: this }));
    for (const [row, keys] of lines.entries()) {
      for (const [column, key] of keys.entries()) {
        const x = first.x + column * step.x + (key === 'done' ? beforeDone : 0);
        this.addKey(key, x, first.y + row * step.y, onKey);
      }
    }
    game.clock.tween<Group>(this, { y: place.y }, 300);
    const type = ({ altKey, ctrlKey, key, metaKey }: KeyboardEvent) => {
      const typed = realKeys[key] ?? (/^[a-z0-9]$/i.test(key) ? key : undefined);
      if (typed && !altKey && !ctrlKey && !metaKey) onKey(typed);
    };
    window.addEventListener('keydown', type);
    this.once('destroyed', () => window.removeEventListener('keydown', type));
  }

  private addKey(key: Key, x: number, y: number, onKey: (key: Key) => void): void {
    const { game } = this;
    const look = { x, y, sound: 'popup_daily_challenge_card_popin', parent: this };
    if (key === 'capslock') {
      const button = addButton(game, 'keyboard_key_capslock', { ...look, onPress: () => this.changeCase(button) });
    } else if (key.length > 1) addButton(game, `keyboard_key_${key}`, { ...look, onPress: () => onKey(key) });
    else {
      const label = new Label(key, { size: 50, anchor: 0.5 });
      addButton(game, 'keyboard_key', { ...look, onPress: () => onKey(label.text) }).addChild(label);
      this.letters.push(label);
    }
  }

  private changeCase(button: Picture): void {
    this.isUpper = !this.isUpper;
    button.show(this.isUpper ? 'keyboard_key_capslock_on' : 'keyboard_key_capslock');
    for (const label of this.letters) label.text = this.isUpper ? label.text.toUpperCase() : label.text.toLowerCase();
  }
}
