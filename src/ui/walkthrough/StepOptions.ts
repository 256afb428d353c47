import type { Container } from 'pixi.js';
import type { Side } from './bubbleLayout';

/** How a step is shown, and what ends it. */
export interface StepOptions {
  /** The side of the target on which arrow and bubble stand. */
  angle?: Side;
  /** The player is to move the map, which else stands still. */
  movesMap?: boolean;
  /** Covers the screen under the step and catches presses. */
  darkLayer?: boolean;
  /** All but this lies in the dark, and nothing else can be pressed. */
  only?: Container;
  /** What lies in the light around it. */
  lit?: Container;
  /** A plain point is one of the 1024 x 576 design; with false one of the screen. */
  designCoords?: boolean;
  hideArrow?: boolean;
  /** No bubble; a press elsewhere then does not end the step. */
  hideTextBg?: boolean;
  /** It stays until the player does what it asks for, or presses its cross. */
  lasts?: boolean;
  cancelButton?: boolean;
  /** With false the bubble stands at the record's own `message_bg_possition`. */
  bubbleNextToArrow?: boolean;
  /** How far below its arrow the bubble stands, or above it, where something beside the target must stay in sight. */
  drop?: number;
  /** Mirrors the bubble; its text stays readable. */
  flip?: boolean;
  /** The step is over: what was lit up for it goes out again. */
  onEnd?: () => void;
}

export type Settings = Required<Omit<StepOptions, 'only' | 'lit'>> & Pick<StepOptions, 'only' | 'lit'>;

export const defaultOptions: Settings = {
  angle: 'right',
  movesMap: false,
  darkLayer: false,
  designCoords: true,
  hideArrow: false,
  hideTextBg: false,
  lasts: false,
  cancelButton: false,
  bubbleNextToArrow: true,
  drop: 0,
  flip: false,
  onEnd: () => {},
};
