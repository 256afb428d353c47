import { goodsLooks } from '../../ui/goodsLooks';

/** The pictures of all kinds of goods whose keys begin so. */
export function goodsPictures(beginning: string): string[] {
  const keys = Object.values(goodsLooks).flatMap(({ picture, icon = picture }) => [picture, icon]);
  return [...new Set(keys)].filter((key) => key.startsWith(beginning));
}
