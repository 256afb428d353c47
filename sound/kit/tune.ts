import { type Chord, chordOf, scaleOf, stepOf, toneOf, voicing } from './harmony';
import type { Instrument } from './instrument';
import { barsOf, read, type Written } from './notation';

/** What one instrument does in a tune. */
export interface Part {
  play: Instrument;
  /** One text for all sections, or one for each section in which the part plays. A short text starts again until the section is full. */
  notes: string | Record<string, string>;
  /** How loud it is beside the leading part, in decibels: 0 leads, -6 accompanies, -12 lies in the background. */
  level: number;
  /** -1 is left, 1 is right. */
  pan?: number;
  /** How much farther right the high tones are than the deep ones, as on a piano. */
  width?: number;
  /** How far it stands from the listener: 0 is at the ear, 1 as much room as instrument. */
  distance?: number;
  /** Chord tones are looked for from this tone up; whole chords lie around it. */
  from?: string;
}

/** A piece of music that runs in a ring. */
export interface Tune {
  name: string;
  /** Beats a minute, and beats in a bar. */
  tempo: number;
  beats: number;
  key: string;
  /** The sections in the order they are played: "A B A C". */
  form: string;
  /** For each section its chords; those in one bar share it evenly. */
  chords: Record<string, string>;
  parts: Record<string, Part>;
  /** Seconds the room answers. */
  echo: number;
}

/** One tone of one part, ready to be played. Times are in beats from the start of the tune. */
export interface Played {
  start: number;
  length: number;
  /** In half tones, the middle c is 60; drums have none. */
  tone?: number;
  strong: boolean;
  chord: Chord;
}

interface Section {
  name: string;
  start: number;
  beats: number;
  chords: { start: number; chord: Chord }[];
}

/** The sections one after the other, each with its place in the tune. */
export function sectionsOf({ form, chords, beats }: Tune): Section[] {
  let start = 0;
  return form.split(' ').map((name) => {
    if (!chords[name]) throw new Error(`Section "${name}" has no chords`);
    const section = {
      name,
      start,
      beats: barsOf(chords[name]).length * beats,
      chords: read(chords[name], beats).map((written) => ({ start: written.start, chord: chordOf(written.tones[0]) })),
    };
    start += section.beats;
    return section;
  });
}

export const lengthOf = (tune: Tune): number => sectionsOf(tune).reduce((sum, { beats }) => sum + beats, 0);
export const secondsOf = (tune: Tune): number => (lengthOf(tune) * 60) / tune.tempo;

/** Writes a short text again and again until the section is full. */
function filling(text: string, tune: Tune, section: Section): Written[] {
  const bars = barsOf(text).length;
  const times = section.beats / (bars * tune.beats);
  if (!Number.isInteger(times)) throw new Error(`${tune.name}: "${text}" has ${bars} bars, which do not fill section ${section.name}`);
  const once = read(text, tune.beats);
  return Array.from({ length: times }, (_, n) =>
    once.map((written) => ({ ...written, start: written.start + n * bars * tune.beats })),
  ).flat();
}

/** Turns a part into tones: names stay, numbers and stars follow the chord of the moment. */
export function playedBy(tune: Tune, { notes, from = 'c4' }: Part): Played[] {
  const scale = scaleOf(tune.key);
  const lowest = toneOf(from);
  let lastChord: number[] = [];
  const tonesOf = (text: string, chord: Chord): (number | undefined)[] => {
    if (text === 'x') return [undefined];
    if (text !== '*') return [/^\d+$/.test(text) ? stepOf(chord, Number(text), lowest, scale) : toneOf(text)];
    lastChord = voicing(chord, lowest, lastChord);
    return lastChord;
  };
  return sectionsOf(tune).flatMap((section) => {
    const text = typeof notes === 'string' ? notes : notes[section.name];
    if (!text) return [];
    return filling(text, tune, section).flatMap(({ start, length, tones, strong }) => {
      const { chord } = section.chords.filter((change) => change.start <= start + 0.001).at(-1)!;
      return tones.flatMap((tone) => tonesOf(tone, chord)).map((tone) => ({ start: section.start + start, length, tone, strong, chord }));
    });
  });
}
