import type { AssetEntry } from '../engine/AssetEntry';
import type { FileSource } from '../engine/files/FileSource';
import { answerWithin } from '../platform/answerWithin';
import { ResumableFetch } from '../platform/browser/ResumableFetch';
import { DownloadError } from '../platform/DownloadError';

/**
 * What a package holds, by path: texts as they are, of all other files the place where their bytes lie,
 * such as "packages/parts/1f3a.bin#2048-4096". What is needed together lies in one part.
 * A file that lies alone is named by its own path: the page's first pictures, and all files while they are still being made.
 */
type Contents = Readonly<Record<string, string>>;

const placeInPart = /^(.+)#(\d+)-(\d+)$/;

type Bytes = Uint8Array<ArrayBuffer>;

interface Part {
  /** At hand as bytes: to ask the browser for each small piece of a file would take longer than to read the whole. */
  content: Promise<Bytes>;
  /** 0 to 1. */
  arrived: number;
}

/** Milliseconds in which another server must begin to answer. */
const patience = 5000;

const bytesOf = async (file: Blob | Response): Promise<Bytes> => new Uint8Array(await file.arrayBuffer());

/** A file that no package holds, such as the player's picture. */
async function readElsewhere(address: string): Promise<Bytes> {
  const response = await answerWithin(patience, fetch(address));
  if (!response?.ok) throw new Error(`${address} ${response ? `answered ${response.status}` : 'does not answer'}`);
  return bytesOf(response);
}

/** Parts are read file by file, in their order, so the last few are at hand for what follows. */
const partsAtHand = 8;
/** Milliseconds between two attempts while there is no connection. */
const pause = 1500;
/** Milliseconds after which a silent server counts as lost. The browser goes on waiting for it. */
const silence = 5000;

/** The files of the desktop build. Without a connection it waits, and goes on where it was. */
export class Packages implements FileSource {
  /** The browser sees to it that not too many are fetched at once. */
  readonly atOnce = Number.POSITIVE_INFINITY;
  /** The server can't be reached; loading goes on by itself once it can. */
  isCutOff = false;

  /** How often the server has been heard. */
  private signs = 0;
  private readonly opened = new Map<string, Promise<Contents>>();
  private readonly parts = new Map<string, Part>();
  /** Parts that the browser keeps. */
  private readonly fetched = new Set<string>();
  /** The parts in which assets lie, by their keys. */
  private readonly places = new Map<string, string>();
  private readonly source: ResumableFetch;

  /** `address` is the folder that holds "packages". */
  constructor(
    private readonly address: string,
    fetch = window.fetch.bind(window),
  ) {
    // Parts never change under their names, so the browser may keep them.
    this.source = new ResumableFetch((url, init) => fetch(url, { ...init, cache: 'default' }));
  }

  /** Finds out what a package holds; fails with a `DownloadError`. A failure is forgotten at the next call. */
  open(name: string): Promise<Contents> {
    const contents = this.opened.get(name) ?? this.readContents(name);
    this.opened.set(name, contents);
    contents.catch(() => this.opened.delete(name));
    return contents;
  }

  async read(entry: AssetEntry, path: string): Promise<Bytes> {
    if (!entry.bundle) return readElsewhere(path);
    const place = await this.member(entry, path);
    if (place === path) return bytesOf(await this.readAlone(path));
    const [, part, start, end] = placeInPart.exec(place) ?? [];
    if (!part) throw new Error(`Package "${entry.bundle}" does not say where it lies`);
    this.places.set(entry.key, part);
    const content = await this.part(part).content;
    if (content.length < Number(end)) {
      this.parts.delete(part); // something on the line has answered with a page of its own
      throw new Error(`${part} is not whole`);
    }
    return content.subarray(Number(start), Number(end));
  }

  async readText(entry: AssetEntry, path: string): Promise<string> {
    const text = await this.member(entry, path);
    return text === path ? (await this.readAlone(path)).text() : text;
  }

  /** Has the browser fetch files and keep them until a screen wants them, one part after the other. */
  async fetchAhead(entries: readonly AssetEntry[]): Promise<void> {
    for (const entry of entries) {
      const place = await this.member(entry, entry.path).catch(() => '');
      const part = placeInPart.exec(place)?.[1];
      if (part && !this.fetched.has(part)) await this.part(part).content.catch(() => {});
    }
  }

  arrived({ key }: AssetEntry): number {
    const part = this.places.get(key) ?? '';
    return this.fetched.has(part) ? 1 : (this.parts.get(part)?.arrived ?? 0);
  }

  private async member({ bundle }: AssetEntry, path: string): Promise<string> {
    const contents = await this.untilConnected(() => this.open(bundle));
    const member = contents[path];
    if (member === undefined) throw new Error(`Package "${bundle}" lacks it`);
    return member;
  }

  /** A file that isn't packed yet. */
  private readAlone(path: string): Promise<Blob> {
    return this.untilConnected(() => this.source.read(`${this.address}/${path}`, new AbortController(), () => this.hear()));
  }

  private part(name: string): Part {
    const known = this.parts.get(name);
    if (known) return known;
    const note = (percent: number) => {
      part.arrived = percent / 100;
      this.hear();
    };
    const read = async () => bytesOf(await this.source.read(`${this.address}/${name}`, new AbortController(), note));
    const part: Part = { arrived: 0, content: this.untilConnected(read) };
    this.parts.set(name, part);
    part.content.then(
      () => this.keep(name),
      () => {
        this.parts.delete(name);
        this.opened.clear(); // the server may have got new files since the page was opened
      },
    );
    return part;
  }

  /** A part has come; older ones make room. */
  private keep(name: string): void {
    this.fetched.add(name);
    const atHand = [...this.parts.keys()].filter((part) => this.fetched.has(part));
    for (const part of atHand.slice(0, -partsAtHand)) this.parts.delete(part);
  }

  private async readContents(name: string): Promise<Contents> {
    const file = await this.source.read(`${this.address}/packages/${name}.package`, new AbortController(), () => {});
    return JSON.parse(await file.text());
  }

  private hear(): void {
    this.signs += 1;
    this.isCutOff = false;
  }

  /** Tries again for as long as the connection is at fault, or the server hasn't made the file yet. */
  private async untilConnected<Result>(attempt: () => Promise<Result>): Promise<Result> {
    for (;;) {
      let before = this.signs;
      // On a bad line one file breaks off while others come.
      const look = () => {
        this.isCutOff ||= this.signs === before;
        before = this.signs;
      };
      const looking = setInterval(look, silence);
      try {
        const result = await attempt();
        this.hear();
        return result;
      } catch (error) {
        const reason = error instanceof DownloadError && error.reason;
        if (reason === 'connection') look();
        else if (reason === 'unmade') this.hear();
        else throw error;
        await new Promise((resolve) => setTimeout(resolve, pause));
      } finally {
        clearInterval(looking);
      }
    }
  }
}
