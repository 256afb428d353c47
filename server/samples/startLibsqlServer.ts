/*
 * Answers the pipelines of a libSQL client from a single database in memory. The requests of a
 * pipeline are worked off one after another: their statements are translated from the wire's form
 * to the client's, run, and the results translated back. A request that fails becomes an error
 * entry in the list, and those behind it are still answered.
 */
import type { AddressInfo } from 'node:net';
import {
  type Client,
  createClient,
  type InStatement,
  type InValue,
  type LibsqlBatchError,
  type ResultSet,
  type Value,
} from '@libsql/client';
import Fastify from 'fastify';

type WireValue = { type: string; value?: string | number };

/**
 * The text comes either in sql itself or, by its number in sql_id, from an earlier store_sql.
 */
interface WireStatement {
  sql?: string;
  sql_id?: number;
  args: WireValue[];
  named_args: { name: string; value: WireValue }[];
}

type WireRequest =
  | { type: 'store_sql'; sql_id: number; sql: string }
  | { type: 'sequence'; sql: string }
  | { type: 'execute'; stmt: WireStatement }
  | { type: 'batch'; batch: { steps: { stmt: WireStatement }[] } }
  | { type: 'close' | 'close_sql' };

/** Stands in for a distributed libSQL server: speaks as much of its HTTP protocol as the game server hears, over a database in memory. */
export async function startLibsqlServer(): Promise<{ address: string; stop(): Promise<void> }> {
  const database = createClient({ url: ':memory:' });
  const server = Fastify({ bodyLimit: 2 ** 24, forceCloseConnections: true });
  server.post<{ Body: { requests: WireRequest[] } }>('/v2/pipeline', async ({ body }) => {
    // Lives for one pipeline only, so a text must be stored in the same body as the statements
    // that use it, and before them.
    const texts = new Map<number, string>();
    const results = [];
    for (const request of body.requests) {
      if (request.type === 'store_sql') texts.set(request.sql_id, request.sql);
      const answer = answerRequest(database, request, (statement) => read(statement, texts));
      // Waiting here keeps the answers in the order of the requests. As answerRequest is async,
      // even an error thrown while a statement is being read ends up in refuse.
      results.push(await answer.then((response) => ({ type: 'ok', response: { type: request.type, ...response } }), refuse));
    }
    // Without a baton the client has no stream to go on with: each pipeline stands alone.
    return { baton: null, base_url: null, results };
  });
  await server.listen({ port: 0, host: '127.0.0.1' });
  const { port } = server.server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}`,
    async stop() {
      // The server goes first, so that no request meets a closed database.
      await server.close();
      database.close();
    },
  };
}

async function answerRequest(database: Client, request: WireRequest, read: (statement: WireStatement) => InStatement): Promise<object> {
  if (request.type === 'sequence') await database.executeMultiple(request.sql);
  if (request.type === 'execute') return { result: write(await database.execute(read(request.stmt))) };
  if (request.type === 'batch') {
    const steps = request.batch.steps.map(({ stmt }) => read(stmt));
    return { result: await answerBatch(database, steps) };
  }
  return {};
}

/** The client frames a batch with BEGIN before it, and COMMIT and ROLLBACK behind it. */
async function answerBatch(database: Client, steps: InStatement[]) {
  const stepErrors: (object | null)[] = steps.map(() => null);
  const nothing = { cols: [], rows: [], affected_row_count: 0 };
  try {
    // batch() opens and ends a transaction itself, so the frame is cut off: of BEGIN, A, B,
    // COMMIT, ROLLBACK only A and B are run. The answer still needs an entry for each of the five,
    // with null for the ROLLBACK that was not needed.
    const results = await database.batch(steps.slice(1, -2), 'write');
    return { step_results: [nothing, ...results.map(write), nothing, null], step_errors: stepErrors };
  } catch (error) {
    const { message, code, statementIndex } = error as LibsqlBatchError;
    // The index counts without BEGIN, hence the 1: when B fails, statementIndex is 1 and the error
    // goes to step 2. BEGIN and A then count as done, and the steps from B on have null as their
    // result.
    stepErrors[statementIndex + 1] = { message, code };
    return { step_results: steps.map((_, index) => (index <= statementIndex ? nothing : null)), step_errors: stepErrors };
  }
}

function read({ sql, sql_id, args, named_args }: WireStatement, texts: Map<number, string>): InStatement {
  const named = named_args.map(({ name, value }) => [name, readValue(value)]);
  // Named values win over those given by place.
  return { sql: sql ?? texts.get(sql_id!)!, args: named.length > 0 ? Object.fromEntries(named) : args.map(readValue) };
}

function readValue({ type, value }: WireValue): InValue {
  if (type === 'null') return null;
  // Integers travel as strings, and BigInt keeps all their digits where a number would round
  // beyond 2 ** 53.
  return type === 'integer' ? BigInt(value!) : value!;
}

/**
 * Rows become lists in the order of the columns, so two columns of the same name both keep their
 * values.
 */
function write({ columns, rows, rowsAffected }: ResultSet) {
  return {
    cols: columns.map((name) => ({ name })),
    rows: rows.map((row) => columns.map((_, index) => writeValue(row[index]))),
    affected_row_count: rowsAffected,
  };
}

function writeValue(value: Value): WireValue {
  if (value === null) return { type: 'null' };
  if (typeof value === 'string') return { type: 'text', value };
  return Number.isInteger(value) ? { type: 'integer', value: String(value) } : { type: 'float', value: Number(value) };
}

function refuse({ message, code }: LibsqlBatchError) {
  return { type: 'error', error: { message, code } };
}
