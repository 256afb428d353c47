import type { Game } from '../../Game';
import { portrait, portraitFile, portraitKey } from '../../loading/portrait';
import { answerWithin } from '../../platform/answerWithin';
import { networkPatience, permissions, type SocialProfile } from '../network';
import { takePortrait } from '../takePortrait';

export const showsPhoto = ({ cache, config }: Game): boolean => config.global.usingFacebookPicture && cache.has(portraitKey);

/** The picture by which others see the player, as the profile shows it. */
export const faceOf = (game: Game): string => (showsPhoto(game) ? portraitKey : `score_box_avatar${game.config.global.your_avatar}`);

/** Has the top bar show the player as she looks now. */
export function updateFace(game: Game): void {
  const picture = showsPhoto(game) ? portraitKey : `gui_top_mapmobilna_btn_profile${game.config.global.your_avatar}`;
  game.screen?.getComponent('gui_top')?.updateAvatar?.(picture);
}

/** Gets the player's photo from the device or the social network. False when there is none to be had. */
export async function findPhoto(game: Game): Promise<boolean> {
  const { cache, load, shell } = game;
  await load.bring(portrait(game));
  if (!cache.has(portraitKey) && shell.device.kind !== 'desktop') await fetchPhoto(game);
  return cache.has(portraitKey);
}

async function fetchPhoto(game: Game): Promise<void> {
  const { social } = game.shell;
  if (!social) return;
  const status = await answerWithin(networkPatience, social.loginStatus());
  const login = status?.status === 'connected' ? status : await social.login(permissions).catch(() => undefined);
  if (!login?.authResponse) return;
  const request = social.request<SocialProfile>('/me?fields=picture.type(large)', ['public_profile']);
  const url = (await answerWithin(networkPatience, request))?.picture?.data?.url;
  if (url) await takePortrait(game, url);
}

/** Forgets the player's photo, on the screen and on the device. */
export async function forgetPhoto(game: Game): Promise<void> {
  const { cache, config, path_to_folder, shell } = game;
  config.global.usingFacebookPicture = false;
  updateFace(game);
  cache.pictures.delete(portraitKey);
  await shell.files.remove(portraitFile(path_to_folder)).catch(() => undefined);
}
