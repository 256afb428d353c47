/*
 * The page that the game runs in, as far as it asks for one. To be imported before anything of the game.
 */
import { MemoryPage } from '../src/record/samples/MemoryPage';
import {
  addressOf,
  forgetAddress,
  PageCanvas,
  PageElement,
  PageFile,
  PageImage,
  PageParser,
  PageVideo,
  pageHand,
  pageSize,
} from './elements';
import { ask, line, PageResponse } from './line';
import { clearTimers, requestFrame } from './time';

const elements: Record<string, new () => PageElement> = { canvas: PageCanvas, video: PageVideo, img: PageImage };

type Listening = Parameters<EventTarget['addEventListener']>;

/** Hears events until the page ends. */
class Hearing {
  private events = new EventTarget();
  /** How many listen. */
  count = 0;
  addEventListener = (...listening: Listening) => {
    this.count += 1;
    this.events.addEventListener(...listening);
  };
  removeEventListener = (...listening: Listening) => {
    this.count -= 1;
    this.events.removeEventListener(...listening);
  };
  dispatchEvent = (event: Event) => this.events.dispatchEvent(event);
  clear(): void {
    this.events = new EventTarget();
    this.count = 0;
  }
}

const windowEvents = new Hearing();
const documentEvents = new Hearing();

const heard = ({ addEventListener, removeEventListener, dispatchEvent }: Hearing) => ({
  addEventListener,
  removeEventListener,
  dispatchEvent,
});

const page = {
  ...heard(documentEvents),
  hidden: false,
  baseURI: 'http://localhost/',
  body: new PageElement(),
  documentElement: new PageElement(),
  createElement: (name: string) => new (elements[name] ?? PageElement)(),
  getElementById: () => null,
};

class PagePointerEvent extends Event {
  override readonly timeStamp = performance.now();
  constructor(type: string, values: object) {
    super(type, { cancelable: true });
    Object.assign(this, values);
  }
}

/** The page was asked to load anew. */
export const reload = { isDue: false };

export const isSeen = (): boolean => !page.hidden;

export function hidePage(isHidden: boolean): void {
  page.hidden = isHidden;
  document.dispatchEvent(new Event('visibilitychange'));
}

/** Whether the device has a line, before any page is there to hear of it. */
export function connect(isOnline: boolean): void {
  line.isOnline = isOnline;
  Object.assign(navigator, { onLine: isOnline });
}

export function setOnline(isOnline: boolean): void {
  connect(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}

export const countListeners = (): number => windowEvents.count + documentEvents.count;

/** Ends all that the page has left behind, except for what the browser keeps. */
export function clearPage(): void {
  windowEvents.clear();
  documentEvents.clear();
  clearTimers();
  reload.isDue = false;
  page.hidden = false;
  window.onbeforeunload = null;
}

/** What a device keeps of a page that ends. */
export class Kept {
  readonly storage = new MemoryPage();
  private readonly tabStorage = new MemoryPage();
  private readonly shelf = new Map<string, PageResponse>();

  /** The page has it. */
  use(): void {
    const { shelf } = this;
    const cache = {
      match: async (url: string) => shelf.get(url),
      put: async (url: string, response: PageResponse) => void shelf.set(url, response),
      delete: async (url: string) => shelf.delete(url),
    };
    define({ localStorage: this.storage, sessionStorage: this.tabStorage, caches: { open: async () => cache } });
  }
}

function define(values: object): void {
  for (const [name, value] of Object.entries(values))
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

process.env.TZ ??= 'UTC';
define({
  ...heard(windowEvents),
  window: globalThis,
  self: globalThis,
  document: page,
  navigator: { userAgent: 'Node', onLine: true, language: 'en' },
  location: { href: page.baseURI, host: 'localhost', hostname: 'localhost', search: '', reload: () => void (reload.isDue = true) },
  screen: pageSize,
  devicePixelRatio: 1,
  matchMedia: (question: string) => ({ matches: question === '(pointer: coarse)' && pageHand.isFinger, addEventListener() {} }),
  open: () => null,
  fetch: ask,
  requestAnimationFrame: requestFrame,
  cancelAnimationFrame() {},
  Blob: PageFile,
  Response: PageResponse,
  DOMParser: PageParser,
  Image: PageImage,
  Audio: class extends PageElement {
    canPlayType = () => '';
  },
  HTMLElement: PageElement,
  HTMLImageElement: PageImage,
  HTMLCanvasElement: PageCanvas,
  HTMLVideoElement: PageVideo,
  CanvasRenderingContext2D: class {},
  ImageBitmap: class {},
  VideoFrame: class {},
  PointerEvent: PagePointerEvent,
  MouseEvent: PagePointerEvent,
  WheelEvent: PagePointerEvent,
});
URL.createObjectURL = (file) => addressOf(file as unknown as PageFile);
URL.revokeObjectURL = forgetAddress;
