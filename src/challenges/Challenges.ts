import type { Game } from '../Game';
import type { ChallengesConfig, DailyChallengesRecord } from '../record';
import { type ChallengeKey, hasChallenges } from '../record/dailyChallenges';
import { countFacts, type Facts, type Win } from './countFacts';
import { drawSet, replaceHopeless } from './drawSet';

type ChallengeGame = Pick<Game, 'config' | 'cache' | 'purse' | 'notificationManager' | 'saveGameManager'>;

const notice = { id: 601, title: 'Daily Challenges', text: '📝 Daily Challenges are ready to be completed! Come and earn rewards! 📝 ' };
export const priceOfSkip = 10;

/** The challenges of the day: counts what the player does for them and pays what she completes, at once and once. */
export class Challenges {
  /** Paid, but not shown yet. */
  protected readonly wins: Win[] = [];

  constructor(protected readonly game: ChallengeGame) {}

  /** The set to play. It is drawn when the player first asks for it; what can't be done any more gives way to something else. */
  get set(): DailyChallengesRecord {
    const { config, saveGameManager } = this.game;
    const isChanged = replaceHopeless(config, this.tables, Math.random) || !config.daily_challenges;
    config.daily_challenges ??= drawSet(config, this.tables, Math.random);
    if (isChanged) saveGameManager.saveGame();
    return config.daily_challenges;
  }

  /** Counts what was just done; what it has won is shown when the player has a moment for it. */
  count(facts: Facts): void {
    const { config } = this.game;
    // Her first challenges count from when the board beckons, not only from her first look at it.
    if (!config.daily_challenges && hasChallenges(config)) config.daily_challenges = drawSet(config, this.tables, Math.random);
    if (config.daily_challenges) this.pay(countFacts(config.daily_challenges, facts));
  }

  /** Takes one of the three as done, for rubies. It gives no reward of its own. */
  skip(key: ChallengeKey): boolean {
    const { set } = this;
    if (!set.skip_available || !this.game.purse.has({ diamonds: priceOfSkip })) return false;
    set.skip_available = false;
    Object.assign(set[key], { claimed: true, completed: true, finishAnimation: true });
    this.pay(countFacts(set, {}), priceOfSkip);
    return true;
  }

  /** After a set that is done the next one comes by itself. */
  passTime(seconds: number): void {
    const { config, saveGameManager } = this.game;
    const set = config.daily_challenges;
    if (!set?.daily_claimed) return;
    set.current_time -= seconds;
    if (set.current_time > 0) return;
    config.daily_challenges = drawSet(config, this.tables, Math.random);
    saveGameManager.saveGame();
  }

  private get tables(): ChallengesConfig {
    return this.game.cache.table('challenges_config');
  }

  /** All in one save with what has just been entered into the set. */
  private pay(wins: Win[], price = 0): void {
    if (!wins.length && !price) return;
    const { config, notificationManager, purse } = this.game;
    const sum: Record<string, number> = { diamonds: -price };
    for (const { reward } of wins) for (const [name, amount] of Object.entries(reward)) sum[name] = (sum[name] ?? 0) + amount;
    // What is won comes into sight when it is claimed, the price of a skip at once.
    purse.earn(sum, { isSecret: true });
    if (price) purse.changed.dispatch({ diamonds: -price });
    this.wins.push(...wins);
    if (!wins.some(({ kind }) => kind === 'day')) return;
    notificationManager.cancelNotification(notice.id);
    notificationManager.scheduleNotification(notice.id, notice.title, notice.text, config.daily_challenges!.current_time, 'second');
  }
}
