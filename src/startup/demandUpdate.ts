/*
 * Puts up a pop-up whose single button opens the store page for this kind of device; it offers no
 * way to close it and starts no other screen, so the game stays here.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { settings } from '../settings';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';

/** The app is too old: the only way on is the store. */
export function demandUpdate(game: Game): void {
  const { shell } = game;
  // With the handler in place, the page could ask for confirmation when she leaves for the store.
  window.onbeforeunload = null;
  const parent = new PopUpLayer(game);
  const text = 'You are currently running an outdated version. Please download an update for the latest version.';
  new Picture('pop_up_confirm_bg', { ...centred(game, 512, 288), anchor: 0.5, parent });
  new Label(text, { ...centred(game, 512, 272), size: 26, fill: Color.ORVIA_BLACK, wrap: 390, anchor: 0.5, parent });
  // The page is looked up by `device.kind`, so `store_pages` needs an entry for a kind that can
  // get here.
  const download = () => void shell.openPage(settings.store_pages[shell.device.kind]);
  addButton(game, 'btn_update_purple', { ...centred(game, 512, 355), parent, onPress: download });
}
