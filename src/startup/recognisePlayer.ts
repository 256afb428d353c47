import type { Game } from '../Game';
import { IdGenerator } from '../social/IdGenerator';

const patience = 2000;

/** Asks the social network whether the player is signed in there. Inside its own page she goes by her id there, on any device. */
export async function recognisePlayer({ config, shell }: Game): Promise<void> {
  const { device, social } = shell;
  if (!social) return;
  const isInPage = device.kind === 'desktop';
  const answer = isInPage ? social.login([]) : social.loginStatus();
  const silence = new Promise<undefined>((resolve) => setTimeout(resolve, patience));
  const login = await Promise.race([answer.catch(() => undefined), silence]);
  const id = login?.authResponse?.userID;
  if (!id) return;
  config.facebook_user_id = id;
  if (!isInPage) return;
  config.device_id = `fb${id}`;
  config.salt_id = (await new IdGenerator(config.device_id).generate()) ?? '';
}
