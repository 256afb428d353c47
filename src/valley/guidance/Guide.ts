import type { Container, PointData } from 'pixi.js';
import { ranchPlace } from '../../buildings/landmarks/RanchPicture';
import type { SpecialBuildings } from '../../buildings/SpecialBuildings';
import type { Game } from '../../Game';
import { showHint } from '../../hints/hintCards';
import { type ArrowGoal, type Hint, valleyHint } from '../../hints/hints';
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
/** So long after the last press a player looks for something to do. */
const patience = 2000;

const buttons: { readonly [Goal in ArrowGoal]?: { picture: string; side: ArrowSide } } = {
  scenes: { picture: 'gui_top_mapmobilna_level_select', side: 'right' },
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
  /** What chance has chosen stays the same: one lead at a time. */
  private readonly chance = Math.random();
  private isTelling = false;
  private peaceUntil = 0;
  /** She looks around, or does something on her land: the map stays where she wants it, until she has gathered something. */
  private holdsMap = false;
  private hadEnergy = false;

  constructor(
    private readonly game: Game,
    private readonly map: MapView,
    private readonly bar: GoodsBar,
    private readonly landmarks: SpecialBuildings,
  ) {
    this.prompter = new Prompter(game, patience, () => this.hint());
    const { begun, ended } = game.works;
    const holdMap = () => {
      this.holdsMap = true;
    };
    for (const signal of [begun, map.tapped, map.camera.pushed, game.input.onPinch, game.input.onWheel])
      signal.addUntilGone(holdMap, map.root);
    // What she has built or chosen is to be looked at, and not covered by a card about something else.
    for (const signal of [begun, ended, map.tapped]) signal.addUntilGone(() => this.leaveInPeace(), map.root);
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
    this.holdsMap = false;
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
    if (firstWalk(game.config) === 'shop') {
      walkToShop(game, this.bar, false);
      return;
    }
    if (!game.config.global.first_butterflies) return;
    const hint = valleyHint(
      game.config,
      () => this.chance,
      (hint) => this.isWelcome(hint),
    );
    // A card tells her something new, and comes once.
    if ('card' in hint) {
      showHint(game, hint);
      this.leaveInPeace();
      return;
    }
    const gifts = waitingPlaces(game.config, (place) => this.mayShow(place));
    const place = nearest(gifts, map.camera.centre) ?? this.placeOf(hint);
    if (place) void this.showPlace(place);
    else if ('arrow' in hint) this.point(hint.arrow);
  }

  private isWelcome(hint: Hint): boolean {
    if ('card' in hint) return this.game.clock.time >= this.peaceUntil;
    const place = this.placeOf(hint);
    return !place || this.mayShow(place);
  }

  /** Where on the land it is. */
  private placeOf(hint: Hint): PointData | undefined {
    if ('upgrade' in hint) return this.landmarks.placeOf(hint.upgrade);
    return 'arrow' in hint && hint.arrow === 'ranch' ? ranchPlace : undefined;
  }

  /** What she sees, and as long as the map isn't in her hand all else, too. */
  private mayShow(place: PointData): boolean {
    const { x, y } = this.markOf(place) ?? this.map.camera.toScreen(place);
    return !this.holdsMap || this.map.camera.free.contains(x, y);
  }

  /** Where the mark over a place is on the screen. */
  private markOf(place: PointData): PointData | undefined {
    return this.map.marks.over(place)?.toGlobal({ x: 0, y: 0 });
  }

  /** Where its mark belongs: at the screen's edge that has moved away from there, and would seem to be about a button beside it. */
  private spotOf(place: PointData): PointData {
    const { marks, root } = this.map;
    const mark = marks.over(place);
    return mark?.parent ? root.toLocal(mark.position, mark.parent) : place;
  }

  private point(goal: ArrowGoal): void {
    const button = buttons[goal];
    const target: Container | undefined = button ? this.bar.button(button.picture) : this.bar.counters.plusOf(goal as 'energy' | 'coins');
    if (target) this.prompter.pointAt(target.getGlobalPosition(), button?.side ?? 'down');
  }

  /** It may lie far from where she comes in. What she sees needs only the arrow. */
  private async showPlace(place: PointData): Promise<void> {
    const { prompter, map } = this;
    if (!this.holdsMap) await map.camera.bringIntoView(this.spotOf(place));
    if (!prompter.isWaiting || map.root.destroyed) return;
    const mark = this.markOf(place);
    // At the left edge of the land the arrow would lie among the buttons.
    if (mark) prompter.pointAt(mark, mark.x < this.game.game_width / 3 ? 'right' : 'left');
    else prompter.pointAt(map.camera.toScreen(place), 'down');
  }
}
