import type { DateText, UnixSeconds } from './basics';

/** Energy, free plays and the limits on rewarded adverts. */
export interface EnergyFields {
  max_energy: number;
  /** Seconds per step of regeneration. */
  time_to_increase_energy: number;
  /** Energy per step. */
  time_wait_increase_energy: number;
  /** Seconds left until the next step. */
  energy_global_time: number;
  energy_while_inactive: number;
  calculated_time_to_increase_energy: number;
  play_scene_cost_energy: number;
}

export interface LaterEnergyFields {
  freePlays: { buyed: boolean; counter: number; rewarded: boolean };
  /** What was paid for a play that has yet to begin; it comes back if the play can't, or if the app ends before. */
  paidPlay: '' | 'energy' | 'free play';
  /** When the player last had a pack for nothing. */
  freePackDay?: DateText;
  /** Which kinds of store pack were bought once; the first of a kind carries a bonus. */
  firstTimeInApp: { coins: boolean; rubies: boolean; energized: boolean };
  energy_locked_date: UnixSeconds;
  popup_buy_energy_time_on_close: number;

  adCounter: number;
  adRewarded: number;
  watching_ads_limit: number;
  /** Adverts left in the current window. */
  watching_ads_limit_temp: number;
  time_watching_ads_temp: number;
  time_until_next_watching_ads: number;
  energy_restriction_date: UnixSeconds;
  restriction_index: number;
  restriction_reset_date: UnixSeconds;
}
