import { Label, type LabelOptions } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import type { ServerDeviceRecord } from '../sync/saveChoice';
import { addButton } from '../ui/addButton';
import { ask } from '../ui/popUps/ask';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { tell } from '../ui/popUps/tell';

const green = '#3c7a1e';
const blue = '#1d5f96';
const unreachable = 'Sorry, we could not reach the server.';

/** Two saves of one player, of which she keeps one. Used once. */
export class PopUpGameSync {
  private game!: Game;
  private group!: PopUpLayer;

  /** The question is painted into the background. */
  show(local_device: ServerDeviceRecord, server_device: ServerDeviceRecord, game: Game): void {
    this.game = game;
    this.group = new PopUpLayer(game);
    new Picture('popup_gamesync_connect_bg', { ...centred(game, 512, 288), anchor: 0.5, parent: this.group });

    this.addSave(local_device, { x: -150, fill: green }, 'popup_gamesync_btn_local', () => this.keep(local_device, server_device, 'local'));
    this.addSave(server_device, { x: 150, fill: blue }, 'popup_gamesync_btn_server', () =>
      this.keep(server_device, local_device, 'server'),
    );
    if (server_device.last_save) this.write(`Last played: ${server_device.last_save}`, { x: 150, y: -39, size: 18, fill: blue });
  }

  private addSave(
    { chapter, level, percent }: ServerDeviceRecord,
    column: { x: number; fill: string },
    button: string,
    keep: () => Promise<void>,
  ): void {
    const { game, group: parent } = this;
    this.write(`Chapter ${chapter}\nLocation ${level}`, { ...column, y: 18, size: 30 });
    this.write(`${percent}%`, { ...column, y: 77, size: 26 });
    addButton(game, button, { ...centred(game, 512 + column.x, 432), parent, onPress: () => this.confirm(keep) });
  }

  /** The place is counted from the middle of the screen. */
  private write(text: string, { x = 0, y = 0, ...style }: LabelOptions): void {
    new Label(text, { ...centred(this.game, 512 + x, 288 + y), wrap: 390, anchor: 0.5, parent: this.group, ...style });
  }

  private confirm(keep: () => Promise<void>): void {
    ask(this.game, 'Are you sure?\nThe other save will be lost.', () => void keep());
  }

  /** Without the server she can only go on with the save that she is playing, and chooses another time. */
  private async keep(chosen: ServerDeviceRecord, other: ServerDeviceRecord, source: 'local' | 'server'): Promise<void> {
    const { game, group } = this;
    const loader = new LoaderAnimation(game);
    loader.show('Please wait...');
    const isTaken = await game.syncApiManager.synchronizeDevice(chosen, other, source);
    loader.destroy();
    if (group.destroyed) return;
    const isOwn = source === 'local';
    if (isTaken || isOwn) group.destroy();
    // The start goes on with her own one at once.
    if (isTaken || (isOwn && game.screens.key === 'splash')) return;
    tell(game, `${unreachable} ${isOwn ? 'You can choose another time.' : 'Please choose again.'}`);
  }
}
