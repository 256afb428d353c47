import type { Game } from '../../Game';
import { completeRecord } from '../../record';
import { keepScore } from '../../scene/keepScore';
import { bootTables } from './bootTables';

/** Completes the record that was taken up for play. */
export function createConfigs(game: Game): void {
  completeRecord(game, bootTables(game.cache), { versionCode: game.shell.device.appVersion.code, random: Math.random });
  keepScore(game);
}
