/* One player on several devices. Started by explore.mjs with the game server's address. */
import { inspect } from 'node:util';
import { seeded } from '../../src/record/samples/seeded';
import { Owner } from '../Owner';
import { errors, stuck } from './errors';
import type { Finding } from './Watch';
import { type Order, work } from './work';

type Method = 'build' | 'play' | 'putAside' | 'leave' | 'open' | 'start' | 'signIn' | 'signOut' | 'choose' | 'setLine';
type Deed = { [Name in Method]: [Name, ...Parameters<Owner[Name]>] }[Method];
/** A deed and the milliseconds that then pass. */
type Step = readonly [deed: Deed, pause: number];

const [, , address] = process.argv;

/** What she does, by how often. */
function draw({ seed, count, devices }: Order): Step[] {
  // Each draw takes the next number from this one generator, so an added or moved draw shifts all
  // that come after it.
  const random = seeded(seed);
  const pick = <Item>(...items: Item[]): Item => items[Math.floor(items.length * random())];
  const device = () => Math.floor(devices * random());
  const deeds: [times: number, () => Deed][] = [
    [3, () => ['build']],
    [3, () => ['play']],
    [3, () => ['putAside']],
    [1, () => ['leave']],
    [4, () => ['open', device()]],
    [1, () => ['start', device()]],
    [2, () => ['signIn', pick('Robin Hartwell', 'Ada Merriweather')]],
    [2, () => ['signOut']],
    [2, () => ['choose', pick('this', 'other')]],
    [2, () => ['setLine', pick('good', 'good', 'broken', 'server down', 'answers late', 'answers lost')]],
  ];
  // Each deed stands in the bag as often as its weight, 23 entries in all, so 'open' comes 4 times
  // in 23 and 'leave' once. They are functions so that arguments are drawn only for the deed that
  // was picked.
  const bag = deeds.flatMap(([times, deed]) => Array.from({ length: times }, () => deed));
  return Array.from({ length: count }, () => [pick(...bag)(), pick(40, 400, 3000)]);
}

async function play(seed: number, steps: readonly Step[]): Promise<Finding[]> {
  // Emptied in place, because errors.ts pushes into this same array. Otherwise a replay would
  // report what an earlier run has left.
  errors.length = 0;
  const owner = await Owner.begin(address, seed);
  const live = async () => {
    for (const [[method, ...values], pause] of steps) {
      await (owner[method] as (...values: unknown[]) => Promise<void>)(...values);
      await owner.pass(pause);
    }
    await owner.lookThrough();
  };
  // An exception becomes one more finding, so that faults which the owner noted before it are
  // still returned.
  const end = await live().then(
    () => [],
    (error) => [stuck(error)],
  );
  // What stands before the first colon is the kind, so 'a: b' and 'a: c' count as the same fault.
  // The details keep the whole text.
  const faults = owner.faults.map((fault) => ({ kind: fault.split(':')[0], details: fault }));
  return [...faults, ...end, ...errors];
}

/**
 * The shortest pause, 40, is left out of the text, while 400 and 3000 are written as a call of
 * pass.
 */
const writeStep = ([[method, ...values], pause]: Step): string =>
  `await her.${method}(${values.map((value) => inspect(value)).join(', ')});${pause > 40 ? ` await her.pass(${pause});` : ''}`;

work({
  expected: /keeps no files|could not be put together/,
  async live(order, isKnown) {
    const steps = draw(order);
    const findings = await play(order.seed, steps);
    // Known kinds are dropped only after the whole list was played, so each finding carries all
    // steps, even if it came early.
    return findings.filter(({ kind }) => !isKnown(kind)).map((finding) => ({ ...finding, life: order.seed, steps }));
  },
  shows: async ({ kind, life }, steps) => (await play(life, steps)).some((finding) => finding.kind === kind),
  write: (seed, steps) => [
    `const her = await Owner.begin(server.address, ${seed});`,
    ...steps.map(writeStep),
    'await her.lookThrough();',
    'expect(her.faults).toEqual([]);',
  ],
});
