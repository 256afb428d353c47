/*
 * Brings in a glow, a panel and, if given, a character, each with its own tween, and lets the
 * first press turn all of it into a fade. The layer is closed at that press, so the game below is
 * free again while the parts still fade; they are destroyed when the fade is over.
 */
import type { Ease } from '../../engine/Clock';
import type { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { Color } from '../enums';
import { playForever } from '../playForever';
import { celebrate } from './celebrate';
import { PopUpLayer } from './PopUpLayer';
import { addTapHint, catchPresses } from './tapAnywhere';

const ease: Ease = 'Exponential.Out';

/** The one pose that comes in from the left. */
const fromLeft = 'character1_2';

/** News with a title, a picture and somebody who brings it. A tap sends it away. Used once. */
export class PopUpNotificationVisual {
  readonly closePopup = new Signal<[PopUpNotificationVisual]>();

  /** Without a picture or a character give an empty key. */
  show(title: string, text: string, picture: string, character: string, game: Game, constructionDone = false): void {
    const { clock, sounds, game_height } = game;
    sounds.play('show_popup_audio');

    const parent = new PopUpLayer(game);
    // Shared by glow, panel and sparkle, which all start invisible. What is added later is drawn
    // on top, so the character stands before the panel.
    const middle = { ...centred(game, 512, 288), anchor: 0.5, alpha: 0, parent };
    const glow = new Picture('simple_popup_glow', middle);
    const panel = new Picture('simple_popup', { ...middle, scale: 0 });
    const speaker = character ? this.slideIn(character, game, parent) : undefined;
    const written = { fill: Color.ORVIA_BLACK, wrap: 440, anchor: 0.5, parent: panel };
    if (picture) new Picture(picture, { anchor: 0.5, parent: panel });
    new Label(title, { ...written, y: -116, size: 38 }).fitInto(440, 80);
    new Label(text, { ...written, y: 106, size: 24, lineHeight: 25 }).fitInto(440, 80);
    const hint = addTapHint(game, parent);
    // Starts the hint 100 lower, from where it slides up to the bottom edge.
    hint.y += 100;
    if (constructionDone) celebrate(game, parent);
    const sparkle = playForever('orvias_lens_vadenje', 10, middle);

    // Kept so that a press can stop them; the character's slide is not among them and runs on
    // during the fade.
    const opening = [
      clock.tween(hint, { y: game_height }, 300, { ease }),
      clock.tween(panel, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out' }),
      clock.tween(panel, { alpha: 1 }, 800, { ease }),
      clock.tween(sparkle, { alpha: 1 }, 300, { ease }),
      clock.tween(glow, { alpha: 1 }, 700, { ease }),
    ];

    const press = catchPresses(game, glow);
    press.onDown.addOnce(() => {
      press.enabled = false;
      // An opening tween still running would pull at the same scale and alpha as the closing ones,
      // for instance when the press comes 400 into the 800 of the panel.
      for (const tween of opening) tween.stop();
      sounds.play('button_clicked_audio');
      clock.tween(panel, { scale: { x: 1.5, y: 1.5 } }, 500, { ease });
      clock.tween(hint, { y: game_height + 100 }, 300, { ease });
      clock.tween(sparkle, { alpha: 0 }, 300, { ease });
      for (const part of [panel, glow, speaker]) if (part) clock.tween(part, { alpha: 0 }, 700, { ease });
      // Waits exactly as long as the longest fade, 700, so nothing vanishes half faded.
      clock.after(700, () => parent.destroy());
      parent.close();
      this.closePopup.dispatch(this);
      this.closePopup.dispose();
    });
  }

  private slideIn(character: string, game: Game, parent: Group): Picture {
    // Places on the 1024 design, beginning outside the screen: from the left -200 to 200, from the
    // right 1124 to 824. With a coefficient of 1.5 the latter becomes 1686 to 1236.
    const [from, to] = character === fromLeft ? [-200, 200] : [1124, 824];
    const place = { x: from * game.resolution_coef_x, y: game.game_height, anchor: { x: 0.5, y: 1 }, parent };
    const speaker = playForever(character, 12, place);
    game.clock.tween(speaker, { x: to * game.resolution_coef_x }, 600, { ease });
    return speaker;
  }
}
