import type { Game } from '../../Game';
import { answerWithin } from '../../platform/answerWithin';
import { IdGenerator } from '../../social/IdGenerator';
import { startPatience } from '../../sync/startPatience';
import { signInOnPage } from './signInOnPage';

/** Asks the social network whether the player is signed in there. Inside its own page she goes by her id there, on any device. */
export async function recognisePlayer(game: Game): Promise<void> {
  const { config, shell } = game;
  const { device, social } = shell;
  if (!social) return;
  const isInPage = device.kind === 'desktop';
  const login = isInPage ? await signInOnPage(game, social) : await answerWithin(startPatience.player, social.loginStatus());
  const id = login?.authResponse?.userID;
  if (!id) return;
  config.facebook_user_id = id;
  if (!isInPage) return;
  config.device_id = `fb${id}`;
  config.salt_id = (await new IdGenerator(config.device_id).generate()) ?? '';
}
