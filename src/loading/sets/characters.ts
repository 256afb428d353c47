import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

/** Where a group of files comes from: the folder it lies in and the package that holds it in the desktop build. */
export interface Source {
  root: string;
  bundle: string;
}

/** What ships with the phone app. */
export const shipped: Source = { root: 'assets', bundle: 'game' };

/** One pose of a character: a loop in which it breathes and blinks. */
export const characterPoses = ({ root, bundle }: Source, character: number, poses: readonly number[]): AssetEntry[] =>
  folder(bundle, `${root}/character/character${character}`, {
    atlases: poses.map((pose) => [`character${character}_${pose}`, String(pose)]),
  });

/** The poses in which Orvia speaks before the very first search, and those in which she speaks of what was found. */
const firstPoses = [3, 4, 5, 7];
const nextPoses = [1, 6, 15];
const otherPoses = [...Array(19).keys(), 20].filter((pose) => ![...firstPoses, ...nextPoses].includes(pose));

export const heroineAtFirst: readonly AssetEntry[] = characterPoses(shipped, 1, firstPoses);

export const heroineSoon: readonly AssetEntry[] = characterPoses(shipped, 1, nextPoses);

/** Orvia in her other poses, and the man who keeps the horses. */
export const heroineLater: readonly AssetEntry[] = [...characterPoses(shipped, 1, otherPoses), ...characterPoses(shipped, 16, [0, 1, 2])];

/** The dog, whom the first scene introduces. */
export const dog: readonly AssetEntry[] = folder('intro', 'assets/popUpDogFound', {
  atlases: [
    ['character10_0', 'kuceto'],
    ['pop_up_dog_found_animation1', 'kuceto'],
    ['pop_up_dog_found_animation2', 'hint_dog'],
  ],
});
