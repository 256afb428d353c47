/** How far a list flings on after the finger has moved so far; a mouse throws less than a thumb. */
export const flingDistance = (travelled: number, isDesktop: boolean, screenHeight: number): number =>
  (travelled * (isDesktop ? 2 : 4) * 1080) / screenHeight;

/** The size of a card by its distance from the middle of the screen. */
export const cardScale = (distance: number, screenWidth: number): number =>
  Math.max(0.8, 0.8 + Math.cos((8.7 * distance) / (1.06 * screenWidth)) / 5);
