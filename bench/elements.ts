/*
 * Elements of the page that the game asks for. Nothing is drawn: pictures have their size, but no pixels.
 */
import { requestFrame } from './time';

/** With what she plays. */
export const pageHand = { isFinger: true };

/** The size of the window, in CSS pixels. */
export const pageSize = { width: 1138, height: 640 };

export class PageElement extends EventTarget {
  readonly style: Record<string, string> & { setProperty(): void } = { setProperty() {} } as never;
  readonly dataset = {};
  parentElement?: PageElement;
  [property: string]: unknown;
  width = 1;
  height = 1;
  offsetLeft = 0;
  offsetTop = 0;
  append = () => {};
  after = (field: PageElement) => void (PageElement.edited = field);
  remove = () => {};
  setAttribute = () => {};
  focus = () => {};
  blur = () => this.dispatchEvent(new Event('blur'));

  /** The field in which the player writes. */
  static edited?: PageElement;

  get clientWidth(): number {
    return Number.parseFloat(this.style.width) || pageSize.width;
  }

  get clientHeight(): number {
    return Number.parseFloat(this.style.height) || pageSize.height;
  }

  getBoundingClientRect = () => {
    const [left, top] = [this.style.left, this.style.top].map((length) => Number.parseFloat(length) || 0);
    return { left, top, width: this.clientWidth, height: this.clientHeight };
  };

  appendChild(child: PageElement): void {
    child.parentElement = this;
  }
}

/** Letters are about so wide, in shares of their height. */
const letterWidth = 0.46;

/** Knows how large texts are, roughly; whatever else is asked of it does nothing. */
const makePen = () => {
  const known: Record<string | symbol, unknown> = {
    font: '10px Acme',
    measureText(text: string) {
      const size = Number(/([\d.]+)px/.exec(String(known.font))?.[1] ?? 10);
      const width = text.length * size * letterWidth;
      return {
        width,
        actualBoundingBoxLeft: 0,
        actualBoundingBoxRight: width,
        actualBoundingBoxAscent: 0.95 * size,
        actualBoundingBoxDescent: 0.25 * size,
      };
    },
    createLinearGradient: () => ({ addColorStop() {} }),
    createRadialGradient: () => ({ addColorStop() {} }),
    getImageData: (_x: number, _y: number, width: number, height: number) => ({
      data: new Uint8ClampedArray(4 * width * height).fill(255),
    }),
  };
  return new Proxy(known, { get: (_, name) => (name in known ? known[name] : () => undefined) });
};

export class PageCanvas extends PageElement {
  private readonly pen = makePen();
  getContext = (kind: string) => (kind === '2d' ? this.pen : null);
  toDataURL = () => 'data:,';
  toBlob = (take: (file: PageFile) => void) => take(new PageFile());
}

const bytesOf = (part: unknown): Uint8Array => {
  if (part instanceof Uint8Array) return part;
  if (part instanceof PageFile) return part.bytes;
  return part instanceof ArrayBuffer ? new Uint8Array(part) : Buffer.from(String(part));
};

/** Pieces that lie side by side, as most files are read, needn't be copied. */
function join(parts: readonly Uint8Array[]): Uint8Array {
  const { buffer, byteOffset: start } = parts[0] ?? new Uint8Array();
  let end = start;
  for (const part of parts) {
    if (part.buffer !== buffer || part.byteOffset !== end) return Buffer.concat(parts);
    end += part.byteLength;
  }
  return new Uint8Array(buffer, start, end - start);
}

/** A browser's `Blob`, but read at once. */
export class PageFile {
  readonly bytes: Uint8Array;
  readonly type: string;

  constructor(parts: readonly unknown[] = [], { type = '' } = {}) {
    this.bytes = join(parts.map(bytesOf));
    this.type = type;
  }

  get size(): number {
    return this.bytes.length;
  }

  async arrayBuffer(): Promise<ArrayBufferLike> {
    const { buffer, byteOffset, byteLength } = this.bytes;
    return byteLength === buffer.byteLength ? buffer : buffer.slice(byteOffset, byteOffset + byteLength);
  }

  async text(): Promise<string> {
    return Buffer.from(this.bytes).toString();
  }
}

/** Files behind the page's own addresses. */
const files = new Map<string, PageFile>();
let lastFile = 0;

export function addressOf(file: PageFile): string {
  const address = `blob:${++lastFile}`;
  files.set(address, file);
  return address;
}

export const fileAt = (address: string): PageFile | undefined => files.get(address);

export const forgetAddress = (address: string): void => void files.delete(address);

export class PageImage extends PageElement {
  onload?: () => void;
  onerror?: () => void;

  set src(address: string) {
    const file = fileAt(address);
    if (file) [this.width, this.height] = pictureSize(file.bytes);
    queueMicrotask(() => (file || address.startsWith('data:') ? this.onload : this.onerror)?.());
  }
}

/** The built pictures are of these kinds, whatever their names say. */
function pictureSize({ buffer, byteOffset, byteLength }: Uint8Array): [width: number, height: number] {
  const file = Buffer.from(buffer, byteOffset, byteLength);
  if (file[0] === 0x89) return [file.readUInt32BE(16), file.readUInt32BE(20)]; // PNG
  if (file.toString('latin1', 0, 4) === 'RIFF') {
    const kind = file.toString('latin1', 12, 16);
    if (kind === 'VP8X') return [1 + file.readUIntLE(24, 3), 1 + file.readUIntLE(27, 3)];
    if (kind === 'VP8 ') return [file.readUInt16LE(26) & 0x3fff, file.readUInt16LE(28) & 0x3fff];
    const sizes = file.readUInt32LE(21);
    return [1 + (sizes & 0x3fff), 1 + ((sizes >> 14) & 0x3fff)];
  }
  // JPEG: its size stands in the first frame header.
  let at = 2;
  while (file[at + 1] < 0xc0 || file[at + 1] > 0xc2) at += 2 + file.readUInt16BE(at + 2);
  return [file.readUInt16BE(at + 7), file.readUInt16BE(at + 5)];
}

/** Each film takes so long, in milliseconds. */
const filmLength = 8000;

export class PageVideo extends PageElement {
  readyState = 4;
  videoWidth = 640;
  videoHeight = 360;
  paused = true;
  loop = false;
  load = () => {};
  requestVideoFrameCallback = requestFrame;
  cancelVideoFrameCallback = () => {};
  private left = filmLength;

  pause(): void {
    this.paused = true;
  }

  async play(): Promise<void> {
    if (!this.paused) return;
    this.paused = false;
    this.dispatchEvent(new Event('playing'));
    const roll = (last: number) => (time: number) => {
      if (this.paused) return;
      this.left -= time - last;
      if (this.left > 0 || this.loop) requestFrame(roll(time));
      else this.dispatchEvent(new Event('ended'));
    };
    requestFrame(roll(performance.now()));
  }
}

/** Reads what a bitmap font tells of its letters. */
export class PageParser {
  parseFromString = (text: string) => ({
    getElementsByTagName: (name: string) =>
      [...text.matchAll(new RegExp(`<${name}\\b([^>]*)>`, 'g'))].map(([, values]) => ({
        getAttribute: (key: string) => new RegExp(`\\b${key}="([^"]*)"`).exec(values)?.[1] ?? null,
      })),
  });
}
