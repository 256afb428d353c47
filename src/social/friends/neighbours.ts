import type { Game } from '../../Game';
import { settings } from '../../settings';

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

/** The player's friends who play too, and after them those who are there for everybody. */
export async function neighbours({ config, friends, shell }: Game): Promise<Neighbour[]> {
  const isSignedIn = shell.device.kind === 'desktop' || config.facebook_user_id;
  const players = isSignedIn ? await friends.players() : [];
  return [...players.reverse().map(({ id, name, picture }) => ({ name, picture, socialId: id })), ...people];
}
