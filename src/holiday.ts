/** Halloween was kept once, in the last week of October 2024. */
export const isHalloween = (today = new Date()): boolean => today.getFullYear() === 2024 && today.getMonth() === 9 && today.getDate() >= 25;
