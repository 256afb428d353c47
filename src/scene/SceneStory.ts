import type { Game } from '../Game';
import { assetSets } from '../loading/sets';
import { waitForAssets } from '../loading/waitForAssets';
import type { ClueRecord } from '../record';
import { holdUp } from '../ui/popUps/holdUp';
import { showCard } from '../ui/popUps/showCard';
import type { Notice } from './clueUnlocks';
import { playClueFilm } from './playClueFilm';

/** Large pictures, by when they are first seen. */
const pictures = {
  clue: ['popup_rays', 'popup_clue_found_glow', 'popup_clue_found_bg', 'transp_bottom'],
  news: ['simple_popup_glow', 'simple_popup', 'map_item_construction_completed', 'orvias_lens_vadenje'],
  end: [
    'transp',
    'pop_up_end_scene_mobilna_completed1_animate',
    'pop_up_end_scene_mobilna_completed2_animate',
    'pop_up_end_scene_mobilna_explosion_animate',
    'pop_up_end_scene_mobilna_counter_animate',
  ],
};

/** What follows the last object: the clue, its conversation and film, and what they unlock. */
export class SceneStory {
  constructor(
    private readonly game: Game,
    private readonly clue: ClueRecord | undefined,
    private readonly hideBars: () => void,
  ) {}

  /** Has at hand what will be seen first. */
  prepare(): void {
    const { clue, game } = this;
    // Unpacked only with its film, the tune would come late.
    if (clue?.cutscene) game.sounds.prepare([`${clue.cutscene}_tune`]);
    void game.textures.prepare(clue ? [this.pictureOf(clue), ...pictures.clue, ...pictures.end, ...pictures.news] : pictures.end);
  }

  /** Begins when the stage is at rest and its bars are hidden. The notice tells what the clue has brought. */
  tell(notice: Notice | undefined, onEnd: () => void): void {
    const { clue, game } = this;
    if (!clue) {
      onEnd();
      return;
    }
    const tellNews = () => this.tellNews(notice, onEnd);
    if (clue.conversation) game.show.prepareConversation(clue.conversation);
    const talk = () => {
      if (!clue.conversation) tellNews();
      else game.show.conversation(clue.conversation, () => this.showFilm(clue, tellNews));
    };
    // On a slow line the frame of a new player's first clue may still be on its way.
    const find = { name: clue.name, picture: this.pictureOf(clue) };
    waitForAssets(game, assetSets.commonSoon, () => holdUp(game, 'Clue found', find, talk));
  }

  private pictureOf({ item_index }: ClueRecord): string {
    return `${this.game.config.global.selected_scene_to_play}_bigclue${item_index}`;
  }

  private showFilm({ cutscene }: ClueRecord, onEnd: () => void): void {
    // The conversation has brought the bars back.
    this.hideBars();
    if (cutscene) playClueFilm(this.game, cutscene, onEnd);
    else onEnd();
  }

  private tellNews(notice: Notice | undefined, onEnd: () => void): void {
    if (!notice) {
      onEnd();
      return;
    }
    this.hideBars();
    showCard(this.game, { ...notice, celebrates: true }, onEnd);
  }
}
