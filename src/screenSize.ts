export const gameHeight = 640;
const narrowest = 1024;
const widest = 1400;

/** The logical width of the canvas for a page of this size: its shape at 640 high, within what the pictures cover. */
export function logicalWidth(pageWidth: number, pageHeight: number): number {
  const width = Math.round((gameHeight * pageWidth) / pageHeight);
  return Number.isNaN(width) ? narrowest : Math.min(widest, Math.max(narrowest, width));
}
