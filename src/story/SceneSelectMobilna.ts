/*
 * Runs the screen on which chapters are paged and their scenes are played or unlocked. `create`
 * builds the card row and the chapter column, whose callbacks lead back into this class, and then
 * picks the chapter to begin with. `showChapter` is the one way to change the chapter and keeps
 * the record, the cards and the column in step. Unlocking goes from `unlock` through the card's
 * animation to `endUnlocking`, with the input locked in between. What the player is told on
 * arrival waits for `attention` and is left out when a scene opens by itself.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { ScreenKey } from '../Game';
import { GameState, type Scope } from '../GameState';
import { go, takeWish } from '../loading/go';
import { now, overlook, row, rows } from '../record';
import { butterflyCost } from '../record/butterflyCost';
import { lacksEnergy } from '../record/canPlay';
import { none } from '../record/none';
import { hasStarsLeft } from '../record/scenesOf';
import { addButton } from '../ui/addButton';
import { addScenery } from '../ui/addScenery';
import { flyTo } from '../ui/flyTo';
import { playForever } from '../ui/playForever';
import { inviteToValley } from '../ui/popUps/inviteToValley';
import type { GoodsBar } from '../ui/topBar/GoodsBar';
import { offerStep } from '../ui/walkthrough/steps';
import { CardRow } from './CardRow';
import { ChapterColumn } from './ChapterColumn';
import { listedChapters } from './chapterCards';
import { enterCinema } from './cinema/enterCinema';
import { hasMemories } from './cinema/films';
import { showMemoryRoom } from './cinema/showMemoryRoom';
import { openScene } from './openScene';
import { findLastStars, findUnlocking, getLockType } from './sceneLocks';
import { showFinalChapter } from './showFinalChapter';
import { startScene } from './startScene';

const unlocking = 'unlocking a scene';

/** The player chooses a chapter and one of its scenes. A scene that has become ready opens by itself. */
export class SceneSelectMobilna extends GameState {
  private column!: ChapterColumn;
  private cards!: CardRow;
  /**
   * The last chapter that can be shown, counted from 1; `create` sets it before a chapter is
   * chosen.
   */
  private max_chapters = 1;
  /** False while a chapter slides in. */
  private buttons_enabled = false;

  /**
   * The bar has to have an energy bar and counters for energy and butterflies, for they are used
   * here without a check.
   */
  constructor(
    scope: Scope,
    private readonly gui_top: GoodsBar,
  ) {
    super(scope);
  }

  override preload(): void {
    const { game } = this;
    game.leave_game = false;
    addScenery(game, 'mapSB_bg', game.world);
  }

  override create(): void {
    const { game } = this;
    const { downloadedChapters, loopSoundManager, world } = game;
    const { global } = game.config;
    loopSoundManager.playLoopMusic('loop_splash');
    // The flag lets this happen on one visit only, so the interval keeps its first starting time.
    if (!global.freeArrow) {
      global.freeArrow = true;
      global.hookedInterval.start = now();
    }
    // Entry 0 of the chapters isn't a chapter, hence one less than the length.
    const { count, isCut } = listedChapters(global.chapters.length - 1, downloadedChapters);
    this.max_chapters = count;
    this.cards = new CardRow(game, world, {
      onPlay: (card) => startScene(game, card, this.gui_top.energy_bar!),
      onUnlock: ({ scene }) => this.unlock(scene.chapter, scene.level),
      onDecorate: () => this.askGotoMapShop(),
    });
    this.column = new ChapterColumn(game, count, world, {
      onStep: (direction) => this.step(direction),
      onNext: () => this.checkFinalChapter(),
    });
    this.addBackButton();
    if (!hasStarsLeft(global)) this.promiseStars();
    // The greeting comes only if the valley wasn't offered, so the two never follow each other in
    // one visit.
    if (!this.showFirstChapter(isCut)) game.attention.ask(() => this.offerValley() || this.greet());
  }

  /** A scene that is ready goes before all, then what another screen has asked for. True while a scene opens. */
  private showFirstChapter(isCut: boolean): boolean {
    const { config, revisitedChapter } = this.game;
    const { global } = config;
    const selected = Math.min(global.selected_chapter, this.max_chapters);
    const ready = findUnlocking(config, selected, this.max_chapters);
    // A wish from another screen comes first. Without one, the scene with the last stars is
    // chosen, except in a chapter the player has paged to herself: `step` has noted that one, and
    // she isn't moved within it again.
    const wanted = takeWish(this.game, 'scene') ?? (selected === revisitedChapter ? undefined : findLastStars(config, selected));
    // A chapter whose first scene is untouched begins at that scene. This stands before the
    // branches, so a ready or wanted scene still overrules it.
    if (row(row(global.chapters, selected).levels, 1).progress === 0) global.selected_level = 1;
    if (ready) {
      global.selected_level = ready.level;
      this.showChapter(ready.chapter);
      // Locked before the wait of 800 and not only in `unlock`; otherwise the player could page
      // away, and the card to be opened would be gone. `endUnlocking` lifts the lock.
      this.game.input.lock(unlocking);
      this.game.clock.after(800, () => this.unlock(ready.chapter, ready.level));
    } else if (wanted) {
      global.selected_level = wanted.level;
      this.showChapter(wanted.chapter);
    } else this.showChapter(isCut ? this.max_chapters : selected);
    return ready !== undefined;
  }

  /**
   * Paging is off until the cards report that they have arrived, so a quick second press in `step`
   * does nothing. The chapter is held to the last one listed, and that value is what the record
   * keeps.
   */
  private showChapter(wanted: number): void {
    const { global } = this.game.config;
    const chapter = Math.min(wanted, this.max_chapters);
    global.selected_chapter = chapter;
    this.buttons_enabled = false;
    this.cards.show(chapter, global.selected_level, () => {
      this.buttons_enabled = true;
    });
    this.column.show(chapter);
  }

  /** One chapter up or down, if that one is open. */
  private step(direction: -1 | 1): void {
    const { game } = this;
    const { global } = game.config;
    const chapter = global.selected_chapter + direction;
    // The range is tested before the row is read, as there is no row to ask beyond either end.
    if (!this.buttons_enabled || chapter < 1 || chapter > this.max_chapters) return;
    if (row(global.chapters, chapter).locked) return;
    global.selected_level = 1;
    // 0 stands for no chapter, since chapters count from 1.
    game.revisitedChapter = findLastStars(game.config, chapter) ? chapter : 0;
    this.showChapter(chapter);
  }

  /** All clues before a scene are found and its butterflies are there: they fly to its card, and it opens. */
  private unlock(chapter: number, level: number): void {
    // Takes the card from the row that is on the screen, so `chapter` must be the one shown. The
    // record changes in the callback of the payment; the animation only draws, and its end gives
    // the input back.
    const { game } = this;
    const price = butterflyCost(chapter);
    game.input.lock(unlocking);
    const card = this.cards.card(level);
    // One butterfly flies for each ten of the price, and eight at most: a price of 45 sends 4, a
    // price of 200 sends 8, and one below 10 sends none.
    this.flyButterflies(Math.min(8, Math.floor(price / 10)), card.button);
    game.purse.pay({ butterflies: price }, () => {
      openScene(game.config, chapter, level);
      game.challengeManager.count({ scene_unlocked: true });
      // Whichever of her devices she looks at does so by itself.
      overlook(game.config);
    });
    card.animateUnlocking(() => this.endUnlocking(level, price));
  }

  private flyButterflies(count: number, target: { x: number; y: number }): void {
    const { game } = this;
    const { x, y } = this.gui_top.counters.placeOf('butterflies')!;
    for (let at = 0; at < count; at += 1) {
      const butterfly = playForever('butterfly', 40, { x, y, anchor: 0.5, scale: 0.8, parent: game.hud });
      // They all sit on the counter at first and leave one after another, at 100, 150, 200 and so
      // on.
      game.clock.after(100 + 50 * at, () => flyTo(game, butterfly, target));
    }
  }

  /** Only now, when presses count again, can the player put away what she is told: her wins, and then one thing more. */
  private endUnlocking(level: number, price: number): void {
    const { challengeManager, config, input, shell } = this.game;
    const { global } = config;
    // Feedback is asked for here only on a desktop or with a connection.
    const canWrite = shell.device.kind === 'desktop' || shell.network.online;
    input.unlock(unlocking);
    challengeManager.showWins(() => {
      // The first case that fits is the only one: feedback from the third scene on, then new
      // memories, then the hint about butterflies. That hint comes when she has no more than the
      // price of this scene; with a price of 50, having exactly 50 still brings it.
      if (level >= 3 && !global.feedBackShown && canWrite) this.askForFeedback({ feedBackShown: true });
      else if (this.hasNewMemories) this.announceMemories();
      else if (config.butterflies <= price)
        offerStep(this.game, 'first_low_butterfly_select', this.gui_top.counters.counterOf('butterflies')!, { angle: 'down' });
    });
  }

  /** What is noted of it counts only when she has seen it. */
  private askForFeedback(noted: { feedBackShown?: true } = {}): void {
    const { attention, clock, config, show } = this.game;
    const ask = () => {
      Object.assign(config.global, noted);
      show.feedback();
    };
    // The flag is noted inside `ask`, so it stays unset if the player leaves before her attention
    // is free.
    clock.after(1000, () => attention.ask(ask));
  }

  /** At most one thing is told at the beginning of a visit. */
  private greet(): void {
    // The cases stand in order of rank, and the first that fits ends the greeting. The energy hint
    // sets its flag at once, so on a later visit the next case gets its turn.
    const { config, finalChapterSeen } = this.game;
    const { global, popUpRateUsShown } = config;
    if (lacksEnergy(config) && !global.first_time_low_energy && global.walkForButterfliesPass) {
      global.first_time_low_energy = true;
      offerStep(this.game, 'first_low_energy_select', this.gui_top.counters.counterOf('energy')!, { angle: 'down' });
    } else if (popUpRateUsShown.firstTimeFinishChapter && global.feedBackPopUpCanceled < 2) this.askForFeedback();
    else if (this.hasNewMemories) this.announceMemories();
    else if (!finalChapterSeen) this.checkFinalChapter();
  }

  private get hasNewMemories(): boolean {
    const { config } = this.game;
    return hasMemories(config) && !config.global.memoryRoomPopupShown;
  }

  private announceMemories(): void {
    const { game } = this;
    // Noted before the room is shown, so `hasNewMemories` is false from here on, whatever she
    // chooses.
    game.config.global.memoryRoomPopupShown = true;
    showMemoryRoom(game, () => enterCinema(game, 1));
  }

  /** Who knows all of the story that is out hears that it goes on. */
  private checkFinalChapter(): void {
    const { game, max_chapters } = this;
    const lastScene = rows(row(game.config.global.chapters, max_chapters).levels).at(-1);
    // Nothing is told while a chapter beyond the listed ones is known, or before the second clue
    // of the last listed scene is found. The column's next button comes here too, so the player
    // can hear it again after `finalChapterSeen` is set.
    if (max_chapters < game.lastKnownChapter || !lastScene?.clues[1]?.found) return;
    game.finalChapterSeen = true;
    showFinalChapter(game);
  }

  /** Who has won every star reads that the valley goes on. */
  private promiseStars(): void {
    const { game_width, hud } = this.game;
    const { x, y } = centred(this.game, 562, 589);
    const text = 'Each play wins a star until the next chapter is out, and each fifth star a gift!';
    const words = new Label(text, { x, y, size: 24, anchor: 0.5, outline: { color: '#3a2147', width: 5 }, parent: hud });
    // The words are fitted before the stars are placed, because the stars stand by their final
    // width: words 400 wide put them 220 to either side of the middle.
    words.fitInto(game_width - 400);
    const star = { y, scale: 0.6, anchor: 0.5, parent: hud };
    for (const side of [-1, 1]) new Picture('scene_select_mobilna_star_full', { ...star, x: x + side * (words.width / 2 + 20) });
  }

  private addBackButton(): void {
    const { game, scope } = this;
    const { previousState } = scope;
    // The button needs a screen to go back to and a player who has been in the valley before.
    if (!previousState || !game.config.entered_map_once) return;
    const place = { x: game.game_width - 56, y: 46, parent: game.hud };
    addButton(game, 'btn_cancel', { ...place, onTap: () => this.leave(previousState) });
  }

  /** Tells a player who has never seen the valley that the next scene lacks butterflies; true when it does. */
  private offerValley(): boolean {
    const { game } = this;
    const { entered_map_once, global } = game.config;
    const { selected_chapter, selected_chapter_animation, temp_new_unlocked_scene: level } = global;
    // A chapter whose opening is still to be animated goes before the selected one, as the new
    // scene may belong to it.
    const chapter = selected_chapter_animation || selected_chapter;
    if (entered_map_once || level === none || getLockType(game.config, chapter, level) !== 'butterflies_locked') return false;
    game.show.wayToValley("Not enough butterflies.\nLet's decorate the valley and collect butterflies.", () => this.leave('map_build'));
    return true;
  }

  private askGotoMapShop(): void {
    const { game } = this;
    // The shop is opened directly only for a player who knows the valley; on a first visit she
    // arrives without a wish.
    const decorate = () => go(game, 'map_build', game.config.entered_map_once ? { open: 'shop' } : undefined);
    inviteToValley(game, 'Do you want to decorate your valley and collect butterflies?', decorate, { canStay: true });
  }

  private leave(to: ScreenKey): void {
    this.getComponent('transition')?.fadeIn(to);
  }
}
