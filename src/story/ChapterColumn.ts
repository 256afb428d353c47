import { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { rows } from '../record';
import { addButton } from '../ui/addButton';

/** From one chapter to the next. */
const step = 100;
const firstAt = 374;
/** Where the column stands when it shows its first chapter. */
const top = -47;
const small = 0.8;
/** An arrow that leads no further. */
const faded = 0.4;

interface ColumnActions {
  /** One chapter up or down. */
  onStep(direction: -1 | 1): void;
  /** The player asks for the chapter after the last. */
  onNext(): void;
}

/** The chapters at the left edge, one above the other; the shown one stands in the middle. */
export class ChapterColumn extends Group {
  private readonly chapters: Group;
  private readonly buttons: Picture[];
  private readonly up: Picture;
  private readonly down: Picture;
  private shown = 1;

  constructor(
    private readonly game: Game,
    count: number,
    parent: Group,
    { onStep, onNext }: ColumnActions,
  ) {
    super({ parent });
    new Picture('map_shop_panel', { parent: this });
    this.chapters = new Group({ y: top, parent: this });
    const place = { x: 64, scale: small, parent: this.chapters };
    this.buttons = rows(game.config.global.chapters)
      .slice(0, count)
      .map(({ locked }, index) => {
        const onTap = () => {
          if (index + 1 !== this.shown) onStep(index + 1 < this.shown ? -1 : 1);
        };
        const picture = `scene_select_mobilna_btn_chapter${index + 1}`;
        const sound = locked ? 'locked_audio' : undefined;
        const button = addButton(game, picture, { ...place, y: firstAt + step * index, sound, onTap });
        if (locked) new Picture('score_box_locker', { x: 29, y: 11, anchor: 0.5, parent: button });
        return button;
      });
    const next = { ...place, y: firstAt + step * count, sound: 'locked_audio', onTap: onNext };
    addButton(game, 'scene_select_mobilna_btn_chapter_locked', next);
    new Picture('scene_select_mobilna_above_chapter_select', { parent: this });
    this.up = addButton(game, 'scene_select_mobilna_btn_up', { x: 64, y: 121, parent: this, onTap: () => onStep(-1) });
    this.down = addButton(game, 'scene_select_mobilna_btn_down', { x: 64, y: 529, parent: this, onTap: () => onStep(1) });
  }

  /** Brings a chapter to the middle. */
  show(chapter: number): void {
    const { clock } = this.game;
    this.shown = chapter;
    this.up.alpha = chapter > 1 ? 1 : faded;
    this.down.alpha = chapter < this.buttons.length ? 1 : faded;
    clock.tween(this.chapters, { y: top - step * (chapter - 1) }, 300, { delay: 100, ease: 'Exponential.Out' });
    for (const [index, button] of this.buttons.entries()) {
      const scale = index + 1 === chapter ? 1 : small;
      clock.tween(button, { scale: { x: scale, y: scale } }, 300, { delay: scale === 1 ? 100 : 300, ease: 'Exponential.Out' });
    }
  }
}
