/** The components that a screen can have, by the key under which others ask for them. Each room adds its own in its `room.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface Components {}
