import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import type { InStatement, ResultSet } from '@libsql/client';
import { Refusal } from './api/Refusal';
import type { Database } from './Database';

interface Answer {
  id: number;
  result?: unknown;
  failure?: { message: string; code: string };
}

/** Has a thread of its own, which may wait for the disk and for other programs. */
class Connection {
  private readonly waiting = new Map<number, (answer: Answer) => void>();
  private questions = 0;

  private constructor(private readonly thread: Worker) {
    thread.on('message', (answer: Answer) => {
      this.waiting.get(answer.id)!(answer);
      this.waiting.delete(answer.id);
    });
  }

  static async open(url: string): Promise<Connection> {
    const thread = new Worker(new URL('databaseThread.mjs', import.meta.url), { workerData: url });
    await once(thread, 'message');
    return new Connection(thread);
  }

  async ask<Result>(method: keyof Database, ...words: unknown[]): Promise<Result> {
    const id = ++this.questions;
    this.thread.postMessage({ id, method, words, time: Date.now() });
    const { result, failure } = await new Promise<Answer>((resolve) => this.waiting.set(id, resolve));
    if (failure?.code === 'SQLITE_BUSY') throw new Refusal(503, 'The database is busy');
    if (failure) throw Object.assign(new Error(failure.message), failure);
    return result as Result;
  }

  async close(): Promise<void> {
    this.thread.postMessage('close');
    await once(this.thread, 'exit');
  }
}

/** While one connection writes, or waits for that, the other reads, and the server does neither. */
export class FileDatabase implements Database {
  private constructor(
    private readonly writer: Connection,
    private readonly reader: Connection,
  ) {}

  static async open(url: string): Promise<FileDatabase> {
    return new FileDatabase(await Connection.open(url), await Connection.open(url));
  }

  execute(statement: InStatement): Promise<ResultSet> {
    const sql = typeof statement === 'string' ? statement : statement.sql;
    return (/^\s*SELECT\b/.test(sql) ? this.reader : this.writer).ask('execute', statement);
  }

  batch(statements: InStatement[], mode: 'write'): Promise<ResultSet[]> {
    return this.writer.ask('batch', statements, mode);
  }

  executeMultiple(sql: string): Promise<void> {
    return this.writer.ask('executeMultiple', sql);
  }

  async close(): Promise<void> {
    await this.reader.close();
    await this.writer.close();
  }
}
