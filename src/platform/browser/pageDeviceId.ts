import { type KeyValues, pageCookies } from './pageStorage';

const entry = 'device-id';
const cookie = /^device-id=([\da-f]{32})$/;

/**
 * The cookie in which the server gives a page its id back: Safari forgets what scripts have stored when a player stays away for a week, but
 * not this. There is none for the ids of phones, which keep them elsewhere, and of the social network, whose players may share a browser.
 */
export function deviceCookie(id: string): string | undefined {
  const text = `${entry}=${id}`;
  return cookie.test(text) ? text : undefined;
}

/** A random id that this browser keeps from its first visit on. */
export function pageDeviceId(storage: KeyValues, cookies = pageCookies()): string {
  const given = cookies.split('; ').flatMap((text) => cookie.exec(text)?.[1] ?? []);
  const id = storage.getItem(entry) || given[0] || randomId();
  storage.setItem(entry, id);
  return id;
}

const randomId = () => Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('');
