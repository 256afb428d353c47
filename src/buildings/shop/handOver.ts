import type { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { GoodsCard } from '../../ui/shop/GoodsCard';
import type { Seen } from './flyToMap';

const lock = 'something is taken in the shop';

/** A card comes to the middle of its shop and its picture grows, ready to leave. The shop then closes. */
export function handOver(
  { clock, input }: Game,
  card: GoodsCard,
  centre: (onEnd: () => void) => void,
  onTaken: (seen: Seen) => void,
): void {
  input.lock(lock);
  centre(() => {
    const picture = card.picture!;
    const { x, y } = picture.scale;
    clock.tween<Picture>(picture, { scale: { x: 1.25 * x, y: 1.25 * y } }, 200);
    clock.after(400, () => {
      const { x: left, y: top, width, height } = picture.getBounds();
      input.unlock(lock);
      onTaken({ picture: picture.texture, x: left + width / 2, y: top + height / 2, width, height });
    });
  });
}
