import buildings from '../../../content/boot/buildings.json';
import extraBuildings from '../../../content/boot/extraBuildings.json';
import horses from '../../../content/boot/horses.json';
import messages from '../../../content/boot/messages.json';
import petShop from '../../../content/boot/pet_shop.json';
import upgrades from '../../../content/boot/special_buildings_upgrades.json';
import specialBuildings from '../../../content/boot/specialBuildings.json';
import { ConfigChapterModifications } from '../migrations/ConfigChapterModifications';
import { ConfigModifications } from '../migrations/ConfigModifications';
import type { MigrationFields } from '../migrations/MigrationFields';
import type { BootTables } from '../reconcile/BootTables';
import { reconcileBootTables } from '../reconcile/reconcileBootTables';
import { configAnimations } from '../tables/animations';
import { configAvatars } from '../tables/avatars';
import { type Conversations, configConversations } from '../tables/conversations';
import { configParameters } from '../tables/parameters';
import type { StartFields } from '../tables/StartFields';
import { configWalkthrough } from '../tables/walkthrough';
import type { PlayerRecord, UpgradeStepRecord } from '../types';

export const shippedTables = { buildings, extraBuildings, horses, messages, petShop, specialBuildings } as unknown as BootTables;

export interface StartedGame extends StartFields, MigrationFields {
  config: PlayerRecord;
  global: Conversations;
  game_width: number;
  game_height: number;
}

/** Takes a record through a whole start of the game, as far as no screen and no server is needed. */
export function startGame(config: PlayerRecord, random = () => 0.5): StartedGame {
  const game = { config, global: {}, game_width: 1138, game_height: 640 } as StartedGame;
  configAnimations(game);
  configConversations(game);
  configWalkthrough(game);
  configAvatars(game);
  configParameters(game, { versionCode: 15000, random });
  config.global.special_buildings_upgrades = structuredClone(upgrades) as UpgradeStepRecord[];
  reconcileBootTables(config, shippedTables);
  new ConfigModifications(game, { random, startChallenges: () => {} }).changeOnce();
  new ConfigChapterModifications(game).changeChapters();
  return game;
}
