/*
 * Replaces the global `fetch` with one answer per case and checks the id that comes out: the line
 * break after 'desk-7' is trimmed, while a 404 and a rejected request both give undefined.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { readDeviceId } from './readDeviceId';

afterEach(() => void vi.unstubAllGlobals());

it.each([
  ['the text of the file', async () => new Response('desk-7\n'), 'desk-7'],
  ['no error page in its place', async () => new Response('Not found', { status: 404 }), undefined],
  ['nothing without a connection', () => Promise.reject(new TypeError('Failed to fetch')), undefined],
])('takes %s', async (_case, fetch, id) => {
  vi.stubGlobal('fetch', fetch);
  expect(await readDeviceId('desktop_device_id.txt')).toBe(id);
});
