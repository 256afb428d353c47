import { Group } from '../engine/Group';
import type { Component } from '../engine/State';
import type { Game } from '../Game';
import type { ClueRecord, SceneKey } from '../record';
import { challengesOf } from '../record/dailyChallenges';
import { none } from '../record/none';
import { GameTimer } from './bars/GameTimer';
import { GuiBottomSets } from './bars/GuiBottomSets';
import { HintDogAutorefill } from './bars/HintDogAutorefill';
import { type EndedPlay, enterPlay } from './ending/enterPlay';
import { firstSceneCounters } from './firstSceneCounters';
import { introduceDog } from './introduceDog';
import { openingTalk } from './openingTalk';
import { SceneStory } from './SceneStory';
import type { InSequence } from './Sequencer';
import { drawPlay } from './search/drawPlay';
import { SceneStage } from './search/SceneStage';
import { Search } from './search/Search';
import { selectedLevel } from './selectedLevel';

/** A bar beside the scene that makes room for what covers it. */
export interface SceneBar {
  hideGroup(hide?: boolean): void;
}

/** The last find has a moment of its own. */
const delayOfEnd = 200;
/** A finger that has tapped its way through a talk comes to rest in so many milliseconds. */
const settling = 800;

/** The hidden-object scene itself, from its opening conversation to the story of the clue that was found. */
export class HogSets implements Component, InSequence {
  game!: Game;
  /** The word bar; gone once everything is found. */
  bottomGui?: GuiBottomSets;
  dogHint!: HintDogAutorefill;
  levelTimer!: GameTimer;
  /** The clue that can be found in this play. */
  clue?: ClueRecord;
  completedScene = false;
  /** What the play has brought, once everything is found. */
  endedPlay?: EndedPlay;
  /** Chooses what is to be found. */
  random = Math.random;

  private stage!: SceneStage;
  private search!: Search;
  private story!: SceneStory;
  /** Is there for as long as she has something to find. */
  private hunt?: Group;

  get objects_counter(): number {
    return this.search.list.count;
  }

  get number_of_objects_for_taking(): number {
    return this.search.list.items.length;
  }

  preload(): void {
    const { game } = this;
    const { global } = game.config;
    const level = selectedLevel(global);
    const play = drawPlay(level, this.random);
    const { band, list, clue, pictures } = play;
    this.clue = clue;
    this.completedScene = false;
    global.temp_clue_index_in_array = clue ? level.clues.indexOf(clue) : -1;
    global.temp_clue_item_index = clue?.item_index ?? none;
    game.current_star = band;
    game.firebase_dog_mood = game.firebase_number_of_feeding = 0;
    game.canZoom = true;

    this.stage = new SceneStage(game, global.selected_scene_to_play as SceneKey, pictures);
    this.bottomGui = new GuiBottomSets(
      game,
      list.map((item) => this.stage.label(item)),
    );
    this.dogHint = new HintDogAutorefill(game);
    this.levelTimer = new GameTimer(game);
    this.search = new Search(game, play, this.stage, this.bottomGui, level.objects_w_listener_on_start);
    this.story = new SceneStory(game, clue, () => this.visibleGUI(true));
    game.hogExistSignal.addUntilGone((exists) => this.setExists(exists), this.stage.group);
    game.loopSoundManager.playLoopMusic('loop_scene');
  }

  startComponent(): void {
    const { game, search } = this;
    const { global } = game.config;
    Object.assign(global, { some_clue_found: false, has_conversation: false, dog_found_temp: false, setting_open: true });
    search.onClue.add(() => {
      if (!global.dog_found) introduceDog(game, search.list);
    });
    search.onLastNames.addOnce(() => this.story.prepare());
    search.onAllFound.add(() => {
      // Nothing may open now that the end of the scene would cover.
      this.dogHint.disable();
      global.setting_open = false;
    });
    search.onComplete.add(() => game.clock.after(delayOfEnd, () => this.completed()));
    const talk = openingTalk(global);
    if (!talk) {
      this.beginSearch();
      return;
    }
    global.has_conversation = talk.isStory;
    const counters = firstSceneCounters(game);
    if (talk.isStory && counters) counters.entered = true;
    game.show.conversation(talk.key, () => {
      talk.onEnd();
      // Who has tapped her way through the talk may tap once too often: that must not cost her a hint.
      game.input.lock(talk.key);
      game.clock.after(settling, () => {
        game.input.unlock(talk.key);
        this.beginSearch();
      });
    });
  }

  create(): void {
    const { game } = this;
    game.scoreManager.resetPoints();
    game.config.global.paidPlay = ''; // now it is used up
    game.saveGameManager.saveGame();
    game.syncApiManager.upload();
    this.search.prepare();
    const open = challengesOf(game.config.daily_challenges).filter(({ completed }) => !completed);
    const hunt = open.find(({ properties }) => properties.method === 'HiddenObjects');
    const { count = 0, needed = 0 } = hunt?.properties ?? {};
    game.task_hidden_objects = { active: hunt !== undefined, found: count, needed };
  }

  update(): void {
    this.levelTimer.update(this.game.clock.passed);
    this.search.update();
  }

  timerPause(): void {
    this.levelTimer.pause();
  }

  timerResume(): void {
    this.levelTimer.resume();
  }

  /** Hides or shows the top bar, the word bar and the dog's hint together. */
  visibleGUI(hide: boolean): void {
    for (const bar of [this.game.screen?.getComponent('gui_top'), this.bottomGui, this.dogHint]) bar?.hideGroup(hide);
  }

  /** Everything is found: the stage comes to rest, and the story has its turn. */
  completed(): void {
    if (this.completedScene) return;
    const { game } = this;
    this.completedScene = true;
    this.search.end();
    this.hunt?.destroy();
    this.levelTimer.pause();
    game.onLevelCompleted.dispatch(this);
    this.bottomGui?.clearObject();
    this.bottomGui = undefined;
    this.visibleGUI(true);
    game.screen?.getComponent('walkthrough')?.hide();
    game.config.global.walkthrough_event_click_on_dog.pass = true;
    this.endedPlay = enterPlay(game, this.clue);
    this.story.tell(this.endedPlay.notice, () => game.onPlaySequence.dispatch(this));
  }

  private beginSearch(): void {
    const { attention, world } = this.game;
    this.hunt = new Group({ parent: world });
    attention.hold(this.hunt);
    this.levelTimer.start();
    this.search.begin();
  }

  private setExists(exists: boolean): void {
    this.stage.group.visible = exists;
    this.search.view.stage_draggable = exists && !this.completedScene;
  }
}
