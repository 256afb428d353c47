import { inspect } from 'node:util';
import type { AdvertPlan } from '../../src/platform/standIn/StandInAdverts';
import { type Player, passOutOfReach, setClock, setOnline } from '..';
import type { AdvertEnd } from '../Phone';

type Call<Method extends keyof Player> = Player[Method] extends (...values: infer Values) => unknown ? [Method, ...Values] : never;

/** What happens around her, as it would stand in a test. */
const events = {
  online: { run: (_: Player, isOnline: boolean) => setOnline(isOnline), text: 'setOnline(?)' },
  clock: { run: (_: Player, change: number) => setClock(Date.now() + change), text: 'setClock(Date.now() + ?)' },
  advert: { run: ({ phone }: Player, end: AdvertEnd) => void (phone.advertEnd = end), text: 'player.phone.advertEnd = ?' },
  adverts: { run: ({ phone }: Player, plan: AdvertPlan) => void (phone.adverts.plan = plan), text: 'player.phone.adverts.plan = ?' },
};
type Events = typeof events;
type Event = { [Name in keyof Events]: [Name, Parameters<Events[Name]['run']>[1]] }[keyof Events];

/** A call of the bench, so that a list of deeds reads as a test. */
export type Deed =
  | Event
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
  | Call<'care'>
  | Call<'pass'>;

/** A deed and the milliseconds for which she then only looks. */
export type Step = readonly [deed: Deed, pause: number];

const isEvent = (deed: Deed): deed is Event => deed[0] in events;

export async function perform(player: Player, [deed, pause]: Step): Promise<void> {
  if (isEvent(deed)) {
    const [name, value] = deed;
    (events[name].run as (player: Player, value: unknown) => void)(player, value);
  } else {
    const [method, ...values] = deed;
    // What she wants to press may have gone before her finger came, or isn't there in a shortened life.
    await (player[method] as (...values: unknown[]) => Promise<void>)(...values).catch(passOutOfReach);
  }
  await player.pass(pause);
}

const write = (value: unknown): string => {
  const text = inspect(value, { breakLength: Number.POSITIVE_INFINITY });
  return typeof value === 'object' ? text.replace(/\.\d+/g, '') : text;
};

const writeDeed = (deed: Deed): string => {
  if (isEvent(deed)) return `${events[deed[0]].text.replace('?', write(deed[1]))};`;
  const [method, ...values] = deed;
  return `await player.${method}(${values.map(write).join(', ')});`;
};

/** As it would stand in a test. */
export const writeStep = ([deed, pause]: Step): string => writeDeed(deed) + (pause ? ` await player.pass(${pause});` : '');
