import h264 from 'h264-mp4-encoder';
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

/** Pixels of a film for each unit of its drawings: the player shows films larger, and soft. */
const density = 0.75;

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

export const filmWork = ({ key, path }: VideoEntry): Work =>
  workOn(key, async (film) => {
    const encoder = await h264.createH264MP4Encoder();
    const [width, height] = [screen.width * density, screen.height * density];
    const quantizationParameter = film.coarseness ?? 32;
    Object.assign(encoder, { width, height, frameRate: rate, quantizationParameter, speed: 0, groupOfPictures: rate * 20 });
    encoder.initialize();
    for (const picture of develop(framesOf(film), density)) encoder.addFrameRgba(picture);
    encoder.finalize();
    const file = Buffer.from(encoder.FS.readFile(encoder.outputFilename));
    encoder.delete();
    return new Map([[path, undated(file)]]);
  });

/** The picture that is shown until a film starts. */
export const stillWork = ({ key, path }: ImageEntry): Work =>
  workOn(key.replace(/_thumb$/, ''), async (film) => {
    const [picture] = develop([stillOf(film)], 1);
    return new Map([[path, await webp(sharp(picture!, { raw: { width: screen.width, height: screen.height, channels: 4 } }), 'painting')]]);
  });

/** The encoder notes the time in three places; without it, equal films are equal files. */
function undated(film: Buffer): Buffer {
  for (const header of ['mvhd', 'tkhd', 'mdhd']) {
    const times = film.indexOf(header, film.lastIndexOf('moov')) + 8;
    film.fill(0, times, times + 8);
  }
  return film;
}
