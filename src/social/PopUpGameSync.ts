import { Label, type LabelOptions } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import type { ServerDeviceRecord } from '../sync/saveChoice';
import { addButton } from '../ui/addButton';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';

const green = '#3c7a1e';
const blue = '#1d5f96';

/** Two saves of one player, of which she keeps one. Used once. */
export class PopUpGameSync {
  /** This device's save is kept. */
  readonly takeReward = new Signal();
  private game!: Game;
  private group!: PopUpLayer;

  /** The question is painted into the background; the first argument is not shown. */
  show(_title: string, local_device: ServerDeviceRecord, server_device: ServerDeviceRecord, game: Game): void {
    this.game = game;
    this.group = new PopUpLayer(game);
    new Picture('popup_gamesync_connect_bg', { ...centred(game, 512, 288), anchor: 0.5, parent: this.group });

    const { syncApiManager } = game;
    this.addSave(local_device, { x: -150, fill: green }, 'popup_gamesync_btn_local', () => {
      void syncApiManager.synchronizeDevice(local_device, server_device, 'local');
      this.takeReward.dispatch();
    });
    this.addSave(server_device, { x: 150, fill: blue }, 'popup_gamesync_btn_server', () => {
      void syncApiManager.synchronizeDevice(server_device, local_device, 'server');
    });
    if (server_device.last_save) this.write(`Last played: ${server_device.last_save}`, { x: 150, y: -39, size: 18, fill: blue });
  }

  private addSave(
    { chapter, level, percent }: ServerDeviceRecord,
    column: { x: number; fill: string },
    button: string,
    onKeep: () => void,
  ): void {
    const { game, group: parent } = this;
    this.write(`Chapter ${chapter}\nLocation ${level}`, { ...column, y: 18, size: 30 });
    this.write(`${percent}%`, { ...column, y: 77, size: 26 });
    addButton(game, button, { ...centred(game, 512 + column.x, 432), parent, onPress: () => this.confirm(onKeep) });
  }

  /** The place is counted from the middle of the screen. */
  private write(text: string, { x = 0, y = 0, ...style }: LabelOptions): void {
    new Label(text, { ...centred(this.game, 512 + x, 288 + y), wrap: 390, anchor: 0.5, parent: this.group, ...style });
  }

  private confirm(onKeep: () => void): void {
    const question = new PopUpConfirm();
    question.show('Are you sure?\nThe other save will be lost.', this.game);
    question.answerYes.add(() => {
      onKeep();
      this.takeReward.dispose();
      this.group.destroy();
    });
  }
}
