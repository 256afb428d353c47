/*
 * Writes the same words once in each poster font, one line below the other, and lets a tap choose
 * which line stands out.
 */
import { BitmapLabel } from '../../../engine/BitmapLabel';
import { pressable } from '../../../engine/input/Pressable';
import type { Game } from '../../../Game';
import { BitmapFont } from '../../enums';
import type { Exhibit } from '../Exhibit';

/** The posters' letters. A line that is tapped comes to the front, in two rows and with a shadow. */
function showLettering({ game_width, hud: parent }: Game): void {
  const words = ['The adventure', 'continues'];
  let front: BitmapLabel | undefined;
  for (const [at, font] of Object.values(BitmapFont).entries()) {
    const place = { x: game_width / 2, y: 96 + 112 * at, anchor: 0.5, parent };
    const line = new BitmapLabel(font, words.join(' '), { ...place, size: 48, tint: 0xfce854 });
    line.createTextBackground();
    pressable(line).onTap.add(() => {
      // The old front line is reset before the new one is dressed. When the same line is tapped
      // twice, the other order would leave it in one row and without its shadow.
      if (front) front.text = words.join(' ');
      front?.removeShadow();
      line.text = words.join('\n');
      line.createShadow(6);
      line.bringToTop();
      front = line;
    });
  }
}

export const lettering: readonly Exhibit[] = [{ key: 'Y', name: 'letters of posters', show: showLettering }];
