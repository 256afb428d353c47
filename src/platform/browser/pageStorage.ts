export type KeyValues = Pick<Storage, 'getItem' | 'setItem'>;

/** Keeps the shell's entries apart from those of other pages at the same address. */
const entry = (key: string) => `device-shell.${key}`;

/** Where the browser refuses a storage or has no room, things are forgotten and the game goes on. */
const forgiving = (storage: () => Storage): KeyValues => ({
  getItem(key) {
    try {
      return storage().getItem(entry(key));
    } catch {
      return null;
    }
  },
  setItem(key, value) {
    try {
      storage().setItem(entry(key), value);
    } catch (error) {
      console.warn(`"${key}" was not kept`, error);
    }
  },
});

/** What the server has given the page to keep. */
export function pageCookies(): string {
  try {
    return document.cookie;
  } catch {
    return '';
  }
}

/** What stays when the page is closed, and what goes with its tab. */
export const pageStorage = forgiving(() => window.localStorage);
export const tabStorage = forgiving(() => window.sessionStorage);
