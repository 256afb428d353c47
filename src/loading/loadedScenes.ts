import type { LoadedSceneRecord, PlayerRecord } from '../record';
import type { AssetsPackage } from './areas';
import { levels } from './sets/chapters';

/** Remembers that the pictures of a scene are loaded, with those of its things or without. */
export function addLoadedScene(loaded: LoadedSceneRecord[], chapter: number, scene: number, items: boolean): void {
  const known = loaded.find((entry) => entry.chapter === chapter && entry.scene === scene);
  if (known) known.items ||= items;
  else loaded.push({ chapter, scene, items });
}

/** An area has its assets: notes which scenes came with them. */
export function noteLoadedScenes(
  area: AssetsPackage,
  { config, loadedScenes }: { config: PlayerRecord; loadedScenes: LoadedSceneRecord[] },
): void {
  const { selected_chapter, selected_level } = config.global;
  if (area === 'scene') addLoadedScene(loadedScenes, selected_chapter, selected_level, true);
  if (area !== 'memoryRoom' && area !== 'movieReel') return;
  for (const level of levels) addLoadedScene(loadedScenes, selected_chapter, level, false);
}
