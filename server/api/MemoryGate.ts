import { Refusal } from './Refusal';
import { largestSave } from './schemas';

/** So many bytes are inside at most. To read, unpack and pass on a save takes several times its length. */
const most = 8 * largestSave;
/** Of one address: so there is always room for the others. */
const mostOfAddress = most / 4;
/** In milliseconds: the game waits no longer for an answer. */
const patience = 10_000;

/** A request that waits. */
interface Guest {
  device: string;
  /** Counts the requests of her device in the line, this one too. */
  turn: number;
  bytes: number;
  enter(): void;
}

/**
 * Lets in only as many requests at a time as the memory has room for. The others wait, with their bodies still unread; addresses come in turn,
 * and the devices of one address as well: who asks for a thousand things at once waits for them alone.
 */
export class MemoryGate {
  private free = most;
  private readonly held = new Map<string, number>();
  private readonly lines = new Map<string, Guest[]>();

  /** Returns how to leave. Once is enough, and more does no harm. */
  async enter(address: string, device: string, bytes: number): Promise<() => void> {
    const latest = performance.now() + patience;
    await new Promise<void>((enter) => {
      const line = this.lines.get(address) ?? [];
      const turn = 1 + (line.findLast((guest) => guest.device === device)?.turn ?? 0);
      line.splice(1 + line.findLastIndex((guest) => guest.turn <= turn), 0, { device, turn, bytes, enter });
      this.lines.set(address, line);
      this.admit();
    });
    let isInside = true;
    const leave = () => {
      if (isInside) this.hold(address, -bytes);
      isInside = false;
      // Requests that are answered at once would else follow each other without an end, and nobody else be heard.
      if (this.lines.size > 0) setImmediate(() => this.admit());
    };
    if (performance.now() <= latest) return leave;
    leave();
    throw new Refusal(429, 'Too many requests');
  }

  private admit(): void {
    for (const [address, line] of this.lines) {
      const [{ bytes, enter }] = line;
      if (bytes > this.free) return;
      if (this.heldBy(address) + bytes > mostOfAddress) continue;
      this.hold(address, bytes);
      line.shift();
      // Behind the others, whose turn it is now.
      this.lines.delete(address);
      if (line.length > 0) this.lines.set(address, line);
      enter();
    }
  }

  private heldBy(address: string): number {
    return this.held.get(address) ?? 0;
  }

  private hold(address: string, bytes: number): void {
    const held = this.heldBy(address) + bytes;
    this.free -= bytes;
    if (held > 0) this.held.set(address, held);
    else this.held.delete(address);
  }
}
