import { goodsLooks } from '../../ui/goodsLooks';

/** The pictures of all kinds of goods whose keys begin so. */
export const goodsPictures = (beginning: string): string[] =>
  Object.values(goodsLooks)
    .flatMap(({ picture, icon = picture }) => [picture, icon])
    .filter((key, at, keys) => key.startsWith(beginning) && keys.indexOf(key) === at);
