/** Whose valley can be visited: one of the game's own people, or a friend of the social network. */
export type FriendEntry = BotFriend | SocialFriend;

interface BotFriend {
  bot: true;
  name: string;
  /** The key of a picture. */
  imgSource: string;
  /** The user of the game server who has this valley. */
  userId: string;
}

/** The social network gives everything but the id later, or never. */
interface SocialFriend {
  bot?: false;
  facebookId: string;
  name?: string;
  first_name?: string;
  /** The address of a picture, and the key under which it is cached. */
  imgSource?: string;
  imgKey?: string;
}

/** The game's own people, who live in the given valleys. */
export function botFriends(users: readonly string[]): BotFriend[] {
  const people = [
    ['Wren Halloway Brisk', 'score_box_avatar6'],
    ['Dorian Pell', 'score_box_avatar2'],
    ['Maude Fenwright', 'score_box_avatar8'],
    ['Tilda Merrow', 'score_box_avatar7'],
  ] as const;
  return people.map(([name, imgSource], index) => ({ bot: true, name, imgSource, userId: users[index] ?? '' }));
}
