import { watchErrors } from './errors';
import type { Room } from './lives';
import { shorten } from './shorten';
import type { Finding } from './Watch';

/** A fault, and all that she had done until then. */
export interface Fault<Life, Step> extends Finding {
  life: Life;
  steps: readonly Step[];
}

/** The life to live, as explore.mjs was told. */
export interface Order {
  seed: number;
  room?: Room;
  devices: number;
  count: number;
}

interface Kind<Life, Step> {
  /** Warnings that are no fault. */
  expected: RegExp;
  live(order: Order, isKnown: (kind: string) => boolean): Promise<Fault<Life, Step>[]>;
  /** Whether these steps alone show the fault, too. */
  shows(fault: Fault<Life, Step>, steps: readonly Step[]): Promise<boolean>;
  /** As it would stand in a test. */
  write(life: Life, steps: readonly Step[]): string[];
}

/** Lives the lives that explore.mjs tells of, and shortens what it finds. */
export function work<Life, Step>({ expected, live, shows, write }: Kind<Life, Step>): void {
  type Message = { fault: Fault<Life, Step> } | (Order & { known: readonly string[] });
  const follow = async (message: Message) => {
    if (!('fault' in message)) return { faults: await live(message, (kind) => message.known.includes(kind)) };
    const { fault } = message;
    const isRepeated = await shows(fault, fault.steps);
    const steps = isRepeated ? await shorten(fault.steps, (steps) => shows(fault, steps)) : fault.steps;
    return { kind: fault.kind, isRepeated, story: write(fault.life, steps) };
  };
  watchErrors(expected);
  process.on('message', async (message: Message) => process.send!(await follow(message)));
  process.on('disconnect', () => process.exit());
  process.send!({ isReady: true });
}
