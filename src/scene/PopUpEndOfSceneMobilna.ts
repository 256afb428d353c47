/*
 * Runs the end of a scene as one chain of callbacks: title, counted score, progress circle,
 * rewards, a possible gift, leaderboard, offers, and at last the active buttons. Each step starts
 * the next one when it ends, so a step that drops its callback stops the whole screen. The result
 * of the play is read once at the start and shared by the steps, while the parts they make are
 * kept in fields for later ones.
 */
import type { EnergyBar } from '../economy/EnergyBar';
import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { assetSets } from '../loading/sets';
import { waitForAssets } from '../loading/waitForAssets';
import { butterflyCost } from '../record/butterflyCost';
import { addScenery } from '../ui/addScenery';
import { playForever } from '../ui/playForever';
import { offerStep } from '../ui/walkthrough/steps';
import { EndButtons } from './ending/EndButtons';
import { type EndedPlay, playedLevel } from './ending/enterPlay';
import { LeaderboardPanel } from './ending/LeaderboardPanel';
import { type InventedPlayer, inventLeaderboard } from './ending/leaderboard';
import { nextEnergyGift } from './ending/offers';
import { PopUpSurpriseGifts } from './ending/PopUpSurpriseGifts';
import { ProgressCircle } from './ending/ProgressCircle';
import { RewardPanel } from './ending/RewardPanel';
import { SceneExit } from './ending/SceneExit';
import { ScoreCount } from './ending/ScoreCount';
import { starsAt } from './ending/sceneProgress';
import type { WonGift } from './ending/surpriseGifts';
import type { InSequence } from './Sequencer';

/** Its large pictures after the counting, as they follow each other. */
const celebration = [
  'mapSB_bg',
  'pop_up_end_scene_mobilna_bg',
  'end_of_scene_circle',
  'pop_up_end_scene_mobilna_star_animate',
  'pop_up_end_scene_confetti',
  'pop_up_end_scene_lens',
];
/** The band of progress from which a play can win the last star. */
const earliestCompletion = 3;
/** The pictures of that star and its gifts. */
const completion = [
  'pop_up_end_scene_mobilna_star_animation',
  'new_chapter_bg',
  'fivestar_popup',
  'fivestar_animation',
  'pop_up_end_scene_fireworks',
  'surprise_gift_bg',
  'suprise_gift_particles',
  'diamonds_explosion',
];

/** Shows the player what she has reached and earned in a scene, and leads on. */
export class PopUpEndOfSceneMobilna implements InSequence {
  game!: Game;
  /**
   * Set in `showRewards`; the reward panel and the exit both work with this same bar.
   */
  energy_bar!: EnergyBar;

  private group!: Group;
  private backdrop!: Group;
  /**
   * Taken from the scene's component in `open`; every later step reads it.
   */
  private play!: EndedPlay;
  private circle!: ProgressCircle;
  /** She looks on from the side of a wide screen. */
  private orvia?: Picture;
  private buttons!: EndButtons;
  private exit!: SceneExit;

  startComponent(): void {
    // After the very first scene its pictures may still be on their way.
    waitForAssets(this.game, [...assetSets.commonSoon, ...assetSets.sceneEnd], () => this.open());
  }

  private open(): void {
    const { game } = this;
    const { clock, game_width: width, game_height: height } = game;
    // `HogSets.completed` fills `endedPlay` before the story is told and the sequence moves on, so
    // it has to be there by now.
    this.play = game.screen!.getComponent('hog_sets')!.endedPlay!;
    game.sounds.play('show_popup_audio');
    game.loopSoundManager.setMusicVolume('reduced');
    this.group = new Group({ parent: game.hud });
    // Created first, so it lies beneath whatever goes straight into the group. The progress panel
    // joins the backdrop later and still stays behind the circle and the rewards.
    this.backdrop = new Group({ parent: this.group });
    const veil = new Picture('transp', { width, height, alpha: 0, parent: this.backdrop });
    pressable(veil);
    clock.tween(veil, { alpha: 1 }, 300);
    // Not awaited: the announcement starts at once while the pictures are prepared. A play that
    // began in band 2 prepares only the celebration; one that began in band 3 or 4 also prepares
    // the last star and its gifts.
    void game.textures.prepare(game.current_star < earliestCompletion ? celebration : [...celebration, ...completion]);
    this.announce(() => new ScoreCount(game, this.group, this.play.score, () => this.showProgress()));
  }

  /**
   * Both strips start together, but only the end of the second one counts: it removes the title
   * with both of them and goes on. The `onEnd` called there is the one of `announce`, not the
   * optional parameter of `write`.
   */
  private announce(onEnd: () => void): void {
    const { game } = this;
    const title = new Group({ parent: this.group });
    const write = (strip: string, x: number, y: number, onEnd?: () => void) =>
      new Picture(strip, { ...centred(game, x, y), anchor: 0.5, parent: title }).play(strip, { rate: 20, onEnd });
    write('pop_up_end_scene_mobilna_completed1_animate', 337, 170);
    write('pop_up_end_scene_mobilna_completed2_animate', 698, 182, () => {
      title.destroy();
      onEnd();
    });
    game.sounds.play('pop_up_end_scene_mobilna_counter_completed_audio');
  }

  /** Orvia and her dog look on from both sides, where the screen is wide enough for them. */
  private addCompany(parent: Group): void {
    const { config, game_height: y, game_width } = this.game;
    if (game_width < 1300) return;
    // Half of the margin beside the 1024 wide middle. At a width of 1300 the margin is 138 and
    // `side` is 69, so Orvia stands at x 81 and the dog at x 1231.
    const side = (game_width - 1024) / 4;
    const stand = (strip: string, x: number, scale: number) => playForever(strip, 12, { x, y, anchor: { x: 0.5, y: 1 }, scale, parent });
    this.orvia = stand('character1_1', side + 12, 0.9);
    if (config.global.dog_found) stand('character10_0', game_width - side, 0.62);
  }

  /** On some cards she speaks herself. Meanwhile she doesn't stand behind them, too. */
  private showOrvia(isShown: boolean): void {
    // On a narrow screen she was never added, and the call does nothing. The dog is not faded with
    // her.
    if (this.orvia) this.game.clock.tween(this.orvia, { alpha: isShown ? 1 : 0 }, 300);
  }

  private showProgress(): void {
    const { backdrop, game, group, play } = this;
    const { clock, sounds } = game;
    const panel = new Group({ alpha: 0, parent: backdrop });
    addScenery(game, 'mapSB_bg', panel);
    this.addCompany(panel);
    new Picture('pop_up_end_scene_mobilna_bg', { ...centred(game, 512, 288), anchor: 0.5, parent: panel });
    const title = { ...centred(game, 863.5, 109), size: 30, outline: { color: '#1d5550', width: 5 }, anchor: 0.5, parent: panel };
    new Label('Leaderboard', title);
    clock.tween(panel, { alpha: 1 }, 200);
    sounds.play('show_popup_audio');
    this.circle = new ProgressCircle(game, group, play.progressBefore, playedLevel(game.config, play.scene).clues);
    this.circle.fill(play.progress, () => this.showRewards());
    if (play.progressBefore === 1 && play.starsWon > 0) this.circle.addStar();
  }

  private showRewards(): void {
    const { game, group, play } = this;
    // Makes `HogSets` hide its stage and stop the dragging, now that the panel covers the scene.
    game.hogExistSignal.dispatch(false);
    this.energy_bar = game.show.energyBar(centred(game, 506.5, 0).x, 34);
    const rewards = new RewardPanel(game, group, play.rewards, this.energy_bar);
    const { gift } = play;
    // Done before any reward is handed out. A gift of another kind, or none, holds back 0. The
    // returned function runs only when the gift card closes.
    const letGiftIn = this.energy_bar.holdBack(gift?.name === 'energy' ? gift.value : 0);
    // The challenge rewards come first; only then are the rewards of the play handed out. Without
    // a gift the last star is skipped and the buttons follow directly.
    game.show.challengeRewards(() => {
      rewards.handOut();
      if (gift) this.circle.openLastStar(() => this.showPopupGifts(gift, letGiftIn));
      else this.showButtons();
    });
  }

  private showPopupGifts(gift: WonGift, onEnd: () => void): void {
    const { game } = this;
    game.sounds.play('five_star_popup_sound');
    const gifts = new PopUpSurpriseGifts(gift);
    // The held back energy is let in before the buttons and the exit are made.
    gifts.closePopup.addOnce(() => {
      onEnd();
      this.showButtons();
    });
    gifts.show(game);
  }

  private showButtons(): void {
    const { game, group, play } = this;
    game.loopSoundManager.setMusicVolume('normal');
    this.exit = new SceneExit(game, play, this.energy_bar);
    this.buttons = new EndButtons(game, group, play, { onContinue: () => this.onContinue(), onValley: () => this.goToValley() });
    // Read from the outside in: energy offer, then news, then the open ways. Without any card the
    // buttons become active after 1500 + 700 = 2200 ms; an energy card would come up at 3200 ms.
    const offer = () => this.offerEnergy(() => this.showNews(() => this.openWays()));
    game.clock.after(1500, () => this.showLeaderboard(offer));
  }

  private offerEnergy(onEnd: () => void): void {
    const { game } = this;
    const gift = nextEnergyGift(game.config);
    if (gift) this.cover(() => game.show.freeEnergyRefill(gift, onEnd));
    else onEnd();
  }

  private showNews(onEnd: () => void): void {
    const { game, play } = this;
    // Turns a way into the handler for a card's answer. Yes takes that way and leaves the chain,
    // so `openWays` no longer runs; no continues the chain.
    const goOn = (way: () => void) => (wanted: boolean) => (wanted ? way() : onEnd());
    // At most one card is shown: the end of a chapter goes before the reminder of the fun house,
    // which also needs a player who has entered the map.
    if (play.endsChapter) {
      const toNextChapter = () => this.leave(() => this.exit.toNextChapter());
      this.cover(() => game.show.nextChapter(play.scene.chapter, goOn(toNextChapter)));
    } else if (play.remindsOfFunHouse && game.config.entered_map_once) {
      this.cover(() => game.show.funHouseReminder(goOn(() => this.goToValley())));
    } else onEnd();
  }

  /** With a card, when the player has seen what the play has brought. */
  private cover(showCard: () => void): void {
    this.game.clock.after(1000, () => {
      // She stays hidden between two cards in a row, as only `openWays` brings her back.
      this.showOrvia(false);
      showCard();
    });
  }

  private showLeaderboard(onEnd: () => void): void {
    const { game, group, play } = this;
    const { clock, config, sounds } = game;
    const { your_name: fullname, your_avatar: avatar_id } = config.global;
    // Entered with the best result recorded for the level, not with the score of this play.
    const you = { fullname, avatar_id, points: playedLevel(config, play.scene).your_best! };
    const { leaderboard } = game.cache.table<{ leaderboard: InventedPlayer[] }>('config-leaderboard');
    new LeaderboardPanel(game, group, inventLeaderboard(leaderboard, you), play.hasRisen);
    sounds.play('show_popup_audio');
    sounds.play('leaderboard_audio');
    clock.after(700, onEnd);
  }

  private openWays(): void {
    this.showOrvia(true);
    // Comes last, after every offer was declined or closed.
    this.buttons.activate();
    this.game.scoreManager.resetPoints();
    this.explainGift();
  }

  /** In her first scene already the player learns what waits behind the last star. */
  private explainGift(): void {
    const { circle, game, play } = this;
    // Explained only after a play that won a star and reached at least three, and only while the
    // circle has a gift to point at.
    if (play.starsWon <= 0 || starsAt(play.progress) < 3 || !circle.gift) return;
    offerStep(game, 'win_surprise_box', circle.gift, { angle: 'down', darkLayer: true, lit: circle.gift });
  }

  private onContinue(): void {
    const { game, buttons } = this;
    const { butterflies, entered_map_once, global } = game.config;
    // The valley is the only way on when all of this holds: the scene is `chapter1_level4`, it is
    // complete, the map was never entered, and the butterflies don't cover the chapter's cost.
    // With a cost of 20, having 19 leads to the valley and having 20 to the normal exit.
    const needsButterflies = global.selected_scene_to_play === 'chapter1_level4' && butterflies < butterflyCost(this.play.scene.chapter);
    if (!entered_map_once && needsButterflies && this.play.progress === 1) {
      const text = "Not enough butterflies.\nLet's decorate the valley and collect butterflies.";
      game.show.wayToValley(text, () => this.goToValley());
    } else this.leave(() => this.exit.onContinue(buttons.btn_continue));
  }

  private goToValley(): void {
    this.leave(() => this.exit.toValley());
  }

  /**
   * Each way out of this screen passes through here, so `failingSaves` gets its turn before the
   * exit runs.
   */
  private leave(go: () => void): void {
    this.game.show.failingSaves(go);
  }
}
