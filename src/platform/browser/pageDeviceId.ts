import type { KeyValues } from './pageStorage';

const entry = 'device-id';

/** A random id that this browser keeps from its first visit on. */
export function pageDeviceId(storage: KeyValues): string {
  const known = storage.getItem(entry);
  if (known) return known;
  const id = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('');
  storage.setItem(entry, id);
  return id;
}
