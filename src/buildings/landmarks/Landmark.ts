/*
 * Stands a landmark on the map, as a ruin or restored, and handles the ship or plane that visits
 * it. receive brings the visitor into view according to the state of the visit, and puts a mark
 * over goods that still wait. Unloading draws the goods, books them together with the end of the
 * visit, and then shows them. The visitor stays in view after that. A tap on the building chooses
 * between unloading, a message and the upgrade.
 */
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { MapView } from '../../map/MapView';
import { type GlobalRecord, row } from '../../record';
import { drawnGoods } from '../../record/drawnReward';
import { pick } from '../../record/random';
import { type LandmarkName, landmarkNumbers } from '../../record/UpgradeSite';
import { playForever } from '../../ui/playForever';
import { showCard } from '../../ui/popUps/showCard';
import { openUpgrade } from '../openUpgrade';
import { UpgradeMarks } from '../UpgradeMarks';
import { comeByPlane, comeByShip } from './arrivals';
import { endVisit, scheduleOf, visitOf } from './visits';

/**
 * What differs between the two landmarks. The card name is the stem for two pictures: lake_dock
 * gives lake_dock_notif_popup and lake_dock_popup_bg.
 */
const looks = {
  lakeDock: {
    gift: { x: -64, y: -120 },
    mark: 'lake_dock_mark',
    card: 'lake_dock',
    speaker: 'sailor_character',
    origins: ['Nemo Port', 'Hope Harbor', 'Redwood Port', 'Stone Landing', 'Oakwood Harbor', 'Trade Port'],
    coming: 'The ship will arrive shortly at the dock.',
    leaving: 'The ship will depart from the dock soon.',
  },
  airport: {
    gift: { x: 110, y: -120 },
    mark: 'airport_mark',
    card: 'airport',
    speaker: 'pilot_character',
    origins: ['Los Angeles', 'Chicago Midway', 'Minneapolis', 'Stinson Municipal', 'Pearson Field', 'College Park'],
    coming: 'The plane will arrive at the airport shortly.',
    leaving: 'The plane will depart from the airport soon.',
  },
} as const;

/** A ruin until it is restored. */
const landmarkPicture = (buildings: GlobalRecord['special_buildings'], name: LandmarkName): string =>
  `special_building_${landmarkNumbers[name]}${row(buildings, landmarkNumbers[name]).built ? '_completed' : ''}`;

/** Lake Dock or Airport: it is restored once, and then a ship or a plane brings goods from time to time. */
export class Landmark extends Group {
  readonly collected = new Signal();
  private readonly picture: Picture;
  private readonly marks: UpgradeMarks;
  private visitor?: Picture;
  /** Over the goods that wait here. */
  private mark?: Picture;

  constructor(
    private readonly map: MapView,
    private readonly landmark: LandmarkName,
  ) {
    // Taken from the parameter, since the instance can't be used before super has run, and super
    // needs the position.
    const { game } = map;
    const { special_buildings } = game.config.global;
    const { x, y } = row(special_buildings, landmarkNumbers[landmark]);
    super({ x, y });
    map.stand(this);
    // A function, so that onChange reads the record anew: once number 2 is built,
    // special_building_2 becomes special_building_2_completed.
    const picture = () => landmarkPicture(special_buildings, landmark);
    this.picture = new Picture(picture(), { anchor: 0.5, parent: this });
    map.onTap(this.picture, () => this.answer());
    this.marks = new UpgradeMarks(game, landmark, {
      picture: this.picture,
      bring: () => map.camera.bringIntoView(this),
      panel: { x: 0, y: -100 },
      onPanel: (panel) => map.marks.add(panel, {}),
      gift: looks[landmark].gift,
      onChange: () => this.picture.show(picture()),
      onGift: (gift) => map.marks.add(gift),
      onTaken: () => this.collected.dispatch(),
      parent: this,
    });
  }

  get isExpecting(): boolean {
    // True just for a visitor she hasn't seen arrive, not for one that is already here.
    return visitOf(this.map.game.config, this.landmark) === 'arriving';
  }

  /** Shows the ship or the plane, if it is here now; a new one comes before the player's eyes. */
  receive(): void {
    const { landmark, map } = this;
    const { config, saveGameManager } = map.game;
    const visit = visitOf(config, landmark);
    // A visitor already shown is kept, so repeated calls don't bring a second ship or add a second
    // mark.
    if (visit === 'away' || this.visitor) return;
    const isNew = visit === 'arriving';
    this.visitor = landmark === 'lakeDock' ? comeByShip(map, isNew) : comeByPlane(map.game, this, isNew);
    // While it is staying there are no goods left to unload: the visitor is shown, but gets no
    // mark.
    if (visit === 'staying') return;
    this.addMark();
    // From now on this visit no longer counts as new. Saving at once keeps the arrival from being
    // played again after a restart.
    scheduleOf(config, landmark).firstSeen = true;
    if (isNew) saveGameManager.saveGame();
  }

  private addMark(): void {
    const { landmark, map } = this;
    this.mark = new Picture(looks[landmark].mark, { x: 98, y: -82, anchor: 0.5, parent: this });
    playForever('daily_challenge_gui_particles', 10, { y: -8, anchor: 0.5, parent: this.mark });
    map.marks.add(this.mark);
    // The mark is a small target, so a tap need not hit its picture exactly.
    map.onTap(this.mark, () => this.unload(), { exact: false });
  }

  private answer(): void {
    const { landmark, map } = this;
    const { game } = map;
    // The order decides: waiting goods come first, and an upgrade gift is left to its own mark.
    // After that, a restored landmark has something to tell, while a ruin offers its upgrade.
    if (this.mark) this.unload();
    else if (this.marks.gift) return;
    else if (row(game.config.global.special_buildings, landmarkNumbers[landmark]).built) this.tell();
    else openUpgrade(game, landmark);
  }

  /** The goods are the player's before she sees them. */
  private unload(): void {
    const { landmark, map } = this;
    const { config, game_height, game_width, purse, rewards, show } = map.game;
    const goods = drawnGoods(rewards.draw('materials'));
    // Gone before the rewards are shown, so that a second tap can't draw goods again for the same
    // visit.
    this.mark?.destroy();
    this.mark = undefined;
    // The visit ends in the same step as the goods are earned. If the game closes while the
    // rewards are on show, neither is left half done.
    purse.earn(goods, { isSecret: true, change: () => endVisit(config, landmark) });
    // The origin is chosen for the text alone and has no influence on the goods.
    const text = `A new arrival from ${pick(looks[landmark].origins, Math.random)}`;
    // The change is announced after the rewards have been shown, from the middle of the screen: at
    // 1000 by 600 that is 500, 300.
    show.rewards({ look: landmark, goods, text }, () => purse.changed.dispatch(goods, { x: game_width / 2, y: game_height / 2 }));
  }

  private tell(): void {
    const { card, coming, leaving, speaker } = looks[this.landmark];
    showCard(this.map.game, {
      panel: `${card}_notif_popup`,
      backdrop: `${card}_popup_bg`,
      speaker: { picture: speaker, x: 884 },
      text: this.visitor ? leaving : coming,
      layout: { text: 133, textSize: 28, wrap: 518 },
    });
  }
}
