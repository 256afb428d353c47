import { type PlayerRecord, row, rows } from '../../record';
import { remainingMapNeed } from '../../record/bushland';
import type { DrawnReward } from '../../record/drawnReward';
import { hasFreePlays } from '../../record/hasFreePlays';
import { drawRewards, type RewardOccasion } from './drawRewards';
import { generousValuables, materialAmount, materialShares, ofChapter, usualValuables, valuableShare } from './shares';

/** Draws what a scene, a surprise box, a horse or an arrival gives, for the chapter that the player has reached. Crediting it is up to the caller. */
export class RewardDraw {
  constructor(
    private readonly game: { config: PlayerRecord },
    private readonly random = Math.random,
  ) {}

  draw(occasion: RewardOccasion): DrawnReward[] {
    const { config } = this.game;
    const { global } = config;
    const isAfterScene = occasion === 'scene' || occasion === 'care';
    const chapter = currentChapter(config);
    const tables = {
      valuables: ofChapter(isAfterScene ? usualValuables : generousValuables, chapter),
      materials: materialShares,
      materialAmount: materialAmount(config.stars),
      valuableShare: ofChapter(isAfterScene ? valuableShare.afterScene : valuableShare.otherwise, chapter),
      hasMaps: remainingMapNeed(config) > 0,
      replacesEnergy: hasFreePlays(global) || !global.firstReward,
    };
    global.firstReward = true;
    return drawRewards(occasion, tables, this.random);
  }
}

/** The last chapter before the first one that is still closed. */
function currentChapter({ global }: PlayerRecord): number {
  const chapters = rows(global.chapters);
  const closed = chapters.findIndex(({ levels }) => row(levels, 1).locked);
  return (closed === -1 ? chapters.at(-1)! : chapters[Math.max(0, closed - 1)]!).id;
}
