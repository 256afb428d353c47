import { setImmediate as turn } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { MemoryGate } from './MemoryGate';
import { largestSave } from './schemas';

it('lets only herself wait who asks for much at once: no other address, and not her neighbours', async () => {
  const gate = new MemoryGate();
  const served: string[] = [];
  const ask = async (address: string, device: string) => {
    const leave = await gate.enter(address, device, largestSave);
    served.push(device);
    await turn();
    leave();
  };
  const greedy = Array.from({ length: 50 }, () => ask('here', 'greedy'));
  await Promise.all([...greedy, ask('here', 'neighbour'), ask('elsewhere', 'stranger')]);
  expect(served).toHaveLength(52);
  expect(served.indexOf('stranger')).toBeLessThan(5);
  expect(served.indexOf('neighbour')).toBeLessThan(5);
});
