import type { Strips } from '../../interface/strips';
import type { Picture } from '../../kit/svg';
import { balloonShadow, landedBalloon } from './balloon';
import { darkBird, whiteBird } from './birds';
import { mooredBoat } from './boat';
import { crossing } from './crossing';
import { movingWater } from './water';

/** What lives and moves on the map by itself, by the key under which the game loads it. */
export const valleyLife: Strips = {
  ...movingWater,
  animation_map_brod: mooredBoat,
  animation_map_bird1: whiteBird,
  animation_map_bird2: darkBird,
};

/** What stands still among it. */
export const standing: Record<string, Picture> = {
  animation_map_most: crossing,
  map_social_building_red: landedBalloon,
  map_social_building_shadow: balloonShadow,
};
