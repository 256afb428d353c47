/*
 * Loads the painting of one scene of a chapter, then draws a pop-up with the chapter's name and
 * description around it. The texts and the scene number are gathered first, because the scene
 * decides which painting is loaded. The pop-up ends in one of two ways: cancelling destroys it and
 * calls `onClose`, while playing selects the chapter and goes to the level selection. A caller
 * that waits for `onClose` hears nothing in the second case.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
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

/** Tells in the valley that the story goes on. `onClose` when the player stays there, or when there was nothing to show. */
export function showNewChapter(game: Game, chapter: number, onClose: () => void): void {
  const news = chapterNews(game.config, chapter);
  // Chapter 3 with scene 2 gives "chapter3_level2_bg"; the loading has to put the painting into
  // the cache under this same key.
  const painting = `chapter${chapter}_level${news.scene}_bg`;
  withPictures(game, paintingOf(game, chapter, news.scene), () => {
    if (game.cache.has(painting)) draw(game, chapter, painting, news, onClose);
    else onClose();
  });
}

function draw(game: Game, chapter: number, painting: string, { name, description }: ChapterNews, onClose: () => void): void {
  const parent = new PopUpLayer(game);
  game.sounds.play('show_popup_audio');
  const at = (x: number, y: number) => ({ ...centred(game, x, y), anchor: 0.5, parent });
  const shine = (strip: string, x: number, y: number) => playForever(strip, 12, at(x, y));
  addVeil(game, parent, 0.7);
  new Picture('popup_new_chapter_available_glow', at(512, 288));
  playForever('orvias_particles', 10, { ...at(542, 258), scale: { x: 2.6, y: 1.6 } });
  new Picture(painting, { ...at(545, 296.5), scale: 0.65 });
  new Picture('popup_new_chapter_available_bg', at(512, 288));
  new Label(name, { ...at(545, 149), size: 30, fill: Color.ORVIA_BLACK, wrap: 360 });
  new Label(description, { ...at(545, 422.7), size: 24, fill: Color.ORVIA_BLACK, wrap: 380 });
  shine('new_chapter_available_title_animation', 543, 119);
  addOrvia(game, 200, parent);
  const stay = () => {
    parent.destroy();
    onClose();
  };
  const play = () => {
    // Written before `go`, so that the level selection finds the new chapter already selected.
    Object.assign(game.config.global, { selected_chapter: chapter, selected_level: 1 });
    parent.destroy();
    go(game, 'level_select');
  };
  addButton(game, 'btn_cancel', { ...at(875, 110.5), onPress: stay });
  addButton(game, 'pop_up_end_scene_mobilna_btn_continue', { ...at(545, 496.5), onPress: play });
  shine('new_chapter_available_play_animation', 540, 481);
}

interface ChapterNews {
  name: string;
  description: string;
  /** The scene that is shown. */
  scene: number;
}

/** What is told of a chapter; the later ones are only described by the chapter before them. */
function chapterNews({ chapters_info, global }: Pick<PlayerRecord, 'chapters_info' | 'global'>, chapter: number): ChapterNews {
  // Chapter 1 has no chapter before it that could announce it.
  const before = chapter > 1 ? row(global.chapters, chapter - 1) : undefined;
  // With a length of 4, chapter 3 is described by its own row, while chapter 4 has none: it takes
  // `next_chapter_description` from chapter 3 and shows scene 1.
  const info = chapter < chapters_info.length ? row(chapters_info, chapter) : undefined;
  // An empty name is replaced by the chapter's number as well, because of `||`; with `??`, an
  // empty description stays empty and only a missing one is replaced.
  return {
    name: before?.next_chapter || `Chapter ${chapter}`,
    description: info?.description ?? before?.next_chapter_description ?? '',
    scene: info?.scene ?? 1,
  };
}
