/*
 * Asks for a friend's valley behind a loader and waits for a single answer on `showFriendMap`. A
 * string is one of the keys of `faults` and becomes a message; anything else opens the friend's
 * map.
 */
import type { Game } from '../../Game';
import { go } from '../../loading/go';
import { LoaderAnimation } from '../../ui/popUps/LoaderAnimation';
import { tell } from '../../ui/popUps/tell';
import type { Neighbour } from './neighbours';

const fault = 'There was an error while trying to visit your friend, please try again later';
const faults = {
  Error: fault,
  'No users': fault,
  'No connection': 'No internet connection, please connect to the internet',
  'Version difference': "It seems like you're running on an older version of the game. Download the latest update to visit your friend",
} as const;

/** Fetches a friend's valley and takes the player there, or tells her why that can't be. */
export function visit(game: Game, { name, picture, socialId, user }: Neighbour): void {
  const { socialTools } = game;
  const loader = new LoaderAnimation(game);
  loader.show('Loading your friends valley. Please wait...');
  // The listener is in place before the request goes out, so no answer can be missed, and it
  // leaves after one, so a later visit isn't answered twice.
  socialTools.showFriendMap.addOnce((result) => {
    if (typeof result !== 'string') {
      go(game, 'friendMap');
      return;
    }
    loader.destroy();
    tell(game, faults[result]);
  });
  if (socialId) void socialTools.getMapbyFacebookUser(socialId, name, picture ?? `avatar_${socialId}`);
  else void socialTools.getMapbyUserId(user ?? '', name);
}
