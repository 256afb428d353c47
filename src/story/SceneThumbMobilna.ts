/*
 * Draws one scene card and plays its unlocking. The constructor builds the card from the lock
 * type: an open scene gets its thumbnail, clues and play button, a locked one a covered picture,
 * its objectives and a button that asks the owner to act. The card never changes the record; it
 * reads it and reports presses through `CardActions`. `animateUnlocking` swaps the locked parts
 * for the open ones on the same card, so the owner needn't build a new one.
 */
import { type Container, Graphics, type PointData } from 'pixi.js';
import { Group, type Placement } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { type LevelRecord, row } from '../record';
import { butterflyCost } from '../record/butterflyCost';
import { hasFreePlays } from '../record/hasFreePlays';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { followFreePlays } from '../ui/followFreePlays';
import { showPrice } from '../ui/showPrice';
import type { CardShape } from './chapterCards';
import type { LockType } from './sceneLocks';

interface CardScene extends CardShape {
  chapter: number;
  level: number;
  lockType: LockType;
}

export interface CardActions {
  onPlay(card: SceneThumbMobilna): void;
  /** All clues before the scene are found, and the player has the butterflies for it. */
  onUnlock(card: SceneThumbMobilna): void;
  /** The scene lacks nothing but butterflies. */
  onDecorate(): void;
}

/** The middle of a card of its own. */
const middle = 174;
const buttonPlace = { x: middle, y: 467.5 };

/** From which progress each star shines; the top one is the last. */
const stars = [
  { from: 1, x: 174, y: 78 },
  { from: 0.2, x: 223, y: 114 },
  { from: 0.4, x: 204, y: 170 },
  { from: 0.6, x: 144, y: 170 },
  { from: 0.8, x: 125, y: 114 },
];

/** One scene in the selection: its picture, how far the player is, its clues and the way in. */
export class SceneThumbMobilna extends Group {
  /**
   * The lowest part but for the frame; the progress and the title are added after it and lie over
   * it.
   */
  private readonly picture: Picture;
  /** The clues or, on a locked card, what it takes to open the scene. */
  private readonly lower: Group;
  private readonly btn_play: Picture;

  constructor(
    private readonly game: Game,
    readonly scene: CardScene,
    place: Placement,
    private readonly actions: CardActions,
  ) {
    super(place);
    const { frame, lockType } = scene;
    const isOpen = lockType === 'unlocked';
    if (frame) new Picture(frame, { parent: this });
    this.picture = this.addPicture(isOpen ? this.thumb : 'thumb_locked');
    this.addProgress();
    new Label(this.record.title, { x: middle, y: 42, size: 28, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this }).fitInto(300);
    this.lower = isOpen ? this.addClues() : this.addObjective();
    this.btn_play = isOpen ? this.addPlayButton() : this.addLockedButton();
  }

  /**
   * Read from the config at every use and not kept, so clues drawn after the unlocking show the
   * record as it is then.
   */
  get record(): LevelRecord {
    const { chapter, level } = this.scene;
    return row(row(this.game.config.global.chapters, chapter).levels, level);
  }

  /** Where its button stands on the screen. */
  get button(): PointData {
    // Worked out at the moment of asking, since the card can move with its row; a kept value would
    // be out of date after a slide.
    const { x, y } = this.toGlobal(buttonPlace);
    return { x, y };
  }

  /** Light runs over the card: its scene begins. */
  gleam(): void {
    const light = new Picture('scene_select_play_lens', { x: 21, y: 21, parent: this });
    light.play('scene_select_play_lens', { rate: 15, onEnd: () => light.destroy() });
  }

  /** The price is paid: the lock goes, and the scene appears. */
  animateUnlocking(onEnd: () => void): void {
    // The waits below all count from this call and not from each other: price at 1000, locked
    // parts away from 3300, pictures changed at 5700, open parts in from 6700. Who changes one has
    // to look at its neighbours.
    const { clock, sounds, soundVolume } = this.game;
    sounds.play('butterfly_audio');
    clock.after(1000, () => {
      sounds.play('butterflies_taken', { volume: soundVolume });
      showPrice(this.game, this.button, butterflyCost(this.scene.chapter), 'map_shop_butterfly');
    });
    clock.after(3300, () => {
      // The button goes first, then the three parts of the objectives, 400 apart. The last starts
      // at 3300 + 1200 = 4500 and takes 600, so all are gone by 5100, before the picture changes.
      for (const [at, part] of [this.btn_play, ...this.lower.children].entries()) this.popAway(part, 400 * at);
    });
    clock.after(5700, () => {
      clock.tween(this.picture, { alpha: 0 }, 400, { onEnd: () => this.picture.destroy() });
      const picture = this.addPicture(this.thumb);
      // A new child lands on top of the others. Moved to just above the old picture, it fades in
      // over that one and stays below the circle, the stars and the title.
      this.setChildIndex(picture, this.getChildIndex(this.picture) + 1);
      picture.alpha = 0;
      clock.tween(picture, { alpha: 1 }, 400);
    });
    clock.after(6700, () => {
      const clues = this.addClues();
      this.popIn(clues, 0, () => sounds.play('energy_animation_audio'));
      // The play button starts 400 after the clues and takes 400, so `onEnd` comes at about 7500.
      // The owner keeps the input locked until then.
      this.popIn(this.addPlayButton(), 400, () => {
        sounds.play('popup_daily_challenge_card_popin');
        onEnd();
      });
    });
  }

  private get thumb(): string {
    return `thumb_${this.scene.chapter}_${this.scene.level}`;
  }

  private addPicture(key: string): Picture {
    return new Picture(key, { y: 13, parent: this });
  }

  private addProgress(): void {
    const { progress } = this.record;
    const circle = new Picture('scene_select_mobilna_circle', { x: middle, y: 132.5, anchor: 0.5, parent: this });
    if (progress > 0) {
      // Angle 0 points to the right, so a quarter turn back starts the ring at the top. It runs
      // clockwise: a progress of 0.25 ends at the right, 0.5 at the bottom.
      const up = -Math.PI / 2;
      const ring = new Graphics().arc(0, 0, circle.width / 2 - 2, up, up + 2 * Math.PI * progress);
      circle.addChild(ring.stroke({ width: 5, color: 0xffc800, cap: 'round' }));
    }
    // The number is rounded but the stars are not: 0.996 reads 100%, while the top star and the
    // mark of completion wait for a full 1.
    new Label(`${Math.round(100 * progress)}%`, { y: 1, size: 26, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: circle });
    // At a progress of 0.5 the stars from 0.2 and 0.4 are full and the other three empty.
    for (const { from, x, y } of stars) {
      const star = progress >= from ? 'full' : 'empty';
      new Picture(`scene_select_mobilna_star_${star}`, { x, y, anchor: 0.5, parent: this });
    }
    if (progress >= 1) new Picture('thumb_completed', { x: middle, y: 182, anchor: 0.5, parent: this });
  }

  private addClues(): Group {
    const { chapter, level } = this.scene;
    const { clues } = this.record;
    const group = new Group({ x: middle, y: 399, parent: this });
    for (const [at, { found, item_index }] of clues.entries()) {
      const picture = found ? `chapter${chapter}_level${level}_smallclue${item_index}` : 'scene_select_mobilna_icon_clue';
      // Spreads the clues evenly around the middle, 85 apart: three stand at -85, 0 and 85, two at
      // -42.5 and 42.5.
      new Picture(picture, { x: 85 * (at - (clues.length - 1) / 2), anchor: 0.5, parent: group });
    }
    return group;
  }

  private addObjective(): Group {
    const { chapter, lockType } = this.scene;
    const needsClues = lockType === 'clues_locked';
    const group = new Group({ x: middle, parent: this });
    new Label('Objectives to unlock', { y: 385, size: 22, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: group });
    const price = `${needsClues ? 'Previous clues and ' : ''}${butterflyCost(chapter)}`;
    const text = new Label(price, { x: -16, y: 412, size: 24, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: group });
    // Placed by the measured width, so the butterfly follows the price however long the text is: a
    // text 60 wide puts it at -16 + 30 + 18 = 32.
    new Picture('icon_peperutka', { x: text.x + text.width / 2 + 18, y: 411, scale: 0.65, anchor: 0.5, parent: group });
    return group;
  }

  private addPlayButton(): Picture {
    const { game } = this;
    // A function and not a fixed name, because the picture depends on whether free plays are
    // running, and that can change while the card is shown.
    const picture = () => `scene_select_mobilna_btn_play${hasFreePlays(game.config.global) ? '_energized' : ''}`;
    const button = addButton(game, picture(), { ...buttonPlace, parent: this, onTap: () => this.actions.onPlay(this) });
    followFreePlays(game, button, picture);
    return button;
  }

  private addLockedButton(): Picture {
    const { lockType } = this.scene;
    const needsClues = lockType === 'clues_locked';
    // Only a scene that is ready asks to be unlocked. One that lacks clues gives no call to the
    // owner, and one that lacks just butterflies leads to the valley.
    const onTap = () => {
      if (lockType === 'start_unlocking') this.actions.onUnlock(this);
      else if (!needsClues) this.actions.onDecorate();
    };
    const picture = needsClues ? 'petUpgrade_btn_locked' : 'btn_unlock';
    return addButton(this.game, picture, { ...buttonPlace, sound: 'locked_audio', parent: this, onTap });
  }

  private popAway(part: Container, delay: number): void {
    const { clock } = this.game;
    // Grows from the part's own scale, as not all of them have 1: the butterfly of the price goes
    // from 0.65 to 0.975.
    const { x, y } = part.scale;
    clock.tween(part, { scale: { x: 1.5 * x, y: 1.5 * y }, alpha: 0 }, 600, {
      delay,
      ease: 'Exponential.Out',
      onEnd: () => part.destroy(),
    });
  }

  private popIn(part: Container, delay: number, onEnd: () => void): void {
    // Hidden right away and not when the tween starts, or the part would be seen at full strength
    // during its delay. It settles at scale 1, so this suits only parts that are made at that
    // scale.
    part.alpha = 0;
    part.scale.set(1.5);
    this.game.clock.tween(part, { scale: { x: 1, y: 1 }, alpha: 1 }, 400, { delay, ease: 'Exponential.Out', onEnd });
  }
}
