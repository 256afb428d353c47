/** No 0 and O, no 1 and I: players read these ids out to support. */
const signs = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';
const length = 10;

/** Makes the id by which players and support speak of an account. Nobody can tell from it with which device id the device signs in. */
export class IdGenerator {
  constructor(private readonly device_id: string) {}

  /** Undefined without a device id, and on pages without a secure address, where browsers offer no such one-way function. */
  async generate(): Promise<string | undefined> {
    if (!this.device_id || !globalThis.crypto?.subtle) return undefined;
    const hash = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(this.device_id)));
    return `@${Array.from(hash.subarray(0, length), (byte) => signs[byte % signs.length]).join('')}`;
  }
}
