/*
 * Runs the search itself, from a tap on the scene to the next name on the word bar. A place is an
 * index into play.list and into the bar, while an item is the number found there; the list deals
 * in places, the stage in items. Taps reach checkBounds through the view and end as a find or as a
 * wrong tap. begin has to be called before anything counts, update frame by frame, and end once
 * the search is over.
 */
import type { PointData } from 'pixi.js';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import type { GuiBottomSets } from '../bars/GuiBottomSets';
import type { GuiTopHogMobilna } from '../bars/GuiTopHogMobilna';
import { firstSceneCounters } from '../firstSceneCounters';
import { DontRush } from './DontRush';
import type { Play } from './drawPlay';
import { FindList } from './FindList';
import { findTouched } from './findTouched';
import { Haste } from './Haste';
import { ItemHint } from './ItemHint';
import type { SceneStage } from './SceneStage';
import { SceneTutorial } from './SceneTutorial';
import { SceneView } from './SceneView';

/** What a tap answers with. */
const effects = [
  'item_found_animation',
  'wrong_place_icon',
  'hog_clue_found_animation',
  'hint_animation',
  'hint_autorefill_barking_normal',
];
const sounds = [
  'item_found_audio',
  'failed_click_sound',
  'hog_clue_found_animation_audio',
  'hint_autorefill_barking_normal_audio',
  'hint_animation_audio',
  'hint_normal_audio',
];

/** How high over the clue's name its picture ends. */
const aboveName = 35;
/** Finds in quick succession sound higher: by a fourth, then a fifth, which fit every tune. */
const chimes = [1, 4 / 3, 3 / 2];

/** The player looks for what is listed: finds, wrong taps and hints. */
export class Search {
  /**
   * Goes out as the clue is tapped, before its flight to the bar.
   */
  readonly onClue = new Signal();
  /** No more names follow: the end is near. */
  readonly onLastNames = new Signal();
  /**
   * Goes out with the last find. If that is the clue, onComplete follows only after its flight,
   * 450 + 800 ms later.
   */
  readonly onAllFound = new Signal();
  /** The last object has left the picture. */
  readonly onComplete = new Signal();
  readonly view: SceneView;
  readonly list: FindList;

  private readonly tutorial: SceneTutorial;
  private readonly itemHint: ItemHint;
  private readonly dontRush: DontRush;
  private readonly haste = new Haste();
  /** The last wrong tap went free. */
  private isForgiven = false;
  /**
   * Haste reckons from second 0, so it is given the time since this moment and not that of the
   * clock.
   */
  private readonly started: number;

  constructor(
    private readonly game: Game,
    private readonly play: Play,
    private readonly stage: SceneStage,
    private readonly words: GuiBottomSets,
    namesAtStart: number,
  ) {
    this.list = new FindList(play.list, namesAtStart);
    this.view = new SceneView(game, stage);
    this.tutorial = new SceneTutorial(game);
    this.itemHint = new ItemHint(game);
    this.dontRush = new DontRush(game);
    this.started = game.clock.time;
  }

  /** Has the answers to the first taps at hand. */
  prepare(): void {
    void this.game.textures.prepare(effects);
    this.game.sounds.prepare(sounds);
  }

  /** From now on taps count. */
  begin(): void {
    const { game, play, stage, tutorial, view, words } = this;
    game.fireNormalHint.addUntilGone(() => this.showNormalHint(), stage.group);
    view.onTap.add(this.checkBounds, this);
    view.onZoom.add(tutorial.zoomed, tutorial);
    // stage.thing throws for what has been removed, so dim may ask only about places whose thing
    // still lies in the picture.
    game.clock.every(150, () => words.dim((place) => view.isInView(stage.thing(play.list[place]))));
    game.clock.every(150, () => {
      if (game.speedrun_is_enabled && !game.popUps.isOpen) this.findNext();
    });
    // The very first list runs from 0 to 5 with the clue in front, so item 1 stands second.
    const isFirstPlay = game.config.global.selected_scene_to_play === 'chapter1_level1' && play.list[1] === 1;
    // While the tutorial points at the first thing the scene must not move away under its bubble.
    // The first find sets it free.
    view.stage_draggable = !tutorial.begin(stage.thing(play.list[0]), isFirstPlay);
  }

  update(): void {
    this.view.update();
    this.itemHint.update();
  }

  end(): void {
    this.view.onTap.dispose();
    this.view.stage_draggable = false;
    this.view.reset();
    this.dontRush.clearObject();
  }

  /** The dog shows the next thing on the list. */
  private showNormalHint(): void {
    const { game, itemHint, play, stage } = this;
    const { global } = game.config;
    game.challengeManager.count({ hint_used_counter: 1 });
    global.first_scene_hint = true;
    game.scoreManager.hint_used += 1;
    // With nothing open this is undefined and the hint still counts, but no trail is drawn. Item 0
    // exists, so a test for truth would not do.
    const item = play.list[this.list.open[0]];
    if (item !== undefined) {
      game.sounds.play('hint_animation_audio');
      // Has to come before the position is read, since the jump back to the whole scene moves
      // every thing on the screen.
      this.view.reset();
      const dog = { x: game.game_width / 2, y: game.game_height - 42 };
      itemHint.finished.addOnce(() => stage.pulsate(item));
      itemHint.startAnimation(dog, stage.thing(item).getGlobalPosition());
    }
    this.tutorial.hinted();
  }

  private checkBounds(finger: PointData): void {
    const { list, play, stage } = this;
    const place = findTouched(list.open, (place) => stage.thing(play.list[place]).getBounds(), finger);
    if (place === undefined) this.dontRushSensorClicked(finger);
    else this.itemClicked(place, finger);
  }

  private findNext(): void {
    const { list, play, stage } = this;
    const [place] = list.open;
    if (place !== undefined) this.itemClicked(place, stage.thing(play.list[place]).getGlobalPosition());
  }

  private dontRushSensorClicked(finger: PointData): void {
    const { game } = this;
    // A double tap counts once; who goes on hammering isn't excused.
    this.isForgiven = game.input.isRepeated && !this.isForgiven;
    if (this.isForgiven) return;
    // Only taps that count get here. If the third falls at 1400 ms, its second is 1, at most one
    // after 0, and the screen is blocked; at 2300 ms it would not be.
    if (this.haste.isHasty(game.clock.time - this.started)) this.dontRush.blockScreen();
    this.stage.calm();
    this.topBar?.showFailedClick(finger);
    game.scoreManager.failed_clicks += 1;
  }

  private itemClicked(place: number, finger: PointData): void {
    const { game, play, stage } = this;
    const { global } = game.config;
    const item = play.list[place];
    this.list.find(place);
    if (this.list.isAllFound) {
      // From here on a stray tap is neither a find nor a mistake, even while a last clue is still
      // flying.
      this.view.onTap.remove(this.checkBounds, this);
      this.onAllFound.dispatch();
    }
    // The combo has to be at least 1. A combo of 2 plays at 4/3, and from 3 upwards it stays at
    // 3/2.
    game.sounds.play('item_found_audio', { volume: 0.85, rate: chimes[Math.min(global.current_combo, chimes.length) - 1] });
    game.challengeManager.count({ items_found_counter: 1 });
    game.task_hidden_objects.found += 1;
    const time = game.screen?.getComponent('timer_display')?.text;
    firstSceneCounters(game)?.objects_found.push({ label: stage.label(item), time });
    game.config.first_time_hog = false;
    stage.calm();
    this.tutorial.found();
    this.view.stage_draggable = true;
    // Without a clue in this play the right side is undefined and matches no item. A clue shows no
    // price and doesn't dispatch onItemFound.
    if (item === play.clue?.item_index) {
      this.clueFound(finger);
      this.sendItemToBotomGui(place, item);
      return;
    }
    game.onItemFound.dispatch();
    this.topBar?.showAnimation(finger, 'item_found_animation');
    this.topBar?.showFloatingText(finger, global._item_found_price * global.current_combo);
    this.showNextItem(place);
  }

  private clueFound(finger: PointData): void {
    const { game } = this;
    const { global } = game.config;
    game.onClueFound.dispatch();
    this.topBar?.showAnimation(finger, 'hog_clue_found_animation');
    game.sounds.play('hog_clue_found_animation_audio');
    global.some_clue_found = true;
    game.challengeManager.count({ clue_found: true });
    this.onClue.dispatch();
  }

  private sendItemToBotomGui(place: number, item: number): void {
    const { x, y } = this.words.getItemLocation(place)!.getGlobalPosition();
    // The thing stays in the stage until it lands, since showNextItem removes it there. Only then
    // does the name change, and only then can the search be complete.
    this.stage.flyTo(item, { x, y: y - aboveName }, () => this.showNextItem(place));
  }

  /** A found thing goes, and its name makes room for the next one. */
  private showNextItem(place: number): void {
    this.stage.remove(this.play.list[place]);
    const next = this.list.next();
    if (next === undefined) {
      // No name is left to follow, so the place stays empty. This can happen for several places,
      // and onLastNames goes out each time.
      this.words.hideItem(place);
      this.onLastNames.dispatch();
    } else this.words.showNextItem(place, next);
    if (this.list.isComplete) this.onComplete.dispatch();
  }

  private get topBar(): GuiTopHogMobilna | null {
    return this.game.screen?.getComponent('gui_top') as GuiTopHogMobilna | null;
  }
}
