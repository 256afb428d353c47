import type { AssetEntry, AtlasEntry, AudioEntry, BitmapFontEntry, ImageEntry, JsonEntry, VideoEntry } from '../../engine/AssetEntry';

/** A cache key, or a key and its file where the two have different names; a third name is that of an atlas's table. */
type Named = string | readonly [key: string, file: string, table?: string];

export interface Content {
  /** Pixels of the images for each unit of the screen; when left out, each file tells. */
  density?: number;
  images?: readonly Named[];
  atlases?: readonly Named[];
  sounds?: readonly Named[];
  tables?: readonly Named[];
  videos?: readonly Named[];
  fonts?: readonly Named[];
}

const withEnding = (file: string, ending: string) => (/\.\w{3,4}$/.test(file) ? file : file + ending);
const withoutEnding = (file: string) => file.replace(/\.\w{3,4}$/, '');

/** The assets of one folder that travel in one package. A file without an ending gets the usual one of its kind. */
export function folder(bundle: string, path: string, content: Content): AssetEntry[] {
  const list = <Entry extends AssetEntry>(
    names: readonly Named[] = [],
    ending: string,
    make: (file: { key: string; bundle: string; path: string }, table: string) => Entry,
  ) =>
    names.map((name) => {
      const [key, file, table = withoutEnding(file)] = typeof name === 'string' ? ([name, name] as const) : name;
      return make({ key, bundle, path: `${path}/${withEnding(file, ending)}` }, `${path}/${table}`);
    });
  return [
    ...list(content.images, '.png', (file): ImageEntry => ({ kind: 'image', ...file, density: content.density })),
    ...list(content.atlases, '.png', (file, table): AtlasEntry => ({ kind: 'atlas', ...file, tablePath: `${table}.json` })),
    ...list(content.sounds, '.mp3', (file): AudioEntry => ({ kind: 'audio', ...file })),
    ...list(content.tables, '.json', (file): JsonEntry => ({ kind: 'json', ...file })),
    ...list(content.videos, '.mp4', (file): VideoEntry => ({ kind: 'video', ...file })),
    ...list(content.fonts, '.png', (file, table): BitmapFontEntry => ({ kind: 'bitmapFont', ...file, tablePath: `${table}.xml` })),
  ];
}

/** Numbered keys and their files: "#" stands for the number. */
export const numbered = (from: number, to: number, key: string, file = key): [key: string, file: string][] =>
  Array.from({ length: to - from + 1 }, (_, at) => {
    const number = String(from + at);
    return [key.replaceAll('#', number), file.replaceAll('#', number)];
  });
