/*
 * Stands in for the bridge that Capacitor finds in a phone's web view. The constructor puts
 * globals in place that make the library take the test for an app on the chosen platform, with the
 * plugins it is given. Calls of the plugins then land in plain functions and are noted, listeners
 * are collected, and a test fires events at them. Files live in a map from path to content.
 */
import { vi } from 'vitest';

type Plugin = Record<string, (options: never) => unknown>;

/** The phone's side of the bridge to the plugins' native code, with a disk in memory. */
export class FakePhone {
  readonly disk = new Map<string, string>();
  /** What the plugins were asked, such as "AdMob.initialize". */
  readonly asked: string[] = [];
  /**
   * Events are named by plugin and event, such as "App.pause".
   */
  private readonly listeners: [event: string, listener: (data: unknown) => void][] = [];

  /** The plugins' packages look for the bridge when they are loaded, so a test file has one phone and imports the shell after it. */
  constructor(platform: 'android' | 'ios', plugins: Record<string, Plugin> = {}) {
    // Given plugins come last and replace a default of the same name as a whole.
    const all: Record<string, Plugin> = {
      App: { exitApp: () => undefined },
      Device: {
        getId: () => ({ identifier: 'a1b2' }),
        getInfo: () => ({ manufacturer: 'Maker', model: 'Pad 3', osVersion: '15' }),
      },
      Network: { getStatus: () => ({ connected: true }) },
      Filesystem: this.filesystem,
      ...plugins,
    };
    // Capacitor reads from these headers which plugins and methods exist. Methods marked "promise"
    // go through nativePromise; addListener has no such mark and goes through nativeCallback.
    const headers = Object.entries(all).map(([name, methods]) => ({
      name,
      methods: [{ name: 'addListener' }, ...Object.keys(methods).map((method) => ({ name: method, rtype: 'promise' }))],
    }));
    vi.stubGlobal('window', globalThis);
    vi.stubGlobal('addEventListener', () => {});
    vi.stubGlobal('document', { addEventListener: () => {} });
    // Capacitor tells the platform by these two objects: the first means Android, the second an
    // iPhone.
    vi.stubGlobal('androidBridge', platform === 'android' ? {} : undefined);
    vi.stubGlobal('webkit', platform === 'ios' ? { messageHandlers: { bridge: {} } } : undefined);
    vi.stubGlobal('Capacitor', {
      PluginHeaders: headers,
      convertFileSrc: (path: string) => `https://localhost/_app_file_${path}`,
      // Being async, it turns plain answers into promises and thrown errors into rejections. The
      // call is noted first, so one that fails counts too.
      nativePromise: async (plugin: string, method: string, options: never) => {
        this.asked.push(`${plugin}.${method}`);
        return all[plugin]![method]!(options);
      },
      nativeCallback: async (plugin: string, _: string, { eventName }: { eventName: string }, listener: () => void) => {
        this.listeners.push([`${plugin}.${eventName}`, listener]);
        return String(this.listeners.length);
      },
    });
  }

  /** Lets a plugin tell the game something. */
  fire(event: string, data?: unknown): void {
    // Listeners run at once and in the order they were added; an event nobody listens to does
    // nothing.
    for (const [name, listener] of this.listeners) if (name === event) listener(data);
  }

  private get filesystem(): Plugin {
    const { disk } = this;
    // With the slash, the folder "save" doesn't take in "saves/a".
    const under = (folder: string) => [...disk.keys()].filter((path) => path.startsWith(`${folder}/`));
    const known = (path: string) => {
      if (!disk.has(path)) throw new Error(`There is no ${path}`);
      return path;
    };
    return {
      getUri: ({ path }: { path: string }) => ({ uri: `/data/${path}` }),
      readdir: ({ path }: { path: string }) => {
        // For "saves", the files "saves/a/x" and "saves/a/y" both give "a", which the set keeps
        // once.
        const names = new Set(under(path).map((file) => file.slice(path.length + 1).split('/')[0]));
        // Folders exist only through the files in them, so an empty one can't be told from none.
        if (names.size === 0) throw new Error('There is no such folder');
        return { files: [...names].map((name) => ({ name })) };
      },
      readFile: ({ path }: { path: string }) => ({ data: disk.get(known(path)) }),
      writeFile: ({ path, data }: { path: string; data: string }) => void disk.set(path, data),
      deleteFile: ({ path }: { path: string }) => void disk.delete(known(path)),
      rmdir: ({ path }: { path: string }) => under(path).forEach((file) => disk.delete(file)),
    };
  }
}
