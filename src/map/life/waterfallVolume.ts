/** How loud a waterfall is so many pixels from the middle of the screen: the splashing close by, and the roar that carries further. */
export function waterfallVolume(distance: number, scale: number): { close: number; distant: number } {
  const way = Math.floor(distance);
  const fading = way + (way > 301 ? 3 * (way - 300) : 1);
  const heard = (reach: number) => Math.min(1, ((reach / fading) * scale) / 5);
  return { close: (heard(1000) * scale) / 2.5, distant: (heard(3000) * scale) / 1.5 };
}
