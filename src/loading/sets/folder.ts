import type { AssetEntry, AtlasEntry, AudioEntry, BitmapFontEntry, ImageEntry, JsonEntry, VideoEntry } from './AssetEntry';

/** A cache key, or a key and its file where the two have different names. */
type Named = string | readonly [key: string, file: string];

interface Content {
  images?: readonly Named[];
  atlases?: readonly Named[];
  sounds?: readonly Named[];
  tables?: readonly Named[];
  videos?: readonly Named[];
  fonts?: readonly Named[];
}

/** The name of a file, with the usual ending of its kind unless it has one of its own. */
const fileOf = (named: Named, ending: string): readonly [key: string, file: string] => {
  const [key, file] = typeof named === 'string' ? [named, named] : named;
  return [key, /\.\w{3,4}$/.test(file) ? file : file + ending];
};

/** The assets of one folder that travel in one package. */
export function folder(bundle: string, path: string, content: Content): AssetEntry[] {
  const entries = <Entry>(list: readonly Named[] | undefined, ending: string, make: (key: string, file: string) => Entry) =>
    (list ?? []).map((named) => {
      const [key, file] = fileOf(named, ending);
      return make(key, `${path}/${file}`);
    });
  const table = (picture: string, ending: string) => picture.replace(/\.\w+$/, ending);
  return [
    ...entries(content.images, '.png', (key, path): ImageEntry => ({ kind: 'image', key, bundle, path })),
    ...entries(content.atlases, '.png', (key, path): AtlasEntry => ({ kind: 'atlas', key, bundle, path, tablePath: table(path, '.json') })),
    ...entries(content.sounds, '.mp3', (key, path): AudioEntry => ({ kind: 'audio', key, bundle, path })),
    ...entries(content.tables, '.json', (key, path): JsonEntry => ({ kind: 'json', key, bundle, path })),
    ...entries(content.videos, '.mp4', (key, path): VideoEntry => ({ kind: 'video', key, bundle, path })),
    ...entries(
      content.fonts,
      '.png',
      (key, path): BitmapFontEntry => ({ kind: 'bitmapFont', key, bundle, path, tablePath: table(path, '.xml') }),
    ),
  ];
}

/** Numbered names: "horse_food_" from 1 to 12. A "#" in the name stands for the number; without one it comes last. */
export function numbered(name: string, from: number, to: number): string[] {
  const pattern = name.includes('#') ? name : `${name}#`;
  return Array.from({ length: to - from + 1 }, (_, at) => pattern.replaceAll('#', String(from + at)));
}
