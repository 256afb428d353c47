export type KeyValues = Pick<Storage, 'getItem' | 'setItem'>;

/** Keeps the shell's entries apart from those of other pages at the same address. */
const entry = (key: string) => `device-shell.${key}`;

/** The page's local storage. Where the browser refuses it or has no room, things are forgotten and the game goes on. */
export const pageStorage: KeyValues = {
  getItem(key) {
    try {
      return window.localStorage.getItem(entry(key));
    } catch {
      return null;
    }
  },
  setItem(key, value) {
    try {
      window.localStorage.setItem(entry(key), value);
    } catch (error) {
      console.warn(`"${key}" was not kept`, error);
    }
  },
};
