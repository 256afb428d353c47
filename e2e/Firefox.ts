/*
 * Drives a headless Firefox over a local socket and offers the few page actions that `GamePage`
 * asks for. `open` starts the process with a profile of its own, reads the port from a file there,
 * connects and begins a session; `close` ends the process and then removes the profile.
 * Navigation, scripts and the mouse all go through `ask`, which writes one command and takes the
 * next message as its answer. Nothing else pairs the two, so a command must be answered before the
 * next is sent.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import type { GamePage } from './Hand';
import { findCommand } from './launchBrowser';

type Message = [type: number, id: number, error: { message: string } | null, result: { value?: unknown } | null];

/** For its start. */
const patience = 60_000;

/** A page in the machine's own Firefox, which is led by the protocol that it has built in: Marionette. */
export class Firefox implements GamePage {
  private readonly messages;

  private constructor(
    private readonly line: Socket,
    readonly close: () => Promise<void>,
  ) {
    this.messages = listen(line);
  }

  /** Nothing comes of it where there is no Firefox that starts. */
  static async open(): Promise<Firefox | undefined> {
    const program = findCommand('firefox-esr', 'firefox');
    if (!program) return undefined;
    const profile = mkdtempSync('node_modules/.firefox-');
    // It takes any free port, and films have their sound without a touch.
    writeFileSync(`${profile}/user.js`, 'user_pref("marionette.port", 0); user_pref("media.autoplay.default", 0);');
    const browser = spawn(program, ['--headless', '--marionette', '--profile', profile], { stdio: 'ignore' });
    // Listened for from the start, so that `close` also gets through when Firefox has already
    // ended by itself.
    const end = once(browser, 'exit');
    const close = async () => {
      browser.kill();
      await end;
      rmSync(profile, { recursive: true, maxRetries: 5 });
    };
    const note = `${profile}/MarionetteActivePort`;
    const limit = Date.now() + patience;
    let port = 0;
    // An absent or still empty file leaves the port at 0, since `Number('')` is 0, and the loop
    // looks again.
    while (!port && browser.exitCode === null && Date.now() < limit) {
      await wait(50);
      if (existsSync(note)) port = Number(readFileSync(note, 'utf8'));
    }
    if (!port) {
      await close();
      return undefined;
    }
    const page = new Firefox(connect(port, '127.0.0.1'), close);
    await page.messages.next(); // it introduces itself
    await page.ask('WebDriver:NewSession');
    return page;
  }

  async goto(url: string): Promise<null> {
    await this.ask('WebDriver:Navigate', { url });
    return null;
  }

  async evaluate<Value>(action: unknown, arg?: unknown): Promise<Value> {
    // The function travels as its source text, so it can use nothing from around it except `arg`.
    return (await this.ask('WebDriver:ExecuteScript', { script: `return (${action})(arguments[0])`, args: [arg] })) as Value;
  }

  async waitForFunction(isSo: unknown, arg?: unknown, { polling = 100, timeout = 120_000 } = {}): Promise<void> {
    const limit = Date.now() + timeout;
    while (Date.now() < limit) {
      // `!!` sends back a plain boolean, even where the condition yields an object of the page.
      if (await this.evaluate(`(arg) => !!(${isSo})(arg)`, arg)) return;
      await wait(polling);
    }
    throw new Error(`Waited in vain for ${isSo}`);
  }

  readonly mouse = {
    move: (x: number, y: number) => this.point({ type: 'pointerMove', x: Math.round(x), y: Math.round(y) }),
    down: () => this.point({ type: 'pointerDown', button: 0 }),
    up: () => this.point({ type: 'pointerUp', button: 0 }),
  };

  private async point(action: object): Promise<void> {
    // The id stays the same, so the browser remembers the pointer between calls: a press lands
    // where the last move ended.
    await this.ask('WebDriver:PerformActions', { actions: [{ type: 'pointer', id: 'mouse', actions: [action] }] });
  }

  private async ask(command: string, details = {}): Promise<unknown> {
    const message = JSON.stringify([0, 0, command, details]);
    // The length counts bytes, not characters: an "é" in a script counts as 2.
    this.line.write(`${Buffer.byteLength(message)}:${message}`);
    const { value } = await this.messages.next();
    if (!value) throw new Error('Firefox has ended');
    const [, , error, result] = value;
    if (error) throw new Error(error.message);
    return result?.value;
  }
}

/** Each message is its length, a colon and JSON, and comes once it has been asked for. */
async function* listen(line: Socket): AsyncGenerator<Message, undefined> {
  let heard = Buffer.alloc(0);
  for await (const bytes of line) {
    heard = Buffer.concat([heard, bytes]);
    // Latin1 gives one character per byte, so `head.length` is a byte count: after `12:` the
    // message is whole at 3 + 12 = 15 bytes.
    const [head = '', length] = /^(\d+):/.exec(heard.toString('latin1')) ?? [];
    if (!length || heard.length < head.length + Number(length)) continue;
    yield JSON.parse(heard.toString('utf8', head.length));
    heard = Buffer.alloc(0);
  }
  return undefined;
}
