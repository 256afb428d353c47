import type { Component } from './engine/State';

/** The components that a screen can have, by the key under which others ask for them. Each room adds its own in its `room.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface Components {}

/** Makes a component that several screens have; undefined while no room brings it. */
export type Shared = <Key extends keyof Components>(key: Key) => (Components[Key] & Component) | undefined;
