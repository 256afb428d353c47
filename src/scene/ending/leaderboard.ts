import type { LevelRecord } from '../../record';
import { type Random, shuffle } from '../../record/random';

/** One line of the list of players that is shipped with the game. */
export interface InventedPlayer {
  fullname: string;
  avatar_id: number;
}

export interface LeaderboardEntry extends InventedPlayer {
  points: number;
  is_you?: boolean;
}

/** Where the shipped list is cut: names keep to their part of the board, so that the great ones stay great. */
const bands = [0, 3, 9, 19, 29];

/** Keeps the best total of a scene. Tells whether this one beat an earlier best. */
export function noteBest(level: LevelRecord, points: number): boolean {
  const before = level.your_best ?? 0; // the server sends 0, too, for a scene that was never played
  level.your_best = Math.max(before, points);
  return before > 0 && points > before;
}

const inventPoints = (random: Random): number => Math.floor((1900 + random() * 3300) / 100) * 100 + (random() >= 0.5 ? 50 : 0);

/** A board of invented players with the real one among them, best first. */
export function inventLeaderboard(players: readonly InventedPlayer[], you: LeaderboardEntry, random = Math.random): LeaderboardEntry[] {
  const points = players.map(() => inventPoints(random)).sort((a, b) => b - a);
  // Nobody is last.
  if (you.points < points.at(-1)!) points[points.length - 1] = you.points - 100;
  const mixed = bands.slice(1).flatMap((end, band) => shuffle(players.slice(bands[band], end), random));
  const board: LeaderboardEntry[] = mixed.map(({ fullname, avatar_id }, place) => ({ fullname, avatar_id, points: points[place] }));
  const place = board.findIndex((other) => other.points <= you.points);
  board.splice(place, 0, { ...you, is_you: true });
  return board;
}
