import { type PlayerRecord, row } from '../src/record';

/** Each deed leaves a tile far beyond the valley, by which it is found again in every save: so many pixels and its number to the right. */
const beyond = 100_000;
/** So many rubies come with it. */
export const wage = { diamonds: 1000 };

export const deedsIn = (tiles: readonly { x: number }[] = []): number[] => tiles.map(({ x }) => x - beyond).filter((deed) => deed > 0);
export const deedsOf = ({ game_state }: { game_state: string }): number[] => deedsIn(JSON.parse(game_state).tiles_roads);

export function leaveMark({ global }: PlayerRecord, deed: number): void {
  const tile = { item: 'map_shop_group3_item1', name: 'Grass', price: 0, status: 'built', id: 1, x: beyond + deed, y: 900 } as const;
  global.tiles.push({ ...tile, index: global.build_index++ });
}

/** Half a scene further. */
export function winStar(record: PlayerRecord): void {
  const step = Math.min(11, 2 * (record.progress_scene - 1) + Number(record.progress_percent > 50) + 1);
  const [scene, percent] = [Math.floor(step / 2) + 1, step % 2 ? 100 : 50];
  Object.assign(record, { progress_chapter: 1, progress_scene: scene, progress_percent: percent, stars: record.stars + 1 });
  Object.assign(row(row(record.global.chapters, 1).levels, scene), { progress: percent / 100, locked: false });
}

/** She has seen the beginning elsewhere, and the valley teaches her nothing. */
export function passLessons(record: PlayerRecord): void {
  Object.assign(record, { intro_played: true, entered_map_once: true, diamonds: 0 });
  Object.assign(record.global, { dog_found: true, first_butterflies: true });
  record.global.home_building.level = 1;
}
