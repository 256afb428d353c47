import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { resizePicture } from '../resizePic';
import { PopUpLayer } from './PopUpLayer';

export interface Thing {
  name: string;
  picture: string;
}

interface ShowcaseOptions {
  title: string;
  things: readonly Thing[];
  onShown: () => void;
}

const growth = 500;
/** From one thing to the next where there are several. */
const step = 350;
/** Between the title and the ring around a thing: a line of the largest letters. */
const roomForName = 90;

/** What the player has got, held up in rays of light over the darkened screen. */
export class Showcase extends PopUpLayer {
  /** Lies over all that is below it. */
  readonly veil: Picture;

  constructor(game: Game, { title, things, onShown }: ShowcaseOptions) {
    super(game);
    this.alpha = 0;
    const { clock, game_width: width, game_height: height } = game;
    clock.tween<PopUpLayer>(this, { alpha: 1 }, 200);
    this.veil = new Picture('transp', { width, height, parent: this });
    const [x, y] = [width / 2, height / 2];
    const rays = new Picture('popup_rays', { x, y: y + 10, anchor: 0.5, parent: this });
    clock.tween(rays, { alpha: 0.6 }, 1500, { ease: 'Sinusoidal.InOut', yoyo: true, repeat: Number.POSITIVE_INFINITY });
    const outline = { color: '#5b3a1e', width: 5 };
    new Label(title, { x, y: y - 248, size: 30, outline, anchor: 0.5, parent: this });
    const isOne = things.length === 1;
    for (const [at, { name, picture }] of things.entries()) {
      const left = x + step * (at - (things.length - 1) / 2);
      this.addThing(picture, left, y + 10);
      const written = { x: left, y: y - 191, size: isOne ? 60 : 36, outline, wrap: 1024, anchor: 0.5, parent: this };
      new Label(name, written).fitInto(isOne ? width - 80 : step - 20, roomForName);
    }
    clock.after(growth, onShown);
  }

  private addThing(picture: string, x: number, y: number): void {
    const place = { x, y, anchor: 0.5, parent: this };
    new Picture('popup_clue_found_glow', place);
    const panel = new Picture('popup_clue_found_bg', place);
    const thing = new Picture(picture, place);
    resizePicture(thing, panel.width - 140, panel.height - 130);
    // What is small in the valley is held nearer.
    const size = thing.scale.x * Math.max(1, Math.min(1.5, 210 / Math.max(thing.width, thing.height)));
    thing.scale.set(0);
    this.game.clock.tween(thing, { scale: { x: size, y: size } }, growth, { ease: 'Elastic.Out' });
  }
}
