/*
 * Expands compact tuples into the shop rows of a new record: large buildings, decorations, path
 * tiles and the dog's goods. Ids and picture sources come from a row's position, so inserting or
 * moving a row renumbers those after it. The large shop counts from 0; the other lists begin with
 * an empty entry and count from 1.
 */
import type { PetItemRecord, ShopFields, ShopGroup, ShopItemRecord } from '../types';

/**
 * All four numbers have the same type, so the compiler won't notice two that are swapped.
 */
type Building = [name: string, stars: number, price: number, seconds: number, butterflies: number];

/**
 * The Fun House has to stay first, though it needs more stars than the Gazeboo: largeShop gives
 * the row at index 0 its own source and texts.
 */
const largeBuildings: Building[] = [
  ['Fun House', 30, 0, 0, 30],
  ['Gazeboo', 7, 900, 10800, 30],
  ['Swimming Pool', 40, 1400, 14400, 48],
  ['Lake Cabin', 60, 1950, 25200, 66],
  ['Labyrinth', 80, 2350, 43200, 78],
  ['Glass Garden', 108, 2880, 54000, 96],
  ['Cinema', 180, 1500, 18000, 80],
  ['Windmill', 250, 3000, 86400, 180],
  ['Police Station', 320, 3300, 18000, 60],
  ['Market', 450, 3500, 36000, 120],
];

const decorations: Building[] = [
  ['Fountain', 1, 540, 10, 18],
  ['Table and Bench', 2, 180, 900, 6],
  ['Swing Set', 5, 540, 10800, 18],
  ['Decorative Flower', 15, 5400, 14400, 180],
  ['Peacocks', 15, 540, 108000, 18],
  ['Water Well', 15, 180, 82800, 6],
  ['Street Lamp', 20, 2880, 10800, 96],
  ['Garden Faucet', 20, 180, 10800, 6],
  ['Decorative Tree', 23, 2880, 72000, 96],
  ['Small Store', 23, 540, 28800, 18],
  ['Post Office', 28, 180, 10800, 6],
  ['Picnic Blanket', 28, 540, 72000, 180],
  ['Basic Tree', 28, 2880, 10800, 96],
  ['Monument 2', 28, 540, 900, 18],
  ['Small Carousel', 28, 2880, 97200, 96],
  ['Tent', 38, 540, 72000, 18],
  ['Ice Cream Truck', 53, 2880, 10800, 96],
  ['Watermill', 53, 180, 28800, 6],
  ['Monument', 53, 540, 72000, 90],
  ['Bridge', 103, 1500, 57600, 60],
  ['Candy Shop', 164, 2200, 32400, 72],
  ['Tree Bench', 180, 800, 10800, 40],
  ['Bird House', 193, 1200, 25200, 84],
  ['Clock Tower', 208, 3300, 21600, 110],
  ['Rabbit Decoration', 212, 800, 7200, 30],
  ['Heart Decoration', 260, 600, 3600, 30],
  ['Star Decoration', 260, 600, 3600, 30],
];

const pathTiles: Building[] = [
  ['Grass', 0, 30, 0, 2],
  ['Cobblestone', 1, 30, 0, 2],
  ['Stone', 2, 30, 0, 2],
  ['Leaves', 2, 35, 0, 3],
  ['Flowers', 3, 40, 0, 5],
  ['Block Paving', 4, 40, 0, 5],
];

type PetItem = [name: string, stars: number, price: number, mood: number];

const dogFood: PetItem[] = [
  ['Water', 0, 100, 5],
  ['Soup', 3, 200, 15],
  ['Canned Food', 30, 300, 25],
  ['Sandwich', 80, 1000, 30],
  ['Salami', 150, 1800, 50],
  ['Chicken Leg', 300, 3600, 100],
];

const collars: PetItem[] = [
  ['Green Collar', 65, 100, 10],
  ['Blue Collar', 165, 200, 20],
  ['Scarf', 250, 380, 30],
];

const toys: PetItem[] = [
  ['Bones', 10, 80, 5],
  ['Ball', 60, 200, 15],
  ['Chew Toy', 90, 250, 25],
];

/**
 * A row is locked from the start if it needs even one star: Grass with 0 is open, Cobblestone with
 * 1 is closed.
 */
function shopRow([name, stars_needed, price, buildingTime, butterflies]: Building, id: number, source: string): ShopItemRecord {
  return { name, source, stars_needed, id, locked: stars_needed > 0, price, buildingTime, butterflies };
}

function largeShop(): ShopItemRecord[] {
  // The id is the index itself, so the Gazeboo gets id 1 and the source map_build_item1.
  const shop = largeBuildings.map((building, id) => shopRow(building, id, id === 0 ? 'map_build_funhouse' : `map_build_item${id}`));
  shop[0].texts = {
    intro: 'This is a Fun House, but you can build it when you have 30 stars reach.',
    ready_to_build: 'Congratulations!\nThe Fun House is ready to build. You can place it anywhere you want.',
  };
  return shop;
}

/**
 * The group brings its own underscore into the source: '_group2' makes the Fountain
 * map_shop_group2_item1, with id 1.
 */
function smallShop(group: ShopGroup, buildings: Building[]): ShopFields['map_shop_group2'] {
  return [{}, ...buildings.map((building, index) => shopRow(building, index + 1, `map_shop${group}_item${index + 1}`))];
}

/**
 * Unlike smallShop, this takes the bare group number. Water in group 1 gets the source
 * petUpgrade_group1_item1, and its preview is the same name with an "a" at the end.
 */
function petShop(group: number, items: PetItem[]): ShopFields['pet_upgrade_group1'] {
  const petRow = ([name, stars_needed, price, mood_points]: PetItem, index: number): PetItemRecord => {
    const id = index + 1;
    const source = `petUpgrade_group${group}_item${id}`;
    const locked = stars_needed > 0;
    // Nothing is equipped at first, so dogWear finds neither clothing nor a toy in these rows.
    return { name, source, preview: `${source}a`, stars_needed, id, price, mood_points, locked, equipped: false, bought: false };
  };
  return [{}, ...items.map(petRow)];
}

/** The rows are those of a record before its first start, which replaces them by the shipped catalogue. */
export const shopDefaults = () =>
  ({
    map_shop: largeShop(),
    map_shop_group2: smallShop('_group2', decorations),
    map_shop_group3: smallShop('_group3', pathTiles),
    selected_shop_group: '',

    pet_upgrade_group1: petShop(1, dogFood),
    pet_upgrade_group2: petShop(2, collars),
    pet_upgrade_group3: petShop(3, toys),
    dog_items: [{}, { _group1: 0, _group2: 0, _group3: 0 }],
    selected_pet_group: '',
  }) satisfies Partial<ShopFields>;
