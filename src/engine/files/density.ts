/*
 * A picture says itself how fine it is drawn: behind its data stand a mark and its pixels for each unit of the screen.
 * So a game and pictures of different age go together.
 */

const mark = 0x64656e73; // "dens"
const length = 8;

/** What the build writes behind a picture. */
export function densityNote(density: number): Uint8Array {
  const note = new DataView(new ArrayBuffer(length));
  note.setUint32(0, mark);
  note.setFloat32(4, density);
  return new Uint8Array(note.buffer);
}

/** What stands behind a picture; nothing where it has no note. */
export function notedDensity(file: Uint8Array): number | undefined {
  if (file.length < length) return undefined;
  const note = new DataView(file.buffer, file.byteOffset + file.length - length);
  return note.getUint32(0) === mark ? note.getFloat32(4) : undefined;
}
