const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** Minutes and seconds, from the first hour on with the hours before them. */
export function clockText(seconds: number): string {
  const fields = [Math.floor(seconds / 60) % 60, seconds % 60];
  const hours = Math.floor(seconds / 3600);
  return (hours ? [hours, ...fields] : fields).map(twoDigits).join(':');
}
