import type { materials } from '../goods';

/** Whole seconds since 1970. */
export type UnixSeconds = number;

/** A local date as text ("Mon Jan 05 2026"), only ever compared with today's. */
export type DateText = string;

export interface Point {
  x: number;
  y: number;
}

export type DeviceKind = 'android' | 'ios' | 'desktop';

export type Material = (typeof materials)[number];
