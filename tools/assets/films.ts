import h264 from 'h264-mp4-encoder';
import { type Film, films } from '../../art/films';
import { paragraph } from '../../art/kit/lettering';
import { palette } from '../../art/kit/palette';
import { raster } from '../../art/kit/render';
import type { VideoEntry } from '../../src/engine/AssetEntry';
import { ofDrawing } from './fingerprint';
import type { Work } from './Task';

/** A title card with a light that wanders over it. */
const placeholderFilm = (key: string): Film => ({
  width: 1024,
  height: 576,
  seconds: 2,
  rate: 5,
  draw: (moment) =>
    `<rect width="1024" height="576" fill="${palette.night}"/><circle cx="${130 + moment * 380}" cy="470" r="16" fill="${palette.gold}"/>${paragraph(
      key.replaceAll('_', ' '),
      { x: 512, y: 270, size: 60, colour: palette.cream, wrap: 900 },
    )}`,
});

export function filmWork({ key, path }: VideoEntry): Work {
  const film = films[key] ?? placeholderFilm(key);
  const { width, height, rate, seconds } = film;
  const bodies = Array.from({ length: Math.round(seconds * rate) }, (_, at) => film.draw(at / rate));
  return {
    fingerprint: ofDrawing(`${width} ${height} ${rate}`, ...bodies),
    isPlaceholder: !films[key],
    async make() {
      const encoder = await h264.createH264MP4Encoder();
      Object.assign(encoder, { width, height, frameRate: rate, quantizationParameter: 26, speed: 2, groupOfPictures: Math.ceil(rate * 4) });
      encoder.initialize();
      for (const body of bodies) encoder.addFrameRgba(raster({ width, height, body }).pixels);
      encoder.finalize();
      const file = Buffer.from(encoder.FS.readFile(encoder.outputFilename));
      encoder.delete();
      return new Map([[path, undated(file)]]);
    },
  };
}

/** The encoder notes the time in three places; without it, equal films are equal files. */
function undated(film: Buffer): Buffer {
  for (const header of ['mvhd', 'tkhd', 'mdhd']) {
    const times = film.indexOf(header, film.lastIndexOf('moov')) + 8;
    film.fill(0, times, times + 8);
  }
  return film;
}
