/** So long the fountain takes to build. Only a player's first one stands at once. */
export const fountainSeconds = 2700;
