/*
 * Opens the game's database, in a file or on a libSQL server, and brings its tables up to date
 * before handing it out. Both kinds go through the same steps: missing tables, indexes and
 * triggers are made first, then columns that an older database lacks are added.
 */
import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createClient } from '@libsql/client';
import type { Database } from './Database';
import { FileDatabase } from './FileDatabase';

/**
 * Runs at every start, hence IF NOT EXISTS throughout. A table that exists is left as it is, so a
 * new column must also go into laterColumns. An index on such a column can't stand here: in an
 * older database it would be made before the column, and fail. The trigger lifts a visit's number
 * to the current time in milliseconds, but never lowers it: number 1006 at time 1000 stays 1006,
 * at time 2000 it becomes 2000.
 */
const tables = `
  CREATE TABLE IF NOT EXISTS users (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    device_uid TEXT NOT NULL,
    facebook_id TEXT
  );
  CREATE INDEX IF NOT EXISTS users_by_social_id ON users (facebook_id);
  CREATE INDEX IF NOT EXISTS users_by_first_device ON users (device_uid);

  CREATE TABLE IF NOT EXISTS devices (
    device_uid TEXT PRIMARY KEY,
    user_id INTEGER NOT NULL,
    platform TEXT NOT NULL,
    game_state TEXT NOT NULL,
    chapter INTEGER NOT NULL,
    level INTEGER NOT NULL,
    percent INTEGER NOT NULL,
    sync INTEGER NOT NULL DEFAULT 0,
    is_priority INTEGER NOT NULL DEFAULT 0,
    last_save TEXT NOT NULL DEFAULT CURRENT_TIMESTAMP,
    last_run TEXT,
    saves_of_run INTEGER
  );
  CREATE INDEX IF NOT EXISTS devices_by_user ON devices (user_id);

  CREATE TABLE IF NOT EXISTS backups (
    id INTEGER PRIMARY KEY,
    owner_id INTEGER NOT NULL,
    device_uid TEXT NOT NULL,
    game_state TEXT NOT NULL,
    chapter INTEGER NOT NULL,
    level INTEGER NOT NULL,
    percent INTEGER NOT NULL,
    saved_at TEXT NOT NULL DEFAULT CURRENT_TIMESTAMP
  );

  CREATE INDEX IF NOT EXISTS backups_by_owner ON backups (owner_id);

  CREATE TABLE IF NOT EXISTS visits (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    facebook_id TEXT NOT NULL,
    visited_id TEXT NOT NULL,
    action TEXT NOT NULL,
    visited_at TEXT NOT NULL DEFAULT CURRENT_TIMESTAMP,
    accept INTEGER NOT NULL DEFAULT 0,
    sent_on TEXT,
    accepted_by TEXT
  );
  CREATE INDEX IF NOT EXISTS visits_by_receiver ON visits (visited_id, accept);
  CREATE INDEX IF NOT EXISTS visits_by_sender ON visits (facebook_id);
  CREATE INDEX IF NOT EXISTS accepted_visits ON visits (visited_at) WHERE accept = 1;
  -- Games know the gifts and letters that they have seen by their numbers, also when the database has gone back to a copy.
  CREATE TRIGGER IF NOT EXISTS number_visits AFTER INSERT ON visits BEGIN
    UPDATE visits SET id = max(id, CAST(julianday('now') * 86400000 AS INTEGER)) WHERE id = NEW.id;
  END;

  CREATE TABLE IF NOT EXISTS reports (
    id INTEGER PRIMARY KEY,
    kind TEXT NOT NULL,
    device_uid TEXT NOT NULL,
    description TEXT NOT NULL,
    reported_at TEXT NOT NULL DEFAULT CURRENT_TIMESTAMP
  );
  CREATE INDEX IF NOT EXISTS reports_by_device ON reports (device_uid, kind);
  CREATE INDEX IF NOT EXISTS reports_by_date ON reports (reported_at);

  CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL);

  CREATE TABLE IF NOT EXISTS probes (id INTEGER PRIMARY KEY, content BLOB NOT NULL);`;

/** Columns that databases from before them lack. */
const laterColumns = { devices: ['last_run TEXT', 'saves_of_run INTEGER'], visits: ['sent_on TEXT', 'accepted_by TEXT'] };

/** The address is that of a file ("file:...", made when missing) or of a libSQL server. */
export async function openDatabase(url: string, authToken?: string): Promise<Database> {
  const database = url.startsWith('file:')
    ? await openFile(url)
    : createClient({ url, authToken, concurrency: Number.POSITIVE_INFINITY, fetch: ask });
  await database.executeMultiple(tables);
  for (const [table, later] of Object.entries(laterColumns)) {
    // No row is fetched, yet the answer names the columns. SQLite has no IF NOT EXISTS for ADD
    // COLUMN, so 'last_run TEXT' is cut to 'last_run' and looked up first; otherwise the second
    // start would fail.
    const { columns } = await database.execute(`SELECT * FROM ${table} LIMIT 0`);
    for (const column of later)
      if (!columns.includes(column.split(' ')[0])) await database.execute(`ALTER TABLE ${table} ADD COLUMN ${column}`);
  }
  return database;
}

async function openFile(url: string): Promise<Database> {
  // "file:data/game.db" becomes data/game.db, relative to the working directory. An address with
  // slashes goes through fileURLToPath, which also decodes signs such as %20.
  const file = url.startsWith('file://') ? fileURLToPath(url) : url.slice('file:'.length);
  // SQLite makes a missing file, but not the folder around it.
  await mkdir(dirname(file), { recursive: true });
  // Only a failure to open gets this advice; errors from making the tables reach the caller
  // unchanged.
  return FileDatabase.open(url).catch(({ message }: Error) => {
    const advice = /locked/.test(message)
      ? 'Another program is at work on it: start again when that has ended.'
      : 'Put a copy of it in its place, as server/README.md tells.';
    throw new Error(`${file} can't be opened (${message}). ${advice}`);
  });
}

/** A libSQL server that has gone silent must not keep players waiting after it is back. */
function ask(request: Request): Promise<Response> {
  // Each request has ten seconds of its own, after which fetch rejects and the question fails
  // instead of hanging.
  return fetch(request, { signal: AbortSignal.timeout(10_000) });
}
