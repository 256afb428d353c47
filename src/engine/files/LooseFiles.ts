import type { AssetEntry } from '../AssetEntry';
import type { FileSource } from './FileSource';

/** Milliseconds until a server is asked again for a file that it is still making. */
const patience = 700;

/** Files that lie one by one, as in a phone app. */
export class LooseFiles implements FileSource {
  readonly atOnce = 8;

  /** `address` tells where the page reaches the file of a path. */
  constructor(
    private readonly address = (path: string) => path,
    private readonly request: (address: string) => Promise<Response> = (address) => fetch(address),
  ) {}

  async read(_entry: AssetEntry, path: string): Promise<Uint8Array<ArrayBuffer>> {
    return new Uint8Array(await (await this.fetch(path)).arrayBuffer());
  }

  async readText(_entry: AssetEntry, path: string): Promise<string> {
    return (await this.fetch(path)).text();
  }

  private async fetch(path: string): Promise<Response> {
    const response = await this.request(this.address(path));
    if (response.status === 503) {
      await new Promise((resolve) => setTimeout(resolve, patience));
      return this.fetch(path);
    }
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
    return response;
  }
}
