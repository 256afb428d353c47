import type { Goods, GoodsName } from './goods';
import type { Material } from './types';

/** One reward as it is drawn: its pictures are named so. */
export interface DrawnReward {
  name: 'energy' | 'diamonds' | 'coins' | 'map' | Material;
  value: number;
}

/** The same goods may have been drawn twice. */
export function drawnGoods(rewards: readonly DrawnReward[]): Goods {
  const goods: { [Name in GoodsName]?: number } = {};
  for (const { name, value } of rewards) {
    const field = name === 'map' ? 'maps' : name;
    goods[field] = (goods[field] ?? 0) + value;
  }
  return goods;
}
