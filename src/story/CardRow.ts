import { decimate } from '../engine/decimate';
import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import type { Game } from '../Game';
import { levels } from '../loading/sets/chapters';
import { row, rows } from '../record';
import { scenesPerChapter } from '../record/scenesOf';
import { CardDrag } from '../ui/scroll/CardDrag';
import { cardShapes } from './chapterCards';
import { addMemoryDoor } from './cinema/addMemoryDoor';
import { hasMemories } from './cinema/films';
import { type CardActions, SceneThumbMobilna } from './SceneThumbMobilna';
import { getLockType } from './sceneLocks';

const step = 337;
/** Where the row rests at its beginning: the first card stands beside the column. */
const start = -60;
/** From the last card to the edge of the screen, at the row's end. */
const margin = 40;

const thumbs = (chapter: number): string[] => ['thumb_locked', ...levels.map((level) => `thumb_${chapter}_${level}`)];

/** The scenes of one chapter, side by side; a finger moves them. */
export class CardRow {
  private readonly slider: Group;
  private readonly drag: CardDrag;
  private cards: SceneThumbMobilna[] = [];

  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly actions: CardActions,
  ) {
    const { game_width } = game;
    this.slider = new Group({ parent });
    this.drag = new CardDrag(game, this.slider, { axis: 'x', first: start, last: game_width - margin - (scenesPerChapter + 1) * step });
  }

  /** Slides in the scenes of a chapter until one of them stands beside the column, or all of the last ones are seen. */
  show(chapter: number, level: number, onEnd: () => void): void {
    const { game, slider } = this;
    this.drag.stop();
    decimate(slider.children);
    this.cards = cardShapes(row(game.config.global.chapters, chapter)).map((shape, index) => {
      const number = index + 1;
      const scene = { chapter, level: number, lockType: getLockType(game.config, chapter, number), ...shape };
      const place = { x: step * number, y: game.game_height / 2 - 222, parent: slider };
      return new SceneThumbMobilna(game, scene, place, this.actions);
    });
    if (hasMemories(game.config)) this.addMemories(chapter);
    void game.textures.prepare([...thumbs(chapter - 1), ...thumbs(chapter + 1)]);
    slider.x = 700;
    const finger = pressable(slider);
    finger.enabled = false;
    const x = Math.max(this.drag.settings.last, start - (level - 1) * step);
    game.clock.tween(slider, { x }, 300, {
      ease: 'Exponential.Out',
      onEnd: () => {
        finger.enabled = true;
        onEnd();
      },
    });
  }

  /** In front of a chapter whose story is known, else behind it. */
  private addMemories(chapter: number): void {
    const { drag, game, slider } = this;
    const { chapters } = game.config.global;
    const isKnown = rows(row(chapters, chapter).levels).every(({ clues }) => clues.every(({ found }) => found));
    const door = addMemoryDoor(game, chapter, { x: isKnown ? step - 67 : (scenesPerChapter + 1) * step + 83, parent: slider });
    drag.settings.last = game.game_width - margin - (isKnown ? (scenesPerChapter + 1) * step : door.x + door.width / 2);
  }

  card(level: number): SceneThumbMobilna {
    return this.cards[level - 1];
  }
}
