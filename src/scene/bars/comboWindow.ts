/** Milliseconds in which the next find keeps the combo: a scene that the player knows well leaves less time. */
export const comboWindow = (progress: number): number => 6000 - 1000 * [0.4, 0.5, 0.6].filter((step) => progress >= step).length;
