/** The components that a screen can have, by the key under which others ask for them. Each room adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled as the rooms are built
export interface Components {}
