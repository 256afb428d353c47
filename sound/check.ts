/*
 * Prints a table of measurements with the faults found in each MP3, draws the sounds on two
 * sheets, and ends with remarks on the composition of the tunes. Each file is decoded to samples,
 * which go to the measuring and then to the drawing; the remarks come from the written tune
 * instead. The MP3 files must already be in "out", since nothing here renders them.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import ffmpeg from '@ffmpeg-installer/ffmpeg';
import { picture, sheet } from './check/draw';
import { type Measures, measure } from './check/measure';
import { judge } from './check/theory';
import type { Stereo } from './kit/sound';
import { effects, tunes } from './sounds';

// For those who cannot listen: measures the finished files and draws them. "npx tsx check.ts" or "npx tsx check.ts loop_scene coins".

const folder = fileURLToPath(new URL('./out/', import.meta.url));

/**
 * ffmpeg writes raw 32-bit floats to its standard output, left and right in turn. Node's default
 * limit for such output is far too small for whole tunes, hence maxBuffer. The bytes are copied
 * because a Buffer may start anywhere inside a larger block, while a Float32Array over ".buffer"
 * would read that block from its beginning.
 */
function decode(file: string): Stereo {
  const bytes = execFileSync(ffmpeg.path, ['-v', 'error', '-i', file, '-f', 'f32le', '-ac', '2', '-'], { maxBuffer: 2 ** 30 });
  const samples = new Float32Array(Uint8Array.from(bytes).buffer);
  const channel = (side: number): Float32Array => Float32Array.from({ length: samples.length / 2 }, (_, i) => samples[2 * i + side]);
  return { left: channel(0), right: channel(1) };
}

/** What is wrong with a file, in words. */
function faults({ peak, offset, joint, width, loudness, loudest }: Measures, name: string, size: number): string[] {
  const music = tunes.some((tune) => tune.name === name);
  const loop = music || effects[name]?.loop;
  // An effect without a loudness of its own is held to -16. What loops is compared by its loudness
  // overall, the rest by its loudest moment, with 1 of tolerance: a loop meant for -22 passes from
  // -23 to -21.
  const target = music ? -18 : (effects[name]?.loudness ?? -16);
  return [
    peak > -0.3 && 'its tops are cut off',
    Math.abs(offset) > 0.002 && 'it does not swing around zero',
    loop && joint > 6 && 'the loop clicks where it joins',
    width < 0 && 'it nearly vanishes on a single loudspeaker',
    Math.abs((loop ? loudness : loudest) - target) > 1 && `its loudness is not ${target}`,
    music && size > 500_000 && 'the file is larger than 500 KB',
  ].filter((fault): fault is string => Boolean(fault));
}

const titles = ['seconds', 'peak', 'rms', 'LUFS', 'loudest', 'offset', 'centre', 'attack', 'joint', 'width', 'KB'];
const line = (name: string, cells: string[], rest = ''): string =>
  `${name.padEnd(15)}${cells.map((cell) => cell.padStart(8)).join('')}  ${rest}`;

/**
 * The order of the values must match titles, because line pairs them by position alone.
 */
function row(name: string, measures: Measures, size: number): string {
  const { seconds, peak, rms, loudness, loudest, offset, centre, attack, joint, width } = measures;
  const digits: [number, number][] = [
    [seconds, 2],
    [peak, 1],
    [rms, 1],
    [loudness, 1],
    [loudest, 1],
    [offset, 4],
    [centre, 0],
    [attack, 0],
    [joint, 1],
    [width, 2],
    [size / 1000, 0],
  ];
  return line(
    name,
    digits.map(([value, places]) => value.toFixed(places)),
    faults(measures, name, size).join('; '),
  );
}

async function check(names: string[], columns: number, width: number, file: string): Promise<void> {
  const pictures: Buffer[] = [];
  for (const name of names) {
    const path = `${folder}${name}.mp3`;
    const sound = decode(path);
    console.log(row(name, measure(sound), statSync(path).size));
    pictures.push(await picture(name, sound, width));
  }
  // The sheet takes its measures from the first picture, so an empty choice must not reach it.
  if (pictures.length) await sheet(pictures, columns, `${folder}${file}`);
}

const named = process.argv.slice(2);
/**
 * Without names on the command line everything passes.
 */
const chosen = (names: string[]): string[] => names.filter((name) => !named.length || named.includes(name));
mkdirSync(folder, { recursive: true });
console.log(line('sound', titles));
await check(chosen(tunes.map(({ name }) => name)), 1, 1500, 'music.png');
await check(chosen(Object.keys(effects)), 4, 460, 'effects.png');
for (const tune of tunes.filter(({ name }) => chosen([name]).length)) console.log(`\n${judge(tune).join('\n')}`);
