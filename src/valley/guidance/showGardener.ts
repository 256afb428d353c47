import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { overlook } from '../../record';
import type { GoodsName } from '../../record/goods';
import { Color } from '../../ui/enums';
import { showCard } from '../../ui/popUps/showCard';
import { gardenersGift, noteVisit } from './gardener';

/** Her pose, her words and the picture of the gift, by what she brings. */
const visits: { readonly [Name in GoodsName]?: { pose: string; text: number; picture: string } } = {
  butterflies: { pose: 'character30_2', text: 3, picture: 'pop_up_special_icon_butterfly' },
  energy: { pose: 'character30_0', text: 2, picture: 'energy_icon' },
  maps: { pose: 'character30_1', text: 1, picture: 'popUpGardenerCharacter_map_icon' },
};

/** The gardener comes by with something that the player can use. */
export function showGardener(game: Game, onEnd: () => void): void {
  const { config, game_width, game_height, purse } = game;
  const isFirst = !config.global.firstGardenerPopUp;
  const gift = gardenersGift(config, Math.random);
  const [name, amount] = Object.entries(gift)[0] as [GoodsName, number];
  const { pose, text, picture } = visits[name]!;
  // She holds it until it is claimed; it flies off then, but is the player's from now on.
  const change = () => {
    noteVisit(config, Math.random);
    overlook(config);
  };
  purse.earn(gift, { isSecret: true, change });
  showCard(
    game,
    {
      panel: 'popUpGardenerCharacter_bg',
      speaker: { picture: pose, x: 900 },
      title: 'Surprise Gift',
      text: config.global.gardener.texts[isFirst ? 0 : text],
      button: 'popUpGardenerCharacter_btn_claim',
      mustPress: true,
      layout: { panel: 0, title: -140, text: -50, button: 138, wrap: 370 },
      draw(panel) {
        const icon = new Picture(picture, { x: 40, y: 60, anchor: 0.5, parent: panel });
        const place = { x: icon.x - icon.width / 2 - 8, y: 60, anchor: { x: 1, y: 0.5 } };
        new Label(`+${amount}`, { ...place, size: 44, fill: Color.ORVIA_PURPLE, parent: panel });
      },
    },
    () => {
      purse.changed.dispatch(gift, { x: game_width / 2, y: game_height / 2 + 60 });
      onEnd();
    },
  );
}
