/*
 * Draws the pop-up with the tasks of the day and the bar of the week. The constructor builds the
 * panel, adds a card for each challenge and then draws the parts that depend on how many are
 * completed. A skip goes through the challenge manager, changes the cards where they are and has
 * those parts drawn again, while going to a challenge closes the board. Once all are completed a
 * countdown stands beside the cards, and at its end the board closes and the challenges are asked
 * for anew.
 */
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { ChallengeRecord } from '../record';
import { type ChallengeKey, challengeKeys, challengesOf } from '../record/dailyChallenges';
import { addButton } from '../ui/addButton';
import { Countdown } from '../ui/Countdown';
import { Color } from '../ui/enums';
import { playForever } from '../ui/playForever';
import { ask } from '../ui/popUps/ask';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { tell } from '../ui/popUps/tell';
import { SegmentBar } from '../ui/SegmentBar';
import { addRewards, sortedRewards } from './addRewards';
import { ChallengeCard } from './ChallengeCard';
import { priceOfSkip } from './Challenges';
import { goToChallenge } from './goToChallenge';

/** From the middle of the board. */
const cardPlaces = { x: -93, y: -44, step: 118 };
/** One card comes after the other. */
const popIn = (at: number): number => 100 + 150 * at;
const side = { x: 360, y: -5 };
const week = { x: -380, y: -161, width: 115, right: 236 };

/** The tasks of the day, what they bring, and how far the week is. */
export class ChallengeBoard extends PopUpLayer {
  private readonly panel: Picture;
  private readonly weekBar: SegmentBar;
  /**
   * Kept by key, so that a skip can complete its own card and end the offer on the others.
   */
  private readonly cards = new Map<ChallengeKey, ChallengeCard>();
  private sideCard?: Group;

  constructor(game: Game) {
    super(game);
    const { game_width, game_height, loopSoundManager, sounds } = game;
    loopSoundManager.setMusicVolume('reduced');
    // The board may be closed before the last card has come, so the volume is also restored here.
    this.once('destroyed', () => loopSoundManager.setMusicVolume('normal'));
    sounds.play('show_popup_audio');
    const { set } = game.challengeManager;
    new Picture('transp', { width: game_width, height: game_height, parent: this });
    this.panel = new Picture('popup_daily_challenge_popup', { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: this });
    addButton(game, 'btn_cancel2', { x: 470, y: -268, parent: this.panel, onPress: () => this.destroy() });

    new Label('Daily Challenge', { x: -424, y: -228, size: 30, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent: this.panel });
    const { right, ...bar } = week;
    this.weekBar = new SegmentBar(game, { ...bar, hasDays: true, parent: this.panel });
    const prize = addRewards(set.weekly_reward, { x: 0, y: -228 }, this.panel);
    // The prize's width depends on the reward, so it is laid out at 0 and then moved until its
    // right edge meets `right`: a `maxX` of 120 puts it at 236 - 120 = 116. The animation is added
    // only afterwards, since it would count in the bounds.
    prize.x = right - prize.getLocalBounds().maxX;
    playForever('orvias_lens_vadenje', 10, { anchor: 0.5, scale: 0.4, parent: prize });
    // On day 3 the arrow's middle stands at -380 + 3 * 115 = -35.
    const arrow = { x: week.x + set.current_day * week.width, y: week.y + 28, anchor: 0.5, parent: this.panel };
    new Picture('popup_daily_challenge_arrow', arrow);
    for (const [at, key] of challengeKeys.entries()) this.addCard(key, at);
    // The music stays low only until the last card comes; with three cards that is at 100 + 150 *
    // 2 = 400.
    game.clock.after(popIn(challengeKeys.length - 1), () => loopSoundManager.setMusicVolume('normal'));
    this.showProgress();
  }

  /**
   * Counted anew at each read, so after a skip `showProgress` finds the new number by itself.
   */
  private get done(): number {
    return challengesOf(this.game.challengeManager.set).filter(({ completed }) => completed).length;
  }

  private addCard(key: ChallengeKey, at: number): void {
    const { game } = this;
    const { set } = game.challengeManager;
    const card = new ChallengeCard(game, set[key], {
      onGo: () => this.goTo(set[key]),
      onSkip: set.skip_available ? () => this.askToSkip(key) : undefined,
    });
    this.panel.addChild(card);
    card.position.set(cardPlaces.x, cardPlaces.y + at * cardPlaces.step);
    card.popIn(popIn(at));
    this.cards.set(key, card);
  }

  /** The bar of the week, and beside the tasks what waits for the third, or when the next ones come. */
  private showProgress(): void {
    const { game, done } = this;
    const { set } = game.challengeManager;
    // Days count from 1. The days before today fill whole parts and today adds its share: day 3
    // with one of three tasks done gives 2 + 1/3.
    this.weekBar.fillTo(set.current_day - 1 + done / challengeKeys.length, { current: set.current_day });
    // The group holds one of two quite different layouts, so it is thrown away and built again.
    this.sideCard?.destroy();
    const parent = new Group({ ...side, parent: this.panel });
    this.sideCard = parent;
    const write = (text: string, y: number, size: number) =>
      new Label(text, { y, size, fill: Color.ORVIA_BROWN, wrap: 160, anchor: 0.5, parent });
    if (done === challengeKeys.length) {
      new Picture('popup_daily_challenge_icon_timer', { y: -60, anchor: 0.5, parent });
      write('Next challenge in', 40, 24);
      // The time is read from the set at each call, and a value below 0 counts as 0.
      const left = () => Math.max(0, set.current_time);
      const onEnd = () => {
        this.destroy();
        game.show.challenges();
      };
      new Countdown(game, { left, onEnd, y: 84, size: 32, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });
      return;
    }
    write(`Day ${set.current_day}`, -200, 36);
    write('Complete 3 daily tasks', -140, 22);
    playForever('orvias_lens_vadenje', 10, { y: -30, anchor: 0.5, parent });
    new Picture('popup_daily_challenge_icon_daily_reward', { y: -30, anchor: 0.5, parent });
    write('Daily Reward', 66, 24);
    // A line for each kind of reward, 42 apart: the second stands at 108 + 42 = 150.
    for (const [at, [name, amount]] of sortedRewards(set.daily_reward).entries())
      addRewards({ [name]: amount }, { x: -28, y: 108 + 42 * at }, parent);
  }

  private askToSkip(key: ChallengeKey): void {
    const { game } = this;
    // Asked first, so that she isn't offered what she can't pay. Whether the skip succeeds is
    // decided only by the manager, after she has agreed.
    if (!game.purse.has({ diamonds: priceOfSkip })) {
      tell(game, `You need ${priceOfSkip} rubies to skip this challenge!`);
      return;
    }
    ask(game, `Are you sure you want to skip this challenge for ${priceOfSkip} rubies?`, () => {
      if (!game.challengeManager.skip(key)) return;
      this.cards.get(key)?.complete();
      // One skip ends the offer on all cards. The skipped one has already destroyed its button,
      // which `endSkipping` allows for.
      for (const card of this.cards.values()) card.endSkipping();
      this.showProgress();
      // Comes last, so that the board already shows the new state when the wins are presented.
      game.challengeManager.showWins();
    });
  }

  private goTo(challenge: ChallengeRecord): void {
    this.destroy();
    goToChallenge(this.game, challenge);
  }
}
