import type { PointData } from 'pixi.js';

/** A table of places by name, in the format of the layout editor; y counts upward. */
export interface LayoutTable {
  skins: { default: Record<string, Record<string, PlacedPart>> };
}

interface PlacedPart extends PointData {
  width: number;
  height: number;
  /** The name of an object on the word bar. */
  label?: string;
}

export const placedPart = ({ skins }: LayoutTable, name: string): PlacedPart | undefined => skins.default[name]?.[name];
