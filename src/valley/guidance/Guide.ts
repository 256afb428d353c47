import type { Container, PointData } from 'pixi.js';
import { ranchPlace } from '../../buildings/landmarks/RanchPicture';
import type { SpecialBuildings } from '../../buildings/SpecialBuildings';
import type { Game } from '../../Game';
import { showHint } from '../../hints/hintCards';
import { type ArrowGoal, valleyHint } from '../../hints/hints';
import { Prompter, peace } from '../../hints/Prompter';
import type { MapView } from '../../map/MapView';
import { canPlay } from '../../record/canPlay';
import type { ArrowSide } from '../../ui/addArrow';
import type { GoodsBar } from '../../ui/topBar/GoodsBar';
import { firstWalk } from './firstWalk';
import { type Occasion, tellNews } from './notices';
import { nearest, waitingPlaces } from './waitingPlace';
import { walkToHome, walkToShop } from './walks';

/** Her arrival settles first, then she is told what is new. */
const arrival = 1000;
const afterButterflies = 400;
/** Where work has begun she may look on for so long, before she is led elsewhere. */
const lookingOn = 10_000;
/** So long after the last press a player looks for something to do. */
const patience = 2000;

const toScenes = { picture: 'gui_top_mapmobilna_level_select', side: 'right' } as const;
const buttons: { readonly [Goal in ArrowGoal]?: { picture: string; side: ArrowSide } } = {
  scenes: toScenes,
  // Once she has seen where the ranch is, the story goes on.
  ranch: toScenes,
  buildingShop: { picture: 'gui_top_mapmobilna_btn_buildings_shop', side: 'up' },
  surpriseBox: { picture: 'gui_top_mapmobilna_btn_surprise_box', side: 'up' },
  album: { picture: 'gui_top_mapmobilna_btn_collection', side: 'up' },
  challenges: { picture: 'gui_top_mapmobilna_btn_challenges', side: 'right' },
  mail: { picture: 'gui_top_mapmobilna_btn_messages', side: 'right' },
  dogShop: { picture: 'gui_top_mapmobilna_btn_avatar', side: 'right' },
};

/** Sees to it that a player in her valley always knows one good next step, one thing at a time. */
export class Guide {
  private readonly prompter: Prompter;
  private isTelling = false;
  private peaceUntil = 0;
  private staysUntil = 0;
  /** Led there once, she goes where she likes. */
  private shownGift?: PointData;
  private hasShownRanch = false;
  private hadEnergy = false;

  constructor(
    private readonly game: Game,
    private readonly map: MapView,
    private readonly bar: GoodsBar,
    private readonly landmarks: SpecialBuildings,
  ) {
    this.prompter = new Prompter(game, patience, () => this.hint());
    // What has just been finished is to be looked at, and not covered by a card about something else.
    game.works.ended.addUntilGone(() => this.leaveInPeace(), map.root);
    game.works.begun.addUntilGone(() => {
      this.staysUntil = game.clock.time + lookingOn;
    }, map.root);
  }

  /** The player has come without a wish of her own. */
  greet(): void {
    const { clock, config } = this.game;
    const walk = firstWalk(config);
    if (walk === 'shop') walkToShop(this.game, this.bar, true);
    else if (walk === 'home') walkToHome(this.game, this.landmarks.home);
    else if (config.global.first_butterflies) clock.after(arrival, () => this.tell('arrival'));
  }

  /** She has just taken butterflies: something may have become due by it. */
  lookAgain(isFunHouse = false): void {
    this.game.clock.after(afterButterflies, () => this.tell(isFunHouse ? 'butterflies of the fun house' : 'butterflies'));
  }

  update(): void {
    const hasEnergy = canPlay(this.game.config);
    // What she was to do without it is no good advice any more.
    const isRefreshed = hasEnergy && !this.hadEnergy;
    this.hadEnergy = hasEnergy;
    this.prompter.update(isRefreshed || this.isTelling);
  }

  private tell(occasion: Occasion): void {
    if (this.isTelling) return;
    this.isTelling = true;
    tellNews(this.game, this.bar, occasion, (hasTold) => {
      this.isTelling = false;
      if (hasTold) this.leaveInPeace();
      else if (this.game.rateUsPopUp) this.askForWords();
    });
  }

  private leaveInPeace(): void {
    this.peaceUntil = this.game.clock.time + peace;
  }

  /** After one of the great moments of the story. */
  private askForWords(): void {
    const { config, show } = this.game;
    this.game.rateUsPopUp = false;
    const { feedBackOpened, feedBackPopUpCanceled, feedBackShown } = config.global;
    if (feedBackOpened || feedBackShown || feedBackPopUpCanceled >= 2) return;
    show.feedback();
    this.leaveInPeace();
  }

  private hint(): void {
    const { game, map } = this;
    const { camera } = map;
    if (firstWalk(game.config) === 'shop') {
      walkToShop(game, this.bar, false);
      return;
    }
    if (!game.config.global.first_butterflies) return;
    const isLeftInPeace = game.clock.time < this.peaceUntil;
    const waiting = isLeftInPeace ? waitingPlaces(game.config) : [];
    const gifts = game.clock.time < this.staysUntil ? waiting.filter((place) => camera.sees(place)) : waiting;
    const gift = nearest(gifts, camera.centre);
    if (gift && !gifts.some((place) => place === this.shownGift)) {
      this.shownGift = gift;
      void this.showPlace(gift);
      return;
    }
    const hint = valleyHint(game.config, Math.random, !isLeftInPeace);
    if ('card' in hint) {
      showHint(game, hint);
      this.leaveInPeace();
    } else if ('upgrade' in hint) void this.showPlace(this.landmarks.placeOf(hint.upgrade));
    else if ('arrow' in hint) this.point(hint.arrow);
  }

  private point(goal: ArrowGoal): void {
    if (goal === 'ranch' && (!this.hasShownRanch || this.map.camera.sees(ranchPlace))) {
      this.hasShownRanch = true;
      void this.showPlace(ranchPlace);
      return;
    }
    const button = buttons[goal];
    const target: Container | undefined = button ? this.bar.button(button.picture) : this.bar.counters.plusOf(goal as 'energy' | 'coins');
    if (target) this.prompter.pointAt(target.getGlobalPosition(), button?.side ?? 'down');
  }

  /** It may lie far from where she comes in. What she sees needs only the arrow. */
  private async showPlace(place: PointData): Promise<void> {
    const { prompter, map } = this;
    const over = map.marks.over(place);
    // Where it belongs: at the screen's edge it has moved away from there, and would seem to be about a button beside it.
    await map.camera.bringIntoView(over?.parent ? map.root.toLocal(over.position, over.parent) : place);
    if (!prompter.isWaiting || map.root.destroyed) return;
    const mark = map.marks.over(place)?.toGlobal({ x: 0, y: 0 });
    // At the left edge of the land the arrow would lie among the buttons.
    if (mark) prompter.pointAt(mark, mark.x < this.game.game_width / 3 ? 'right' : 'left');
    else prompter.pointAt(map.camera.toScreen(place), 'down');
  }
}
