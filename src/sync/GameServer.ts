import { gzipSync, strToU8 } from 'fflate';
import type { SocialNetwork } from '../platform/AppShell';
import type { PlayerRecord } from '../record';
import { generateFakeToken } from './generateFakeToken';
import { abortAfter } from './patience';
import type { ServerDeviceRecord } from './ServerDeviceRecord';
import { ServerFailure } from './ServerFailure';
import { socialIdOf } from './socialIdOf';

/** Who asks: the record holds the device's id, whose it is, and the token. */
interface Account {
  config: Pick<PlayerRecord, 'device_id' | 'token' | 'user_id'>;
  readonly shell: { readonly social?: Pick<SocialNetwork, 'loginStatus'> };
}

export type Fetch = (address: string, request: RequestInit) => Promise<Response>;

interface Question {
  body?: object;
  /** Milliseconds until the question is given up, with all that it takes to answer it. */
  patience?: number;
  /** Gives the question up before that. */
  stop?: AbortController;
  /** The page may close before the answer comes. */
  isLast?: boolean;
  /** Sends along the proof that the player is signed in to the social network. */
  provesSocialId?: boolean;
}

interface Answer {
  jwt?: string;
  status?: string;
  message?: string;
}

const usualPatience = 10_000;
const tooManyRequests = 429;

/** Gives a question up when it is stopped, or isn't answered in time. */
function inTime<Content>(
  { patience = usualPatience, stop = new AbortController() }: Question,
  ask: (signal: AbortSignal) => Promise<Content>,
) {
  const end = new Promise<never>((_, reject) => {
    stop.signal.onabort = () => reject(new ServerFailure('silent'));
  });
  const timer = abortAfter(patience, stop);
  return Promise.race([ask(stop.signal), end]).finally(() => clearInterval(timer));
}

/** Carries questions to the game server. None stays open: a failed one ends in a `ServerFailure`. */
export class GameServer {
  private renewal?: Promise<unknown>;

  constructor(
    private readonly account: Account,
    private readonly address: string,
    private readonly fetch: Fetch = (address, request) => globalThis.fetch(address, request),
  ) {}

  /** When the server wants a new token, gets one and asks again, once. */
  ask<Content = Answer>(method: string, path: string, question: Question = {}): Promise<Content> {
    return inTime(question, async (signal) => {
      const send = () => this.exchange<Content>(method, path, this.account.config.token, question, signal);
      try {
        return await send();
      } catch (failure) {
        if (!(failure instanceof ServerFailure && failure.needsNewToken)) throw failure;
        await this.renewToken();
        return send();
      }
    });
  }

  /** For what may be asked twice: when no answer comes, perhaps only that got lost. */
  async askAgain(method: string, path: string, question: Question): Promise<void> {
    await this.ask(method, path, question).catch((failure: ServerFailure) => {
      if (failure.kind !== 'silent') throw failure;
      return this.ask(method, path, question);
    });
  }

  /** Asks with the device's own token, as long as the server has given none. */
  askAsDevice<Content = Answer>(method: string, path: string, question: Question = {}): Promise<Content> {
    const token = generateFakeToken(this.account.config.device_id);
    return inTime(question, (signal) => this.exchange<Content>(method, path, token, question, signal));
  }

  /** Signs the device in, and gives what the server knows of it. */
  async signIn(patience?: number): Promise<ServerDeviceRecord> {
    const path = `/device/read/${encodeURIComponent(this.account.config.device_id)}`;
    const { data, jwt } = await this.askAsDevice<{ data?: ServerDeviceRecord; jwt?: string }>('GET', path, { patience });
    if (!data || !jwt) throw new ServerFailure('broken');
    this.account.config.user_id = Number(data.user_id);
    return data;
  }

  /** Requests that meet an old token at the same time share one renewal, however long each of them can wait for it. */
  async renewToken(): Promise<void> {
    this.renewal ??= this.signIn().finally(() => {
      this.renewal = undefined;
    });
    await this.renewal;
  }

  /** Every answer that brings a token replaces the one before. */
  private async exchange<Content>(method: string, path: string, token: string, question: Question, signal: AbortSignal): Promise<Content> {
    const { isLast = false } = question;
    const text = question.body && JSON.stringify(question.body);
    const headers: Record<string, string> = { Authorization: token };
    if (text) headers['Content-Type'] = 'application/json';
    // A browser finishes requests after their page has closed, if all bodies together have no more than 64 kB. A long game's save has more.
    if (isLast) headers['Content-Encoding'] = 'gzip';
    const body = text && isLast ? gzipSync(strToU8(text)) : text;
    const needsProof = question.provesSocialId || socialIdOf(this.account.config.device_id);
    // A page that closes can't wait for the social network's word, and its save goes by the server's token.
    if (needsProof && !isLast) headers['Social-Token'] = await this.socialToken();
    const response = await this.fetch(this.address + path, { method, headers, body, keepalive: isLast, signal }).catch(() => undefined);
    if (!response) throw new ServerFailure('silent');
    const answer: Answer | undefined = await response.json().catch(() => undefined);
    if (!answer || typeof answer !== 'object') throw new ServerFailure('broken');
    const isLater = response.status === tooManyRequests || response.status >= 500;
    if (!response.ok) throw new ServerFailure(isLater ? 'broken' : 'refused', answer.message, answer.status);
    if (answer.jwt) this.account.config.token = `Orvia ${answer.jwt}`;
    return answer as Content;
  }

  private async socialToken(): Promise<string> {
    const login = await this.account.shell.social?.loginStatus().catch(() => undefined);
    return login?.authResponse?.accessToken ?? '';
  }
}
