import type { Purse } from '../../economy/Purse';
import { type FriendGift, type PlayerRecord, today } from '../../record';
import type { FriendValleySnapshot } from '../../sync/FriendValleySnapshot';
import type { SocialTools } from '../../sync/SocialTools';

interface Sender {
  config: PlayerRecord;
  readonly purse: Purse;
  readonly socialTools: Pick<SocialTools, 'socialCreateVisit'>;
}

/** Sends a friend one of the gifts of the day. Once she has it, what that earns is the player's; false when she can't be reached. */
export async function sendGift(
  { config, purse, socialTools }: Sender,
  { bot, facebook_id }: Pick<FriendValleySnapshot, 'bot' | 'facebook_id'>,
  { id, title, gift, reward }: FriendGift,
): Promise<boolean> {
  const action = { name: config.global.your_name, gift_title: title, gift_name: gift.name, gift_value: gift.value };
  const date = today();
  if (!bot && !(await socialTools.socialCreateVisit(facebook_id, action))) return false;
  const sent = config.friendsGifts.find((entry) => entry.id === id);
  // She may have left the valley while the server was slow, come back and sent it again.
  if (sent?.date === date) return true;
  purse.earn({ [reward.name]: reward.value }, { change: () => void (sent && Object.assign(sent, { available: false, date })) });
  return true;
}
