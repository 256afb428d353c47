/*
 * Builds a card in the HUD over a darkening veil: turning attention to one clue picture with its
 * title and name, it stays until the player taps. The tap removes the whole group and then tells
 * the listeners of `closePopup`, which is disposed at once, so they have to be added before that
 * tap.
 */
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { pressable } from '../engine/Pressable';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { addTapHint } from '../ui/tapAnywhere';

/** Holds up a clue that was found in a scene. Used once. */
export class PopUpClueFound {
  readonly closePopup = new Signal<[PopUpClueFound]>();
  popup_group!: Group;

  show(name: string, picture: string, title: string, game: Game): void {
    const { clock, sounds, game_width, game_height } = game;
    sounds.play('show_popup_audio');
    const parent = new Group({ parent: game.hud });
    this.popup_group = parent;
    const veil = new Picture('transp', { width: game_width, height: game_height, alpha: 0, parent });
    clock.tween(veil, { alpha: 1 }, 200);

    const [x, y] = [game_width / 2, game_height / 2];
    const middle = { x, y: y + 10, anchor: 0.5, parent };
    const rays = new Picture('popup_rays', middle);
    clock.tween(rays, { alpha: 0.6 }, 1500, { ease: 'Sinusoidal.InOut', yoyo: true, repeat: Number.POSITIVE_INFINITY });
    new Picture('popup_clue_found_glow', middle);
    new Picture('popup_clue_found_bg', middle);
    const written = { x, anchor: 0.5, wrap: 1024, outline: { color: '#5b3a1e', width: 5 }, parent };
    new Label(title, { ...written, y: y - 248, size: 30 });
    // A long name is fitted to the screen width less 80.
    new Label(name, { ...written, y: y - 191, size: 60 }).fitInto(game_width - 80);
    addTapHint(game, parent);

    const catcher = pressable(veil, { priority: 150 });
    const clue = new Picture(picture, { ...middle, scale: 0 });
    // Listening starts only when the clue has grown to full size, so a tap in the first 500 ms
    // doesn't close the card.
    const listen = () =>
      catcher.onDown.addOnce(() => {
        catcher.enabled = false;
        sounds.play('button_clicked_audio');
        parent.destroy();
        this.closePopup.dispatch(this);
        // Must follow the dispatch, or the listeners would be gone before they hear of it.
        this.closePopup.dispose();
      });
    clock.tween(clue, { scale: { x: 1, y: 1 } }, 500, { ease: 'Elastic.Out', onEnd: listen });
  }
}
