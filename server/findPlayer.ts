import process from 'node:process';
import { createClient } from '@libsql/client';
import { IdGenerator } from '../src/social/IdGenerator';

// Finds the player whose settings show this id. It is made of her device's, from which nobody can tell that: so all are tried.
const [wanted = ''] = process.argv.slice(2);
const { DATABASE_URL: url = 'file:data/game.db', DATABASE_TOKEN: authToken } = process.env;
const database = createClient({ url, authToken });
const { rows: players } = await database.execute(
  `SELECT user_id, facebook_id, devices.device_uid, platform, chapter, level, last_save FROM devices JOIN users ON users.id = user_id`,
);
let found = 0;
for (const player of players) {
  if ((await new IdGenerator(String(player.device_uid)).generate()) !== wanted.toUpperCase()) continue;
  console.log({ ...player });
  found += 1;
}
if (found === 0) console.log(`Nobody has the id "${wanted}".`);
database.close();
