import type { PlayerRecord } from '../../record';
import { lacksEnergy } from '../../record/canPlay';
import { hasFreePlays } from '../../record/hasFreePlays';

/** On phones, when energy runs low: once for everybody, and once more to who has not shared the game then. */
export function shareIsDue(config: PlayerRecord): boolean {
  const { device, global, share_data } = config;
  if (device === 'desktop' || hasFreePlays(global)) return false;
  const { first_shown, first_shared, second_shown, surprise_box_shown, show_second_popup } = share_data.config;
  return first_shown ? !first_shared && !second_shown && !surprise_box_shown && show_second_popup : lacksEnergy(config);
}
