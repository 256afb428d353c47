/*
 * Draws a sound as a PNG, its wave above its spectrum, and puts several such pictures on one
 * sheet. For each column of pixels, picture takes the samples of that moment for the wave and a
 * spectrum around its middle for the tones, which colour turns from decibels into red, green and
 * blue. Labels are laid over the pixels as SVG at the end.
 */
import sharp from 'sharp';
import { type Mono, type Stereo, sampleRate } from '../kit/sound';
import { spectrum } from './measure';

const lowest = 40;
const highest = 20000;
const waveHeight = 60;
const toneHeight = 300;

/** Dark where it is silent, through violet and orange to white where it is loud. */
function colour(decibels: number): number[] {
  // Maps -95 dB to 0 and -5 dB to 1, so -50 dB gives 0.5. Red sets in above 0.05 and green above
  // 0.35. Blue reaches 75 at 0.5, where its two formulas meet, stays there until 0.75 and climbs
  // to 255 at 1.
  const warmth = Math.max(0, Math.min(1, (decibels + 95) / 90));
  const channel = (start: number, power: number): number => 255 * Math.max(0, Math.min(1, (warmth - start) / (1 - start))) ** power;
  return [channel(0.05, 0.8), channel(0.35, 1.2), warmth < 0.5 ? 300 * warmth * (1 - warmth) : 75 + 180 * Math.max(0, warmth - 0.75) * 4];
}

/** Time from left to right; above the swing of the wave, below its frequencies from deep (bottom) to high (top). */
export async function picture(title: string, { left, right }: Stereo, width: number): Promise<Buffer> {
  const sound: Mono = left.map((sample, i) => (sample + right[i]) / 2);
  const height = waveHeight + toneHeight;
  const pixels = Buffer.alloc(width * height * 3, 12);
  const step = sound.length / width;
  // When a column covers many samples, the larger window trades sharpness in time, which wouldn't
  // show, for finer frequencies.
  const size = step > 1500 ? 8192 : 2048;
  const paint = (x: number, y: number, rgb: number[]): void =>
    rgb.forEach((value, n) => (pixels[(y * width + x) * 3 + n] = Math.min(255, value)));
  for (let x = 0; x < width; x += 1) {
    // Takes at least one sample, even when the sound has fewer samples than the picture has
    // columns.
    const piece = sound.subarray(Math.floor(x * step), Math.max(Math.floor(x * step) + 1, Math.floor((x + 1) * step)));
    const [low, high] = [piece.reduce((a, b) => Math.min(a, b), 1), piece.reduce((a, b) => Math.max(a, b), -1)];
    for (let y = 0; y < waveHeight; y += 1) {
      const value = 1 - (2 * (y + 0.5)) / waveHeight;
      // Rows lie about 0.033 apart, so the margin of 0.02 keeps silence visible: the two rows at
      // plus and minus 0.017 are painted.
      if (value <= high + 0.02 && value >= low - 0.02) paint(x, y, [150, 210, 190]);
    }
    const strengths = spectrum(sound, Math.floor((x + 0.5) * step), size);
    for (let y = 0; y < toneHeight; y += 1) {
      const frequency = lowest * (highest / lowest) ** (1 - y / toneHeight);
      const next = frequency * (highest / lowest) ** (1 / toneHeight);
      // Rounding outwards leaves at least one bin per row, also at the bottom, where a row can be
      // narrower than a bin. The floor of 1e-9 spares the logarithm a zero.
      const [from, to] = [Math.floor((frequency * size) / sampleRate), Math.ceil((next * size) / sampleRate)];
      paint(x, waveHeight + y, colour(20 * Math.log10(strengths.subarray(from, to).reduce((a, b) => Math.max(a, b), 1e-9))));
    }
  }
  const marks = [100, 300, 1000, 3000, 10000].map((frequency) => {
    // The reverse of the row formula above: 1000 Hz lands at about y = 205.
    const y = waveHeight + toneHeight * (1 - Math.log(frequency / lowest) / Math.log(highest / lowest));
    return `<path d="M0 ${y}h6" stroke="#fff"/><text x="9" y="${y + 4}" font-size="10">${frequency}</text>`;
  });
  const labels = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" fill="#fff" font-family="sans-serif">
    <text x="6" y="15" font-size="13">${title}, ${(sound.length / sampleRate).toFixed(2)} s</text>${marks.join('')}</svg>`;
  return sharp(pixels, { raw: { width, height, channels: 3 } })
    .composite([{ input: Buffer.from(labels) }])
    .png()
    .toBuffer();
}

/** Several pictures of one size on one sheet. */
export async function sheet(pictures: Buffer[], columns: number, file: string): Promise<void> {
  const { width, height } = await sharp(pictures[0]).metadata();
  const rows = Math.ceil(pictures.length / columns);
  const gap = 6;
  // Each picture brings its gap along on the right and below. With 4 columns of 460 by 360 pixels,
  // the sixth picture sits at left 466, top 366.
  await sharp({ create: { width: columns * (width + gap), height: rows * (height + gap), channels: 3, background: '#555' } })
    .composite(pictures.map((input, n) => ({ input, left: (n % columns) * (width + gap), top: Math.floor(n / columns) * (height + gap) })))
    .png()
    .toFile(file);
}
