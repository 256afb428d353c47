import { noChallengeFacts } from '../defaults/challengeFacts';
import { materials } from '../goods';
import { fillMissing } from '../tables/fillMissing';
import { arrivalSchedule } from '../tables/laterDefaults';
import { type PlayerRecord, row } from '../types';
import { correctBushland, expandBushland, isExpanded } from './bushland';
import { layFirstRoad, moveConstructions, renumberPlacedItems } from './placedItems';
import { removeConversationsFromConfigGlobal } from './removeConversations';
import { placeSteps } from './tutorial';

interface Game {
  config: PlayerRecord;
  game_width: number;
  game_height: number;
}

/** Brings a save of any age up to date, once per start, before the first area loads. */
export class ConfigModifications {
  constructor(private readonly game: Game) {}

  changeOnce(): void {
    const { game } = this;
    const { config } = game;
    const { global } = config;
    fillMissing(global.lakeDockConfig, arrivalSchedule());
    fillMissing(global.airportConfig, arrivalSchedule());
    placeSteps(global, game.game_width, game.game_height);
    removeConversationsFromConfigGlobal(global);

    this.updateValley();
    // Some gifts of older versions made the dog happier than he can be.
    config.mood_points = Math.min(global.max_pet_mood, config.mood_points);
    this.giveMaterials();
    // An empty set would stop the game at the first deed that it should count.
    if (!config.daily_challenges?.current_day) delete config.daily_challenges;
    if (config.stars < global.map_shop[0].stars_needed) global.funhouse_ready_to_build = false;

    global.temp_loop_music_volume = global.music_is_muted ? 0 : global.loop_music_volume;
    global.challengeManagerProperties = noChallengeFacts();
  }

  private updateValley(): void {
    const { config } = this.game;
    const { global } = config;
    correctBushland(global.map_locks);
    // Asked of the ground itself: a save of an older device may have brought it without the note.
    if (!isExpanded(global.map_locks)) {
      expandBushland(global.map_locks);
      global.allBushlandsClearedPopup = false;
    }
    global.mapExpanded = true;
    moveConstructions(global);
    layFirstRoad(config);
    renumberPlacedItems(global);
    // The first building of all, a fountain, stands at once.
    if (!global.first_building_builded) row(global.map_shop_group2, 1).buildingTime = 0;
  }

  /** A gift for the first upgrade of the Home, once in the life of a record. */
  private giveMaterials(): void {
    const { config } = this.game;
    const hadThem = config.materials_mod != null;
    // Older versions noted false, which no server keeps: a new device would give them again.
    config.materials_mod = true;
    if (hadThem) return;
    for (const material of materials) config[material] += 2;
  }
}
