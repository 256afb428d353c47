/*
 * Lays a darkened layer over the running screen and lets a Dialogue speak on it. The constructor
 * hides the bars of the screen, builds the layer and shows the first line. From then on a tap on
 * the shade asks the Dialogue for its next line, and when there is none, the layer fades, the bars
 * return and `onEnd` is called.
 */
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Conversations } from '../record';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { Dialogue } from './Dialogue';

const priority = 125;

/** Two people talk over whatever screen runs; each tap brings the next line. `onEnd` when all is gone again. */
export class Conversation {
  private readonly layer: PopUpLayer;
  private readonly dialogue: Dialogue;

  constructor(
    private readonly game: Game,
    private readonly key: keyof Conversations,
    private readonly onEnd: () => void,
  ) {
    game.sounds.play('show_popup_audio');
    const parent = new PopUpLayer(game);
    this.layer = parent;
    this.visibleGroups(true);
    const { game_width: width, game_height: bottom } = game;
    const middle = width / 2;
    const shade = new Picture('transp', { width, height: bottom, alpha: 0.8, parent }); // half of the room shines through
    pressable(shade, { priority }).onDown.add(() => this.onContinue());
    new Picture('transp_bottom', { x: middle, y: bottom, anchor: { x: 0.5, y: 1 }, parent });
    this.dialogue = new Dialogue(game, key, { x: middle, y: bottom, parent });
    const hint = { x: middle, y: bottom - 13, size: 20, fill: Color.ORVIA_CREAM, anchor: 0.5, parent };
    new Label('Tap anywhere to continue', hint);
    // A conversation without lines ends here, so `onEnd` can run before the constructor has
    // returned.
    if (!this.dialogue.next()) this.end();
  }

  private onContinue(): void {
    if (this.game.input.isRepeated) return;
    this.game.sounds.play('button_clicked_audio');
    if (this.dialogue.next()) this.noteProgress();
    else this.end();
  }

  /** How far a new player has listened to the very first conversation. */
  private noteProgress(): void {
    // `step` has already moved on, so it is the number of the line now shown. The first line comes
    // from the constructor and isn't noted; the first tap that brings a line notes 2.
    const { config, first_hog_completed } = this.game;
    const counters = config.global.ch1_lvl1_data;
    if (this.key === 'conversation_chapter1_level1' && !first_hog_completed && counters) counters.conversation_counter = this.dialogue.step;
  }

  /**
   * The layer is closed at once but destroyed after its 200 milliseconds of fading. The bars and
   * `onEnd` don't wait for that.
   */
  private end(): void {
    this.layer.close();
    this.game.clock.tween(this.layer, { alpha: 0 }, 200, { onEnd: () => this.layer.destroy() });
    this.visibleGroups(false);
    this.onEnd();
  }

  /** The bars of the screen make room for the conversation. */
  private visibleGroups(hide: boolean): void {
    // Not every screen has all of these parts, so a missing one is passed over.
    const { screen } = this.game;
    const scene = screen?.getComponent('hog_sets');
    const bars = [scene?.bottomGui, screen?.getComponent('gui_top'), scene?.dogHint];
    for (const bar of [...bars, screen?.getComponent('timer_display'), screen?.getComponent('combo_bar')]) bar?.hideGroup(hide);
  }
}
