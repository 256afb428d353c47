/*
 * Covers the valley with a frame, photographs the stage and shows the result as a tilted print
 * with buttons to close or share it. The steps follow each other as their animations end: the
 * frame fades in, `take` renders the canvas, `flash` lights up, `show` shrinks the photo, and
 * `addControls` comes last. What has to be undone hangs on the layer's own destruction, so closing
 * it brings the hidden bars back.
 */
import { Rectangle, Texture } from 'pixi.js';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { settings } from '../settings';
import { addButton } from '../ui/addButton';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { tell } from '../ui/popUps/tell';

const shrunk = 0.63;
const tilt = (1.5 * Math.PI) / 180;

/** Takes a picture of what is on the screen, in a frame, and offers to share it. */
export class PhotoMode extends PopUpLayer {
  private readonly frame: Picture;
  private isSharing = false;

  constructor(game: Game) {
    super(game);
    this.hideAllElse();
    const { clock, game_width, game_height } = game;
    const shot = new Group({ alpha: 0, parent: this });
    const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5 };
    this.frame = new Picture('photo_mode_frame', { ...middle, width: game_width + 30, height: game_height + 30, parent: shot });
    const logo = new Picture('photo_mode_logo', { x: 122, y: game_height - 95, anchor: 0.5, parent: shot });
    clock.tween(shot, { alpha: 1 }, 300, {
      onEnd: () => {
        try {
          const photo = this.take();
          // The photo already holds the logo, and the live one would stay on the screen beside the
          // shrunken print.
          logo.destroy();
          this.flash(photo);
        } catch (error) {
          console.error(error);
          // Closing the layer also brings the bars back, so the player returns to the valley after
          // a failed photo.
          this.destroy();
          tell(game, 'The photo could not be taken. Please try again.');
        }
      },
    });
  }

  /** Nothing but the valley is in the picture: no bar, and no button of a building. */
  private hideAllElse(): void {
    // Only what is visible now is remembered, so anything that was hidden before stays hidden
    // afterwards.
    const others = this.game.hud.children.filter((other) => other !== this && other.visible);
    const show = (visible: boolean) => {
      for (const other of others) if (!other.destroyed) other.visible = visible;
    };
    show(false);
    this.once('destroyed', () => show(true));
  }

  private take(): HTMLCanvasElement {
    const { app, game_width, game_height } = this.game;
    const { extract, resolution } = app.renderer;
    // Limits the picture to the screen, whatever the stage holds beyond it. With 1024 x 576 and a
    // resolution of 2 the canvas measures 2048 x 1152.
    const frame = new Rectangle(0, 0, game_width, game_height);
    return extract.canvas({ target: app.stage, frame, resolution, clearColor: 'black' }) as HTMLCanvasElement;
  }

  /** The camera is heard by everybody, also by who has switched the effects off. */
  private click(sound: string): void {
    this.game.sounds.play(sound, { isMusic: true });
  }

  private flash(photo: HTMLCanvasElement): void {
    const { clock, game_width, game_height } = this.game;
    this.click('photo_mode_camera_sound');
    const light = new Picture('photo_mode_white_bg', { width: game_width, height: game_height, parent: this });
    clock.tween(light, { alpha: 0 }, 300, {
      onEnd: () => {
        light.destroy();
        this.show(photo);
      },
    });
  }

  private show(photo: HTMLCanvasElement): void {
    const { frame, game } = this;
    const { clock, game_width, game_height } = game;
    this.click('photo_mode_picture_sound');
    const texture = Texture.from(photo, true);
    // The texture is made outside the cache and belongs to this layer; `true` destroys its source
    // along with it.
    this.once('destroyed', () => texture.destroy(true));
    const sheet = new Group({ parent: this });
    new Picture('transp', { width: game_width, height: game_height, parent: sheet });
    const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5 };
    const picture = new Picture(texture, { ...middle, width: game_width, height: game_height, parent: sheet });
    sheet.addChild(frame);
    for (const part of [picture, frame]) {
      // Setting width and height has already changed the scales, so they are multiplied, not
      // replaced: 1.5 becomes 0.945.
      const scale = { x: part.scale.x * shrunk, y: part.scale.y * shrunk };
      clock.tween<Picture>(part, { rotation: tilt, scale }, 300, { ease: 'Back.Out' });
    }
    // Waits as long as the shrinking takes, so that the buttons come when the photo has settled.
    clock.after(300, () => this.addControls(photo.toDataURL('image/png')));
  }

  private addControls(picture: string): void {
    const { game } = this;
    const { sharing } = game.shell;
    const at = (x: number, y: number) => ({ ...centred(game, 512 + x, 288 + y), anchor: 0.5, parent: this });
    new Label('You just took a photo of your valley!', { ...at(0, -244), size: 36 });
    // Half the shrunken width: on a screen 1000 wide, 315 to the right of the middle, at the
    // photo's edge.
    const corner = (game.game_width * shrunk) / 2;
    addButton(game, 'photo_mode_btn_cancel', { ...at(corner, -191), onPress: () => this.destroy() });
    if (!sharing) return;
    const share = (send: () => Promise<unknown>) => () => void this.share(send);
    addButton(game, 'photo_mode_btn_share', {
      ...at(150, 255),
      onPress: share(() => sharing.share({ subject: 'orviaskeepsake', link: settings.share_url, picture })),
    });
    addButton(game, 'photo_mode_btn_share_fb', { ...at(-150, 255), onPress: share(() => sharing.shareToSocialNetwork(picture)) });
  }

  /** Whoever puts the share sheet away keeps the photo and can share it again. */
  private async share(send: () => Promise<unknown>): Promise<void> {
    if (this.isSharing) return;
    this.isSharing = true;
    const isShared = await send().then(
      () => true,
      () => false,
    );
    this.isSharing = false;
    // The player may have closed the layer while the sharing was still going on, and then it is
    // already destroyed.
    if (isShared && !this.destroyed) this.destroy();
  }
}
