/*
 * Plans the assets of both platforms, drops those whose bundle is a later chapter or an unlisted
 * character, and returns the remaining paths.
 */
import { shippedCharacters } from '../../src/loading/shippedCharacters';
import { firstDownloaded } from '../../src/record/archives';
import { type Conversations, configConversations } from '../../src/record/tables/conversations';
import { assetsFor } from '../assets/plan';

/** The files that come with the apps. Later chapters, and people who only speak there, are downloaded. */
export function shippedFiles(): string[] {
  const game = { global: {} as Conversations };
  configConversations(game);
  // The table must be configured before this reads it; the android list decides for ios too.
  const people = shippedCharacters('android', game.global);
  const isShipped = (bundle: string) => {
    const [, kind, number] = /^(chapter|character)(\d+)/.exec(bundle) ?? [];
    // Bundles without such a number stay; the chapter numbered firstDownloaded is already left
    // out.
    return !kind || (kind === 'chapter' ? Number(number) < firstDownloaded : people.includes(Number(number)));
  };
  const assets = (['android', 'ios'] as const).flatMap(assetsFor).filter(({ bundle }) => isShipped(bundle));
  // A path planned for both platforms appears once.
  return [...new Set(assets.flatMap((asset) => ('tablePath' in asset ? [asset.path, asset.tablePath] : [asset.path])))];
}
