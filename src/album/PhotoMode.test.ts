import { expect, it, vi } from 'vitest';
import { lateRecord, openGame } from '../../bench';

it('shares a photo of the valley with the address at which friends find the game', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'map_build', kind: 'android' });
  await player.play(() => player.canPress('photo_mode_btn_share'), 'Tap anywhere to continue', 'gui_top_mapmobilna_btn_camera');
  await player.press('photo_mode_btn_share');
  expect(player.phone.shared).toEqual([{ subject: 'orviaskeepsake', link: location.href, picture: expect.stringMatching(/^data:/) }]);
  await player.until(() => !player.game.popUps.isOpen);
});

it.each([
  ['https://keepsake.example/', 'https://keepsake.example/'],
  ['https://example.com/keepsake', 'https://example.com/keepsake/'],
])('leads friends of somebody who plays the phone app to the game on the web, at %s', async (address, link) => {
  vi.stubEnv('VITE_GAME_URL', address);
  vi.resetModules();
  const { settings } = await import('../settings');
  expect(settings.share_url).toBe(link);
});
