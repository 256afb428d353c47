import type { AssetEntry } from '../engine/AssetEntry';
import type { DeviceKind } from '../platform/AppShell';
import { type ConversationTable, type GlobalRecord, type PlayerRecord, row, rows } from '../record';
import type { StartFields } from '../record/tables/StartFields';
import { assetSets } from './sets';
import { chapterSource, levels, partWithScenes } from './sets/chapters';
import { shipped } from './sets/characters';
import { shippedCharacters } from './shippedCharacters';

/** What a caller asks the loading screen for: a set of assets, and with it the screen that follows. */
export type AssetsPackage =
  | 'map'
  | 'first_time'
  | 'scene'
  | 'scene_select'
  | 'scene_select_chapter'
  | 'ranch_enter'
  | 'fun_house'
  | 'fun_house_enter'
  | 'memoryRoom'
  | 'movieReel';

export type AreaScreen =
  'map_build' | 'cutscene_intro_video' | 'chapter1_level1' | 'level_select' | 'ranch' | 'funhouse' | 'memoryRoom' | 'movieReel';

/** What the choice of assets depends on. */
export interface Surroundings extends Pick<StartFields, 'path_to_folder' | 'downloadedChapters' | 'first_hog_completed'> {
  config: PlayerRecord;
  /** The conversations of the installed chapters. */
  global: { readonly [conversation: string]: ConversationTable | undefined };
  cache: { has(key: string): boolean };
}

export function screenAfter(assets: AssetsPackage, { intro_played }: PlayerRecord): AreaScreen {
  switch (assets) {
    case 'map':
      return intro_played ? 'map_build' : 'cutscene_intro_video';
    case 'first_time':
      return 'cutscene_intro_video';
    case 'scene':
      return 'chapter1_level1';
    case 'scene_select':
    case 'scene_select_chapter':
      return 'level_select';
    case 'ranch_enter':
      return 'ranch';
    case 'fun_house':
      return 'map_build';
    case 'fun_house_enter':
      return 'funhouse';
    default:
      return assets;
  }
}

/** Everything that an area needs, what it shows first at the beginning. The loader skips what it has. */
export function assetsOf(area: AssetsPackage, game: Surroundings): AssetEntry[] {
  const { global } = game.config;
  const { selected_chapter: chapter, selected_level: level } = global;
  const device = game.config.device as DeviceKind;
  const extra = global.extra_buildings;
  const shop = [global.map_shop, global.map_shop_group2, global.map_shop_group3, global.map_shop_group4];
  const common = () => assetSets.common(device, shop, extra);
  const intro = game.first_hog_completed ? [] : assetSets.intro();
  switch (area) {
    case 'map':
      return [
        ...common(),
        ...assetSets.map(extra),
        ...(global.funhouse_ready_to_build ? [...assetSets.funHousePopUp, ...assetSets.funHouse] : []),
        ...(global.ranch_sketch_found || global.runch_is_open ? assetSets.ranch : []),
        ...intro,
        ...assetSets.preassets,
      ];
    case 'first_time':
    case 'scene':
      return [
        ...common(),
        ...sceneAssets(game, chapter, level),
        ...(row(row(global.chapters, chapter).levels, level).clues.every(({ found }) => found) ? [] : storyAssets(game, chapter, level)),
        ...assetSets.sceneInterface,
        ...intro,
      ];
    case 'scene_select':
      return [...common(), ...sceneSelectAssets(game)];
    case 'scene_select_chapter':
      return sceneSelectAssets(game);
    case 'ranch_enter':
      return [...assetSets.ranch];
    case 'fun_house':
    case 'fun_house_enter':
      return [...assetSets.funHouse];
    case 'memoryRoom':
    case 'movieReel':
      return [...assetSets.memoryRoom(game.config.device as DeviceKind), ...chapterBackgrounds(game, chapter)];
  }
}

const sourceOf = ({ config, downloadedChapters, path_to_folder }: Surroundings, chapter: number) => {
  const installed = downloadedChapters[chapter] || undefined;
  return chapterSource(config.device as DeviceKind, chapter, partWithScenes(installed?.type ?? ''), path_to_folder);
};

function sceneAssets(game: Surroundings, chapter: number, level: number): AssetEntry[] {
  const source = sourceOf(game, chapter);
  return [...assetSets.scene(source, chapter, level), ...assetSets.sceneAnimation(source, chapter, level)];
}

/** The films and the people of a scene's story. */
function storyAssets(game: Surroundings, chapter: number, level: number): AssetEntry[] {
  return [...cutscenes(game, chapter, level), ...characters(game, chapter, level)];
}

const cutscenes = (game: Surroundings, chapter: number, level: number) =>
  row(row(game.config.global.chapters, chapter).levels, level).clues.flatMap(({ cutscene }, index) =>
    cutscene ? assetSets.cutscene(sourceOf(game, chapter), chapter, level, index + 1) : [],
  );

/** Orvia is always at hand; the dog has pictures of its own. */
const heroineNumber = 1;
const dogNumber = 10;

function characters(game: Surroundings, chapter: number, level: number): AssetEntry[] {
  const name = `conversation_chapter${chapter}_level${level}`;
  const lines = [name, `${name}_clue1`, `${name}_clue2`].flatMap((key) => (game.global[key] ? rows(game.global[key]) : []));
  const poses = new Map<number, Set<number>>();
  const note = (character: number, pose: number) => {
    if (character === 0 || character === heroineNumber) return;
    poses.set(character, (poses.get(character) ?? new Set()).add(pose));
  };
  for (const line of lines) {
    note(line.character_left, line.character_left_animations);
    note(line.character_right, line.character_right_animations);
  }
  const shippedOnes = shippedCharacters(game.config.device, game.global);
  return [...poses].flatMap(([character, seen]) => {
    if (character === dogNumber && !game.cache.has('character10_0')) return [...assetSets.dog];
    const source = shippedOnes.includes(character) ? shipped : { root: game.path_to_folder, bundle: `character${character}` };
    return assetSets.characterPoses(source, character, [...seen]);
  });
}

const chapterBackgrounds = (game: Surroundings, chapter: number) =>
  levels.flatMap((level) => [...cutscenes(game, chapter, level), ...assetSets.sceneBackground(sourceOf(game, chapter), chapter, level)]);

/** Scene selection with the pictures of every chapter that the record has. */
function sceneSelectAssets(game: Surroundings): AssetEntry[] {
  const { chapters } = game.config.global;
  return [...assetSets.sceneSelect, ...rows(chapters).flatMap((_, at) => assetSets.chapterOverview(sourceOf(game, at + 1), at + 1))];
}

/** Whether something in a shop became affordable by stars that the player has not seen yet. */
const hasNews = (stars: number, items: readonly { stars_needed: number; seen?: boolean }[]) =>
  items.some(({ stars_needed, seen }) => stars_needed <= stars && !seen);

export function hasNewBuildings(
  stars: number,
  { map_shop, map_shop_group2, map_shop_group3, owned_premium_buildings }: GlobalRecord,
): boolean {
  const forSale = [...map_shop.slice(1), ...rows(map_shop_group2), ...rows(map_shop_group3)];
  return hasNews(stars, forSale) || (owned_premium_buildings ?? []).some(({ seen }) => !seen);
}

export const hasNewDogThings = (stars: number, { pet_upgrade_group1, pet_upgrade_group2, pet_upgrade_group3 }: GlobalRecord): boolean =>
  hasNews(stars, [...rows(pet_upgrade_group1), ...rows(pet_upgrade_group2), ...rows(pet_upgrade_group3)]);
