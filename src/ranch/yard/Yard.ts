import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type HorseRecord, rows } from '../../record';
import { playForever } from '../../ui/playForever';
import { PopUpNotification } from '../../ui/popUps/PopUpNotification';
import { YardHorse } from './YardHorse';

/** Painted on the map; from its middle. */
const houses = [
  ["Rancher's Place", 135, -141],
  ['Training Center', 379, 127],
  ['Small Stable', 163, 168],
  ['Hospital', 43, 222],
] as const;

interface YardOptions {
  onHorse: (horse: HorseRecord) => void;
  onGift: (horse: HorseRecord) => void;
}

/** The ranch from above, with all who live there. */
export class Yard extends Group {
  readonly horses: YardHorse[] = [];
  private readonly stock: Group;

  constructor(
    private readonly game: Game,
    private readonly options: YardOptions,
  ) {
    const { game_width, game_height, config, herd } = game;
    super({ x: game_width / 2, y: game_height / 2, parent: game.world });
    new Picture('ranch_map', { anchor: 0.5, parent: this });
    for (const [name, x, y] of houses) {
      const house = new Picture('ranch_building', { x, y, anchor: 0.5, alpha: 0.01, parent: this });
      pressable(house).onTap.add(() => new PopUpNotification().show(`This is the ${name}`, game));
    }
    playForever('animation_map_ranch', 10, { x: 106, y: -251, anchor: 0.5, parent: this });
    this.stock = new Group({ parent: this });
    for (const horse of rows(config.global.horses)) if (horse.horse_type !== '') this.add(horse);
    herd.returned.add(this.welcome, this);
    this.once('destroyed', () => herd.returned.remove(this.welcome, this));
  }

  add(horse: HorseRecord): YardHorse {
    const view = new YardHorse(this.game, horse, { parent: this.stock, onTap: this.options.onHorse, onGift: this.options.onGift });
    this.horses.push(view);
    this.stock.children.sort((one, other) => one.y - other.y);
    return view;
  }

  private welcome(horse: HorseRecord): void {
    this.horses.find((view) => view.horse === horse)?.comeHome();
  }
}
