/** What a screen can be asked to open when the player arrives. Each room adds its own wishes in its `room.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface Wishes {}

/** A wish by its name: `{ open: 'scene', chapter: 1, level: 3 }`. */
export type Wish = { [Name in keyof Wishes]: { open: Name } & Wishes[Name] }[keyof Wishes];
