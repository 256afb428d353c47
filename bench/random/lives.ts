import type { ScreenKey } from '../../src/Game';
import { rows } from '../../src/record';
import { funHouseGames } from '../../src/record/funHousePlans';
import type { Wish } from '../../src/Wishes';
import { busyRecord, lateRecord, newcomer, openGame, type Player, type PlayerRecord } from '..';

export type Room = 'valley' | 'story' | 'ranch' | 'funhouse';

/** Who plays where, on what. */
export interface Life {
  seed: number;
  room: Room;
  who: 'new' | 'busy' | 'late';
  kind: 'desktop' | 'android' | 'ios';
  width: number;
  height: number;
}

/** The first screen is where she begins, and comes back to. */
export const homes: Record<Room, readonly ScreenKey[]> = {
  valley: ['map_build'],
  story: ['level_select', 'chapter1_level1', 'cutscene_intro_video', 'memoryRoom', 'movieReel'],
  ranch: ['ranch'],
  funhouse: ['funhouse'],
};

/** What buttons elsewhere lead to there. */
export const wishes: Record<Room, readonly Wish[]> = {
  valley: [
    { open: 'shop', goal: { tab: 2, row: 3 } },
    { open: 'upgrade', building: 'home' },
    { open: 'bushland' },
    { open: 'surpriseBox' },
    { open: 'friends' },
    { open: 'butterflies' },
    { open: 'dogShop' },
    { open: 'newLand' },
  ],
  story: [{ open: 'scene', chapter: 1, level: 2 }],
  ranch: [{ open: 'care', horse: 1, need: 2 }, { open: 'horse', slot: 3 }, { open: 'horseShop' }, { open: 'upgrade', building: 'stable' }],
  // To the first of them, the wheel, no button leads.
  funhouse: rows(funHouseGames).flatMap(({ id }) => (id > 1 ? [{ open: 'game', id } as const] : [])),
};

/** Most lessons, and most faults, are in the valley. */
const rooms = ['valley', 'story', 'valley', 'ranch', 'funhouse'] as const;
const devices = [
  { kind: 'desktop', width: 1138, height: 640 },
  { kind: 'android', width: 844, height: 390 },
  { kind: 'ios', width: 1024, height: 768 },
] as const;

const people = ['new', 'busy', 'new', 'late'] as const;

/** Each seed is another life. Any twenty neighbours are all people in all rooms; lessons come once a player, so most are new. */
export const lifeOf = (seed: number, room: Room = rooms[seed % 5]): Life => ({
  seed,
  room,
  who: people[seed % 4],
  ...devices[seed % 3],
});

function recordOf({ room, seed, who }: Life): PlayerRecord | undefined {
  if (who === 'late') return lateRecord();
  if (who === 'busy') return busyRecord(seed);
  return room === 'story' ? undefined : newcomer(room);
}

export async function begin(life: Life): Promise<Player> {
  const { room, who, ...start } = life;
  const [home] = homes[room];
  const player = await openGame({ ...start, record: recordOf(life), screen: who !== 'new' || room !== 'story' ? home : undefined });
  Object.assign(player, { patience: 1500, calm: 0 });
  return player;
}

/** As it would stand in a test. */
export function writeLife({ kind, width, height, room, seed, who }: Life): string {
  const records = { new: `newcomer('${room}')`, busy: `busyRecord(${seed})`, late: 'lateRecord()' };
  const start = who !== 'new' || room !== 'story' ? `record: ${records[who]}, screen: '${homes[room][0]}', ` : '';
  return `const player = await openGame({ ${start}kind: '${kind}', width: ${width}, height: ${height}, seed: ${seed} });`;
}
