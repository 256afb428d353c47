import type { GlobalRecord, PlayerRecord } from './types';

/** What buildings grow with. */
export const materials = ['bricks', 'wood', 'tiles', 'cement'] as const;

/** All that can be earned and paid with, by its field in the record. What the player calls rubies has always been `diamonds` there. */
export const goodsNames = [
  'coins',
  'diamonds',
  'energy',
  'butterflies',
  'maps',
  'surprise_boxes',
  'speedups',
  'mood_points',
  ...materials,
  'freePlays',
] as const;

export type GoodsName = (typeof goodsNames)[number];

export type Goods = { readonly [Name in GoodsName]?: number };

const mostMood = 100;

export const goodsList = (goods: Goods): [GoodsName, number][] => Object.entries(goods) as [GoodsName, number][];

export function amountOf(record: PlayerRecord, name: GoodsName): number {
  if (name !== 'freePlays') return record[name];
  const { buyed, counter } = record.global.freePlays;
  return buyed ? counter : 0;
}

export const canPay = (record: PlayerRecord, price: Goods): boolean =>
  goodsList(price).every(([name, amount]) => amountOf(record, name) >= amount);

/** Scenes that cost no energy. */
export function addFreePlays({ freePlays }: Pick<GlobalRecord, 'freePlays'>, plays: number): void {
  freePlays.counter += plays;
  freePlays.buyed = true;
}

/** Gifts and purchases may fill more energy than the bar holds. */
export function addGoods(record: PlayerRecord, goods: Goods): void {
  for (const [name, amount] of goodsList(goods)) {
    if (name === 'freePlays') addFreePlays(record.global, amount);
    else record[name] += amount;
  }
  record.mood_points = Math.min(mostMood, record.mood_points);
}

/** Ask `canPay` first. */
export function takeGoods(record: PlayerRecord, price: Goods): void {
  const { freePlays } = record.global;
  for (const [name, amount] of goodsList(price)) {
    if (name === 'freePlays') freePlays.counter -= amount;
    else record[name] -= amount;
  }
  freePlays.buyed = freePlays.counter > 0;
}
