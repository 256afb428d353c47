import type { PointData } from 'pixi.js';
import { flyToMap } from '../../../buildings/shop/flyToMap';
import { openEventShop } from '../../../buildings/shop/openEventShop';
import type { Game } from '../../../Game';
import { friendsGifts } from '../../../record/tables/gameFields';
import { openBalloonShop } from '../../../social/balloonShop';
import { PresentRow } from '../../../social/mail/PresentRow';
import type { Present } from '../../../social/mail/presents';
import { ScrollMenu } from '../../scroll/ScrollMenu';
import type { Exhibit } from '../Exhibit';

/** Stands for the valley: what is taken comes down there, and nothing is built. */
const meadow = { scale: 1, toScreen: (place: PointData) => place };

function showEventShop(game: Game): void {
  const { game_width, game_height } = game;
  const place = { x: game_width / 2, y: game_height - 150 };
  openEventShop(game, (building, seen) => flyToMap(game, meadow, seen, place, building, () => {}));
}

/** Presents of friends, as the mailbox shows them; an accepted one goes. */
function showPresents(game: Game, count: number): void {
  // Gifts and senders repeat after three, and each present is a day older than the one before:
  // three of them date from 31, 30 and 29 December.
  const items = Array.from({ length: count }, (_, at): Present => {
    const visit = { id: at, facebook_id: '', visited_id: '', action: '', accept: 0, visited_at: `2026-12-${31 - at} 09:05:07` };
    return { visit, gift: friendsGifts()[at % 3], sender: ['Ada', 'Grace', 'Mary'][at % 3] };
  });
  // The callback names `row` and `menu` before they are assigned. That works because it runs on
  // acceptance, when both exist; called while the menu is still being built, it would throw.
  const makeCard = (present: Present) => {
    const row = new PresentRow(game, present, () => {
      row.showAccepted();
      menu.list.remove(present);
    });
    return row;
  };
  const menu = new ScrollMenu(game, { items, makeCard, cards: 'wide' });
}

export const lists: readonly Exhibit[] = [
  { key: 't', name: 'store of balloons', show: openBalloonShop },
  { key: 'u', name: 'store for special events', show: showEventShop },
  { key: 'v', name: 'menu of 3 presents, which stays', show: (game) => showPresents(game, 3) },
  { key: 'w', name: 'menu of 30 presents', show: (game) => showPresents(game, 30) },
];
