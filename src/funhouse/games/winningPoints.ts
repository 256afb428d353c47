/** So many points win a play of match-3 and of the dungeon. */
export const winningPoints = 300;
