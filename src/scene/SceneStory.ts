import type { ClueRecord } from '../record';
import { PopUpClueFound } from '../ui/popUps/PopUpClueFound';
import { showCard } from '../ui/popUps/showCard';
import { enterPlay } from './ending/enterPlay';
import type { HogSets } from './HogSets';
import { PopUpDogFound } from './PopUpDogFound';
import { pauseSearch } from './pauseSearch';
import { playClueFilm } from './playClueFilm';

/** Large pictures, by when they are first seen. */
const pictures = {
  dog: ['transp', 'transp_bottom', 'pop_up_dog_found_animation1', 'pop_up_dog_found_animation2'],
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
  constructor(private readonly scene: HogSets) {}

  /** Has at hand what will be seen first. */
  prepare(): void {
    const { clue, game } = this.scene;
    const { textures } = game;
    void textures.prepare(clue ? [this.pictureOf(clue), ...pictures.clue, ...pictures.end, ...pictures.news] : pictures.end);
  }

  /** The stage is at rest: clock stopped, zoom at 1, bars hidden, `onLevelCompleted` told. It ends with one `onPlaySequence`. */
  begin(): void {
    const { clue, game } = this.scene;
    game.screen?.getComponent('walkthrough')?.hide(true);
    game.config.global.walkthrough_event_click_on_dog.pass = true;
    this.scene.endedPlay = enterPlay(game, clue);
    if (clue) this.showClue(clue);
    else this.handOver();
  }

  private pictureOf({ item_index }: ClueRecord): string {
    return `${this.scene.game.config.global.selected_scene_to_play}_bigclue${item_index}`;
  }

  private showClue(clue: ClueRecord): void {
    const { game } = this.scene;
    const popUp = new PopUpClueFound();
    popUp.closePopup.addOnce(() => {
      if (!clue.conversation) this.tellNews();
      else game.show.conversation(clue.conversation, () => this.showFilm(clue));
    });
    if (clue.conversation) game.show.prepareConversation(clue.conversation);
    popUp.show(clue.name, this.pictureOf(clue), 'Clue found', game);
  }

  private showFilm(clue: ClueRecord): void {
    // The conversation has brought the bars back.
    this.scene.visibleGUI(true);
    if (clue.cutscene) playClueFilm(this.scene.game, clue.cutscene, () => this.tellNews());
    else this.tellNews();
  }

  /** What the clue has brought. */
  private tellNews(): void {
    const { endedPlay, game } = this.scene;
    const notice = endedPlay?.notice;
    if (!notice) {
      this.handOver();
      return;
    }
    this.scene.visibleGUI(true);
    const { title, text, picture } = notice;
    showCard(game, { title, text, picture, celebrates: true }, () => this.handOver());
  }

  private handOver(): void {
    this.scene.game.onPlaySequence.dispatch(this.scene);
  }

  /** A clue was found while nobody knows the dog's hint yet. When it is the last thing on the list, the end of the scene has its turn instead. */
  showDogFound(): void {
    const { scene } = this;
    const { game } = scene;
    const { global } = game.config;
    global.dog_found_temp = true;
    if (scene.isAllFound) return;
    game.config.first_time_hog = true;
    pauseSearch(game);
    global.setting_open = false;
    void game.textures.prepare(pictures.dog);
    game.clock.after(300, () => {
      if (scene.isAllFound) return;
      const popUp = new PopUpDogFound();
      popUp.closePopup.addOnce(() => this.explainHint());
      popUp.show('You found the dog hint', game);
    });
  }

  private explainHint(): void {
    const { game } = this.scene;
    const { global } = game.config;
    global.firstTimePLay = true;
    global.setting_open = true;
    if (global.selected_scene_to_play !== 'chapter1_level1' || game.first_hog_completed) return;
    const dog = { x: game.game_width / 2, y: game.game_height - 50 };
    const options = { angle: 'up', designCoords: false } as const;
    game.screen?.getComponent('walkthrough')?.show(dog, global.walkthrough_event_click_on_dog, 'first_hint', options);
  }
}
