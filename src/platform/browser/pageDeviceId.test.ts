/*
 * Checks where a page finds its id again, and which ids may travel in a cookie.
 */
import { expect, test } from 'vitest';
import { MemoryPage } from '../../record/samples/MemoryPage';
import { deviceCookie, pageDeviceId } from './pageDeviceId';

test('a page finds its id in its cookie when the browser has forgotten the rest', () => {
  const id = pageDeviceId(new MemoryPage(), '');
  const storage = new MemoryPage();
  expect(pageDeviceId(storage, `theme=dark; ${deviceCookie(id)}`)).toBe(id);
  // The storage has held the id since the line above, so a cookie with a different one loses.
  expect(pageDeviceId(storage, `${deviceCookie('0'.repeat(32))}`)).toBe(id);
});

test.each(['fb123', '2E1B63AC-5F00-4D0C-8A41-6A1B0C6B2A9D', 'x; Path=/'])(
  'the device %s gets no cookie, and no page takes its id',
  (id) => {
    expect(deviceCookie(id)).toBeUndefined();
    // An unfit cookie is ignored, so a random id is made.
    expect(pageDeviceId(new MemoryPage(), `device-id=${id}`)).toMatch(/^[0-9a-f]{32}$/);
  },
);
