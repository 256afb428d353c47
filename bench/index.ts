/*
 * The whole real game without a browser: its start, screens, input, clock and record. Only the page behind it is made up.
 * See README.md.
 */
import './page'; // before anything that looks for a page

import type { ScreenKey } from '../src/Game';
import type { PlayerRecord } from '../src/record';
import { savedEntries } from '../src/record/samples/savedEntries';
import type { RunningServer } from '../src/sync/samples/startServer';
import { pageHand, pageSize } from './elements';
import { line, type PageResponse } from './line';
import { type Device, Player } from './Player';
import { connect } from './page';
import { realNow, startTime } from './time';

export { startServer } from '../src/sync/samples/startServer';
export { errorsIn } from './errorsIn';
export { line } from './line';
export { type Player, passOutOfReach, wayBetween } from './Player';
export { setOnline } from './page';
export * from './records';
export type { Target } from './sight';
export { setClock } from './time';

/** The shapes of a screen at which rooms are played: what fits both fits all. */
export const extremes = [
  { name: 'a mouse on the narrowest screen', width: 1024, hasTouch: false },
  { name: 'a finger on the widest screen', width: 1400, hasTouch: true },
] as const;

interface Start extends Partial<Device> {
  /** Without one she is new. */
  record?: PlayerRecord;
  /** Where she goes first; without one, where the game leads her. */
  screen?: ScreenKey;
  /** The window's size in CSS pixels. */
  width?: number;
  height?: number;
  /** The real game server, from `startServer`. Players who share it can meet there. */
  server?: Pick<RunningServer, 'address'>;
  /** What chance brings. The same seed repeats exactly. */
  seed?: number;
}

/** Opens the game for a player. */
export async function openGame({
  record,
  screen,
  width = 1138,
  height = 640,
  seed = 7,
  hasTouch = true,
  server,
  ...device
}: Start = {}): Promise<Player> {
  // The server knows only the real time, and its players' time goes on.
  startTime(seed, server && (server.address === line.server ? 'goes on' : realNow()));
  connect(true);
  Object.assign(line, { server: server?.address ?? '', fault: () => undefined, bring: async (answer: PageResponse) => answer, asked: [] });
  Object.assign(pageSize, { width, height });
  const { kind = 'desktop' } = device;
  pageHand.isFinger = hasTouch;
  const player = new Player({ kind, hasTouch, id: 'test device', ...device });
  if (record) {
    record.device = kind;
    for (const [name, text] of Object.entries(savedEntries(record, location.host))) player.kept.storage.setItem(name, text);
  }
  await player.restart();
  if (screen) await player.visit(screen);
  return player;
}
