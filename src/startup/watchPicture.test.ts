/*
 * Takes the graphics card away from a running game and follows what watchPicture makes of it. A
 * hidden page must wait until it is seen again, a first loss restarts with the coins kept, and a
 * second one soon after asks the player.
 */
import type { WebGLRenderer } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { newcomer, openGame, type Player } from '../../bench';

function loseCard({ game }: Player): void {
  // Both are needed: the event starts the wait, and the flag is what watchPicture looks at when
  // the wait is over.
  Object.assign((game.app.renderer as WebGLRenderer).context, { isLost: true });
  game.app.canvas.dispatchEvent(new Event('webglcontextlost'));
}

test('a graphics card that stays away costs a new start, which loses nothing; after a second one she decides', async () => {
  const player = await openGame({ record: newcomer(), screen: 'map_build' });
  const first = player.game;
  first.config.coins = 4321;
  player.hide();
  loseCard(player);
  await player.pass(10_000);
  expect(player.game).toBe(first);
  player.comeBack();
  await player.until(() => player.game !== first);
  expect(player.game.config.coins).toBe(4321);

  const second = player.game;
  const answer = vi.fn(() => false);
  vi.stubGlobal('confirm', answer);
  loseCard(player);
  await player.pass(10_000);
  expect([player.game === second, answer.mock.calls.length]).toEqual([true, 1]);
  answer.mockReturnValue(true);
  await player.call();
  await player.until(() => player.game !== second);
});
