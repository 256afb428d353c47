import { Label, type LabelOptions } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import type { ServerDeviceRecord } from '../sync/ServerDeviceRecord';
import { addButton } from '../ui/addButton';
import { ask } from '../ui/popUps/ask';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { tell } from '../ui/popUps/tell';

const green = '#3c7a1e';
const blue = '#1d5f96';
/** By the player's own clock; the server's stands in Greenwich. */
const momentText = (time: string): string =>
  new Date(`${time.replace(' ', 'T')}Z`).toLocaleString('en-US', { dateStyle: 'medium', timeStyle: 'short' });
const unreachable = 'Sorry, we could not reach the server.';

/** Two saves of one player, of which she keeps one. The question is painted into the background. */
export function askWhichSave(game: Game, own: ServerDeviceRecord, other: ServerDeviceRecord): void {
  const parent = new PopUpLayer(game);
  new Picture('popup_gamesync_connect_bg', { ...centred(game, 512, 288), anchor: 0.5, parent });
  /** The place is counted from the middle of the screen. */
  const write = (text: string, { x = 0, y = 0, ...style }: LabelOptions) =>
    new Label(text, { ...centred(game, 512 + x, 288 + y), wrap: 390, anchor: 0.5, parent, ...style });
  const addSave = ({ chapter, level, percent }: ServerDeviceRecord, column: Column, button: string, onPress: () => void) => {
    write(`Chapter ${chapter}\nLocation ${level}`, { ...column, y: 18, size: 30 });
    write(`${percent}%`, { ...column, y: 77, size: 26 });
    addButton(game, button, { ...centred(game, 512 + column.x, 432), parent, onPress });
  };
  const confirm = (source: 'local' | 'server') => () =>
    ask(game, 'Are you sure?\nThe other save will be lost.', () => {
      const saves = source === 'local' ? ([own, other] as const) : ([other, own] as const);
      void keep(game, parent, saves, source);
    });

  addSave(own, { x: -150, fill: green }, 'popup_gamesync_btn_local', confirm('local'));
  addSave(other, { x: 150, fill: blue }, 'popup_gamesync_btn_server', confirm('server'));
  if (other.last_save) write(`Last played: ${momentText(other.last_save)}`, { x: 150, y: -39, size: 18, fill: blue });
}

interface Column {
  x: number;
  fill: string;
}

/** Without the server she can only go on with the save that she is playing, and chooses another time. */
async function keep(
  game: Game,
  question: PopUpLayer,
  [chosen, lost]: readonly [ServerDeviceRecord, ServerDeviceRecord],
  source: 'local' | 'server',
): Promise<void> {
  const loader = new LoaderAnimation(game);
  loader.show('Please wait...');
  const isTaken = await game.signIn.synchronizeDevice(chosen, lost, source);
  loader.destroy();
  if (question.destroyed) return;
  const isOwn = source === 'local';
  if (isTaken || isOwn) question.destroy();
  // The start goes on with her own one at once.
  if (isTaken || (isOwn && game.screens.key === 'splash')) return;
  tell(game, `${unreachable} ${isOwn ? 'You can choose another time.' : 'Please choose again.'}`);
}
