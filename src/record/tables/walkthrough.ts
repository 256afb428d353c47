import type { WalkthroughKey, WalkthroughStepRecord } from '../types';
import { fillMissing } from './fillMissing';
import type { RecordHolder } from './RecordHolder';
import { firstSteps } from './tutorialSteps';

type Steps = Partial<Record<WalkthroughKey, WalkthroughStepRecord>>;

/** Gives the record the tutorial steps that it lacks; which of them were shown stays as it was. */
export function configWalkthrough({ config: { global } }: RecordHolder): void {
  const steps = firstSteps();
  fillMissing(global, steps);
  renewTexts(global, steps, ['walkthrough_buy_horses', 'walkthrough_buy_first_horse']);
  renewPlaces(global, steps, [
    'walkthrough_buy_horses',
    'walkthrough_profile_panel_avatar',
    'walkthrough_profile_panel_name',
    'walkthrough_first_spin_the_wheel',
  ]);
}

/** Puts the texts of this version over those that a save brought along. */
export function renewTexts(saved: Steps, current: Steps, keys: WalkthroughKey[]): void {
  for (const key of keys) saved[key]!.message = current[key]!.message;
}

/** The same for the places of the text panels. */
export function renewPlaces(saved: Steps, current: Steps, keys: WalkthroughKey[]): void {
  for (const key of keys) saved[key]!.message_bg_possition = current[key]!.message_bg_possition;
}
