export type KeyValues = Pick<Storage, 'getItem' | 'setItem'>;

/** The page's local storage; where the browser refuses it, a memory that ends with the visit. */
export function pageStorage(): KeyValues {
  try {
    return window.localStorage;
  } catch {
    const values = new Map<string, string>();
    return { getItem: (key) => values.get(key) ?? null, setItem: (key, value) => void values.set(key, value) };
  }
}
