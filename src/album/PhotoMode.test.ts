/*
 * Opens the valley, takes a photo with the camera button and shares it, then checks that one
 * picture went out as a data URL and that the layer closes by itself.
 */
import { expect, it } from 'vitest';
import { lateRecord, openGame } from '../../bench';

it('shares a photo of the valley with the address at which friends find the game', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'map_build', kind: 'android' });
  await player.play(() => player.canPress('photo_mode_btn_share'), 'Tap anywhere to continue', 'gui_top_mapmobilna_btn_camera');
  await player.press('photo_mode_btn_share');
  expect(player.phone.shared).toEqual([{ subject: 'orviaskeepsake', link: location.href, picture: expect.stringMatching(/^data:/) }]);
  await player.until(() => !player.game.popUps.isOpen);
});
