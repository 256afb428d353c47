import { albumItems } from '../../interface/icons/collectibles';

/** What the player finds lies in her album as she has found it: a stamp, coin or postcard in a box of 128 by 128. */
export function fromAlbum(key: string): string {
  const { width, height, body } = albumItems[key]!();
  const scale = 128 / Math.max(width, height);
  const [x, y] = [width, height].map((length) => 64 - (length * scale) / 2);
  return `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;
}
