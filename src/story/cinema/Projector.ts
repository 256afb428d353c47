/*
 * Draws the projector's beam and two reels and plays its noise. It starts dark, still and silent;
 * reels and light are switched on separately, so the reels can run before the beam appears.
 */
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Sound } from '../../engine/Sounds';
import type { Game } from '../../Game';

const paperWhite = 0xffefa5;
const glow = 0.6;

/** The projector in the hall: its reels turn and its beam trembles once they are on. */
export class Projector extends Group {
  private readonly beam: Picture;
  private readonly reels: readonly Picture[];
  private rolling?: Sound;

  constructor(
    private readonly game: Game,
    parent: Group,
  ) {
    super({ parent });
    const share = game.game_width / 1400;
    this.beam = new Picture('memory_room_light', {
      x: 200 * share,
      y: 300,
      anchor: { x: 0, y: 0.5 },
      tint: paperWhite,
      alpha: 0,
      parent: this,
    });
    // Only the length follows the screen: at a game_width of 1050 the share is 0.75, and the
    // height stays.
    this.beam.width *= share;
    // The lower one covers a painted reel, which isn't round on a narrow screen.
    this.reels = [
      { x: 270 * share, y: 140 },
      { x: 236 * share, y: 470 },
    ].map((place) => new Picture('animation_reel', { ...place, anchor: 0.5, scale: 1.1, parent: this }));
  }

  roll(): void {
    for (const reel of this.reels) reel.play('animation_reel', { rate: 25, loop: true });
    this.rolling = this.game.sounds.play('projector_rolling', { volume: 0, loop: true });
    // Begun at volume 0, the noise swells over two seconds instead of breaking in.
    this.rolling?.fade(0.03, 2000);
  }

  shine(): void {
    const { clock } = this.game;
    let trembles = false;
    const tremble = () => {
      trembles = !trembles;
      this.beam.alpha = trembles ? glow : glow - 0.03;
    };
    // The trembling waits for the fade because both set the beam's alpha. It then swaps between
    // 0.6 and 0.57 every 40 ms.
    clock.tween(this.beam, { alpha: glow }, 300, { onEnd: () => clock.every(40, tremble) });
  }

  hush(): void {
    // Only the sound fades; reels and beam go on. Before roll() there is nothing to fade.
    this.rolling?.fade(0, 300);
  }
}
