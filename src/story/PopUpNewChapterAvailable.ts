/*
 * Offers a new chapter on a layer with its painting, name and description. `show` gathers the
 * texts and waits for the painting; then it either draws the popup or, if the painting still isn't
 * there, closes at once. From the popup the player goes to the scene selection or stays, and only
 * staying is told through `closePopup`.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { go } from '../loading/go';
import { paintingOf } from '../loading/storyPictures';
import { withPictures } from '../loading/withPictures';
import { type PlayerRecord, row } from '../record';
import { addButton } from '../ui/addButton';
import { addOrvia } from '../ui/addOrvia';
import { addVeil } from '../ui/addVeil';
import { Color } from '../ui/enums';
import { playForever } from '../ui/playForever';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';

/** Tells in the valley that the story goes on. Used once. */
export class PopUpNewChapterAvailable {
  /** The player stays in the valley, or there was nothing to show. */
  readonly closePopup = new Signal<[PopUpNewChapterAvailable]>();
  /**
   * Made when the loading of the painting has come to its end, not in `show` itself.
   */
  private group!: PopUpLayer;

  constructor(private readonly game: Game) {}

  show(chapter: number): void {
    const { cache, config } = this.game;
    const news = chapterNews(config, chapter);
    const painting = `chapter${chapter}_level${news.scene}_bg`;
    withPictures(this.game, paintingOf(this.game, chapter, news.scene), () => {
      // The layer is made before the cache is asked, because `close` destroys it in either case.
      this.group = new PopUpLayer(this.game);
      if (cache.has(painting)) this.draw(chapter, painting, news);
      else this.close();
    });
  }

  private draw(chapter: number, painting: string, { name, description }: ChapterNews): void {
    const { game, group: parent } = this;
    game.sounds.play('show_popup_audio');
    const at = (x: number, y: number) => ({ ...centred(game, x, y), anchor: 0.5, parent });
    const shine = (strip: string, x: number, y: number) => playForever(strip, 12, at(x, y));
    addVeil(game, parent, 0.7);
    new Picture('popup_new_chapter_available_glow', at(512, 288));
    playForever('orvias_particles', 10, { ...at(542, 258), scale: { x: 2.6, y: 1.6 } });
    // Goes in before the popup's own background, which therefore lies over the edges of the
    // painting.
    new Picture(painting, { ...at(545, 296.5), scale: 0.65 });
    new Picture('popup_new_chapter_available_bg', at(512, 288));
    new Label(name, { ...at(545, 149), size: 30, fill: Color.ORVIA_BLACK, wrap: 360 });
    new Label(description, { ...at(545, 422.7), size: 24, fill: Color.ORVIA_BLACK, wrap: 380 });
    shine('new_chapter_available_title_animation', 543, 119);
    addOrvia(game, 200, parent);
    addButton(game, 'btn_cancel', { ...at(875, 110.5), onPress: () => this.close() });
    addButton(game, 'pop_up_end_scene_mobilna_btn_continue', { ...at(545, 496.5), onPress: () => this.play(chapter) });
    shine('new_chapter_available_play_animation', 540, 481);
  }

  private play(chapter: number): void {
    Object.assign(this.game.config.global, { selected_chapter: chapter, selected_level: 1 });
    // The listeners are dropped before `close` dispatches, so they don't hear of a player who
    // leaves for the chapter as if she had stayed.
    this.closePopup.dispose();
    this.close();
    go(this.game, 'level_select');
  }

  private close(): void {
    this.group.destroy();
    this.closePopup.dispatch(this);
    this.closePopup.dispose();
  }
}

interface ChapterNews {
  name: string;
  description: string;
  /** The scene that is shown. */
  scene: number;
}

/** What is told of a chapter; the later ones are only described by the chapter before them. */
function chapterNews({ chapters_info, global }: Pick<PlayerRecord, 'chapters_info' | 'global'>, chapter: number): ChapterNews {
  // Chapters count from 1, so the first has none before it to take a name or description from.
  const before = chapter > 1 ? row(global.chapters, chapter - 1) : undefined;
  // The list of infos may be shorter than the story. With a length of 5, chapter 4 still has its
  // row; chapter 5 has none, takes its description from `next_chapter_description` of chapter 4
  // and shows scene 1.
  const info = chapter < chapters_info.length ? row(chapters_info, chapter) : undefined;
  return {
    name: before?.next_chapter || `Chapter ${chapter}`,
    description: info?.description ?? before?.next_chapter_description ?? '',
    scene: info?.scene ?? 1,
  };
}
