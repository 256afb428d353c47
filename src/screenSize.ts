const gameHeight = 640;
const narrowest = 1024;
const widest = 1400;

/** The logical width of the canvas for a page of this size: its shape at 640 high, within what the pictures cover. */
export function logicalWidth(pageWidth: number, pageHeight: number): number {
  const width = Math.round((gameHeight * pageWidth) / pageHeight);
  return Number.isNaN(width) ? narrowest : Math.min(widest, Math.max(narrowest, width));
}

/** A phone that is held upright; the page then asks for it to be turned. */
const upright = '(orientation: portrait) and (pointer: coarse)';

/** The logical size of the canvas that fills its place on the page, or will when an upright phone is turned. */
export function canvasSize(place: HTMLElement): { width: number; height: number } {
  const { clientWidth, clientHeight } = place;
  const { width: across, height: down } = window.screen;
  const isUpright = window.matchMedia(upright).matches;
  const width = isUpright ? logicalWidth(Math.max(across, down), Math.min(across, down)) : logicalWidth(clientWidth, clientHeight);
  return { width, height: gameHeight };
}
