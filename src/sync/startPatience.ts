/**
 * For how many milliseconds the start waits, one after the other: for the social network's word on who plays,
 * for the server and her save, for the device's word on tracking, and for the operators' notices.
 * Whatever any of them does, the game goes on within 15 seconds.
 */
export const startPatience = { player: 2000, save: 8000, tracking: 500, notices: 3000 };
