/*
 * Builds the buttons at the end of a scene, faint and locked, and wakes them when activate is
 * called. Which buttons exist, how they look and whether the valley is pointed out all follow from
 * the play's result and from clues found in the first chapter. The way to the map is decided once,
 * in the constructor, while the picture of the other button can be worked out again later.
 */
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import type { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { row } from '../../record';
import { hasFreePlays } from '../../record/hasFreePlays';
import { addButton } from '../../ui/addButton';
import { followFreePlays } from '../../ui/followFreePlays';
import { playForever } from '../../ui/playForever';
import type { PlayResult } from './finishPlay';

const height = 526.5;

/** The two ways on from the end of a scene. They can be pressed once the leaderboard is there. */
export class EndButtons extends Group {
  readonly btn_continue: Picture;
  readonly btn_back_to_map?: Picture;

  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly play: PlayResult,
    { onContinue, onValley }: { onContinue: () => void; onValley: () => void },
  ) {
    super({ parent });
    const button = (picture: string, x: number, onPress: () => void) => {
      // Half transparent and disabled until activate, so an early press cannot leave the scene.
      const made = addButton(game, picture, { ...centred(game, x, height), alpha: 0.5, parent: this, onPress });
      pressable(made).enabled = false;
      return made;
    };
    this.btn_continue = button(this.continuePicture, 512, onContinue);
    // Gets a function rather than a finished name, so the picture can be worked out anew from the
    // current free plays.
    followFreePlays(game, this.btn_continue, () => this.continuePicture);
    // Without the first clue of the first level there is no button to the map, so the field stays
    // undefined and later code has to allow for that.
    if (this.hasFound(1, 1)) this.btn_back_to_map = button('pop_up_end_scene_mobilna_continue_to_map', 165, onValley);
  }

  activate(): void {
    for (const button of [this.btn_continue, this.btn_back_to_map]) {
      if (!button) continue;
      button.alpha = 1;
      pressable(button).enabled = true;
    }
    // Needs the second clue of the first level and a player who has not entered the map yet.
    if (!this.game.config.entered_map_once && this.hasFound(1, 2)) this.inviteToValley();
  }

  /** Who has never seen the valley is led there. */
  private inviteToValley(): void {
    this.btn_back_to_map?.play('btn_continue_to_valley_animated', { rate: 20, loop: true });
    // The animated button comes first by itself. The arrow joins it only when the second clue of
    // the third level is found too.
    if (!this.hasFound(3, 2)) return;
    playForever('arrow_animation', 15, { ...centred(this.game, 205, 410), rotation: Math.PI / 2, parent: this });
  }

  /**
   * A complete scene has one picture, whatever the free plays. Otherwise two choices are joined:
   * with findNextClue and free plays the name ends in find_next_clue_energized, with neither it
   * ends in play.
   */
  private get continuePicture(): string {
    const { progress, findNextClue } = this.play;
    if (progress === 1) return 'pop_up_end_scene_mobilna_btn_continue';
    const energized = hasFreePlays(this.game.config.global) ? '_energized' : '';
    return `pop_up_end_scene_mobilna_btn_${findNextClue ? 'find_next_clue' : 'play'}${energized}`;
  }

  /** Whether a clue of the first chapter was found. */
  private hasFound(level: number, clue: 1 | 2): boolean {
    // Clues are counted from 1 here but stored from index 0.
    return row(row(this.game.config.global.chapters, 1).levels, level).clues[clue - 1].found;
  }
}
