/*
 * Builds an animated pop-up from a glow, a panel, a sparkle, a tap hint and, if named, a character
 * who slides in. All of it hangs in one group on the HUD, and the title, text and picture hang on
 * the panel, so they grow and fade with it. A press on the glow stops the opening, plays the
 * closing and frees the game at once, while the group lives on until the fade is over.
 */
import type { Ease } from '../engine/Clock';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { pressable } from '../engine/Pressable';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { colours } from './colours';
import { addTapHint } from './PopUpNotification';
import { playOnce } from './playOnce';
import { setInPopup, setMapDraggable } from './popUpMode';

const ease: Ease = 'Exponential.Out';

/** The one character who comes in from the left. */
const fromLeft = 'character1_2';

/** News with a title, a picture and somebody who brings it. A tap sends it away. Used once. */
export class PopUpNotificationVisual {
  readonly closePopup = new Signal<[PopUpNotificationVisual]>();

  show(title: string, text: string, picture: string, character: string, game: Game, draggable = 1, constructionDone = false): void {
    const { clock, hud, sounds } = game;
    setInPopup(game, true);
    if (draggable === 1) setMapDraggable(game, false);
    sounds.play('show_popup_audio');

    const group = new Group({ parent: hud });
    // Shared by glow, panel and sparkle, which all start invisible at the same spot and are faded
    // in below.
    const middle = { ...centred(game, 512, 288), anchor: 0.5, alpha: 0, parent: group };
    const glow = new Picture('simple_popup_glow', middle);
    const panel = new Picture('simple_popup', { ...middle, scale: 0 });
    const speaker = character ? this.slideIn(character, game, group) : undefined;
    const written = { fill: colours.ink, wrap: 440, anchor: 0.5, parent: panel };
    if (picture) new Picture(picture, { anchor: 0.5, parent: panel });
    new Label(title, { ...written, y: -116, size: 38 });
    new Label(text, { ...written, y: 119, size: 24, lineHeight: 25 });
    const hint = addTapHint(game, group);
    // Starts 100 below its place, out of sight, and is tweened back up to the bottom edge.
    hint.y += 100;
    if (constructionDone) {
      sounds.play('map_item_construction_completed_audio');
      playOnce('map_item_construction_completed', group, { x: middle.x, y: middle.y + 10 });
    }
    const sparkle = new Picture('orvias_lens_vadenje', middle).play('orvias_lens_vadenje', { rate: 10, loop: true });

    // Kept so that an early tap can stop them. Otherwise opening and closing would pull at the
    // same values, such as the panel's alpha towards both 1 and 0.
    const opening = [
      clock.tween(hint, { y: game.game_height }, 300, { ease }),
      clock.tween(panel, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out' }),
      clock.tween(panel, { alpha: 1 }, 800, { ease }),
      clock.tween(sparkle, { alpha: 1 }, 300, { ease }),
      clock.tween(glow, { alpha: 1 }, 700, { ease }),
    ];

    pressable(glow, { priority: 130 }).onDown.addOnce(() => {
      for (const tween of opening) tween.stop();
      sounds.play('button_clicked_audio');
      clock.tween(panel, { scale: { x: 1.5, y: 1.5 } }, 500, { ease });
      clock.tween(panel, { alpha: 0 }, 700, { ease });
      clock.tween(sparkle, { alpha: 0 }, 300, { ease });
      // The slide is not among the stopped tweens. It moves only x, so it can run on while the
      // speaker fades.
      if (speaker) clock.tween(speaker, { alpha: 0 }, 700, { ease });
      clock.tween(hint, { y: game.game_height + 100 }, 300, { ease });
      // The group may go only here, as 700 is the longest of the closing times; the panel's growth
      // takes 500 and the hint 300.
      clock.tween(glow, { alpha: 0 }, 700, { ease, onEnd: () => group.destroy() });
      if (draggable === 1) setMapDraggable(game, true);
      setInPopup(game, false);
      // Listeners hear of the tap right away, not after the fade, so whatever they open can appear
      // over the vanishing pop-up.
      this.closePopup.dispatch(this);
      this.closePopup.dispose();
    });
  }

  private slideIn(character: string, game: Game, parent: Group): Picture {
    // Start and end in the layout's own units, scaled to the screen: with a coefficient of 0.5 the
    // one from the left goes from -100 to 100, the others from 562 to 412.
    const [from, to] = character === fromLeft ? [-200, 200] : [1124, 824];
    const place = { x: from * game.resolution_coef_x, y: game.game_height, anchor: { x: 0.5, y: 1 }, parent };
    const speaker = new Picture(character, place).play(character, { rate: 12, loop: true });
    game.clock.tween(speaker, { x: to * game.resolution_coef_x }, 600, { ease });
    return speaker;
  }
}
