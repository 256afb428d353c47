import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';
import { settings } from '../settings';

export const portraitKey = 'facebook_avatar';
export const portraitFile = (folder: string) => `${folder}/${portraitKey}.jpg`;

/** The player's picture from the social network, where there is one. */
export function portrait(game: Game): AssetEntry[] {
  const path = game.config.facebook_user_id && portraitPath(game);
  return path ? [{ kind: 'image', key: portraitKey, bundle: '', path }] : [];
}

/** Desktops keep no copy and ask the social network each time. */
function portraitPath({ config, path_to_folder, shell }: Game): string | undefined {
  if (shell.device.kind === 'desktop') {
    const { social_pictures_url: address } = settings;
    return address && `${address}/${encodeURIComponent(config.facebook_user_id)}/picture?type=large`;
  }
  const file = portraitFile(path_to_folder);
  return shell.files.exists(file) ? shell.files.fileUrl(file) : undefined;
}
