import type { ChallengeDefinitionRecord, ChallengeRecord, ChallengesConfig, DailyChallengesRecord, PlayerRecord } from '../record';
import { remainingMapNeed } from '../record/bushland';
import { challengeKeys, challengesOf } from '../record/dailyChallenges';
import { type Random, shuffle } from '../record/random';
import { daysOfWeek } from './countFacts';
import { isHopeless, offers } from './offers';
import { drawReward } from './rewards';

/** Eight hours after the last set was done comes the next one. */
export const pause = 28_800;

/** Three challenges that fit where the player stands, and what they are worth. */
export function drawSet(config: PlayerRecord, tables: ChallengesConfig, random: Random): DailyChallengesRecord {
  const before = config.daily_challenges;
  const reward = (table: 'daily_rewards' | 'weekly_rewards') =>
    drawReward(tables[table], { kinds: 3, mapsNeeded: remainingMapNeed(config) }, random);
  const [challenge1, challenge2, challenge3] = drawChallenges(config, tables, random);
  const day = (before?.current_day ?? daysOfWeek) + 1;
  return {
    challenge1,
    challenge2,
    challenge3,
    skip_available: true,
    current_day: day > daysOfWeek ? 1 : day,
    daily_reward: reward('daily_rewards'),
    // The week's reward stays the same until it is won.
    weekly_reward: before && !before.weekly_claimed ? before.weekly_reward : reward('weekly_rewards'),
    daily_claimed: false,
    weekly_claimed: false,
    started_counting: false,
    timer_start_date: 0,
    current_time: pause,
  };
}

/** Puts others in the place of open challenges whose goal is gone, such as the horse that was sold. Tells whether there were any. */
export function replaceHopeless(config: PlayerRecord, tables: ChallengesConfig, random: Random): boolean {
  const set = config.daily_challenges;
  if (!set) return false;
  let isChanged = false;
  for (const key of challengeKeys) {
    if (set[key].completed || !isHopeless(config, set[key].properties)) continue;
    const others = challengesOf(set).map(({ properties }) => properties.method);
    const [fresh] = drawChallenges(config, tables, random).filter(({ properties }) => !others.includes(properties.method));
    if (!fresh) continue;
    set[key] = { ...fresh, reward: set[key].reward };
    isChanged = true;
  }
  return isChanged;
}

/** What answers to the player's situation goes before what can always be done. */
function drawChallenges(config: PlayerRecord, tables: ChallengesConfig, random: Random): ChallengeRecord[] {
  const offered = tables.challenges
    .filter(({ active }) => active !== false)
    .flatMap((definition) => {
      const draft = offers[definition.method]?.(config, random);
      return draft ? [{ definition, draft }] : [];
    });
  const drawn = shuffle(offered, random);
  return [...drawn.filter(({ definition }) => isTimely(definition)), ...drawn.filter(({ definition }) => !isTimely(definition))].map(
    ({ definition, draft }) => {
      const { id, type, location, method, description, count } = definition;
      const icon = { icon_key: `popup_daily_challenge_${method}`, icon_scale: 1 };
      const counted = count === undefined ? {} : { count: 0, needed: count };
      return {
        id,
        type,
        location,
        claimed: false,
        completed: false,
        finishAnimation: false,
        need_check: isTimely(definition),
        properties: { method, description, ...icon, ...counted, ...draft },
        reward: drawReward(tables.challenge_rewards, { kinds: 2, mapsNeeded: remainingMapNeed(config) }, random),
      };
    },
  );
}

/** These can be done at any time; they only fill up the three. */
const timeless = ['PlayScene', 'HiddenObjects', 'UseHint', 'BuyBuilding', 'BuildTiles', 'FunHouseGame', 'SocialVisitFriend'];

const isTimely = ({ method }: ChallengeDefinitionRecord): boolean => !timeless.includes(method);
