import type { Purse } from '../../economy/Purse';
import { parseObject } from '../../engine/parseObject';
import type { FriendGift, PlayerRecord, SocialGiftAction, SocialVisitRecord } from '../../record';
import type { Goods } from '../../record/goods';
import { friendsGifts } from '../../record/tables/gameFields';
import type { SocialTools } from '../../sync/SocialTools';
import { dayText } from './letters';

/** What a friend has sent. Only who and which gift come from her game; what it is worth stands in ours. */
export interface Present {
  visit: SocialVisitRecord;
  gift: FriendGift;
  /** As the sender calls herself. */
  sender: string;
}

export function presentsOf({ socialVisits }: Pick<PlayerRecord, 'socialVisits'>): Present[] {
  return socialVisits.flatMap((visit) => {
    const action = parseObject<SocialGiftAction>(visit.action);
    const gift = friendsGifts().find((known) => known.gift.name === action?.gift_name);
    return gift ? [{ visit, gift, sender: String(action?.name ?? '') }] : [];
  });
}

/** A speed-up stands for its minutes, so it comes as one. */
export const goodsOf = ({ gift: { name, value } }: FriendGift): Goods => (name === 'speedUp' ? { speedups: 1 } : { [name]: value });

interface Receiver {
  config: PlayerRecord;
  readonly purse: Purse;
  readonly saveGameManager: { saveGame(): unknown };
  readonly socialTools: Pick<SocialTools, 'socialAcceptVisit'>;
}

const alreadyAccepted = 'Social visit was not found or already accepted';
/** What the server is being asked for. The player may close the mailbox meanwhile, and open it again. */
const underWay = new Set<Present['visit']>();

export const isUnderWay = ({ visit }: Present): boolean => underWay.has(visit);

/** Asks the server for a present; it is the player's with the server's answer. Only another device of hers may have been faster. */
export async function accept(
  game: Receiver,
  { visit, gift }: Present,
): Promise<'received' | 'received before' | 'No connection' | 'refused'> {
  const { config, purse, saveGameManager, socialTools } = game;
  underWay.add(visit);
  const answer = await socialTools.socialAcceptVisit(visit.id, visit.facebook_id);
  underWay.delete(visit);
  const forget = () => {
    config.socialVisits = config.socialVisits.filter(({ id }) => id !== visit.id);
  };
  if (answer === 'Accepted') {
    purse.earn(goodsOf(gift), { change: forget });
    return 'received';
  }
  if (answer === 'No connection') return answer;
  if (answer.message !== alreadyAccepted) return 'refused';
  forget();
  saveGameManager.saveGame();
  return 'received before';
}

/** "2019-03-05 09:05:07" of the server as "March 5, 2019 9:05", with a wider space that keeps year and hour apart. */
export function sentText(visitedAt: string): string {
  const [day, time = ''] = visitedAt.split(' ');
  const [hour, minute] = time.split(':');
  const date = Date.parse(`${day}T00:00`);
  if (!minute || Number.isNaN(date)) return visitedAt;
  return `${dayText(date)}\u2002${Number(hour)}:${minute}`;
}
