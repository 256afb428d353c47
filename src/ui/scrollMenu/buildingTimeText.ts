/** Whole hours or, below one, whole minutes. */
export function buildingTimeText(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  return hours ? `${hours} ${hours === 1 ? 'hour' : 'hours'}` : `${Math.floor(seconds / 60)} minutes`;
}
