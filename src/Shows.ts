/** What one room shows on the screens of the others: `game.show.conversation(...)`. Each room adds its own in its `room.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface Shows {}
