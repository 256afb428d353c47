import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import sharp from 'sharp';
import { films } from '../../art/films';
import { develop } from '../../art/films/lib/develop';
import { type Film, framesOf, rate, screen, stillOf } from '../../art/films/lib/film';
import { paragraph } from '../../art/kit/lettering';
import { palette } from '../../art/kit/palette';
import type { ImageEntry, VideoEntry } from '../../src/engine/AssetEntry';
import { ofCode } from './fingerprint';
import { webp } from './pictures';
import type { Work } from './Task';

/** Pixels of a film for each unit of its drawings. Phones show nearly twice as many; more would only cost bytes where things move. */
const density = 1.25;

/** A title card, for films that nobody has made yet. */
function titleCard(key: string): Film {
  const { width, height } = screen;
  const text = paragraph(key.replaceAll('_', ' '), { x: width / 2, y: height / 2, size: 60, colour: palette.cream, wrap: 900 });
  const cel = { width, height, body: `<rect width="${width}" height="${height}" fill="${palette.night}"/>${text}` };
  return { shots: [{ seconds: 2, draw: () => [{ cel, x: width / 2, y: height / 2 }] }] };
}

/** Films are told apart by the code that draws them: to draw all their cels for that would take longer than to look for changes. */
const workOn = (key: string, make: (film: Film) => ReturnType<Work['make']>): Work => {
  const film = films[key];
  return {
    fingerprint: film ? ofCode(`art/films/${film.name}.ts`, 'art/films/lib/develop.ts') : key,
    isPlaceholder: !film,
    make: () => make(film?.() ?? titleCard(key)),
  };
};

/** Takes plain pixels. The number of threads shapes the file, so it is the same on every machine. */
const encoding = ({ coarseness = 33 }: Film) => [
  ...['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', `${screen.width * density}x${screen.height * density}`, '-r', rate, '-i', 'pipe:'],
  ...['-vf', 'scale=out_color_matrix=bt709:flags=accurate_rnd+full_chroma_int', '-pix_fmt', 'yuv420p'],
  ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
  ...['-c:v', 'libx264', '-preset', 'slow', '-refs', 3, '-tune', 'animation', '-level', '4', '-threads', 1],
  ...['-crf', coarseness, '-g', rate * 20],
  ...['-fflags', '+bitexact', '-movflags', '+faststart'],
];

async function encode(film: Film): Promise<Buffer> {
  // Loaded only here: a machine for which there is no encoder can make everything else.
  const { default: encoder } = await import('@ffmpeg-installer/ffmpeg');
  const folder = await mkdtemp(join(tmpdir(), 'film-'));
  const file = join(folder, 'film.mp4');
  const pictures = Readable.from(develop(framesOf(film), density));
  try {
    const run = spawn(encoder.path, ['-loglevel', 'error', ...encoding(film), file].map(String), { stdio: ['pipe', 'inherit', 'inherit'] });
    const [[code]] = await Promise.all([once(run, 'close'), pipeline(pictures, run.stdin)]);
    if (code !== 0) throw new Error(`The encoder of films ended with ${code}`);
    return await readFile(file);
  } finally {
    await rm(folder, { recursive: true });
  }
}

export const filmWork = ({ key, path }: VideoEntry): Work => workOn(key, async (film) => new Map([[path, await encode(film)]]));

/** The picture that is shown until a film starts. */
export const stillWork = ({ key, path }: ImageEntry): Work =>
  workOn(key.replace(/_thumb$/, ''), async (film) => {
    const [picture] = develop([stillOf(film)], 1);
    return new Map([[path, await webp(sharp(picture!, { raw: { width: screen.width, height: screen.height, channels: 4 } }), 'painting')]]);
  });
