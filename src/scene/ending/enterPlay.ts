import type { Game } from '../../Game';
import { type AlbumGrantEntry, type ClueRecord, type PlayerRecord, row } from '../../record';
import { askForRating } from '../../record/askForRating';
import { type DrawnReward, drawnGoods } from '../../record/drawnReward';
import { scenesPerChapter } from '../../record/scenesOf';
import { clueNumber, type Notice, unlockByClue } from '../clueUnlocks';
import { finishPlay, type PlayResult } from './finishPlay';
import { noteBest } from './leaderboard';
import { endsChapter, remindsOfFunHouse } from './offers';
import type { ScorePart } from './ScoreCount';
import { drawGift, type WonGift } from './surpriseGifts';

/** Which scene was played; by now another one may be selected. */
interface PlayedScene {
  chapter: number;
  level: number;
}

/** A play that is over, with all that the player has from it. */
export interface EndedPlay extends PlayResult {
  scene: PlayedScene;
  score: readonly ScorePart[];
  /** The score beats an earlier best. */
  hasRisen: boolean;
  rewards: readonly DrawnReward[];
  /** What the box holds that the player opens for a fifth star. */
  gift?: WonGift;
  /** What the found clue has brought. */
  notice?: Notice;
  endsChapter: boolean;
  remindsOfFunHouse: boolean;
}

export const playedLevel = ({ global }: PlayerRecord, { chapter, level }: PlayedScene) => row(row(global.chapters, chapter).levels, level);

/** Enters a play into the record and saves it, before any of it is shown: the app may end at any moment. */
export function enterPlay(game: Game, clue?: ClueRecord): EndedPlay {
  const { cache, config, purse, scoreManager, syncApiManager } = game;
  const { global } = config;
  const scene = { chapter: global.selected_chapter, level: global.selected_level };
  const level = playedLevel(config, scene);
  global.replayed = level.completed;
  level.completed = true;
  if (scene.chapter === 1 && scene.level === 1) global.firstLevelConversation.levelPlayed += 1;

  const score = scoreOf(game);
  const notice =
    clue && unlockByClue(config, { ...scene, number: clueNumber(clue), record: clue }, cache.table<AlbumGrantEntry[]>('collections'));
  if (clue && clueNumber(clue) === 2) global.firstTimeSecondClue.have = true;
  const play = finishPlay(game, scoreManager.getPointsFromHints());
  const news = { endsChapter: endsChapter(game), remindsOfFunHouse: remindsOfFunHouse(config) };
  global.some_clue_found = false;

  const rewards = game.rewards.draw('scene');
  const gift = play.winsGift ? drawGift() : undefined;
  if (gift && scene.level >= 3) askForRating(game, 'firstTimeFiveStarsLevel');
  const points = score.reduce((sum, [, part]) => sum + part, 0);
  const hasRisen = noteBest(level, points);
  markFrontier(config, scene);

  // Before her first scene a player has nothing worth saving.
  game.first_hog_completed = true;
  const facts = { scene_played_counter: 1, win_star: play.starsWon > 0, five_stars: play.isCompleted };
  purse.earn(drawnGoods(gift ? [...rewards, gift] : rewards), { change: () => game.challengeManager.count(facts) });
  syncApiManager.upload();
  return { ...play, ...news, scene, score, hasRisen, rewards, gift, notice };
}

function scoreOf({ config, scoreManager }: Game): ScorePart[] {
  const score: ScorePart[] = [
    ['Hidden Objects', scoreManager.getLevelTotalCoins()],
    ['Accuracy', scoreManager.getPointsFromAccuracy()],
    ['Time', scoreManager.getCoinsFromTime(1000 * config.global.level_time)],
    ['Hint', scoreManager.getPointsFromHints()],
  ];
  scoreManager.getLevelRank();
  return score;
}

/** The furthest scene of the player tells two saves apart. */
function markFrontier(config: PlayerRecord, { chapter, level }: PlayedScene): void {
  const { chapters } = config.global;
  const { levels } = row(chapters, chapter);
  const isFurthest = level < scenesPerChapter ? row(levels, level + 1).locked : chapter === chapters.length - 1;
  if (!isFurthest) return;
  config.progress_chapter = chapter;
  config.progress_scene = level;
  config.progress_percent = Math.round(100 * row(levels, level).progress);
}
