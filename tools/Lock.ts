import { mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

const heartbeat = 2000;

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
    this.beating = setInterval(() => writeFileSync(this.file, ''), heartbeat);
  }

  release(): void {
    clearInterval(this.beating);
    rmSync(this.file, { force: true });
  }

  private grab(): boolean {
    try {
      writeFileSync(this.file, '', { flag: 'wx' });
      return true;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'EEXIST') return false;
      throw error;
    }
  }

  private isForgotten(): boolean {
    const changed = statSync(this.file, { throwIfNoEntry: false })?.mtimeMs;
    return changed !== undefined && Date.now() - changed > 15 * heartbeat;
  }
}
