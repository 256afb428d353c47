import process from 'node:process';
import { createClient } from '@libsql/client';
import { IdGenerator } from '../src/social/IdGenerator';

// Finds the player whose settings show this id. It is made of her device's, from which nobody can tell that: so all are tried.
const [wanted = ''] = process.argv.slice(2);
const { DATABASE_URL: url = 'file:data/game.db', DATABASE_TOKEN: authToken } = process.env;
const database = createClient({ url, authToken });
const { rows } = await database.execute('SELECT device_uid FROM devices');
for (const { device_uid } of rows) {
  if ((await new IdGenerator(String(device_uid)).generate()) !== wanted.toUpperCase()) continue;
  const sql = `SELECT user_id, facebook_id, devices.device_uid, platform, chapter, level, last_save
               FROM devices JOIN users ON users.id = user_id WHERE devices.device_uid = ?`;
  const [player] = (await database.execute({ sql, args: [device_uid] })).rows;
  console.log({ ...player });
}
database.close();
