import type { Game } from '../Game';
import { pauseSearch } from '../ui/pauseSearch';
import type { FindList } from './search/FindList';
import { showDogFound } from './showDogFound';

const pictures = ['transp', 'transp_bottom', 'pop_up_dog_found_animation1', 'pop_up_dog_found_animation2'];

/** A clue was found while nobody knows the dog's hint yet. When it is the last thing on the list, the end of the scene has its turn instead. */
export function introduceDog(game: Game, list: FindList): void {
  const { global } = game.config;
  global.dog_found_temp = true;
  if (list.isAllFound) return;
  game.config.first_time_hog = true;
  pauseSearch(game);
  global.setting_open = false;
  void game.textures.prepare(pictures);
  game.clock.after(300, () => {
    if (!list.isAllFound) showDogFound(game, () => explainHint(game));
  });
}

function explainHint(game: Game): void {
  const { global } = game.config;
  global.firstTimePLay = true;
  global.setting_open = true;
  if (global.selected_scene_to_play !== 'chapter1_level1' || game.first_hog_completed) return;
  const dog = { x: game.game_width / 2, y: game.game_height - 50 };
  const options = { angle: 'up', designCoords: false } as const;
  game.screen?.getComponent('walkthrough')?.show(dog, global.walkthrough_event_click_on_dog, 'first_hint', options);
}
