/*
 * Fills the scroll menu with three kinds of cards: balloons from the cached store table, invented
 * buildings, and cards without data of their own. Each function hands over the items and a
 * `makeCard` that turns one item into its card.
 */
import type { Game } from '../../../Game';
import { Orientation } from '../../enums';
import { BalloonCard, type SocialStoreItem } from '../../scrollMenu/BalloonCard';
import { BuildingCard, type SpecialEventBuilding } from '../../scrollMenu/BuildingCard';
import { ScrollMenu } from '../../scrollMenu/ScrollMenu';
import { SocialCard } from '../../scrollMenu/SocialCard';
import type { Exhibit } from '../Exhibit';

function showBalloons(game: Game): void {
  // The type argument is a promise to the compiler; the table's content is not checked against it.
  const items = game.cache.table<SocialStoreItem[]>('socialStore');
  new ScrollMenu(game, { orientation: Orientation.VERTICAL, items, makeCard: (item) => new BalloonCard(game, item) });
}

const buildings = ['map_build_item1', 'map_build_item2', ...[1, 2, 3, 7, 9].map((item) => `map_shop_group2_item${item}`)];

function showBuildings(game: Game): void {
  // Fourteen buildings go twice through the seven pictures. The fields vary with the index: number
  // 2 costs 200 in diamonds, takes 5400 to build and is animated, as is every third one.
  const items = Array.from(
    { length: 14 },
    (_, at): SpecialEventBuilding => ({
      ID: at,
      name: `Building ${at + 1}`,
      graphics: buildings[at % buildings.length],
      price: 100 * at,
      paymentMethod: at % 2 ? 'coins' : 'diamond',
      buildingTime: 1800 * (at + 1),
      butterflies: 10 + at,
      animation: at % 3 === 2,
    }),
  );
  new ScrollMenu(game, { orientation: Orientation.VERTICAL, items, makeCard: (item, menu) => new BuildingCard(menu, item) });
}

function showGifts(game: Game): void {
  // Only the number of items counts here, since `makeCard` ignores their values: six equal cards.
  new ScrollMenu(game, { orientation: Orientation.HORIZONTAL, items: [1, 2, 3, 4, 5, 6], makeCard: () => new SocialCard(game) });
}

export const menus: readonly Exhibit[] = [
  { key: 'E', name: 'store of balloons', show: showBalloons },
  { key: 'F', name: 'store of buildings, with more', show: showBuildings },
  { key: 'G', name: 'list to accept', show: showGifts },
];
