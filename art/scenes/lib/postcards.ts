import { clipped } from '../../kit/svg';
import { line } from './brush';
import { fromAlbum } from './fromAlbum';
import { blend } from './shading';

const places = { Prague: 'postcard1_1', Athens: 'postcard1_2', Bavaria: 'postcard1_3', Riviera: 'postcard1_4', 'New York': 'postcard2_1' };

/** A postcard of the album as a thing in a box of 128 by 128, one corner curled up on its long way. */
export function postcard(place: keyof typeof places): string {
  return (
    clipped('M-9 -9H137V88L100 107V137H-9Z', fromAlbum(places[place])) +
    blend('M99 107.500Q104 92 101 84Q112 92 126 87Q116 102 99 107.500Z', '#fffdf4', '#d2b98f') +
    line('M99 107.500Q104 92 101 84Q112 92 126 87', '#6d4230', 1.5, 0.7)
  );
}
