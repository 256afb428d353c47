import type {
  ChallengeManagerProperties,
  ChallengeProperties,
  ChallengeRecord,
  ChallengeRewardRecord,
  DailyChallengesRecord,
} from '../record';
import { challengesOf } from '../record/dailyChallenges';

export type Facts = Partial<ChallengeManagerProperties>;

/** Something that is complete and pays. */
export interface Win {
  kind: 'challenge' | 'day' | 'week';
  reward: ChallengeRewardRecord;
  challenge?: ChallengeRecord;
  /** Of the week, for a day's reward. */
  day?: number;
}

/** A week of challenges is won on its last day. */
export const daysOfWeek = 5;

/** Enters what the player has just done into the set of the day; the result is what she has won by it. */
export function countFacts(set: DailyChallengesRecord, facts: Facts): Win[] {
  const open = challengesOf(set).filter(({ completed }) => !completed);
  const done = open.filter(({ properties }) => isDone(properties, facts));
  for (const challenge of done) {
    challenge.completed = true;
    challenge.properties.popup_type = 1;
  }
  return [...done.map((challenge): Win => ({ kind: 'challenge', reward: challenge.reward, challenge })), ...closeDay(set)];
}

/** The day is won with its third challenge, the week with its fifth day. */
function closeDay(set: DailyChallengesRecord): Win[] {
  if (set.daily_claimed || !challengesOf(set).every(({ completed }) => completed)) return [];
  set.daily_claimed = true;
  set.started_counting = true;
  const { current_day: day, daily_reward, weekly_reward } = set;
  if (day < daysOfWeek) return [{ kind: 'day', reward: daily_reward, day }];
  set.weekly_claimed = true;
  return [
    { kind: 'day', reward: daily_reward, day },
    { kind: 'week', reward: weekly_reward },
  ];
}

/** Counted challenges note how far they are. */
function isDone(challenge: ChallengeProperties, facts: Facts): boolean {
  const { building_build: built, horse_need_finished: care } = facts;
  const isBuilt = built?.id !== undefined && built.id === challenge.building_id && built.group === challenge.building_group;
  switch (challenge.method) {
    case 'HiddenObjects':
      return count(challenge, facts.items_found_counter ?? 0);
    case 'BuildTiles':
      return count(challenge, isBuilt ? 1 : 0);
    case 'BuyBuilding':
      return isBuilt;
    case 'PlayScene':
      return Boolean(facts.scene_played_counter);
    case 'UseHint':
      return Boolean(facts.hint_used_counter);
    case 'Clue':
      return Boolean(facts.clue_found);
    case 'Star':
      return Boolean(facts.win_star);
    case 'SceneCompleted':
      return Boolean(facts.five_stars);
    case 'UnlockScene':
      return Boolean(facts.scene_unlocked);
    case 'ClearBushland':
      return Boolean(facts.bushland_cleaned);
    case 'SocialVisitFriend':
      return Boolean(facts.sentSocialGift);
    case 'DogMoodBar':
      return Boolean(facts.dog_item_bought);
    case 'SurpriseBox':
      return Boolean(facts.surprise_box_opened);
    case 'UpgradeSpecialBuilding':
      return facts.special_building_built === challenge.name;
    case 'HorseNeeds':
      return care?.horse_id === challenge.horse_id && care?.need_type_id === challenge.need_type_id;
    case 'FunHouseGame':
      return facts.funhouse_game_id === challenge.game_id;
    default:
      return false;
  }
}

function count(challenge: ChallengeProperties, more: number): boolean {
  challenge.count = (challenge.count ?? 0) + more;
  return challenge.count >= (challenge.needed ?? 1);
}
