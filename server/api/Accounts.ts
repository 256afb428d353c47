import type { InArgs, Row } from '@libsql/client';
import type { Progress, ServerDeviceRecord } from '../../src/sync/ServerDeviceRecord';
import type { Database } from '../Database';
import { Refusal } from './Refusal';
import type { Read } from './readJson';
import type { Visitor } from './Tokens';

export interface Save extends Progress {
  game_state: Read<{ save_history?: { run: string; saves: number }[] }>;
}

export interface DeviceRecord extends ServerDeviceRecord {
  user_id: number;
}

export interface Player {
  device: string;
  user: number;
  socialId: string | null;
  /** The length of her save. */
  bytes: number;
}

/** Of two fields of the same name, the last counts. SQLite's own way to set one fails with a deeply nested save. */
const deviceColumns = `
  SELECT devices.user_id, facebook_id, devices.device_uid, chapter, level, percent, sync, last_save,
    CASE is_priority WHEN 1 THEN substr(game_state, 1, length(game_state) - 1) || ',"is_priority":true}' ELSE game_state END AS game_state
  FROM devices JOIN users ON users.id = devices.user_id`;

/** A save carries the runs of the game that have led to it: that of the kept one must be among them. Saves of older versions have none. */
const isOnTop = `(
  last_run IS NULL
  OR EXISTS (SELECT 1 FROM json_each(:history) AS known WHERE known.value ->> 'run' = last_run AND known.value ->> 'saves' >= saves_of_run))`;

/** For an account. It grows with the time: after the database has gone back to a copy, those given since then aren't given again. */
const newNumber = `(
  SELECT max(seq + 1, CAST(julianday('now') * 86400000 AS INTEGER)) FROM sqlite_sequence WHERE name = 'users')`;

/** Of a save that the last device of its account has left behind. */
const noPlatform = 'none';

/** Users, their devices and the save of each device. All devices of a synchronized user hold the same save. */
export class Accounts {
  constructor(private readonly database: Database) {}

  async player({ device }: Pick<Visitor, 'device'>): Promise<Player> {
    const [player] = await this.rows<Player>(
      `SELECT devices.device_uid AS device, user_id AS user, facebook_id AS socialId, octet_length(game_state) AS bytes
       FROM devices JOIN users ON users.id = devices.user_id WHERE devices.device_uid = ?`,
      [device],
    );
    if (!player) throw unknownDevice();
    return player;
  }

  async device(device: string): Promise<DeviceRecord> {
    const [record] = await this.rows<DeviceRecord>(`${deviceColumns} WHERE devices.device_uid = ?`, [device]);
    if (!record) throw unknownDevice();
    return record;
  }

  /** The player's own device, or else the one played last. */
  async deviceOf(user: number, player: Player): Promise<DeviceRecord> {
    const [record] = await this.rows<DeviceRecord>(
      `${deviceColumns} WHERE devices.device_uid =
         (SELECT device_uid FROM devices WHERE user_id = ? ORDER BY device_uid = ? DESC, last_save DESC LIMIT 1)`,
      [user, player.device],
    );
    if (!record) throw new Refusal(404, 'No devices found');
    return record;
  }

  /** The player's own user comes first, and the one played last at the end: the places that the game looks at. */
  async usersWithSocialId(socialId: string, player: Player): Promise<{ id: number }[]> {
    const users = await this.rows<{ id: number }>(
      `SELECT users.id FROM users JOIN devices ON devices.user_id = users.id
       WHERE facebook_id = ? GROUP BY users.id ORDER BY users.id = ? DESC, MAX(last_save)`,
      [socialId, player.user],
    );
    if (users.length === 0) throw new Refusal(404, 'No users found');
    return users;
  }

  /** A device that asks again, because an answer got lost, keeps its first user. */
  async createUser(device: string, socialId: string | undefined): Promise<number> {
    const users = `
      SELECT user_id AS id FROM devices WHERE device_uid = :device
      UNION ALL SELECT id FROM users WHERE device_uid = :device AND NOT EXISTS (SELECT 1 FROM devices WHERE user_id = users.id)`;
    const make = `INSERT INTO users (id, device_uid) SELECT ${newNumber}, :device WHERE NOT EXISTS (${users})`;
    const [, { rows }] = await this.database.batch(
      [make, users].map((sql) => ({ sql, args: { device } })),
      'write',
    );
    const user = Number(rows[0].id);
    if (socialId) await this.linkSocialId(user, socialId);
    return user;
  }

  /** Whether the device has asked for an account. */
  async isKnown(device: string): Promise<boolean> {
    const sql = 'SELECT 1 FROM users WHERE device_uid = :device UNION SELECT 1 FROM devices WHERE device_uid = :device';
    return (await this.rows(sql, { device })).length > 0;
  }

  async createDevice(device: string, user: number, platform: string, save: Save): Promise<void> {
    const [own] = await this.rows(
      'SELECT 1 FROM users WHERE id = :user AND device_uid = :device UNION SELECT 1 FROM devices WHERE user_id = :user AND device_uid = :device',
      { user, device },
    );
    if (!own) throw new Refusal(403, 'Not allowed');
    await this.database.execute({
      sql: `INSERT INTO devices (device_uid, user_id, platform, game_state, chapter, level, percent, last_run, saves_of_run)
            VALUES (:device, :user, :platform, :state, :chapter, :level, :percent, :run, :saves) ON CONFLICT DO NOTHING`,
      args: { device, user, platform, ...columns(save), ...lastRun(save) },
    });
  }

  /** A save that wasn't made on top of the kept one comes from a device that has missed something. It is refused: the device then decides anew. */
  async save({ device, user: signedIn }: Visitor, user: number, save: Save): Promise<void> {
    const history = JSON.stringify(save.game_state.save_history ?? []);
    const { rowsAffected } = await this.database.execute({
      sql: `UPDATE devices SET game_state = :state, chapter = :chapter, level = :level, percent = :percent, last_run = :run,
              saves_of_run = :saves, last_save = CURRENT_TIMESTAMP, is_priority = is_priority AND device_uid <> :device
            WHERE user_id = :user AND user_id = (SELECT user_id FROM devices WHERE device_uid = :device) AND ${isOnTop}`,
      args: { device, user, history, ...columns(save), ...lastRun(save) },
    });
    if (rowsAffected > 0) return;
    // The device may have been given to another account since it has signed in: then it is to look for its new save.
    const isOwner = (await this.player({ device })).user === user || signedIn === user;
    throw isOwner ? new Refusal(409, 'A later save is kept', 'Outdated') : new Refusal(403, 'Not allowed');
  }

  /** Gives all devices of the other user to the chosen one, with its save. Returns the save that is lost by this. */
  async synchronize(chosen: string, other: string, player: Player): Promise<DeviceRecord> {
    const [kept, lost] = [await this.device(chosen), await this.device(other)];
    const own = [await this.isOwn(kept.user_id, player), await this.isOwn(lost.user_id, player)];
    if (kept.user_id === lost.user_id || own.includes(false)) throw new Refusal(403, 'Not allowed');
    const args = { chosen, kept: kept.user_id, lost: lost.user_id };
    await this.database.batch(
      [
        {
          sql: `UPDATE devices SET user_id = :kept, is_priority = 1, (game_state, chapter, level, percent, last_run, saves_of_run) =
                  (SELECT game_state, chapter, level, percent, last_run, saves_of_run FROM devices WHERE device_uid = :chosen)
                WHERE user_id = :lost`,
          args,
        },
        { sql: 'UPDATE devices SET sync = 1 WHERE user_id = ?', args: [kept.user_id] },
        { sql: 'UPDATE backups SET owner_id = ? WHERE owner_id = ?', args: [kept.user_id, lost.user_id] },
        // Every save is written for each device.
        {
          sql: `DELETE FROM devices WHERE user_id = :kept AND (platform = '${noPlatform}' OR device_uid NOT IN
                  (SELECT device_uid FROM devices WHERE user_id = :kept ORDER BY device_uid IN (:chosen, :other) DESC, last_save DESC LIMIT 10))`,
          args: { chosen, other, kept: kept.user_id },
        },
      ],
      'write',
    );
    return lost;
  }

  async backUp(backup: Progress & { device_uid: string; game_state: string }, { user }: Player): Promise<void> {
    await this.database.batch(
      [
        {
          sql: `INSERT INTO backups (owner_id, device_uid, game_state, chapter, level, percent)
                VALUES (:user, :device, :state, :chapter, :level, :percent)`,
          args: { user, device: backup.device_uid, ...columns(backup) },
        },
        {
          sql: `DELETE FROM backups WHERE owner_id = :user
                AND id NOT IN (SELECT id FROM backups WHERE owner_id = :user ORDER BY id DESC LIMIT 3)`,
          args: { user },
        },
      ],
      'write',
    );
  }

  /**
   * Signs in who has the social id, or nobody with ''. Where somebody else was signed in, the device leaves her account: her game stays there.
   * Returns the user that the device then belongs to.
   */
  async signInSocially(player: Player, socialId: string): Promise<number> {
    if (player.socialId && player.socialId !== socialId) await this.leaveAccount(player, socialId);
    else if (socialId) await this.linkSocialId(player.user, socialId);
    return (await this.player(player)).user;
  }

  private async leaveAccount({ device, user }: Player, socialId: string): Promise<void> {
    const args = { device, user, socialId };
    await this.database.batch(
      [
        // The last device leaves the save behind, under a name that no device has.
        `INSERT INTO devices (device_uid, user_id, platform, game_state, chapter, level, percent, last_save, last_run, saves_of_run)
         SELECT hex(randomblob(16)), user_id, '${noPlatform}', game_state, chapter, level, percent, last_save, last_run, saves_of_run
         FROM devices WHERE device_uid = :device AND NOT EXISTS (SELECT 1 FROM devices WHERE user_id = :user AND device_uid <> :device)`,
        // Whoever has the device from now on has no right to the account.
        `UPDATE users SET device_uid = (SELECT device_uid FROM devices WHERE user_id = :user AND device_uid <> :device LIMIT 1)
         WHERE id = :user AND device_uid = :device`,
        `INSERT INTO users (id, device_uid, facebook_id) VALUES (${newNumber}, :device, NULLIF(:socialId, ''))`,
        'UPDATE devices SET sync = 0, user_id = (SELECT MAX(id) FROM users WHERE device_uid = :device) WHERE device_uid = :device',
      ].map((sql) => ({ sql, args })),
      'write',
    );
  }

  private async linkSocialId(user: number, socialId: string): Promise<void> {
    await this.database.execute({ sql: 'UPDATE users SET facebook_id = ? WHERE id = ?', args: [socialId, user] });
  }

  /** The last device takes the account along: the game may be closed before it asks for that, too. */
  async deleteDevice({ device, user }: Visitor): Promise<void> {
    await this.database.batch(
      [
        'DELETE FROM reports WHERE device_uid = :device',
        // Who has left an account with her device may still delete it.
        `UPDATE users SET device_uid = :device WHERE id = (SELECT user_id FROM devices WHERE device_uid = :device AND user_id = :user)`,
        'DELETE FROM devices WHERE device_uid = :device AND user_id = :user',
      ].map((sql) => ({ sql, args: { device, user } })),
      'write',
    );
    const others = await this.rows('SELECT 1 FROM devices WHERE user_id = ? LIMIT 1', [user]);
    if (others.length === 0) await this.deleteUser(user, { device });
  }

  /** Also works for a player whose device has just been deleted, and once more when the answer got lost. */
  async deleteUser(user: number, { device }: Pick<Visitor, 'device'>): Promise<void> {
    const [account] = await this.rows<{ hasLeft: number }>(
      `SELECT device_uid = :device AND NOT EXISTS (SELECT 1 FROM devices WHERE device_uid = :device) AS hasLeft FROM users WHERE id = :user`,
      { device, user },
    );
    if (!account) return;
    if (!account.hasLeft && !(await this.isOwn(user, await this.player({ device })))) throw new Refusal(403, 'Not allowed');
    const socialId = '(SELECT facebook_id FROM users WHERE id = :user)';
    const isShared = `EXISTS (SELECT 1 FROM users WHERE facebook_id = ${socialId} AND id <> :user)`;
    await this.database.batch(
      [
        `DELETE FROM visits WHERE (facebook_id = ${socialId} OR visited_id = ${socialId}) AND NOT ${isShared}`,
        'DELETE FROM reports WHERE device_uid IN (SELECT device_uid FROM devices WHERE user_id = :user)',
        'DELETE FROM backups WHERE owner_id = :user',
        'DELETE FROM devices WHERE user_id = :user',
        'DELETE FROM users WHERE id = :user',
      ].map((sql) => ({ sql, args: { user } })),
      'write',
    );
  }

  /** Several users belong to one player when they carry the same social id. */
  async isOwn(user: number, player: Player): Promise<boolean> {
    if (user === player.user) return true;
    const [same] = await this.rows('SELECT 1 FROM users WHERE id = ? AND facebook_id = ?', [user, player.socialId]);
    return same !== undefined;
  }

  private async rows<Shape = Row>(sql: string, args: InArgs): Promise<Shape[]> {
    const { rows } = await this.database.execute({ sql, args });
    return rows.map((row) => ({ ...row })) as Shape[];
  }
}

function columns({ game_state, chapter, level, percent }: Progress & { game_state: Read<object> | string }) {
  return { state: typeof game_state === 'string' ? game_state : game_state.json, chapter, level, percent };
}

function lastRun({ game_state }: Save) {
  const last = game_state.save_history?.at(-1);
  return { run: last?.run ?? null, saves: last?.saves ?? null };
}

function unknownDevice(): Refusal {
  return new Refusal(404, 'Device not found');
}
