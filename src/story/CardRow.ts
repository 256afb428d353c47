import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import type { Game } from '../Game';
import { row } from '../record';
import { CardDrag } from '../ui/scroll/CardDrag';
import { cardShapes } from './chapterCards';
import { type CardActions, SceneThumbMobilna } from './SceneThumbMobilna';
import { getLockType } from './sceneLocks';

const step = 337;
const scenes = 6;
/** Where the row rests at its beginning: the first card stands beside the column. */
const start = -60;
/** From the last card to the edge of the screen, at the row's end. */
const margin = 40;

const thumbs = (chapter: number): string[] => ['thumb_locked', ...Array.from({ length: scenes }, (_, at) => `thumb_${chapter}_${at + 1}`)];

/** The scenes of one chapter, side by side; a finger moves them. */
export class CardRow {
  private readonly slider: Group;
  private readonly drag: CardDrag;
  private readonly end: number;
  private cards: SceneThumbMobilna[] = [];

  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly actions: CardActions,
  ) {
    const { game_width } = game;
    this.slider = new Group({ parent });
    this.end = game_width - margin - (scenes + 1) * step;
    this.drag = new CardDrag(game, this.slider, { axis: 'x', first: start, last: this.end });
  }

  /** Slides in the scenes of a chapter until one of them stands beside the column, or all of the last ones are seen. */
  show(chapter: number, level: number, onEnd: () => void): void {
    const { game, slider } = this;
    this.drag.stop();
    for (const card of this.cards) card.destroy();
    this.cards = cardShapes(row(game.config.global.chapters, chapter)).map((shape, index) => {
      const number = index + 1;
      const scene = { chapter, level: number, lockType: getLockType(game.config, chapter, number), ...shape };
      const place = { x: step * number, y: game.game_height / 2 - 222, parent: slider };
      return new SceneThumbMobilna(game, scene, place, this.actions);
    });
    void game.textures.prepare([...thumbs(chapter - 1), ...thumbs(chapter + 1)]);
    slider.x = 700;
    const finger = pressable(slider);
    finger.enabled = false;
    const x = Math.max(this.end, start - (level - 1) * step);
    game.clock.tween(slider, { x }, 300, {
      ease: 'Exponential.Out',
      onEnd: () => {
        finger.enabled = true;
        onEnd();
      },
    });
  }

  card(level: number): SceneThumbMobilna {
    return this.cards[level - 1];
  }
}
