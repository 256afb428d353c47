import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { resizePicture } from '../resizePic';
import { PopUpLayer } from './PopUpLayer';

/** Something that the player has got, held up in rays of light over the darkened screen. */
export class Showcase extends PopUpLayer {
  /** Lies over all that is below it. */
  readonly veil: Picture;

  constructor(game: Game, { title, name, picture, onShown }: { title: string; name: string; picture: string; onShown: () => void }) {
    super(game);
    this.alpha = 0;
    const { clock, game_width: width, game_height: height } = game;
    clock.tween<PopUpLayer>(this, { alpha: 1 }, 200);
    this.veil = new Picture('transp', { width, height, parent: this });

    const [x, y] = [width / 2, height / 2];
    const middle = { x, y: y + 10, anchor: 0.5, parent: this };
    const rays = new Picture('popup_rays', middle);
    clock.tween(rays, { alpha: 0.6 }, 1500, { ease: 'Sinusoidal.InOut', yoyo: true, repeat: Number.POSITIVE_INFINITY });
    new Picture('popup_clue_found_glow', middle);
    const panel = new Picture('popup_clue_found_bg', middle);
    const written = { x, anchor: 0.5, wrap: 1024, outline: { color: '#5b3a1e', width: 5 }, parent: this };
    new Label(title, { ...written, y: y - 248, size: 30 });
    new Label(name, { ...written, y: y - 191, size: 60 }).fitInto(width - 80);
    const thing = new Picture(picture, middle);
    resizePicture(thing, panel.width - 110, panel.height - 130);
    const size = thing.scale.x;
    thing.scale.set(0);
    clock.tween(thing, { scale: { x: size, y: size } }, 500, { ease: 'Elastic.Out', onEnd: onShown });
  }
}
