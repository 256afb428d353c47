/*
 * Puts a cable that can be pulled between the game and the browser's connection. Cutting aborts
 * the signal that each fetch carries, so running downloads break off and online turns false;
 * mending makes a new cable and tells so through cameOnline. Downloads also pass through a stream
 * that holds back their chunks while isSlow is set.
 */
import { BrowserNetwork } from '../browser/BrowserNetwork';
import type { Fetch } from '../browser/ResumableFetch';

const pauseBetweenChunks = 80;

/** The browser's own connection, which can be cut and slowed down by hand. */
export class StandInNetwork extends BrowserNetwork {
  isSlow = false;
  private cable = new AbortController();

  override get online(): boolean {
    return super.online && !this.cable.signal.aborted;
  }

  cut(): void {
    this.cable.abort(new TypeError('The connection was cut'));
  }

  mend(): void {
    // An aborted controller stays aborted for good, so a new one is needed. Requests begun on the
    // old cable are not revived.
    this.cable = new AbortController();
    this.cameOnline.dispatch();
  }

  readonly fetch: Fetch = async (url, init) => {
    // The caller may give no signal, and AbortSignal.any takes only real ones. With both,
    // whichever aborts first ends the request.
    const signals = [this.cable.signal, init.signal].filter((signal) => signal != null);
    const response = await fetch(url, { ...init, signal: AbortSignal.any(signals) });
    const slowdown = new TransformStream<Uint8Array, Uint8Array>({
      transform: async (chunk, output) => {
        // Asked for each chunk, so the switch also works in the middle of a download. Ten chunks
        // take at least 800 ms when slow.
        if (this.isSlow) await new Promise((resolve) => setTimeout(resolve, pauseBetweenChunks));
        output.enqueue(chunk);
      },
    });
    // The old response serves as the init, which carries over its status and headers. A response
    // without a body stays without one.
    return new Response(response.body?.pipeThrough(slowdown), response);
  };
}
