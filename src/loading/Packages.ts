import type { AssetEntry } from '../engine/AssetEntry';
import type { FileSource } from '../engine/FileSource';
import { ResumableFetch } from '../platform/browser/ResumableFetch';
import { DownloadError } from '../platform/DownloadError';

/**
 * What a package holds, by path: texts as they are, of all other files the place where their bytes lie,
 * such as "packages/parts/1f3a.part#2048-4096". What is needed together lies in one part.
 */
type Contents = Readonly<Record<string, string>>;

interface Part {
  content: Promise<Blob>;
  /** 0 to 1. */
  arrived: number;
}

/** Parts are read file by file, in their order, so the last few are at hand for what follows. */
const partsAtHand = 8;
/** Milliseconds between two attempts while there is no connection. */
const pause = 1500;

const types: Record<string, string> = { mp4: 'video/mp4', mp3: 'audio/mpeg', ogg: 'audio/ogg', m4a: 'audio/mp4' };

/** The files of the desktop build. Without a connection it waits, and goes on where it was. */
export class Packages implements FileSource {
  /** The browser sees to it that not too many are fetched at once. */
  readonly atOnce = Number.POSITIVE_INFINITY;
  /** The server can't be reached; loading goes on by itself once it can. */
  isCutOff = false;

  private readonly opened = new Map<string, Promise<Contents>>();
  private readonly parts = new Map<string, Part>();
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

  async read(entry: AssetEntry, path: string): Promise<Blob> {
    if (!entry.bundle) return (await fetch(path)).blob();
    const place = await this.member(entry, path);
    const [, part, start, end] = /^(.+)#(\d+)-(\d+)$/.exec(place) ?? [];
    if (!part) throw new Error(`"${place}" is no place in a part`);
    this.places.set(entry.key, part);
    const content = await this.part(part).content;
    this.places.delete(entry.key);
    return content.slice(Number(start), Number(end), types[path.split('.').at(-1)!]);
  }

  readText(entry: AssetEntry, path: string): Promise<string> {
    return this.member(entry, path);
  }

  arrived({ key }: AssetEntry): number {
    return this.parts.get(this.places.get(key) ?? '')?.arrived ?? 0;
  }

  private async member({ bundle }: AssetEntry, path: string): Promise<string> {
    const contents = await this.untilConnected(() => this.open(bundle));
    const member = contents[path];
    if (member === undefined) throw new Error(`Package "${bundle}" lacks it`);
    return member;
  }

  private part(name: string): Part {
    const known = this.parts.get(name);
    if (known) return known;
    const stop = () => new AbortController();
    const read = () => this.source.read(`${this.address}/${name}`, stop(), (percent) => void (part.arrived = percent / 100));
    const part: Part = { arrived: 0, content: this.untilConnected(read) };
    this.parts.set(name, part);
    const settled = () => {
      const atHand = [...this.parts].filter(([, { arrived }]) => arrived === 1);
      for (const [other] of atHand.slice(0, -partsAtHand)) this.parts.delete(other);
    };
    part.content.then(settled, () => this.parts.delete(name));
    return part;
  }

  private async readContents(name: string): Promise<Contents> {
    const file = await this.source.read(`${this.address}/packages/${name}.package`, new AbortController(), () => {});
    return JSON.parse(await file.text());
  }

  /** Tries again for as long as nothing but the connection is at fault. */
  private async untilConnected<Result>(attempt: () => Promise<Result>): Promise<Result> {
    for (;;) {
      try {
        const result = await attempt();
        this.isCutOff = false;
        return result;
      } catch (error) {
        if (!(error instanceof DownloadError) || error.reason !== 'connection') throw error;
        this.isCutOff = true;
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
  }
}
