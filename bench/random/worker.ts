/* Lives the lives that it is told of, and shortens what it finds. Started by explore.mjs. */
import { writeStep } from './deeds';
import { type Fault, live, shows, watchErrors } from './live';
import { lifeOf, writeLife } from './lives';
import { shorten } from './shorten';

type Order = { fault: Fault } | { seed: number; room?: Parameters<typeof lifeOf>[1]; count: number; known: readonly string[] };

/**
 * A message with a fault asks for a replay and its story; one without asks for a new life.
 */
async function follow(order: Order): Promise<object> {
  if (!('fault' in order)) return { faults: await live(lifeOf(order.seed, order.room), order.count, (kind) => order.known.includes(kind)) };
  const { fault } = order;
  const isRepeated = await shows(fault, fault.steps);
  // Shortening needs a full list that shows the fault. If the replay didn't, all steps are kept.
  const steps = isRepeated ? await shorten(fault.steps, (steps) => shows(fault, steps)) : fault.steps;
  return { kind: fault.kind, isRepeated, story: [writeLife(fault.life), ...steps.map(writeStep)] };
}

watchErrors();
process.on('message', async (order: Order) => process.send!(await follow(order)));
process.on('disconnect', () => process.exit());
// Sent last, when the handlers above are in place, so that an order may follow at once.
process.send!({ isReady: true });
