/*
 * Checks that the share link ends in one slash, whether or not the address has it.
 */
import { expect, it, vi } from 'vitest';

it.each([
  ['https://keepsake.example/', 'https://keepsake.example/'],
  ['https://example.com/keepsake', 'https://example.com/keepsake/'],
])('leads friends of somebody who plays the phone app to the game on the web, at %s', async (address, link) => {
  vi.stubEnv('VITE_GAME_URL', address);
  // The settings read the environment while loading, hence the new import.
  vi.resetModules();
  const { settings } = await import('./settings');
  expect(settings.share_url).toBe(link);
});
