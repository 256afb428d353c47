import { inspect } from 'node:util';
import { type Player, passOutOfReach } from '..';

type Call<Method extends keyof Player> = Player[Method] extends (...values: infer Values) => unknown ? [Method, ...Values] : never;

/** A call of the bench, so that a list of deeds reads as a test. */
export type Deed =
  | Call<'press'>
  | Call<'drag'>
  | Call<'push'>
  | Call<'pinch'>
  | Call<'leave'>
  | Call<'call'>
  | Call<'back'>
  | Call<'restart'>
  | Call<'visit'>
  | Call<'search'>
  | Call<'win'>
  | Call<'pass'>;

/** A deed and the milliseconds for which she then only looks. */
export type Step = readonly [deed: Deed, pause: number];

export async function perform(player: Player, [[method, ...values], pause]: Step): Promise<void> {
  // What she wants to press may have gone before her finger came, or isn't there in a shortened life.
  await (player[method] as (...values: unknown[]) => Promise<void>)(...values).catch(passOutOfReach);
  await player.pass(pause);
}

const write = (value: unknown): string => {
  const text = inspect(value, { breakLength: Number.POSITIVE_INFINITY });
  return typeof value === 'object' ? text.replace(/\.\d+/g, '') : text;
};

/** As it would stand in a test. */
export const writeStep = ([[method, ...values], pause]: Step): string =>
  `await player.${method}(${values.map(write).join(', ')});${pause ? ` await player.pass(${pause});` : ''}`;
