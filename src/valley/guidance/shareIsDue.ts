import type { PlayerRecord } from '../../record';
import { hasFreePlays } from '../../record/hasFreePlays';

const lowEnergy = 30;

/** On phones, when energy runs low: once for everybody, and once more to who has not shared the game then. */
export function shareIsDue({ device, energy, global, share_data }: PlayerRecord): boolean {
  if (device === 'desktop' || hasFreePlays(global)) return false;
  const { first_shown, first_shared, second_shown, surprise_box_shown, show_second_popup } = share_data.config;
  return first_shown ? !first_shared && !second_shown && !surprise_box_shown && show_second_popup : energy < lowEnergy;
}
