import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';

export const portraitKey = 'facebook_avatar';
export const portraitFile = (folder: string) => `${folder}/${portraitKey}.jpg`;

/** The player's picture from the social network, once the device has it. */
export function portrait({ config, path_to_folder, shell }: Game): AssetEntry[] {
  const file = portraitFile(path_to_folder);
  if (!config.facebook_user_id || !shell.files.exists(file)) return [];
  return [{ kind: 'image', key: portraitKey, bundle: '', path: shell.files.fileUrl(file) }];
}
