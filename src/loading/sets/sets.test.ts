/*
 * Checks the asset lists as plain data: it compares keys and paths and opens no asset files. The
 * cases cover where a chapter's files come from, what a scene lists, and whether the common set
 * follows the shop and the goods.
 */
import { describe, expect, it } from 'vitest';
import { goodsLooks } from '../../ui/goodsLooks';
import { assetSets } from '.';
import { chapterSource, partWithScenes } from './chapters';

/**
 * Entries with the same key collapse into one, and the last path wins, so counts taken from the
 * result are counts of distinct keys.
 */
const paths = (entries: readonly { key: string; path: string }[]) => Object.fromEntries(entries.map(({ key, path }) => [key, path]));

describe('the source of a chapter', () => {
  it.each([
    ['android', 2, '_full', { root: 'assets', bundle: 'game' }],
    ['android', 3, '_full', { root: 'file://data/orviaskeepsake', bundle: 'chapter3_full' }],
    ['ios', 4, '_z2', { root: 'file://data/orviaskeepsake', bundle: 'chapter4_z1' }],
    ['desktop', 1, '', { root: 'file://data/orviaskeepsake', bundle: 'chapter1_full' }],
  ] as const)('on %s for the scenes of chapter %i, installed as "%s"', (device, chapter, installed, source) => {
    expect(chapterSource(device, chapter, partWithScenes(installed), 'file://data/orviaskeepsake')).toEqual(source);
  });

  it('leads to the files of a scene', () => {
    const scene = paths(assetSets.scene({ root: 'assets', bundle: 'chapter5_full' }, 5, 1));
    expect(Object.keys(scene)).toHaveLength(54);
    expect(scene).toMatchObject({
      chapter5_level1_bg: 'assets/chapter5/hog/chapter5_level1/bg.jpg',
      chapter5_level1_items_positions: 'assets/chapter5/hog/chapter5_level1/chapter5_level1.json',
      chapter5_level1_item49: 'assets/chapter5/hog/chapter5_level1/item49.png',
      chapter5_level1_bigclue14: 'assets/chapter5/hog/chapter5_level1/clues/clue_found/item14.png',
    });
  });
});

describe('the common set', () => {
  // The outer position is the group and the inner one the item, with groups counted from 1 in the
  // keys: the second entry of the second list becomes map_shop_group2_item1, and its flag adds the
  // key ending in _animation. The extra building below has three levels, of which only 2 and 3 get
  // a thumbnail.
  const shop = [
    [{ animation: true }, {}, { uses_custom_thumbnail: true }],
    [{}, { animation: true }],
    [{}, {}],
    [{}, {}],
  ];
  const common = paths(assetSets.common(shop, { extra_building1: { index: 1, max_level: 3 } }));

  it('shows what the shop sells', () => {
    const shown = Object.keys(common).filter((key) => /^(map_build|map_shop_group|daily_reward_extra)/.test(key));
    expect(shown.sort()).toEqual([
      'daily_reward_extra_building1_level2_thumbnail',
      'daily_reward_extra_building1_level3_thumbnail',
      'map_build_funhouse',
      'map_build_funhouse_animation',
      'map_build_item0_thumbnail',
      'map_build_item1',
      'map_build_item2',
      'map_build_item2_thumbnail',
      'map_shop_group2_item1',
      'map_shop_group2_item1_animation',
      'map_shop_group3_item1',
      'map_shop_group3_item1_thumbnail',
      'map_shop_group4_item1',
    ]);
  });

  it('has all that goods look and sound like, but for what only the valley shows', () => {
    const valley = paths(assetSets.map({}));
    const keys = Object.values(goodsLooks).flatMap(({ picture, icon, small, flight, counter }) => {
      return [picture, icon, small, flight?.picture, flight?.sound, flight?.burst, counter?.picture];
    });
    // Optional looks leave undefined among the keys, which the first condition drops. Comparing
    // with an empty list makes a failure name the missing keys.
    expect(keys.filter((key) => key && !common[key] && !valley[key])).toEqual([]);
  });

  it('gives Orvia no nineteenth pose', () => {
    expect(common.character1_19).toBeUndefined();
    expect(common.character1_20).toBe('assets/character/character1/20.png');
  });
});
