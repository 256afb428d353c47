import type { DateText } from './basics';

/** A friend's gift as the server keeps it. */
export interface SocialVisitRecord {
  id: number;
  /** The sender. */
  facebook_id: string | number;
  /** The receiver. */
  visited_id: string | number;
  /** A SocialGiftAction as JSON text. */
  action: string;
  /** Year-month-day hour:minute:second, as the server writes it. */
  visited_at: string;
  /** 0 until the receiver accepts it. */
  accept: number;
}

export interface SocialGiftAction {
  name: string;
  gift_title: string;
  gift_name: FriendGiftName;
  gift_value: number;
}

export type FriendGiftName = 'freePlays' | 'speedUp' | 'coins';

/** A gift that friends can send each other, and what sending it earns. */
export interface FriendGift {
  id: number;
  title: string;
  gift: { name: FriendGiftName; value: number };
  reward: { name: 'diamonds' | 'coins' | 'freePlays'; value: number; add_text: string };
}

/** Whether one of the three friend gifts can be sent today. */
export interface GiftAvailability {
  id: number;
  available: boolean;
  /** The day it was sent; '' at first. */
  date: DateText;
}

export interface ShareData {
  config: {
    first_shown: boolean;
    first_shared: boolean;
    surprise_box_shown: boolean;
    surprise_box_shared: boolean;
    show_second_popup: boolean;
    second_shown: boolean;
    second_shared: boolean;
  };
  first_reward: { name: string; type: string; target: string; amount: number };
}
