/*
 * Puts the player's house on the map and joins its three parts: the picture, the coins it gathers
 * and the marks for its upgrade. The marks report through callbacks, which redraw the house, move
 * the coins and announce taken butterflies through a signal. A tap on the house either opens the
 * upgrade or reminds her of what is waiting.
 */
import { Group } from '../../engine/Group';
import { Signal } from '../../engine/Signal';
import type { MapView } from '../../map/MapView';
import { getIsoBuildingVersion } from '../../record/specialBuildings';
import { siteOf } from '../../record/UpgradeSite';
import { showCard } from '../../ui/popUps/showCard';
import { stepDone } from '../../ui/walkthrough/steps';
import { CoinGift } from '../CoinGift';
import { openUpgrade } from '../openUpgrade';
import { teachButterflies } from '../teachButterflies';
import { UpgradeMarks } from '../UpgradeMarks';
import type { WaitingGift } from '../WaitingGift';
import { HomePicture } from './HomePicture';
import { homeGround, homePlace } from './homePlace';

/**
 * The coins stand here while butterflies occupy giftPlace, and return there once those are taken.
 */
const coinPlace = { x: 49, y: -102 };
const giftPlace = { x: -22, y: -160 };

/** The player's own house: it grows, gathers coins and gives butterflies. */
export class Home extends Group {
  /** The player has taken its butterflies. */
  readonly collected = new Signal();
  readonly picture: HomePicture;
  private readonly marks: UpgradeMarks;
  private readonly coins: CoinGift;

  constructor(private readonly map: MapView) {
    super(homePlace);
    map.stand(this, { ground: homeGround, kind: 'home' });
    const { game } = map;
    const { home_building } = game.config.global;
    this.picture = new HomePicture(home_building, this);
    map.onTap(this.picture.house, () => this.answer());
    const site = siteOf(game.config.global, 'home');
    // Looked up at each call, since the screen and its walkthrough step change while the Home
    // stands.
    const isWalk = () => game.screen?.getComponent('walkthrough')?.shownStep === 'first_home_upgrade';
    // Created before the marks, whose callbacks refresh and move the coins.
    this.coins = new CoinGift(map, home_building, { isOffered: () => !site.isRunning && !isWalk(), ...giftPlace, parent: this });
    this.marks = new UpgradeMarks(game, 'home', {
      picture: this.picture.house,
      bring: () => map.camera.bringIntoView(homePlace),
      panel: { x: 49, y: -147 },
      onPanel: (panel) => map.marks.add(panel, {}),
      gift: giftPlace,
      onChange: () => {
        this.picture.refresh();
        this.coins.refresh();
      },
      onGift: (gift, isNew) => this.show(gift, isNew),
      onTaken: () => {
        this.coins.position.copyFrom(giftPlace);
        this.collected.dispatch();
      },
      parent: this,
    });
  }

  /** The coin makes room for the butterflies. The first ones are explained. */
  private show(gift: WaitingGift, isNew: boolean): void {
    const { map } = this;
    const { game } = map;
    map.marks.add(gift);
    this.coins.position.copyFrom(coinPlace);
    // Level 1 is the first house she builds, so later levels bring butterflies without a lesson.
    // It is passed on as a function and can be asked again later.
    const isDue = () => game.config.global.home_building.level === 1;
    if (isNew && isDue()) teachButterflies(map, gift, isDue);
  }

  private answer(): void {
    const { game } = this.map;
    // Called before the condition, so the walkthrough step is reported even when coins or
    // butterflies wait. If this tap completes the step, the upgrade opens regardless of them.
    const isLed = stepDone(game, 'first_home_upgrade');
    if (isLed || (!this.coins.isShown && !this.marks.gift)) {
      openUpgrade(game, 'home');
      return;
    }
    const { global } = game.config;
    const [title, text] = [global.home_building.name, 'You need to collect the coins first.'];
    showCard(game, { title, text, picture: getIsoBuildingVersion(global, 'home'), speaker: { picture: 'character1_2' } });
  }
}
