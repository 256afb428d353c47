/*
 * Lays out the cards of a round of sixteen days and pays the reward of the current one. The
 * constructor has the rewards dealt, lets the cards pop in one after another and keeps the buttons
 * dead until the last card comes. `take` enters the goods and the end of the day into the record,
 * closes the layer and then shows the reward. Claiming it sends the news to the bar and calls
 * `onEnd`; a day without goods goes straight to `onEnd`.
 */
import type { Container, PointData } from 'pixi.js';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { flowerShop } from '../../record/dailyReward';
import { goodsList } from '../../record/goods';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { playForever } from '../../ui/playForever';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { goodsOf, type Reward } from '../Reward';
import { dealRewards, endDay, goodsOfToday, lastDay, nextButterflies } from './days';

/**
 * The first fifteen days fill three rows of five; the last day has a place of its own.
 */
const columns = 5;
/**
 * Milliseconds between two cards. Day 15 comes after 15 * 50 = 750, just before `allShown`; a
 * slower pace needs a later `allShown` too.
 */
const perCard = 50;
/** All cards are there, and the reward can be taken. */
const allShown = 800;
const written = { fill: Color.ORVIA_DARK_PURPLE, anchor: 0.5 };

/** Sixteen visits on sixteen days, each with its reward. It ends when today's is taken. */
export class Calendar extends PopUpLayer {
  /**
   * Read once, because `endDay` moves the count in the record on while the calendar is still
   * there.
   */
  private readonly day: number;
  private readonly centre: PointData;

  constructor(
    game: Game,
    private readonly onEnd: () => void,
  ) {
    super(game);
    const { clock, config, game_width: width, game_height: height, loopSoundManager, sounds } = game;
    this.day = config.daily_reward_count;
    this.centre = { x: width / 2, y: height / 2 };
    // This writes to the record: on day 1 it deals a new round and stores it. `goodsOfToday` reads
    // the stored list later, so the cards and the payment agree.
    const rewards = dealRewards(config);
    loopSoundManager.setMusicVolume('reduced');
    // Also covers a calendar that goes before the timer below has run.
    this.once('destroyed', () => loopSoundManager.setMusicVolume('normal'));
    sounds.play('show_popup_audio');
    new Picture('transp', { width, height, parent: this });
    for (const [at, reward] of rewards.entries()) this.addDay(at, reward);
    this.addLastDay();
    this.addTitle();
    // On the last day the button under the large card is the one to press, so this one is left
    // out.
    if (this.day < lastDay) this.addButton('daily_reward_btn_claim', this.at(-130, 275));
    clock.after(allShown, () => loopSoundManager.setMusicVolume('normal'));
  }

  private addDay(at: number, { type, amount }: { type: string; amount: number }): void {
    const { game, day } = this;
    const number = at + 1;
    // Day 8 has `at` 7, which is column 2 in row 1: x is -416 + 286 = -130 and y is -95 + 138 =
    // 43, from the middle of the screen.
    const place = this.at(-416 + 143 * (at % columns), -95 + 138 * Math.floor(at / columns));
    const isToday = number === day;
    const delay = perCard * number;
    // The glow is added before the card and so lies behind it.
    if (isToday) {
      this.popIn(new Picture('daily_reward_glow', { ...place, anchor: 0.5, parent: this }), delay);
    }
    const look = isToday ? 'today' : number < day ? 'claimed' : 'tomorrow';
    const card = new Picture(`daily_reward_card_${look}`, { ...place, anchor: 0.5, parent: this });
    new Label(`Day ${number}`, { ...written, y: -43, size: 22, parent: card });
    if (isToday) {
      playForever('orvias_particles', 10, { x: 5, y: -23, scale: 0.63, anchor: 0.5, parent: card });
      new Picture(`daily_reward_icon_${type}`, { y: -6, anchor: 0.5, parent: card });
      new Label(`+${amount}`, { y: 32, size: 36, anchor: 0.5, outline: { color: '#32144d', width: 4 }, parent: card });
    }
    this.popIn(card, delay);
    // The second and fourth card of a row sound, which makes days 2, 4, 7, 9, 12 and 14. A sound
    // for every card would come each 50 milliseconds.
    if (at % columns === 1 || at % columns === 3) game.clock.after(delay, () => game.sounds.play('popup_daily_challenge_card_popin'));
  }

  private addLastDay(): void {
    const { game } = this;
    const isToday = this.day === lastDay;
    const shop = flowerShop(game.config);
    const butterflies = nextButterflies(shop);
    const place = this.at(354, 102);
    if (isToday) this.popIn(new Picture('daily_reward_glow_day16', { ...place, anchor: 0.5, parent: this }), allShown);
    const card = new Picture('daily_reward_card_reward', { ...place, anchor: 0.5, parent: this });
    const line = { ...written, y: 102, size: 22, parent: card };
    new Label(`Day ${lastDay}`, { ...line, y: -107 });
    // `goodsOfToday` pays the three boxes by the same rule, so change both together. Without a
    // shop `butterflies` is undefined already; the second test is there for the type of `shop`
    // below.
    if (butterflies === undefined || !shop) {
      new Picture('daily_reward_boxes', { y: 7, anchor: 0.5, parent: card });
      new Label('x3 Surprise Boxes', line);
    } else {
      // Shows the shop as it will be, one level above the present one.
      new Picture(`daily_reward_extra_building${shop.index}_level${shop.level + 1}_thumbnail`, { y: 3, anchor: 0.5, parent: card });
      new Label('Reward', { ...line, x: -50 });
      new Picture('pop_up_special_icon_butterfly', { x: 30, y: 101, scale: 0.8, anchor: 0.5, parent: card });
      new Label(butterflies, { ...line, x: 70 });
    }
    this.popIn(card, allShown);
    const picture = butterflies === undefined ? 'daily_reward_btn_claim_special' : 'daily_reward_btn_build';
    this.addButton(picture, this.at(353, 275), isToday);
  }

  /** It takes presses once all the cards are there. */
  private addButton(picture: string, place: PointData, isToday = true): void {
    const { game } = this;
    const button = addButton(game, picture, { ...place, parent: this, onPress: () => this.take() });
    const press = pressable(button);
    press.enabled = false;
    // On the days before the last its button is shown as well, but it stays dead and paler.
    if (isToday) {
      game.clock.after(allShown, () => {
        press.enabled = true;
      });
    }
    this.popIn(button, allShown, isToday ? 1 : 0.7);
  }

  private addTitle(): void {
    new Picture('daily_reward_title', { ...this.at(29, -203), anchor: 0.5, parent: this });
    new Label('Daily Reward', { ...written, ...this.at(-135, -225), size: 42, parent: this });
    new Label('Visit every day for a new reward!', { ...written, ...this.at(-135, -189), size: 27, parent: this });
  }

  private at(x: number, y: number): PointData {
    return { x: this.centre.x + x, y: this.centre.y + y };
  }

  /**
   * Hides the node at once, so nothing shows during the delay, then fades it in while it shrinks
   * from 1.5 with a bounce. It ends at scale 1 whatever it had before, so a node that needs
   * another scale can't come in this way.
   */
  private popIn(node: Container, delay: number, alpha = 1): void {
    const { clock } = this.game;
    node.alpha = 0;
    node.scale.set(1.5);
    clock.tween(node, { alpha }, 400, { delay, ease: 'Exponential.Out' });
    clock.tween(node, { scale: { x: 1, y: 1 } }, 400, { delay, ease: 'Elastic.Out' });
  }

  private take(): void {
    const { centre, game, onEnd } = this;
    const { config, purse } = game;
    // Must come before `earn`, whose `change` moves the count to the next day.
    const goods = goodsOfToday(config);
    // A day brings one kind of goods at most, so the first entry is the whole reward. It is
    // undefined when the Flower Shop grows instead; the purse is still called then, because
    // `change` records the visit.
    const [earned] = goodsList(goods);
    // They are hers, and fly into the bar when she has claimed them.
    purse.earn(goods, { isSecret: true, change: () => endDay(config) });
    this.destroy();
    if (!earned) {
      onEnd();
      return;
    }
    const [name, value] = earned;
    const reward = { name, value };
    // Without an argument the news is today's reward; after the advert it is what the advert
    // resolved to.
    const onClaim = (got: Reward = reward) => {
      purse.changed.dispatch(goodsOf(got), centre);
      onEnd();
    };
    const watch = () => void game.show.advert(`Daily double reward: ${value} ${name}`, reward).then(onClaim);
    // Surprise boxes can't be doubled, so their reward comes without that choice.
    const onDouble = name === 'surprise_boxes' ? undefined : watch;
    // The extra arrow drops whatever the pop-up may pass, so that a plain claim uses the default
    // above.
    game.show.reward({ reward, comesBack: true }, { onClaim: () => onClaim(), onDouble });
  }
}
