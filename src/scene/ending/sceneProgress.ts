import type { ClueRecord } from '../../record';
import { hintsBehind } from '../scoring';

/** Reaching the end of each band wins a star. */
const bandWidth = 0.2;
const lastBand = 4;

const round = (progress: number): number => Math.round(progress * 1000 + 1e-6) / 1000;

/** How many bands, and so stars, a progress has reached. */
export const starsAt = (progress: number): number => Math.floor(round(progress / bandWidth));

/** The band from 1 to 5 that the next play takes place in. */
export const bandAt = (progress: number): number => Math.min(lastBand, starsAt(progress)) + 1;

/** What every play of a scene adds: the later in the story, the less. */
function baseGain(chapter: number, level: number): number {
  const late = Math.min(chapter, 14);
  const plays = late === 1 ? 4 : late <= 4 ? 4 + late : 2 * late;
  return 1 / (plays + [0, 1, 2, 4, 3, 2][level - 1]);
}

type Pace = 'fast' | 'slow' | 'normal';

export function paceOf(hintBonus: number, bestCombo: number): Pace {
  const usedHints = hintsBehind(hintBonus) > 0;
  if (!usedHints && bestCombo >= 5) return 'fast';
  return usedHints && bestCombo < 5 ? 'slow' : 'normal';
}

/** What a quick play adds in later chapters, by the band in which it began. */
const extraGains: Record<Pace, readonly number[]> = {
  fast: [0.036, 0.016, 0.006, 0.001, 0.01],
  slow: [0.024, 0.011, 0.002, 0, 0.006],
  normal: [0.028, 0.013, 0.004, 0, 0.008],
};

function extraGain(chapter: number, startBand: number, pace: Pace, random: () => number): number {
  if (chapter > 4) return extraGains[pace][startBand];
  return random() >= 0.7 ? 0.02 : 0;
}

interface FinishedPlay {
  chapter: number;
  level: number;
  /** From 0 to 1. */
  progress: number;
  /** The band, 0 to 4, in which the play began. */
  startBand: number;
  pace: Pace;
  clues: readonly ClueRecord[];
}

/** The scene's progress after a play. */
export function progressAfter({ chapter, level, progress, startBand, pace, clues }: FinishedPlay, random = Math.random): number {
  const sum = progress + baseGain(chapter, level) + extraGain(chapter, startBand, pace, random);
  const reached = holdAtClue(round(chapter === 1 ? sum : Math.min(sum, furthestFrom(startBand, sum))), clues[1]);
  return reached >= 0.97 ? 1 : reached;
}

/** A play gets no further than to the end of the band after the one in which it began. */
function furthestFrom(startBand: number, sum: number): number {
  const edge = (band: number) => bandWidth * (band + 1);
  return edge(startBand < lastBand && round(sum) >= round(edge(startBand)) ? startBand + 1 : startBand);
}

/** Who has not found the second clue yet stays just below the stars that follow it. */
function holdAtClue(progress: number, clue?: ClueRecord): number {
  if (!clue || clue.found) return progress;
  const gates: Record<number, [from: number, hold: number] | undefined> = { 3: [0.6, 0.58], 4: [0.8, 0.78], 5: [0.9, 0.94] };
  const gate = gates[clue.appears_in];
  return gate && progress >= gate[0] ? gate[1] : progress;
}
