/*
 * Builds the animation entries of chapters 1 and 2 and copies them onto `config.global` under
 * their own keys. Entries of the same name that a save brought along are overwritten; other keys
 * of `global` stay as they are.
 */
import type { LevelAnimationRecord } from '../types';
import type { RecordHolder } from './RecordHolder';

/**
 * An empty `animation` goes with scenes that have particles alone; level 2 of chapter 1 has both.
 */
const decoration = (particles: boolean, animation: LevelAnimationRecord['animation']): LevelAnimationRecord => ({
  particles,
  rain: false,
  animation,
});

/** What moves in the scenes of the chapters that ship with the game. */
const animations = (): Record<`animation_chapter${number}_level${number}`, LevelAnimationRecord> => ({
  animation_chapter1_level1: decoration(false, [131.5, 329.5]),
  animation_chapter1_level2: decoration(true, [895, 112.5]),
  animation_chapter1_level3: decoration(false, [69, 82]),
  animation_chapter1_level4: decoration(false, [937, 155]),
  animation_chapter1_level5: decoration(true, []),
  animation_chapter1_level6: decoration(false, [531, 109]),
  animation_chapter2_level1: decoration(false, [398, 92.5]),
  animation_chapter2_level2: decoration(true, []),
  animation_chapter2_level3: decoration(false, [899, 171]),
  animation_chapter2_level4: decoration(true, []),
  animation_chapter2_level5: decoration(false, [246, 36]),
  animation_chapter2_level6: decoration(true, []),
});

export function configAnimations({ config }: RecordHolder): void {
  Object.assign(config.global, animations());
}
