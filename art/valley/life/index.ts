import type { Strips } from '../../interface/strips';
import type { Picture } from '../../kit/svg';
import { balloonShadow, landedBalloon, otherBalloons } from './balloon';
import { darkBird, whiteBird } from './birds';
import { mooredBoat } from './boat';
import { crossing } from './crossing';
import { dogRuns, dogWaits } from './dog';
import { fishermen } from './fisherman';
import { hayOfAbsentHorse } from './hay';
import { homeShines } from './home';
import { horsesOnPasture } from './horses';
import { movingWater } from './water';

/** What lives and moves on the map by itself, by the key under which the game loads it. */
export const valleyLife: Strips = {
  ...movingWater,
  ...fishermen,
  animation_map_kuce_stoj: dogWaits,
  animation_map_kuce_krug: dogRuns,
  animation_map_brod: mooredBoat,
  runch_hay: hayOfAbsentHorse,
  animation_map_bird1: whiteBird,
  animation_map_bird2: darkBird,
};

/** What stands still among it. */
export const standing: Record<string, Picture> = {
  animation_map_most: crossing,
  map_social_building_red: landedBalloon,
  balloon_body_red: landedBalloon,
  ...otherBalloons,
  map_social_building_shadow: balloonShadow,
};

/** What moves with pauses: its pictures, and the order in which they are shown. */
export const actors = { ...horsesOnPasture, home_building_animation: homeShines };
