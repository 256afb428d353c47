/*
 * Sends a simulated player through a whole visit to the cinema: from the memory room into the
 * reel, along its frames to the last, and back out. It checks that the reel rests exactly on a
 * frame and that nothing of the visit stays behind.
 */
import { expect, test } from 'vitest';
import { lateRecord, openGame } from '../../../bench';

test('a player watches the film of chapter 1 to its last frame, and her own chapter stays chosen', async () => {
  const player = await openGame({ record: lateRecord(), hasTouch: false });
  const { game } = player;
  game.cinema.chapter = 1;
  await player.visit('memoryRoom');
  await player.press('PLAY');
  await player.reach('movieReel');
  await player.arrive();

  // The mouse slips a little, and still it is no pull.
  await player.drag({ x: 569, y: 300 }, { x: 576, y: 300 }, { x: 584, y: 300 });
  await player.until(() => player.hears.includes('intro_music_1'));

  // The holder moves left by one step per frame, so -x / step is the number of the frame in the
  // middle, counted from 0.
  const reel = () => {
    const { holder, frames, step } = game.screen as unknown as { holder: { x: number }; frames: unknown[]; step: number };
    return { frame: -holder.x / step, last: frames.length - 1 };
  };
  const { last } = reel();
  // Each pull is followed by two seconds in which the reel can settle. Thirty pulls are the limit,
  // so a stuck reel fails the test below instead of looping forever.
  for (let pull = 0; pull < 30 && Math.abs(reel().frame - last) > 0.01; pull += 1) {
    await player.drag({ x: 1000, y: 300 }, { x: 800, y: 300 }, { x: 600, y: 300 }, { x: 400, y: 300 }, { x: 200, y: 300 });
    await player.pass(2000);
  }
  expect(reel()).toEqual({ frame: last, last });

  await player.press('btn_cancel');
  await player.reach('memoryRoom');
  await player.press('btn_cancel');
  await player.reach('level_select');
  // Chapter 1 was only watched, so the record must still say 2; the empty filter shows that the
  // light was put out.
  expect({ light: game.app.canvas.style.filter, chapter: game.config.global.selected_chapter }).toEqual({ light: '', chapter: 2 });
});
