/*
 * Runs the player's stay with her horses: it builds the yard, the guide and, if it rains, the
 * rain, and a second later turns to the story, to new foods or to the wish she came with. Taps in
 * the yard and wishes about a horse both lead to openBox, which picks what to open by the horse's
 * state. The shop and the care screen are handed callbacks, through which the yard learns of a
 * horse that was bought, cared for, sent off or sold.
 */
import { openUpgrade } from '../buildings/openUpgrade';
import { GameState } from '../GameState';
import { Rain } from '../map/sky/Rain';
import { wind } from '../map/sky/Wind';
import { type HorseRecord, row } from '../record';
import { careNeeds, hasGift, horseName } from '../record/horses';
import { tell } from '../ui/popUps/tell';
import type { GoodsBar } from '../ui/topBar/GoodsBar';
import { stepDone } from '../ui/walkthrough/steps';
import type { Wish } from '../Wishes';
import { CareScreen } from './care/CareScreen';
import { Guide } from './Guide';
import { horseOfType } from './horses/places';
import { openHorseShop } from './openHorseShop';
import { AwayPopUp } from './popUps/AwayPopUp';
import { showNewFoods } from './popUps/showNewFoods';
import { goOnWithStory, meetHorse, praiseHorse, remindOfStory, storyPart } from './story';
import type { Visit } from './Visit';
import { Yard } from './yard/Yard';

/** What the player has come for opens when she has looked around. */
const arrival = 1000;

/** The horses' home: a yard, a shop, and a box for each horse. */
export class Ranch extends GameState implements Visit {
  /**
   * Made in create, not in the constructor, so neither the yard nor the guide may be used before
   * create has run.
   */
  yard!: Yard;
  private guide!: Guide;
  private rain?: Rain;

  get bar(): GoodsBar {
    return this.getComponent('gui_top') as GoodsBar;
  }

  override create(): void {
    const { game } = this;
    const { clock, herd, loopSoundManager, rainIntensity } = game;
    herd.greet();
    this.yard = new Yard(game, {
      onTap: (horse) => this.openBox(horse),
      onGift: (isFirst) => isFirst && praiseHorse(game),
    });
    this.rain = rainIntensity > 0 ? new Rain(game) : undefined;
    loopSoundManager.playLoopMusic('loop_splash');
    loopSoundManager.setMusicVolume('normal');
    this.guide = new Guide(this);
    // The wish is taken out of the game at once and kept for the delayed greeting, so that a later
    // visit doesn't find it again.
    const { wish } = game;
    game.wish = undefined;
    clock.after(arrival, () => game.attention.ask(() => this.greet(wish)));
  }

  /** The story comes first, then new foods: whom the player has come to feed may ask for one of them. Who comes with a wish needs no reminder. */
  private greet(wish?: Wish): void {
    const { game } = this;
    if (goOnWithStory(this) || (!wish && remindOfStory(this))) return;
    const fulfil = () => wish && this.fulfil(wish);
    if (game.config.global.first_horse) showNewFoods(game, fulfil);
    else fulfil();
  }

  override update(): void {
    const { passed } = this.game.clock;
    this.guide.update();
    // Rain is decided once, in create; without it the wind isn't moved on here either.
    if (!this.rain) return;
    wind.update(passed);
    this.rain.update(passed);
  }

  override fulfil(wish: Wish): void {
    const { game } = this;
    const { global } = game.config;
    if (wish.open === 'horseShop') this.openShop();
    else if (wish.open === 'upgrade') openUpgrade(game, wish.building);
    else if (wish.open === 'horse') this.openBox(row(global.horses, wish.slot));
    else if (wish.open === 'care') {
      const horse = horseOfType(global, wish.horse);
      if (horse) this.openBox(horse, wish.need);
      else tell(game, "Currently you don't have the required horse. You can buy it in the Horse Shop");
    }
  }

  private openShop(): void {
    const { game, yard } = this;
    stepDone(game, 'buy_horses');
    // The yard settles the new horse before the story lets the player meet it.
    openHorseShop(game, (horse) => {
      yard.settle(horse);
      if (storyPart(game) === 'meeting') meetHorse(this);
    });
  }

  /** The player comes to a horse. One that is away or has just come back can't be cared for now. */
  private openBox(horse: HorseRecord, need?: number): void {
    const { game, yard } = this;
    const { global } = game.config;
    if (horse.horse_type === '' || !global.open_horse_selection) return;
    stepDone(game, 'open_horse_selection');
    if (horse.on_event.onEvent) new AwayPopUp(game, horse);
    else if (hasGift(global, horse)) {
      const text = `${horseName(global, horse.horse_type)} is back with a gift for you. Take it first!`;
      tell(game, text);
    } else {
      // A wish counts needs from 1 and careNeeds is indexed from 0, so need 3 becomes
      // careNeeds[2].
      new CareScreen(game, horse, {
        need: need ? careNeeds[need - 1] : undefined,
        onClose: () => yard.refresh(horse),
        // Runs after the herd was asked to send or sell the horse, so onEvent tells here which of
        // the two it was.
        onGone: () => (horse.on_event.onEvent ? yard.sendOff(horse) : yard.refresh(horse)),
      });
    }
  }
}
