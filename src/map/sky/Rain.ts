import { Container, Rectangle, TilingSprite } from 'pixi.js';
import { bake } from '../../engine/bake';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { wind } from './Wind';

const side = 256;
const sheets = 5;
/** Each sheet lies behind the one before and is so much finer. */
const growth = 1.5;
/** Pixels in a millisecond, in front. */
const fall = 0.9;
/** Drops on a piece of the sheet on the wettest day. */
const mostDrops = 60;

/** Rain over the whole screen, in sheets that fall past each other. */
export class Rain extends Group {
  private readonly sheets: TilingSprite[];

  constructor({ app, game_width: width, game_height: height, rainIntensity, world }: Game) {
    super({ parent: world });
    const drops = new Container();
    for (let drop = 0; drop < mostDrops * rainIntensity; drop += 1) {
      new Picture('raindrop', { x: Math.random() * side, y: Math.random() * side, scale: { x: 0.05, y: 1.2 }, alpha: 0.3, parent: drops });
    }
    const texture = bake(app.renderer, drops, new Rectangle(0, 0, side, side));
    this.sheets = Array.from({ length: sheets }, (_, at) =>
      this.addChild(new TilingSprite({ texture, width, height, tileScale: { x: growth ** -at, y: growth ** -at } })),
    );
    this.once('destroyed', () => texture.destroy(true));
  }

  update(milliseconds: number): void {
    this.sheets.forEach(({ tilePosition }, at) => {
      const way = (fall * milliseconds) / growth ** at;
      tilePosition.set(tilePosition.x + (wind.speed * way) / 10, tilePosition.y + way);
    });
  }
}
