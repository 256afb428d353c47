import { Refusal } from './Refusal';
import { largestSave } from './schemas';

/** In bytes. To read, unpack and pass on a save takes several times its length. */
const size = 8 * largestSave;
/** For one who asks: so there is always some left for the others. */
const share = size / 4;
/** In milliseconds: the game waits no longer for an answer. */
const patience = 10_000;

interface Guest {
  bytes: number;
  enter(): void;
}

/**
 * What the requests under way may hold in the memory together. The others wait, with their bodies still unread, and those who ask come in turn:
 * who asks for a thousand things at once waits for them alone.
 */
export class Room {
  private free = size;
  private readonly held = new Map<string, number>();
  private readonly lines = new Map<string, Guest[]>();

  /** Returns how to leave. Once is enough, and more does no harm. */
  async enter(who: string, bytes: number): Promise<() => void> {
    const latest = performance.now() + patience;
    await new Promise<void>((enter) => {
      const line = this.lines.get(who) ?? [];
      line.push({ bytes, enter });
      this.lines.set(who, line);
      this.admit();
    });
    let isInside = true;
    const leave = () => {
      if (isInside) this.hold(who, -bytes);
      isInside = false;
      // Requests that are answered at once would else follow each other without an end, and nobody else be heard.
      setImmediate(() => this.admit());
    };
    if (performance.now() <= latest) return leave;
    leave();
    throw new Refusal(429, 'Too many requests');
  }

  private admit(): void {
    for (const [who, line] of this.lines) {
      const [{ bytes, enter }] = line;
      if (bytes > this.free) return;
      if (this.heldBy(who) + bytes > share) continue;
      this.hold(who, bytes);
      line.shift();
      // Behind the others, whose turn it is now.
      this.lines.delete(who);
      if (line.length > 0) this.lines.set(who, line);
      enter();
    }
  }

  private heldBy(who: string): number {
    return this.held.get(who) ?? 0;
  }

  private hold(who: string, bytes: number): void {
    const held = this.heldBy(who) + bytes;
    this.free -= bytes;
    if (held > 0) this.held.set(who, held);
    else this.held.delete(who);
  }
}
