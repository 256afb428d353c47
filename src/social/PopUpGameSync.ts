import { Label, type LabelOptions } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import type { ServerDeviceRecord } from '../sync/saveChoice';
import { addButton } from '../ui/addButton';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { PopUpNotification } from '../ui/popUps/PopUpNotification';

const green = '#3c7a1e';
const blue = '#1d5f96';
const failed = 'Sorry, we could not reach the server, so both saves are as they were. Please choose again.';

/** Two saves of one player, of which she keeps one. Used once. */
export class PopUpGameSync {
  private game!: Game;
  private group!: PopUpLayer;

  /** The question is painted into the background; the first argument is not shown. */
  show(_title: string, local_device: ServerDeviceRecord, server_device: ServerDeviceRecord, game: Game): void {
    this.game = game;
    this.group = new PopUpLayer(game);
    new Picture('popup_gamesync_connect_bg', { ...centred(game, 512, 288), anchor: 0.5, parent: this.group });

    const { syncApiManager } = game;
    this.addSave(local_device, { x: -150, fill: green }, 'popup_gamesync_btn_local', () =>
      syncApiManager.synchronizeDevice(local_device, server_device, 'local'),
    );
    this.addSave(server_device, { x: 150, fill: blue }, 'popup_gamesync_btn_server', () =>
      syncApiManager.synchronizeDevice(server_device, local_device, 'server'),
    );
    if (server_device.last_save) this.write(`Last played: ${server_device.last_save}`, { x: 150, y: -39, size: 18, fill: blue });
  }

  private addSave(
    { chapter, level, percent }: ServerDeviceRecord,
    column: { x: number; fill: string },
    button: string,
    keep: () => Promise<boolean>,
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

  private confirm(keep: () => Promise<boolean>): void {
    const question = new PopUpConfirm();
    question.show('Are you sure?\nThe other save will be lost.', this.game);
    question.answerYes.add(() => void this.choose(keep));
  }

  /** When the save could not be taken the player is asked again, unless the game starts without. */
  private async choose(keep: () => Promise<boolean>): Promise<void> {
    const { game, group } = this;
    const isStarting = game.screens.key === 'splash';
    const loader = new LoaderAnimation(game);
    loader.show('Please wait...');
    const isTaken = await keep();
    loader.destroy();
    if (isTaken || isStarting) group.destroy();
    else if (!group.destroyed) new PopUpNotification().show(failed, game);
  }
}
