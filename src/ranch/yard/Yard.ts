/*
 * Draws the ranch map with its houses and buildings, and keeps one view for each horse record that
 * has a type. The record is changed elsewhere; the yard is then told through `settle`, `refresh`
 * or `sendOff` and brings the view into line. Returns are the exception, since the yard hears of
 * them from the herd itself. A horse that is away keeps its view in the yard and gets a head on
 * the screen besides.
 */
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type HorseRecord, rows } from '../../record';
import { horseAway } from '../../record/horses';
import { playForever } from '../../ui/playForever';
import { playOnce } from '../../ui/playOnce';
import { tell } from '../../ui/popUps/tell';
import { AwayHead } from './AwayHead';
import { RanchBuilding } from './RanchBuilding';
import { YardHorse, type YardHorseOptions } from './YardHorse';

/** Painted on the map; from its middle. */
const houses = [
  ["Rancher's Place", 135, -141],
  ['Training Center', 379, 127],
  ['Small Stable', 163, 168],
  ['Hospital', 43, 222],
] as const;

/** The ranch from above, with all who live there. */
export class Yard extends Group {
  readonly buildings: readonly RanchBuilding[];
  /**
   * Holds only the horses, so that they can be sorted among themselves and stay in front of map
   * and buildings.
   */
  private readonly stock: Group;
  private horses: YardHorse[] = [];

  constructor(
    private readonly game: Game,
    private readonly options: Omit<YardHorseOptions, 'parent'>,
  ) {
    const { config, game_height, game_width, herd } = game;
    const { global } = config;
    super({ x: game_width / 2, y: game_height / 2, parent: game.world });
    new Picture('ranch_map', { anchor: 0.5, parent: this });
    for (const [name, x, y] of houses) {
      const house = new Picture('ranch_building', { x, y, anchor: 0.5, parent: this });
      pressable(house).onTap.add(() => tell(game, `This is the ${name}`));
    }
    playForever('animation_map_ranch', 10, { x: 106, y: -251, anchor: 0.5, parent: this });
    this.buildings = (['stable', 'hippodrome'] as const).map((name) => new RanchBuilding(game, name, this));
    this.stock = new Group({ parent: this });
    // An empty `horse_type` marks a free place, which gets no view. `stock` must exist by now,
    // because `add` puts the views into it.
    for (const horse of rows(global.horses)) if (horse.horse_type !== '') this.add(horse);
    // For a horse that left before this visit; one that leaves during it gets its head from
    // `sendOff`.
    const away = horseAway(global);
    if (away) new AwayHead(game, away);
    herd.returned.addUntilGone(this.welcome, this);
  }

  viewOf(horse: HorseRecord): YardHorse | undefined {
    return this.horses.find((view) => view.horse === horse);
  }

  /** A horse has been bought. */
  settle(horse: HorseRecord): void {
    const view = this.add(horse);
    this.game.sounds.play('map_item_construction_completed_audio');
    playOnce('map_item_construction_completed', view, { x: 0, y: 0 });
  }

  /** It was cared for, it has left for an event, or it was sold. */
  refresh(horse: HorseRecord): void {
    // A sold horse's record stays but has lost its type, so the view is found by the record
    // object, destroyed and dropped from the list, where `viewOf` would otherwise still find it.
    const view = this.viewOf(horse);
    if (horse.horse_type === '') {
      view?.destroy();
      this.horses = this.horses.filter((other) => other !== view);
    } else view?.refresh();
  }

  /** The horse leaves for its event. */
  sendOff(horse: HorseRecord): void {
    // The record must already say that the horse is away, for the view reads it there to change to
    // hay.
    this.refresh(horse);
    new AwayHead(this.game, horse);
  }

  private add(horse: HorseRecord): YardHorse {
    const view = new YardHorse(this.game, horse, { ...this.options, parent: this.stock });
    this.horses.push(view);
    // Later children are drawn over earlier ones, so a horse at y 40 covers one at y -20 that
    // stands further back.
    this.stock.children.sort((one, other) => one.y - other.y);
    return view;
  }

  private welcome(horse: HorseRecord): void {
    this.viewOf(horse)?.comeHome();
  }
}
