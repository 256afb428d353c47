/** Halloween was kept once, in the last week of October 2024. */
const isHalloween = (today = new Date()): boolean => today.getFullYear() === 2024 && today.getMonth() === 9 && today.getDate() >= 25;

/** What the names of pictures end with during a holiday. */
export const checkForHolidaySufix = (today = new Date()): '_halloween' | undefined => (isHalloween(today) ? '_halloween' : undefined);
