import type { Running } from '../engine/Clock';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { addScenery } from '../ui/addScenery';
import { addCurtain } from '../ui/curtain';
import { tell } from '../ui/popUps/tell';
import { LoadingTip } from './LoadingTip';

const barLength = 320;

export const pleaseWait = 'Loading. Please wait...';
export const connectionLost = 'Your connection to the server has been lost.';

interface FrameOptions {
  text?: string;
  /** The stage curtain of the memory room in place of the splash picture. */
  curtain?: boolean;
  tip?: boolean;
}

/** Milliseconds between two moves, the least and the most that each adds to the bar, and where it stops, in pixels. */
interface Creeping {
  every: number;
  by: readonly [least: number, most: number];
  until: number;
}

/** What the player looks at while files come in: splash picture, tip and bar. */
export class LoadingFrame extends Group {
  private readonly text: Label;
  private readonly bar: Picture;
  private readonly glow: Picture;
  private share = 0;

  constructor(
    private readonly game: Game,
    { text = pleaseWait, curtain = false, tip = !curtain }: FrameOptions = {},
  ) {
    super({ parent: game.hud });
    const { game_width: width, game_height: height } = game;
    const middle = width / 2;
    if (curtain) addCurtain(game, this, true);
    else {
      addSplashPictures(game, this);
      addIdentity(game, this);
    }
    if (tip) this.addChild(new LoadingTip(game));
    new Picture('loader_bar_bg', { x: middle, y: height, anchor: { x: 0.5, y: 1 }, parent: this });
    this.bar = new Picture('loader_bar', { x: middle - barLength / 2, y: height - 57, width: barLength, parent: this });
    this.glow = new Picture('loader_bar_glow', { x: middle - barLength / 2 - 2, y: height - 52, anchor: 0.5, parent: this });
    this.text = new Label(text, { x: middle, y: height - 20, size: 20, anchor: 0.5, wrap: width, parent: this });
    this.show(0);
  }

  say(text: string): void {
    if (this.text.text !== text) this.text.text = text;
  }

  /** Tells the player what holds it up. Meanwhile the line under the bar makes room for that of the message. */
  tell(text: string, onEnd: () => void): void {
    this.text.visible = false;
    tell(this.game, text, () => {
      this.text.visible = true;
      onEnd();
    });
  }

  /** Moves the bar forward to a share of its length; it never goes back. */
  progress(share: number): void {
    if (share > this.share) this.show(share);
  }

  /** Runs the bar on to a share of its length. */
  run(to: number, milliseconds: number, onEnd?: () => void): void {
    const bar = { share: this.share };
    this.game.clock.tween(bar, { share: to }, milliseconds, { onUpdate: () => this.progress(bar.share), onEnd });
  }

  /** Moves the bar on bit by bit, in work of which nobody knows how far it is; it stops short of the end. */
  creep({ every, by: [least, most], until }: Creeping): Running {
    const creeping = this.game.clock.every(every, () => {
      const length = this.share * barLength;
      if (length >= until) creeping.stop();
      else this.run((length + least + Math.floor(Math.random() * (most - least + 1))) / barLength, 100);
    });
    return creeping;
  }

  /** Empties the bar, for the next of several downloads. */
  restart(): void {
    this.show(0);
  }

  private show(share: number): void {
    this.share = Math.min(1, share);
    this.bar.width = barLength * this.share;
    this.bar.visible = this.share > 0;
    this.glow.x = this.bar.x - 2 + barLength * this.share;
  }
}

/** What support asks for: the app's version and the player's id. */
export function addIdentity({ game_width: width, game_height: height, config, shell }: Game, parent: Group): void {
  const small = { size: 18, fill: '#feeee1', parent };
  new Label(`v${shell.device.appVersion.name}`, { ...small, x: 25, y: height - 20, anchor: { x: 0, y: 0.5 } });
  const id = config.salt_id ? `Your id: ${config.salt_id}` : '';
  new Label(id, { ...small, x: width - 25, y: 20, anchor: { x: 1, y: 0.5 } });
}

/** The picture and the name of the game. */
export function addSplashPictures(game: Game, parent: Group): void {
  addScenery(game, 'splash_background_image', parent);
  new Picture('splash_logo', { x: game.game_width / 2, y: game.game_height / 2 - 27, anchor: 0.5, parent });
}
