import type { ServerState } from './ServerState';

/**
 * What a newer version of the game has saved and this one doesn't know: fields, and the last rows of tables that have grown since.
 * The rows before them are null.
 */
export type LaterState = Record<string, unknown>;

/** Undefined when this version's own form of the save has all of it. */
export function beyond(own: ServerState, state: ServerState): LaterState | undefined {
  const known: LaterState = own;
  const later = Object.entries(state).flatMap(([field, value]): [string, unknown][] => {
    const ours = known[field];
    if (value == null) return [];
    if (ours === undefined) return [[field, value]];
    if (!Array.isArray(value) || !Array.isArray(ours) || value.length <= ours.length) return [];
    return [[field, value.map((row, at) => (at < ours.length ? null : row))]];
  });
  return later.length > 0 ? Object.fromEntries(later) : undefined;
}

export function withLater(own: ServerState, later: LaterState = {}): ServerState {
  const known: LaterState = own;
  const fields = Object.entries(later).map(([field, value]) => {
    const ours = known[field];
    if (!Array.isArray(value) || !Array.isArray(ours)) return [field, value];
    return [field, Array.from({ length: Math.max(value.length, ours.length) }, (_, at) => value[at] ?? ours[at])];
  });
  return { ...own, ...Object.fromEntries(fields) };
}
