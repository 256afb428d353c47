import type { AssetEntry } from '../../engine/AssetEntry';
import type { DeviceKind } from '../../platform/AppShell';
import { scenesPerChapter } from '../../record/scenesOf';
import { type Source, shipped } from './characters';
import { folder, numbered } from './folder';

/** A chapter comes whole, or its tables and small pictures ("_z2") first and its scenes ("_z1") later. */
type ChapterPart = '_full' | '_z1' | '_z2';

/** The numbers of a chapter's scenes. */
export const levels: readonly number[] = Array.from({ length: scenesPerChapter }, (_, at) => at + 1);

/** Scenes are zoomed in, so they are painted finer than the rest. */
export const sceneDensity = 2;

/** The part that holds the scenes, by what was installed of the chapter. */
export const partWithScenes = (installed: string): ChapterPart => (installed === '_z2' ? '_z1' : '_full');

/** The part that holds what scene selection shows. */
export const partWithOverview = (installed: string): ChapterPart => (installed === '_z2' ? '_z2' : '_full');

/** Where a part of a chapter comes from; `dataFolder` is the folder that downloads go to. */
export const chapterSource = (device: DeviceKind, chapter: number, part: ChapterPart, dataFolder: string): Source =>
  device !== 'desktop' && chapter <= 2 ? shipped : { root: dataFolder, bundle: `chapter${chapter}${part}` };

/** A scene's painting and its two clues seen from near. */
export function sceneBackground({ root, bundle }: Source, chapter: number, level: number): AssetEntry[] {
  const name = `chapter${chapter}_level${level}`;
  const path = `${root}/chapter${chapter}/hog/${name}`;
  return [
    ...folder(bundle, path, { density: sceneDensity, images: [[`${name}_bg`, 'bg.jpg']] }),
    ...folder(bundle, `${path}/clues/clue_found`, {
      images: [
        [`${name}_bigclue0`, 'item0'],
        [`${name}_bigclue14`, 'item14'],
      ],
    }),
  ];
}

/** Everything to play a scene: its painting, its 50 things to find and where they lie. */
export function scene(source: Source, chapter: number, level: number): AssetEntry[] {
  const name = `chapter${chapter}_level${level}`;
  const path = `${source.root}/chapter${chapter}/hog/${name}`;
  return [
    ...folder(source.bundle, path, {
      density: sceneDensity,
      tables: [[`${name}_items_positions`, name]],
      images: numbered(0, 49, `${name}_item#`, 'item#'),
    }),
    ...sceneBackground(source, chapter, level),
  ];
}

/** The small thing that moves in a scene. */
export const sceneAnimation = ({ root, bundle }: Source, chapter: number, level: number): AssetEntry[] =>
  folder(bundle, `${root}/chapter${chapter}/animations/level${level}`, {
    atlases: [[`animation_chapter${chapter}_level${level}`, 'animation (1)']],
  });

/** The film that a clue tells and its tune, with the picture shown before it starts. */
export function cutscene({ root, bundle }: Source, chapter: number, level: number, clue: number): AssetEntry[] {
  const name = `cutscene_chapter${chapter}_level${level}_clue${clue}`;
  return folder(bundle, `${root}/chapter${chapter}/cutsceneVideo`, {
    images: [[`${name}_thumb`, `${name}.jpg`]],
    sounds: [`${name}_tune`],
    videos: [name],
  });
}

/** How scene selection shows a chapter. */
export const chapterOverview = ({ root, bundle }: Source, chapter: number, ofLevels: readonly number[] = levels): AssetEntry[] =>
  folder(bundle, `${root}/chapter${chapter}`, {
    images: [
      [`scene_select_mobilna_btn_chapter${chapter}`, `btn_chapter${chapter}`],
      ...ofLevels.flatMap((level) => [
        [`thumb_${chapter}_${level}`, `sceneSelectMobilna/level${level}/${level}`] as const,
        [`chapter${chapter}_level${level}_smallclue0`, `sceneSelectMobilna/level${level}/scene_thumb/item0`] as const,
        [`chapter${chapter}_level${level}_smallclue14`, `sceneSelectMobilna/level${level}/scene_thumb/item14`] as const,
      ]),
    ],
  });

/** The picture that promises the next chapter. */
export const nextChapterPicture = ({ root, bundle }: Source, chapter: number): AssetEntry[] =>
  folder(bundle, `${root}/chapter${chapter}`, { images: [[`chapter${chapter}_next`, 'next_chapter.jpg']] });

/** The story tables that a chapter brings along. */
export const chapterTables = ({ root, bundle }: Source, chapter: number): AssetEntry[] =>
  folder(bundle, `${root}/chapter${chapter}`, {
    tables: ['configChapters', 'configAnimations', 'configConversations'].map((name) => [`${name}${chapter}`, name] as const),
  });

/** A chapter by its number, with the clues that tell a film; clues count from 1. */
export interface ToldChapter {
  number: number;
  films: readonly { level: number; clue: number }[];
}

/** Everything that one part of a chapter holds, in lists of what is needed together. */
export function chapterPart(root: string, { number: chapter, films }: ToldChapter, part: ChapterPart): AssetEntry[][] {
  const source = { root, bundle: `chapter${chapter}${part}` };
  const scenes = () => [
    ...levels.map((level) => [...scene(source, chapter, level), ...sceneAnimation(source, chapter, level)]),
    ...films.map(({ level, clue }) => cutscene(source, chapter, level, clue)),
  ];
  const overview = () => [
    chapterOverview(source, chapter),
    chapter > 2 ? chapterTables(source, chapter) : [], // the first two chapters' tables are part of the game itself
  ];
  if (part === '_z1') return scenes();
  if (part === '_z2') return overview();
  return [...scenes(), ...overview(), nextChapterPicture(source, chapter)];
}
