import { today } from './now';
import type { GiftAvailability, PlayerRecord } from './types';

/** Each of the gifts for friends can be sent once a day. */
export const canBeSent = ({ date }: GiftAvailability): boolean => date !== today();

export const hasGifts = ({ friendsGifts }: Pick<PlayerRecord, 'friendsGifts'>): boolean => friendsGifts.some(canBeSent);
