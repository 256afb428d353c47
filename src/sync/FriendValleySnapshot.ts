import type { ServerState } from './state/ServerState';

type ValleyFields = Pick<
  ServerState,
  | 'buildings'
  | 'extra_buildings'
  | 'map_locks'
  | 'home_building'
  | 'special_buildings'
  | 'stars'
  | 'stable'
  | 'hippodrome'
  | 'horses'
  | 'constructed_premium_buildings'
  | 'versionCode'
>;

/** A friend's valley as it was saved last. */
export interface FriendValleySnapshot extends Required<ValleyFields> {
  tiles: NonNullable<ServerState['tiles_roads']>;
  /** The key of a picture, or the number of one of the game's own. */
  avatar: string | number;
  name: string;
  facebook_id: string;
  bot: boolean;
}

/** Saves from before this version do not say which one wrote them. */
const oldestVersionCode = 14001;

export function friendValley(state: ServerState, name: string, avatar: string, socialId: string): FriendValleySnapshot {
  const { buildings, extra_buildings, map_locks, home_building, special_buildings, stars, stable, hippodrome, horses } = state;
  return {
    ...{ buildings, extra_buildings, map_locks, home_building, special_buildings, stars, stable, hippodrome, horses },
    tiles: state.tiles_roads,
    constructed_premium_buildings: state.constructed_premium_buildings ?? [],
    versionCode: state.versionCode ?? oldestVersionCode,
    avatar: avatar || state.your_avatar,
    name,
    facebook_id: socialId,
    bot: avatar === '',
  } as FriendValleySnapshot;
}
