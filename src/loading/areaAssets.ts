import type { AssetEntry } from '../engine/AssetEntry';
import type { DeviceKind } from '../platform/AppShell';
import { type ConversationTable, type PlayerRecord, row, rows } from '../record';
import type { AssetsPackage, StartFields } from '../record/tables/StartFields';
import { assetSets } from './sets';
import { chapterSource, levels, partWithOverview, partWithScenes } from './sets/chapters';
import { shipped } from './sets/characters';
import { shippedCharacters } from './shippedCharacters';
import { posesIn } from './speakers';

/** What the choice of assets depends on. */
export interface Surroundings extends Pick<StartFields, 'path_to_folder' | 'downloadedChapters' | 'first_hog_completed'> {
  config: PlayerRecord;
  /** The conversations of the installed chapters. */
  global: { readonly [conversation: string]: ConversationTable | undefined };
  cache: { has(key: string): boolean };
  /** The film that is shown in the memory room. */
  cinema?: { chapter: number };
}

interface AreaAssets {
  /** The area opens when they are there. */
  now: AssetEntry[];
  /** These follow while the player is busy there, list by list. */
  later: (readonly AssetEntry[])[];
}

/** The assets of an area, what it shows first at the beginning. The loader skips what it has. */
export function assetsOf(area: AssetsPackage, game: Surroundings): AreaAssets {
  const { global } = game.config;
  const shop = [global.map_shop, global.map_shop_group2, global.map_shop_group3, global.map_shop_group4];
  const first = [...assetSets.commonAtFirst, ...ownAssets(area, game)];
  const rest = [
    assetSets.sceneTune,
    assetSets.commonSoon,
    area === 'scene' || area === 'first_time' ? assetSets.sceneEnd : [],
    assetSets.commonLater(shop, global.extra_buildings),
  ];
  // New players wait for nothing but what they see next.
  if (area === 'first_time') return { now: assetSets.introTitle(), later: [...assetSets.introClips(), first, ...rest] };
  if (area === 'scene' && !game.first_hog_completed) return { now: first, later: rest };
  return { now: [...first, ...rest.flat()], later: [] };
}

function ownAssets(area: AssetsPackage, game: Surroundings): AssetEntry[] {
  const { global } = game.config;
  switch (area) {
    case 'map':
      return [
        ...assetSets.map(global.extra_buildings),
        ...(global.funhouse_ready_to_build ? assetSets.funHouse : []),
        ...(global.ranch_sketch_found || global.runch_is_open ? assetSets.ranch : []),
        ...introAssets(game),
        ...assetSets.preassets,
      ];
    case 'first_time':
    case 'scene':
      return playAssets(game);
    case 'scene_select':
    case 'scene_select_chapter':
      return selectionAssets(game);
    case 'ranch_enter':
      // Its horses and buildings are those of the valley, where the player comes from.
      return [...assetSets.ranch, ...assetSets.map(global.extra_buildings)];
    case 'fun_house':
    case 'fun_house_enter':
      return [...assetSets.funHouse];
    case 'memoryRoom':
    case 'movieReel':
      return [...assetSets.memoryRoom, ...chapterBackgrounds(game, game.cinema?.chapter ?? 1)];
  }
}

/** The selected scene with its story, and what stands around every scene. */
function playAssets(game: Surroundings): AssetEntry[] {
  const { chapters, selected_chapter: chapter, selected_level: level } = game.config.global;
  const source = sceneSource(game, chapter);
  const isStoryTold = row(row(chapters, chapter).levels, level).clues.every(({ found }) => found);
  return [
    ...assetSets.scene(source, chapter, level),
    ...assetSets.sceneAnimation(source, chapter, level),
    ...weatherIn(game, chapter, level),
    ...(isStoryTold ? [] : [...cutscenes(game, chapter, level), ...peopleOf(game, chapter, level)]),
    // Once he is found he looks on at the end, whoever speaks before.
    ...(game.config.global.dog_found ? assetSets.dog : []),
    ...assetSets.sceneInterface,
  ];
}

function weatherIn({ config }: Surroundings, chapter: number, level: number): AssetEntry[] {
  const extras = config.global[`animation_chapter${chapter}_level${level}`];
  return (['particles', 'rain'] as const).flatMap((kind) => (extras?.[kind] ? assetSets.weather(kind) : []));
}

const introAssets = ({ first_hog_completed }: Surroundings) => (first_hog_completed ? [] : assetSets.intro());

/** Scene selection with the pictures of every chapter that the record has. */
const selectionAssets = (game: Surroundings): AssetEntry[] => [
  ...assetSets.sceneSelect,
  ...rows(game.config.global.chapters).flatMap((_, at) => assetSets.chapterOverview(overviewSource(game, at + 1), at + 1)),
];

const chapterBackgrounds = (game: Surroundings, chapter: number) =>
  levels.flatMap((level) => [...cutscenes(game, chapter, level), ...assetSets.sceneBackground(sceneSource(game, chapter), chapter, level)]);

const cutscenes = (game: Surroundings, chapter: number, level: number) =>
  row(row(game.config.global.chapters, chapter).levels, level).clues.flatMap(({ cutscene }, index) =>
    cutscene ? assetSets.cutscene(sceneSource(game, chapter), chapter, level, index + 1) : [],
  );

/** Orvia is always at hand; the dog has pictures of its own. */
const heroineNumber = 1;
const dogNumber = 10;

/** Who speaks in a scene's conversations, in the poses that are seen there. */
export function peopleOf(game: Surroundings, chapter: number, level: number): AssetEntry[] {
  const shippedOnes = shippedCharacters(game.config.device, game.global);
  return [...posesIn(game.global, chapter, level)].flatMap(([character, poses]) => {
    if (character === heroineNumber) return [];
    if (character === dogNumber && !game.cache.has('character10_0')) return [...assetSets.dog];
    const source = shippedOnes.includes(character) ? shipped : { root: game.path_to_folder, bundle: `character${character}` };
    return assetSets.characterPoses(source, character, [...poses]);
  });
}

const installedAs = ({ downloadedChapters }: Surroundings, chapter: number) => (downloadedChapters[chapter] || undefined)?.type ?? '';

export const sceneSource = (game: Surroundings, chapter: number) =>
  chapterSource(game.config.device as DeviceKind, chapter, partWithScenes(installedAs(game, chapter)), game.path_to_folder);

/** Where the tables and small pictures of a chapter come from. */
export const overviewSource = (game: Surroundings, chapter: number) =>
  chapterSource(game.config.device as DeviceKind, chapter, partWithOverview(installedAs(game, chapter)), game.path_to_folder);
