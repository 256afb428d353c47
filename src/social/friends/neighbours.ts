import type { Game } from '../../Game';
import { answerWithin } from '../../platform/answerWithin';
import { settings } from '../../settings';
import type { SocialTools } from '../../sync/SocialTools';
import { networkPatience } from '../network';

/** Whose valley can be visited. */
export interface Neighbour {
  name: string;
  /** The key of her picture. */
  picture?: string;
  /** A friend of the social network; the game's own people have none. */
  socialId?: string;
  /** Her user on the game server, where the game knows it. */
  user?: string;
}

/** The game's own people, who live in the valleys of the settings. */
const people = [
  { name: 'Wren Halloway Brisk', picture: 'score_box_avatar6' },
  { name: 'Dorian Pell', picture: 'score_box_avatar2' },
  { name: 'Maude Fenwright', picture: 'score_box_avatar8' },
  { name: 'Tilda Merrow', picture: 'score_box_avatar7' },
].map((person, at): Neighbour => ({ ...person, user: settings.bot_friends[at] }));

type NeighbourGame = Pick<Game, 'config' | 'friends' | 'shell'> & { socialTools: Pick<SocialTools, 'hasValley'> };

/** The player's friends who play too, then those who are there for everybody, and last the friends who have no valley yet. */
export async function neighbours({ config, friends, shell, socialTools }: NeighbourGame): Promise<Neighbour[]> {
  const isSignedIn = shell.device.kind === 'desktop' || config.facebook_user_id;
  const players = isSignedIn ? await friends.players() : [];
  const all = await Promise.all(
    players.reverse().map(async ({ id, name, picture }) => ({
      friend: { name, picture, socialId: id },
      // Who can't be looked up in time may well have one.
      hasValley: (await answerWithin(networkPatience, socialTools.hasValley(id))) ?? true,
    })),
  );
  const friendsWith = (valley: boolean) => all.filter(({ hasValley }) => hasValley === valley).map(({ friend }) => friend);
  return [...friendsWith(true), ...people, ...friendsWith(false)];
}
