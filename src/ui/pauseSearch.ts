import type { Game } from '../Game';

/** Clock and combo wait while something else has the player's attention. */
export function pauseSearch({ screen }: Game): void {
  screen?.getComponent('combo_bar')?.comboPause();
  screen?.getComponent('hog_sets')?.timerPause();
}

export function resumeSearch({ screen }: Game): void {
  screen?.getComponent('combo_bar')?.comboResume();
  screen?.getComponent('hog_sets')?.timerResume();
}
