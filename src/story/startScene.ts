import type { EnergyBar } from '../economy/EnergyBar';
import type { Game } from '../Game';
import { assetsOf } from '../loading/areaAssets';
import { queueDownloads } from '../loading/downloads/downloadQueue';
import { missingArchives } from '../loading/downloads/missingArchives';
import { startDownloads } from '../loading/downloads/startDownloads';
import { canPlay } from '../record/canPlay';
import { settings } from '../settings';
import { payPlay, sellEnergy } from '../ui/payPlay';
import { noteProgress } from './noteProgress';
import type { SceneThumbMobilna } from './SceneThumbMobilna';

/** The price is seen to leave the energy bar before the curtain closes. */
const delay = 3400;

/** Opens the scene of a card if the player can pay for a play. */
export function startScene(game: Game, card: SceneThumbMobilna, energyBar: EnergyBar): void {
  const { clock, config, screen } = game;
  const { global } = config;
  if (!canPlay(config)) {
    sellEnergy(game);
    return;
  }
  const { chapter, level } = card.scene;
  const { title, linksTo } = card.record;
  noteProgress(config, chapter, level);
  Object.assign(global, { selected_chapter: chapter, selected_level: level, selected_task: title, selected_scene_to_play: linksTo });
  payPlay(game, energyBar, card.button);
  card.gleam();
  const missing = missingArchives(game, chapter, [level], settings.update_url);
  if (missing.length === 0) void fetchScene(game);
  clock.after(delay, () => {
    if (missing.length > 0) {
      queueDownloads(game, missing);
      game.beforeDownload = 'playScene';
      startDownloads(game);
    } else screen?.getComponent('transition')?.fadeIn('chapter1_level1');
  });
}

/** While the price flies, the scene comes: mostly the curtain then opens on it at once. */
async function fetchScene(game: Game): Promise<void> {
  const { load, textures } = game;
  await load.addLater(assetsOf('scene', game).now);
  await textures.prepare([`${game.config.global.selected_scene_to_play}_bg`]);
}
