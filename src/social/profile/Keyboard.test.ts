/*
 * Types a name with the keys on the screen and with key events on the window, then expects it in
 * the record once done is pressed.
 */
import { expect, it } from 'vitest';
import { newcomer, openGame } from '../../../bench';

it('writes names with a space and with accents, on the screen and on a real keyboard', async () => {
  const record = newcomer();
  record.global.your_name = 'Jo';
  const player = await openGame({ record, screen: 'map_build' });
  const { config, show } = player.game;
  show.profile();
  await player.press('text_field');
  for (const key of ['keyboard_key_space', 'keyboard_key_accents', 'keyboard_key_capslock', 'Ü', 'keyboard_key_accents_on', 'B'])
    await player.press(key);
  // The text is "Jo ÜB" by now. The space typed last is missing from the result because closing
  // trims the name.
  for (const key of ['é', ' ']) window.dispatchEvent(Object.assign(new Event('keydown'), { key }));
  await player.press('keyboard_key_done');
  expect(config.global.your_name).toBe('Jo ÜBé');
});
