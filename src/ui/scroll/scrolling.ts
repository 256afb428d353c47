import { Orientation } from '../enums';

/** How a list's ends are moved from their usual places. */
export interface CushionOffsets {
  leftCushionTweenOffset?: number;
  rightCushionTweenOffset?: number;
  topCushionTweenOffset?: number;
  bottomCushionTweenOffset?: number;
}

/** How far a list flings on after the finger has moved so far; a mouse throws less than a thumb. */
export const flingDistance = (travelled: number, isDesktop: boolean, screenHeight: number): number =>
  (travelled * (isDesktop ? 2 : 4) * 1080) / screenHeight;

/** Where a list that ran past one of its ends comes to rest; nothing while it is between them. */
export function restingPlace(
  orientation: Orientation,
  position: number,
  bounds: { x: number; y: number },
  screenWidth: number,
  offsets: CushionOffsets,
): number | undefined {
  const { leftCushionTweenOffset = 0, rightCushionTweenOffset = 0, topCushionTweenOffset = 0, bottomCushionTweenOffset = 0 } = offsets;
  if (orientation === Orientation.HORIZONTAL) {
    const top = 145 + topCushionTweenOffset;
    const bottom = bounds.y + bottomCushionTweenOffset;
    return position > top ? top : position < bottom + 10 ? bottom + 50 : undefined;
  }
  const left = screenWidth / 2 + leftCushionTweenOffset;
  const right = bounds.x + 200 + rightCushionTweenOffset;
  return position > left ? left : position < right ? right : undefined;
}

/** The size of a card by its distance from the middle of the screen. */
export const cardScale = (distance: number, screenWidth: number): number =>
  Math.max(0.8, 0.8 + Math.cos((8.7 * distance) / (1.06 * screenWidth)) / 5);
