/*
 * Retells one scene as a chain of steps: the opening conversation, then for each clue its picture,
 * its conversation and its film, and at last the end title. Each step gets a callback that starts
 * the next one. `onTap` links the chain to the player: a step that waits for her puts its
 * continuation there and takes it away before it hands over. What a showing draws goes onto the
 * stage, which is emptied between its parts.
 */
import { decimate } from '../../engine/decimate';
import type { Film } from '../../engine/Film';
import { Group, type Placement } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { peopleOf } from '../../loading/areaAssets';
import { withPictures } from '../../loading/withPictures';
import { type ClueRecord, type Conversations, row } from '../../record';
import { addStoryFilm } from '../../ui/addStoryFilm';
import { inTurn } from '../../ui/popUps/inTurn';
import { Dialogue } from '../Dialogue';
import { FilmFrame, frameSize } from './FilmFrame';
import { filmTitle } from './films';

/** The story of one scene: how it began, its two clues and what they told. */
export class StoryFrame extends FilmFrame {
  /** What the next tap does; nothing while the frame is busy. */
  private onTap?: () => void;
  /** All that belongs to one showing. */
  private readonly stage: Group;
  /**
   * Set only while a clue's film runs; leave() tells by it whether there is something to break
   * off.
   */
  private film?: Film;

  constructor(
    game: Game,
    private readonly chapter: number,
    private readonly level: number,
    placement: Placement,
  ) {
    super(game, placement);
    const painting = `${this.scene}_bg`;
    if (game.cache.has(painting)) this.cover(painting);
    else this.cover('brown_overlay');
    this.cover('vignette', 0.6);
    this.stage = new Group({ parent: this });
    // The title would drown in a bright scene.
    new Picture('clue_background_b', { anchor: 0.5, scale: 1.8, parent: this.stage });
    this.write(this.title, { size: 56, wrap: 600 }, this.stage);
    this.write(`${this.verb} to play`, { y: 160, size: 34 }, this.stage);
    // Covers the title too, as it is added last, and lifts after 600 ms like a lamp coming on.
    const lampOff = this.cover('brown_overlay');
    game.clock.tween(lampOff, { alpha: 0 }, 1000, { delay: 600, onEnd: () => lampOff.destroy() });
    this.onTap = () => this.play();
  }

  tap(): void {
    const { onTap } = this;
    // While the frame is busy a tap makes no sound and leaves the hint alone.
    if (!onTap) return;
    this.game.sounds.play(`shutter_${1 + Math.floor(3 * Math.random())}`, { volume: 0.7 });
    this.hideHint();
    onTap();
  }

  override leave(): void {
    // During a film `onTap` is its finish, so turning away stops the film and its story moves on
    // to the next step. A conversation just stays at its line until the next tap.
    if (this.film) this.onTap?.();
  }

  private get scene(): string {
    return `chapter${this.chapter}_level${this.level}`;
  }

  private get title(): string {
    return filmTitle(this.game.config.global, this.chapter, this.level);
  }

  private play(): void {
    const { chapter, game, level, scene } = this;
    // Taps do nothing until the people's pictures are there and the first conversation sets its
    // own handler.
    this.onTap = undefined;
    this.clear();
    const { clues } = row(row(game.config.global.chapters, chapter).levels, level);
    inTurn(
      [
        (next) => withPictures(game, peopleOf(game, chapter, level), next),
        (next) => this.talk(`conversation_${scene}`, 2800, next),
        ...clues.flatMap((clue, at) => [
          (next: () => void) => {
            // Must come before the talk: it empties the stage, and the dialogue would go with it.
            this.showClue(clue);
            this.talk(`conversation_${scene}_clue${at + 1}`, 5600, next);
          },
          (next: () => void) => this.playFilm(clue.cutscene, next),
        ]),
      ],
      () => this.end(),
    );
  }

  private talk(conversation: keyof Conversations, patience: number, onEnd: () => void): void {
    const dialogue = new Dialogue(this.game, conversation, { y: frameSize.height / 2, scale: 0.8, parent: this.stage });
    // Runs once at the start for the first line and then on each tap. The tap has hidden the hint,
    // so it is offered anew for every line.
    const goOn = () => {
      if (dialogue.next()) {
        this.offerHint(patience);
        return;
      }
      // Cleared before onEnd, since the next step may set its own handler at once; cleared
      // afterwards, that handler would be lost and the frame would no longer answer.
      this.onTap = undefined;
      dialogue.destroy();
      onEnd();
    };
    this.onTap = goOn;
    goOn();
  }

  private showClue({ item_index, name }: ClueRecord): void {
    const { clock } = this.game;
    // Removes what the step before left, such as the previous clue with its film.
    this.clear();
    const clue = new Group({ y: -100, scale: 0, parent: this.stage });
    new Picture('clue_background_b', { y: -25, anchor: 0.5, parent: clue });
    new Picture(`${this.scene}_bigclue${item_index}`, { scale: 0.5, anchor: 0.5, parent: clue });
    this.write(name, { y: -80, size: 20, wrap: 330 }, clue);
    clock.tween(clue, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out' });
  }

  /** A tap skips it; without the film the story goes on. */
  private playFilm(key: string, onEnd: () => void): void {
    const { game, stage } = this;
    if (!game.cache.films.has(key)) {
      onEnd();
      return;
    }
    // The one way out of the film, whether it ran to its end, was tapped away or the player turned
    // to another frame. The reel's music is started again here.
    const finish = () => {
      this.onTap = undefined;
      this.film?.destroy();
      this.film = undefined;
      game.loopSoundManager.playLoopMusic('music_reel');
      onEnd();
    };
    this.film = addStoryFilm(game, key, { ...frameSize, parent: stage, onEnd: finish });
    this.onTap = finish;
  }

  private end(): void {
    this.clear();
    const note = this.level === 1 ? 'Pull the reel to the left to watch next frames' : '';
    const title = this.write(this.title, { y: -60, size: 42, wrap: 600 });
    // showEnd puts the end title on the frame itself; moving it to the stage lets the next showing
    // clear it away.
    this.stage.addChild(this.showEnd(note, title));
    // As long as the end title takes to fade in. Until then a hasty tap, meant for the last line
    // or film, doesn't start the story over.
    this.game.clock.after(1000, () => {
      this.onTap = () => this.play();
    });
  }

  private clear(): void {
    // Painting and vignette belong to the frame, not to the stage, so they stay through every
    // showing.
    decimate(this.stage.children);
  }
}
