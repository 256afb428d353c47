/*
 * Tells whether the running offer can be shown, and builds the pop-up that sells it. The
 * constructor takes offer and style for granted, so `hasOffer` comes first. `settingsOf` turns
 * both into settings for the generic pop-up; the rewards, the countdown, the chests and the
 * sticker are added to the finished panel. The offer found at the start is kept, and the countdown
 * and the purchase keep to it. `buy` holds the buttons dead while a purchase runs.
 */
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { PackRewardRecord } from '../../record';
import { Countdown } from '../../ui/Countdown';
import { Color } from '../../ui/enums';
import { PopUpGeneric } from '../../ui/generic/PopUpGeneric';
import { timeParser } from '../../ui/timeTexts';
import type { SpecialPackageManager } from '../SpecialPackageManager';
import { buyOffer } from '../shop/buy';
import { packPrice, untilFreePack } from '../shop/payMoney';
import type { OfferStyleRecord } from '../specialPack';
import { AmountCard, BuildingCard } from './OfferCard';
import { Sticker } from './Sticker';

/**
 * Follows what the manager returns, without the case of no offer.
 */
type Offer = NonNullable<ReturnType<SpecialPackageManager['getSpecialPackage']>>;

/** From the edge of a narrow screen to the middle of the sticker. */
const stickerReach = 95;

const isBuilding = ({ type }: PackRewardRecord): boolean => type === 'premium_building';

/** Whether there is an offer that can be shown and taken. */
export function hasOffer({ cache, config, specialPackageManager }: Game): boolean {
  const offer = specialPackageManager.getSpecialPackage();
  // An offer that has been bought counts as none, even while its time still runs.
  if (!offer || !specialPackageManager.isActive() || specialPackageManager.isActivePackagePurchased()) return false;
  const building = offer.reward.find(isBuilding);
  if (!building) return true;
  // `BuildingCard` reads the building's row and draws its picture, so an offer whose building
  // lacks either can't be shown.
  return config.global.map_shop_group4[building.value] !== undefined && cache.has(`map_shop_group4_item${building.value}`);
}

/** Wide screens make the offer larger, by less than they are wider. */
const sizeFor = (width: number) => ({ wide: 1024 / (1024 + (width - 1024) / 2), high: 1024 / (1024 + (width - 1024) / 4) });

/** The pop-up as the offer's style wants it, as large as its rewards need. */
function settingsOf({ reward, sticker, title }: Offer, style: OfferStyleRecord, { wide, high }: ReturnType<typeof sizeFor>) {
  const hasBuilding = reward.some(isBuilding);
  const forBuilding = reward.length > 1 ? 530 : 400;
  // Goods alone widen the panel by 133 each: three of them give 300 + 399 = 699. A building has
  // 400 to itself, or 530 beside other goods.
  const width = hasBuilding ? forBuilding : 300 + 133 * reward.length;
  // Worked out ahead because the line for a building is measured from it: at `high` 1 it lies at
  // 450 / 2 - 70 = 155.
  const panel_height = (style.isTwoPiecePanel ? 420 : 450) / high;
  return {
    panel_width: (style.isTwoPiecePanel ? 500 : width) / wide,
    panel_height,
    headline_text: title,
    // So far the sticker reaches, which makes room for a character at the left.
    headlineIndent: sticker.primary_text ? (style.character_isRight ? 122 : 190) : 0,
    color: Number(style.color),
    secondary_color: Number(style.secondary_color),
    glitter_color: Number(style.glitter_color),
    buttons_color: Number(style.buttons_color),
    buttons_secondary_color: Number(style.buttons_secondary_color),
    cameo: style.cameo,
    character_key: style.character_key,
    character_isRight: style.character_isRight,
    isTwoPiecePanel: style.isTwoPiecePanel,
    hasVines: style.has_vines,
    hasVinesOnPanelTwo: style.has_vines_on_panel_two ?? false,
    buttonsWidth: 300,
    hasGlow: true,
    hasGlitterAnimation: true,
    hasFlowers: true,
    hasCancelButton: true,
    hasInsidePanel: !hasBuilding,
    strokePosition: hasBuilding ? panel_height / 2 - 70 : 0,
  };
}

/** The offer that runs: what it holds, how long still, and the way to get it. Ask `hasOffer` first. */
export class PopUpSpecialOffer extends PopUpGeneric {
  /**
   * Held from the opening on, so that the player buys the offer she sees even if the manager has
   * moved on.
   */
  private readonly offer: Offer;
  private readonly style: OfferStyleRecord;
  private readonly wide: number;
  private readonly high: number;

  constructor(game: Game) {
    const { game_width, specialPackageManager } = game;
    // Building the pop-up already reports the offer as seen, so it should not be built without
    // being shown.
    specialPackageManager.onActivePackageSeen();
    const offer = specialPackageManager.getSpecialPackage()!;
    const style = specialPackageManager.getStyle()!;
    // At a width of 1024 both divisors are 1. At 1424 `wide` is 1024 / 1224, about 0.84, and
    // `high` is 1024 / 1124, about 0.91.
    const size = sizeFor(game_width);
    // `this` can't be used before `super`, so offer, style and size wait in locals and become
    // fields afterwards.
    super(game, { ...settingsOf(offer, style, size), button_1_text: untilFreePack(game.config) ? packPrice(game.config) : 'Buy for free' });
    this.offer = offer;
    this.style = style;
    this.wide = size.wide;
    this.high = size.high;
    this.onConfirm.add(() => this.buy());
    // A panel in two pieces gets neither cards nor a countdown here.
    if (!style.isTwoPiecePanel) {
      if (offer.reward.some(isBuilding)) this.addBuilding(offer.reward);
      else this.addCards(offer.reward);
      this.addCountdown();
    }
    if (style.cameo && style.cameoShouldShine) for (const x of [-130, 130]) this.createShine(x, -60);
    if (style.shouldCreateAdditionalDecor) this.addChests();
    this.addSticker();
    // Adding a child again moves it to the top, so the character stands in front of the panel and
    // its sticker.
    if (this.character) this.addChild(this.character);
  }

  private addCards(rewards: readonly PackRewardRecord[]): void {
    const { game, panel: parent, wide, high } = this;
    const step = 220 / wide;
    for (const [at, reward] of rewards.entries()) {
      // Centres the row. With `wide` 1 two cards stand at -110 and 110, three at -220, 0 and 220.
      new AmountCard(game, reward, { x: step * (at - (rewards.length - 1) / 2), wide, high, parent });
    }
  }

  private addBuilding(rewards: readonly PackRewardRecord[]): void {
    const { game, panel: parent, wide, high } = this;
    const others = rewards.filter((reward) => !isBuilding(reward));
    // 179 * 0.65 is half the width of the building's card at its scale, and 45 is the gap to the
    // panel's edge. On a panel of 530 with `wide` 1 that gives -265 + 161.35 = -103.65. Alone, the
    // building stands in the middle.
    const x = others.length ? -this.panel.panel_width / 2 + (179 * 0.65 + 45) / wide : 0;
    new BuildingCard(game, rewards.find(isBuilding)!, this.style, { x, wide, high, parent });
    // Between the headline and the button.
    const room = 280 / Math.max(1, others.length);
    for (const [at, { type, value, sticker }] of others.entries()) {
      // Two other goods have a room of 140 each, so their columns stand at -70 + 14 = -56 and 70 +
      // 14 = 84.
      const column = new Group({ x: 130 / wide, y: room * (at - (others.length - 1) / 2) + 14, parent });
      const picture = new Picture(`specialOffer_big_${type}`, { y: -20, anchor: 0.5, parent: column });
      // Leaves 50 of the room for the text and never goes above 0.6. It must come before `low`,
      // which takes the scaled height to put the text under the picture.
      picture.scale.set(Math.min(0.6, (room - 50) / picture.height));
      const text = `${value} ${type === 'energized' ? 'free plays' : type}`;
      const low = { y: picture.height / 2 + 2, size: 30, fill: Color.ORVIA_PURPLE, anchor: 0.5, parent: column };
      new Label(text, low).fitInto(200);
      if (sticker) new Sticker(sticker, { x: picture.width / 2 + 22, y: -24, scale: 0.4, parent: column });
    }
  }

  /** An offer that has run out can still be taken while it is on the screen. */
  private addCountdown(): void {
    const { game, panel: parent, offer } = this;
    const y = -parent.panel_height / 2 - 15;
    const banner = new Picture('timer_banner', { y, anchor: 0.5, scale: { x: 0.91, y: 1.3 }, parent });
    new Picture('specialOffer_clock', { x: -banner.width / 2, y, anchor: 0.5, parent });
    // At 0 and below the words take the place of the time.
    const text = (seconds: number) => (seconds > 0 ? timeParser(seconds, 'letter_medium') : "time's up");
    new Countdown(game, { left: () => offer.offer_time, text, y, size: 26, fill: Color.ORVIA_BLACK, anchor: 0.5, parent });
  }

  /** They rise behind the panel, on both sides of it. */
  private addChests(): void {
    const { panel } = this;
    const { clock, game_height } = this.game;
    for (const [at, picture] of ['treasure_diamonds', 'treasure_coins'].entries()) {
      // The first chest goes to the left and is mirrored by its negative scale, the second to the
      // right.
      const side = at ? 1 : -1;
      const place = {
        x: panel.x + side * Math.max(325, panel.panel_width / 2 + 60),
        y: 1.5 * game_height,
        scale: { x: 1.4 * side, y: 1.4 },
      };
      const chest = new Picture(picture, { ...place, anchor: { x: 0.5, y: 1 } });
      // Takes the index of the panel, which moves up by one, so the chest comes to lie directly
      // behind it.
      this.addChildAt(chest, this.getChildIndex(panel));
      // From half a screen below the edge up to 60 below it, so the foot of the chest stays out of
      // sight. The right one starts a tenth of a second earlier.
      clock.tween(chest, { y: game_height + 60 }, 1500, { ease: 'Exponential.Out', delay: at ? 200 : 300 });
      // The height includes the scale of 1.4, but places inside the chest do not. Dividing by 2.8
      // gives half of its unscaled height, so the shine sits 30 below the middle.
      this.createShine(30, 30 - chest.height / 2.8, chest);
    }
  }

  private addSticker(): void {
    const { offer, panel: parent, style, wide } = this;
    const { panel_width, panel_height } = parent;
    const x = style.character_isRight ? -panel_width / 2 : (100 - panel_width / 2) / wide;
    // The limit is counted from the left edge of the pop-up. For a panel 699 wide at x 300, -249.5
    // would put the sticker at 50.5; the limit of 95 - 300 = -205 wins and puts it at 95.
    new Sticker(offer.sticker, { x: Math.max(x, stickerReach - parent.x), y: 40 - panel_height / 2, scale: 0.85, parent });
  }

  private async buy(): Promise<void> {
    const enable = (isOn: boolean) => {
      for (const button of this.buttons) pressable(button).enabled = isOn;
    };
    // Comes before the wait, so that a second press can't start another purchase while the first
    // is undecided.
    enable(false);
    const isTaken = await buyOffer(this.game, this.offer.store_item_id, () => this.onCancel());
    // After a purchase that came to nothing the player may try again. The pop-up can have gone
    // during the wait, and its buttons with it, so that is asked first.
    if (!isTaken && !this.destroyed) enable(true);
  }
}
