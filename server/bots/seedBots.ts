/*
 * Turns each entry of botValleys into a saved game and stores it as a user with one device row. It
 * first reads the stored states and compares them, as JSON text, with what botState builds now.
 * Only valleys that differ get new rows, so a start with unchanged valleys writes nothing.
 */
import { randomUUID } from 'node:crypto';
import { horses as ranchPlaces } from '../../content/boot/horses.json';
import type { Database } from '../Database';
import { type BotValley, botValleys } from './valleys';

/** Readable for every version of the game that knows friends. */
const versionCode = 14001;
const cells: Record<string, string> = { '.': '-', '#': '2', x: '12' };

/** Puts the valleys of the game's own people where friends' valleys are. Their device ids are secret, so nobody can play as them. */
export async function seedBots(database: Database): Promise<void> {
  const users = botValleys.map(({ user }) => user);
  const { rows } = await database.execute(`SELECT user_id, game_state FROM devices WHERE user_id IN (${users})`);
  const valleys = new Map(rows.map(({ user_id, game_state }) => [user_id, game_state]));
  const statements = botValleys.flatMap((bot) => {
    // The device id is drawn anew on each run, but it reaches the tables only together with a
    // changed state, because the comparison looks at the state alone. The order of keys in
    // botState counts there too.
    const args = { user: bot.user, device: randomUUID(), state: JSON.stringify(botState(bot)) };
    // A full disk must not keep the server from starting.
    if (valleys.get(bot.user) === args.state) return [];
    return [
      'INSERT INTO users (id, device_uid) VALUES (:user, :device) ON CONFLICT DO UPDATE SET device_uid = :device',
      'DELETE FROM devices WHERE user_id = :user',
      `INSERT INTO devices (device_uid, user_id, platform, game_state, chapter, level, percent)
       VALUES (:device, :user, 'bot', :state, 1, 1, 0)`,
    ].map((sql) => ({ sql, args }));
  });
  if (statements.length > 0) await database.batch(statements, 'write');
}

function botState(bot: BotValley) {
  // Each step goes 38 across and 23 down. The road [blocks, 1976, 690, 12, 'left'] has its second
  // tile at 1938, 713 and its twelfth at 1558, 943.
  const tiles = bot.roads.flatMap(([surface, x, y, length, side]) =>
    Array.from({ length }, (_, step) => ({ x: x + (side ? -38 : 38) * step, y: y + 23 * step, item: `map_shop_group3_item${surface}` })),
  );
  const finished = (name: string, built: boolean) => ({ name, built, timeLeft: built ? 0 : 1 });
  return {
    stars: bot.stars,
    your_avatar: bot.avatar,
    versionCode,
    map_locks: bot.bushland.map((row) => row.split(' ').map((cell) => cells[cell])),
    buildings: bot.places.map(([item, x, y]) => ({ item, x, y, id: Number(/\d+$/.exec(item) ?? 0), status: 'built' })),
    tiles_roads: tiles,
    constructed_premium_buildings: [],
    extra_buildings: { extra_building1: { x: 1882, y: 631, level: Math.min(3, bot.home + 1) } },
    special_buildings: [{}, finished('Lake Dock', bot.isDockBuilt), finished('Airport', bot.isAirportBuilt)],
    home_building: { name: 'Home', level: bot.home },
    stable: { name: 'Stable', level: bot.stable },
    hippodrome: { name: 'Hippodrome', level: bot.hippodrome },
    horses: ranchPlaces.map((place, index) => {
      // The first place never gets a horse from the list, since index -1 finds nothing there. With
      // horses [2, 1], place 1 gets horse_type 2, place 2 gets 1, and the others stay as they are
      // in horses.json.
      const horse = bot.horses[index - 1];
      return horse ? { ...place, horse_id: index, horse_type: horse } : place;
    }),
  };
}
