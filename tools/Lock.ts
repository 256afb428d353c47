import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { hostname } from 'node:os';
import { dirname } from 'node:path';
import process from 'node:process';
import { setTimeout as pause } from 'node:timers/promises';

const heartbeat = 2000;
const owner = `${hostname()} ${process.pid}`;

/** Keeps two builds from working in the same folder. Whoever holds it writes its file again and again; an old file is left from a crash. */
export class Lock {
  private beating?: NodeJS.Timeout;

  constructor(private readonly file: string) {}

  /** Waits until nobody else holds it. */
  async take(onWait: () => void): Promise<void> {
    mkdirSync(dirname(this.file), { recursive: true });
    while (!this.grab()) {
      onWait();
      onWait = () => {};
      await pause(heartbeat / 4);
      if (this.isForgotten()) rmSync(this.file, { force: true });
    }
    this.beating = setInterval(() => writeFileSync(this.file, owner), heartbeat);
  }

  release(): void {
    if (!this.beating) return;
    clearInterval(this.beating);
    this.beating = undefined;
    rmSync(this.file, { force: true });
  }

  private grab(): boolean {
    try {
      writeFileSync(this.file, owner, { flag: 'wx' });
      return true;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'EEXIST') return false;
      throw error;
    }
  }

  private isForgotten(): boolean {
    try {
      return Date.now() - statSync(this.file).mtimeMs > 15 * heartbeat || !this.isOwnerAlive();
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return false; // it is released at this moment
      throw error;
    }
  }

  /** Only of processes on this machine it is known that they have ended. */
  private isOwnerAlive(): boolean {
    const [host, id] = readFileSync(this.file, 'utf8').split(' ');
    if (host !== hostname() || !id) return true;
    try {
      return process.kill(Number(id), 0);
    } catch (error) {
      return (error as NodeJS.ErrnoException).code === 'EPERM';
    }
  }
}
