import { type ArrivalScheduleRecord, type PlayerRecord, row } from '../../record';
import { type LandmarkName, landmarkNumbers } from '../../record/UpgradeSite';

export const scheduleOf = ({ global }: PlayerRecord, name: LandmarkName): ArrivalScheduleRecord => global[`${name}Config`];

/**
 * Where the ship or the plane is: it comes when its landmark has been restored, and again after some stars.
 * It waits for the player with its goods, stays for some stars more, and leaves.
 */
export function visitOf(config: PlayerRecord, name: LandmarkName): 'away' | 'arriving' | 'waiting' | 'staying' {
  const { built, giftReceive } = row(config.global.special_buildings, landmarkNumbers[name]);
  if (!built || giftReceive) return 'away';
  const { firstSeen, leaveTime, nextTimeShow, showPopUp } = scheduleOf(config, name);
  const isDue = !showPopUp || (nextTimeShow ?? 0) <= config.stars;
  if (isDue) return firstSeen ? 'waiting' : 'arriving';
  return config.stars < (leaveTime ?? 0) ? 'staying' : 'away';
}

/** The player has taken the goods; stars bring the next visit. */
export function endVisit(config: PlayerRecord, name: LandmarkName): void {
  const schedule = scheduleOf(config, name);
  Object.assign(schedule, {
    showPopUp: true,
    firstSeen: false,
    nextTimeShow: config.stars + schedule.starsNeed,
    leaveTime: config.stars + schedule.starsToLeave,
  });
}
