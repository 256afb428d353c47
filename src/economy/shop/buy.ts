/*
 * Turns a tap on a pack or an offer into goods in the purse. Both ways wait for payMoney, work out
 * what is inside, book it through purse.earn, upload, and only then open the thanks. When nothing
 * is paid they leave early and never call onEnd.
 */
import type { Game } from '../../Game';
import { openOffer, openPack, ownedBuilding, type Pack } from './packs';
import { payMoney } from './payMoney';
import { showThanks } from './showThanks';

/** The pack is the player's before she is thanked for it. */
export async function buyPack(game: Game, pack: Pack, onEnd: () => void): Promise<void> {
  if (!(await payMoney(game))) return;
  const { config, purse, syncApiManager } = game;
  // Opened before `change` marks the kind, or the first pack would lose its bonus.
  const { goods, ...part } = openPack(config, pack);
  const change = () => {
    config.global.firstTimeInApp[pack.kind] = true;
  };
  purse.earn(goods, { change });
  syncApiManager.upload();
  showThanks(game, [{ ...part, text: `You've got ${part.text}` }], onEnd);
}

/** Tells whether the player has taken it. */
export async function buyOffer(game: Game, productId: string, onEnd: () => void): Promise<boolean> {
  if (!(await payMoney(game))) return false;
  const { config, purse, specialPackageManager, syncApiManager } = game;
  const { goods, buildings, parts } = openOffer(config, specialPackageManager.rewardsOf(productId));
  const change = () => {
    config.global.owned_premium_buildings.push(...buildings.map(ownedBuilding));
    specialPackageManager.onActivePackagePurchased(false);
    if (buildings.length) game.new_building_available = true;
  };
  purse.earn(goods, { change });
  syncApiManager.upload();
  showThanks(game, parts, () => {
    onEnd();
    if (buildings.length) game.screen?.getComponent('gui_top')?.button?.('gui_top_mapmobilna_btn_buildings_shop')?.beckon();
  });
  // Comes back while the thanks still stand open; onEnd tells when they are claimed.
  return true;
}
