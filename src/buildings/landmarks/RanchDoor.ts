/*
 * Puts the ranch on the valley map and keeps it in step with the player's record. The constructor
 * builds the picture, the news group and the coins, then hangs `refresh` on the record clock. Each
 * refresh turns the record into a `SeenRanch` for the picture and redraws the news only when it
 * differs from what was last told. A tap on the ground goes to `enter`, which leads to the ranch
 * or, while coins still wait, shows a card instead.
 */
import { Polygon } from 'pixi.js';
import { decimate } from '../../engine/decimate';
import { Group } from '../../engine/Group';
import type { Pointer } from '../../engine/input/Pointer';
import { Picture } from '../../engine/Picture';
import { go } from '../../loading/go';
import { moved } from '../../map/footprint';
import type { MapView } from '../../map/MapView';
import { type GlobalRecord, row, rows } from '../../record';
import { horsesAtHome, nextPose } from '../../record/horses';
import { playForever } from '../../ui/playForever';
import { showCard } from '../../ui/popUps/showCard';
import { CoinGift } from '../CoinGift';
import { RanchPicture, ranchPlace, type SeenRanch } from './RanchPicture';

/** From a horse up to the butterflies that it has brought. */
const overHorse = 45;

/** The ranch on the player's map: the way there, its coins, and what waits for her. */
export class RanchDoor extends Group {
  private readonly picture: RanchPicture;
  private readonly coins: CoinGift;
  private readonly news: Group;
  /**
   * The news last drawn, as joined text: a mark and butterflies over horses 3 and 7 give
   * "true,3,7". While it stays equal, `refresh` leaves the running animations alone.
   */
  private told = '';

  constructor(private readonly map: MapView) {
    super(ranchPlace);
    map.stand(this);
    const { config, recordClock } = map.game;
    const { global } = config;
    // This comes before the picture is built, because `seenFromAfar` reads the same pose rows to
    // tell which horses are seen from behind.
    for (const { horse_id } of horsesAtHome(global)) nextPose(row(global.horses_animation_type, Number(horse_id)));
    this.picture = new RanchPicture(seenFromAfar(global), this);
    this.news = new Group({ parent: this });
    const ranch = row(global.special_building_more_levels, 1);
    this.coins = new CoinGift(map, ranch, { isOffered: () => global.runch_is_open, x: -125, y: -30, parent: this });
    // A tap anywhere within the fences leads in; beyond them its picture is part of the land.
    const fences = moved(map.game.map_collision.ranch, { x: -ranchPlace.x, y: -ranchPlace.y });
    // It is large and leads out of the valley, so a finger that moves the map by it doesn't enter.
    const tap = (finger: Pointer) => finger.isTap && this.enter();
    // The fences were moved by minus `ranchPlace` because the polygon is measured from the ranch
    // itself: a corner at 3285, 1010 on the map becomes 100, 100 here.
    map.onTap(this.picture.ground, tap, { priority: 100, exact: false }).area = new Polygon([...fences]);
    recordClock.passed.addUntilGone(this.refresh, this);
    // The picture was just built from the same record, so its `show` returns early and this first
    // call only has the news to fill.
    this.refresh();
  }

  private refresh(): void {
    const { global } = this.map.game.config;
    this.picture.show(seenFromAfar(global));
    const isNew = (global.runch_is_open && !global.first_horse) || global.ranch_sketch_found;
    const back = global.receiveGift.map(({ horseId }) => Number(horseId));
    const told = [isNew, ...back].join();
    if (told === this.told) return;
    this.told = told;
    decimate(this.news.children);
    if (isNew) this.map.marks.add(new Picture('runch_exclamation_mark', { x: -270, y: 40, anchor: 0.5, parent: this.news }));
    for (const slot of back) {
      const { mirror_x: x, mirror_y } = row(global.horses, slot);
      // y grows downwards, so subtracting puts the butterflies higher: a horse at 100 has them at
      // 55.
      playForever('butterfly_building', 20, { x, y: mirror_y - overHorse, scale: 0.6, anchor: 0.5, parent: this.news });
    }
  }

  private enter(): void {
    const { game } = this.map;
    if (!this.coins.isShown) {
      game.sounds.play('button_clicked_audio');
      go(game, 'ranch');
      return;
    }
    const text = 'You need to collect the coins before\nentering the Ranch.';
    showCard(game, { title: 'Ranch', text, picture: 'hookPopUp_reward_ready' });
  }
}

/**
 * Builds a fresh object at every call, so `RanchPicture.show` compares states by their JSON text
 * and not by identity.
 */
const seenFromAfar = ({ stable, hippodrome, horses, horses_animation_type: poses }: GlobalRecord): SeenRanch => ({
  stable: stable.level,
  hippodrome: hippodrome.level,
  horses: rows(horses).flatMap(({ horse_id, horse_type, mirror_x: x, mirror_y: y, on_event }) => {
    if (horse_type === '') return [];
    const isFromBehind = row(poses, Number(horse_id)).type === 'back';
    return [{ type: Number(horse_type), x, y, isAway: on_event.onEvent, isFromBehind }];
  }),
});
