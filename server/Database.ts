import type { InStatement, ResultSet } from '@libsql/client';

/** As much of a libSQL client as the server needs. */
export interface Database {
  execute(statement: InStatement): Promise<ResultSet>;
  batch(statements: InStatement[], mode: 'write'): Promise<ResultSet[]>;
  executeMultiple(sql: string): Promise<void>;
  close(): void | Promise<void>;
}
