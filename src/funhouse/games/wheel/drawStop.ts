import type { FunHouseReward, PlayerRecord } from '../../../record';
import { remainingMapNeed } from '../../../record/bushland';
import { pick, type Random } from '../../../record/random';
import { hasDogChallenge } from '../drawReward';

/** The wheel's fields, in degrees. */
const field = 30;
const fields = 360 / field;

/** Whole degrees, both ends included. */
type Span = readonly [first: number, last: number];

/** Who has energy and a merry dog is to get other things. */
const lowEnergy = 300;
const merry = 100;

/** The field that lies under the pointer when the wheel has turned so far. */
export const prizeAt = (angle: number): number => (2 * fields - 1 - Math.floor(angle / field)) % fields;

/** Where the wheel comes to rest for a stop: so far from the pegs that the pointer never stands between two prizes. */
export function restFor(angle: number): number {
  const within = angle % field;
  return angle - within + field * (0.1 + (0.8 * within) / (field - 1));
}

/** Where the wheel can stop; each part of it is as likely as the others. */
function spansFor(config: PlayerRecord): readonly Span[] {
  const { energy, global, mood_points } = config;
  const isCleared = global.allBushlandsClearedPopup;
  const isMerry = mood_points >= merry;
  if (energy < lowEnergy && !isMerry && !isCleared) return [[0, 360]];
  if (isMerry || hasDogChallenge(config)) return [[121, 179], isCleared ? [241, 269] : [211, 269], [301, 359]];
  return [
    [0, 89],
    [isCleared ? 141 : 121, 269],
    [300, 359],
  ];
}

/** How far the wheel turns beyond its full turns. It never stops at a map that nobody needs. */
export function drawStop(config: PlayerRecord, prizes: readonly FunHouseReward[], random: Random): number {
  const [first, last] = pick(spansFor(config), random);
  const angle = first + Math.floor(random() * (last - first + 1));
  const isUseless = prizes[prizeAt(angle)].type === 'maps' && remainingMapNeed(config) <= 0;
  return isUseless ? drawStop(config, prizes, random) : angle;
}
