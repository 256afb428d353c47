import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

const barLength = 320;
const tips = 10;

export interface FrameOptions {
  text?: string;
  /** The stage curtain of the memory room in place of the splash picture. */
  curtain?: boolean;
}

/** What the player looks at while files come in: splash picture, tip and bar. */
export class LoadingFrame extends Group {
  readonly text: Label;
  private readonly bar: Picture;
  private readonly glow: Picture;
  private share = 0;

  constructor(
    private readonly game: Game,
    { text = 'Loading. Please wait...', curtain = false }: FrameOptions = {},
  ) {
    super({ parent: game.hud });
    const { game_width: width, game_height: height } = game;
    const middle = width / 2;
    if (curtain) this.addCurtain();
    else this.addSplash();
    new Picture('loader_bar_bg', { x: middle, y: height, anchor: { x: 0.5, y: 1 }, parent: this });
    this.bar = new Picture('loader_bar', { x: middle - barLength / 2, y: height - 57, width: barLength, parent: this });
    this.glow = new Picture('loader_bar_glow', { x: middle - barLength / 2 - 2, y: height - 52, anchor: 0.5, parent: this });
    this.text = new Label(text, { x: middle, y: height - 20, size: 16, anchor: 0.5, wrap: width, parent: this });
    this.show(0);
  }

  /** Moves the bar forward to a share of its length; it never goes back. */
  progress(share: number): void {
    if (share > this.share) this.show(share);
  }

  /** Runs the bar to its end. */
  finish(onEnd: () => void): void {
    const bar = { share: this.share };
    this.game.clock.tween(bar, { share: 1 }, 200, { onUpdate: () => this.progress(bar.share), onEnd });
  }

  /** Starts anew, for the next of several downloads. */
  restart(): void {
    this.show(0);
  }

  private show(share: number): void {
    this.share = Math.min(1, share);
    this.bar.width = barLength * this.share;
    this.bar.visible = this.share > 0;
    this.glow.x = this.bar.x - 2 + barLength * this.share;
  }

  private addCurtain(): void {
    const half = { x: this.game.game_width / 2, anchor: { x: 1, y: 0 }, parent: this };
    new Picture('left_curtain', half);
    new Picture('left_curtain', half).scale.x = -1;
  }

  private addSplash(): void {
    const { game_width: width, game_height: height, config, shell } = this.game;
    addSplashPictures(this.game, this);
    const tip = 1 + Math.floor(Math.random() * tips);
    new Picture(`tip${tip}`, { x: width / 2, y: height - 128, anchor: 0.5, parent: this });
    const small = { size: 14, fill: '#feeee1', parent: this };
    new Label(`v${shell.device.appVersion.name}`, { ...small, x: 25, y: height - 20, anchor: { x: 0, y: 0.5 } });
    const id = config.salt_id ? `Your id: ${config.salt_id}` : '';
    new Label(id, { ...small, x: width - 25, y: 20, anchor: { x: 1, y: 0.5 } });
  }
}

/** The picture and the name of the game. */
export function addSplashPictures({ game_width: width, game_height: height }: Game, parent: Group): { background: Picture; logo: Picture } {
  const middle = { x: width / 2, anchor: 0.5, parent };
  const background = new Picture('splash_background_image', { ...middle, y: height / 2 });
  if (width > background.width) background.width = width;
  return { background, logo: new Picture('splash_logo', { ...middle, y: height / 2 - 27 }) };
}
