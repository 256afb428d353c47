/*
 * Joins the rooms into one game in two stages. First their fields and `show` functions are merged
 * onto the game object, then their screens are registered with component factories that all rooms
 * share. Among equal keys the later room in the list wins.
 */
import { room as album } from './album/room';
import { room as buildings } from './buildings/room';
import type { Shared } from './Components';
import { room as challenges } from './challenges/room';
import { room as economy } from './economy/room';
import { room as funhouse } from './funhouse/room';
import type { Game, ScreenKey } from './Game';
import { room as loading } from './loading/room';
import { wayTo } from './loading/wayTo';
import type { Room } from './Room';
import { room as ranch } from './ranch/room';
import { room as scene } from './scene/room';
import { room as social } from './social/room';
import { room as startup } from './startup/room';
import { room as cinema } from './story/cinema/room';
import { room as story } from './story/room';
import { room as sync } from './sync/room';
import { room as ui } from './ui/room';
import { room as valley } from './valley/room';

/** The sum of them is the game. */
const rooms: readonly Room[] = [
  startup,
  sync,
  loading,
  ui,
  economy,
  scene,
  story,
  cinema,
  valley,
  buildings,
  challenges,
  album,
  ranch,
  funhouse,
  social,
];

/** Hangs on the game object what the rooms bring for all. */
export function openRooms(game: Game): void {
  // A room without fields yields undefined, which `Object.assign` skips.
  for (const room of rooms) Object.assign(game, room.fields?.(game));
  game.show = Object.assign({} as Game['show'], ...rooms.map((room) => room.shows?.(game)));
}

/** Makes every screen with its components. */
export function addScreens(game: Game): void {
  const factories: NonNullable<Room['components']> = Object.assign({}, ...rooms.map(({ components }) => components));
  // Looked up on each call, so a screen can use components of any room; an unknown key gives
  // undefined.
  const shared: Shared = (key) => factories[key]?.();
  for (const { screens } of rooms) {
    for (const [key, make] of Object.entries(screens ?? {})) game.screens.add(key as ScreenKey, make(shared));
  }
  game.screens.wayTo = (key) => wayTo(key, game);
  game.screens.failed.add((key) => {
    // If the detour itself fails it is not started again, which could otherwise go round without
    // end.
    if (key === 'detour') return;
    game.failedScreen = key;
    game.screens.start('detour');
  });
}
