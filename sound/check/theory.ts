import { chordTones, isIn, scaleOf } from '../kit/harmony';
import { lengthOf, type Part, type Played, playedBy, sectionsOf, type Tune } from '../kit/tune';

const names = ['c', 'c#', 'd', 'd#', 'e', 'f', 'f#', 'g', 'g#', 'a', 'a#', 'b'];
const nameOf = (tone: number): string => `${names[tone % 12]}${Math.floor(tone / 12) - 1}`;

type Tone = Played & { tone: number };

const textOf = ({ notes }: Part): string => (typeof notes === 'string' ? notes : Object.values(notes).join(' '));

/** The tones of every part that has any, under the part's name. */
const voicesOf = (tune: Tune): [string, Tone[]][] =>
  Object.entries(tune.parts).map(([name, part]) => [
    name,
    playedBy(tune, part).filter((played): played is Tone => played.tone !== undefined),
  ]);

/** A part sings when it is written in named tones. */
const sings = (tune: Tune, name: string): boolean => /[a-g][#b]?\d/.test(textOf(tune.parts[name]));

const where = (tune: Tune, { start }: Played): string => `bar ${Math.floor(start / tune.beats) + 1}`;

/** A tone may rub against the chord if it comes or leaves by a step. */
const steps = (tones: Tone[], n: number): boolean =>
  [tones[n - 1], tones[n + 1]].some((neighbour) => neighbour && Math.abs(neighbour.tone - tones[n].tone) <= 2);

function rubs(tune: Tune, tones: Tone[]): string[] {
  const scale = scaleOf(tune.key);
  return tones.flatMap((played, n) => {
    const fits = isIn(chordTones(played.chord), played.tone);
    const onBar = played.start % tune.beats < 0.01;
    if (fits || (steps(tones, n) && (isIn(scale, played.tone) || !onBar))) return [];
    return [`${where(tune, played)}: ${nameOf(played.tone)} fits neither its chord nor its neighbours`];
  });
}

/** After a leap of a sixth or more the ear wants a turn back. */
function leaps(tune: Tune, tones: Tone[]): string[] {
  return tones.flatMap((played, n) => {
    const [before, after] = [tones[n - 1], tones[n + 1]];
    if (!before || !after || before.start + before.length < played.start - 0.01) return [];
    const leap = played.tone - before.tone;
    const back = Math.sign(after.tone - played.tone) !== Math.sign(leap);
    if (Math.abs(leap) > 12 || (Math.abs(leap) > 7 && !back) || Math.abs(leap) === 6) {
      return [`${where(tune, played)}: hard leap ${nameOf(before.tone)} to ${nameOf(played.tone)}`];
    }
    return [];
  });
}

/** Melody and bass in the same direction to the same fifth or octave sound hollow. */
function parallels(tune: Tune, tones: Tone[]): string[] {
  const bar = (n: number): Tone | undefined => tones.find(({ start }) => Math.abs(start - n * tune.beats) < 0.01);
  return Array.from({ length: lengthOf(tune) / tune.beats - 1 }, (_, n) => [bar(n), bar(n + 1)]).flatMap(([first, second]) => {
    if (!first || !second || first.chord.bass === second.chord.bass || first.tone === second.tone) return [];
    const gap = ({ tone, chord }: Tone): number => (((tone - chord.bass) % 12) + 12) % 12;
    return gap(first) === gap(second) && [0, 7].includes(gap(first))
      ? [`${where(tune, second)}: parallel ${gap(first) ? 'fifths' : 'octaves'} with the bass`]
      : [];
  });
}

/** How often the first idea (its rhythm and its rise and fall) comes back. */
function returns(tones: Tone[]): number {
  const idea = (n: number): string =>
    tones
      .slice(n, n + 4)
      .map(({ tone, length }, i) => `${Math.sign(tone - tones[n + Math.max(0, i - 1)].tone)}${length}`)
      .join();
  return tones.slice(4).filter((_, n) => idea(n + 4) === idea(0)).length;
}

function report(tune: Tune, [name, tones]: [string, Tone[]]): string[] {
  const strong = tones.filter(({ start }) => start % tune.beats < 0.01);
  const fitting = strong.filter(({ tone, chord }) => isIn(chordTones(chord), tone)).length;
  const smooth = tones.filter(({ tone }, n) => n && Math.abs(tone - tones[n - 1].tone) <= 2).length / (tones.length - 1);
  const pitches = tones.map(({ tone }) => tone);
  const summary = [
    `${nameOf(Math.min(...pitches))} to ${nameOf(Math.max(...pitches))}`,
    `${fitting} of ${strong.length} first beats on chord tones`,
    `${Math.round(smooth * 100)} % steps`,
    `first idea returns ${returns(tones)} times`,
  ];
  return [
    `  ${name}: ${summary.join(', ')}`,
    ...[...rubs(tune, tones), ...leaps(tune, tones), ...parallels(tune, tones)].map((note) => `    ${note}`),
  ];
}

/** The last chord should lead back to the first: from the fifth or by a step, or already be at home. */
function joint(tune: Tune): string {
  const roots = sectionsOf(tune).flatMap(({ chords }) => chords.map(({ chord }) => chord.root));
  const rise = (roots[0] - roots[roots.length - 1] + 12) % 12;
  return [0, 1, 2, 5, 7, 10, 11].includes(rise) ? 'the end leads back to the beginning' : 'the end leads back only weakly';
}

/** Two parts a half tone apart for more than a beat, unless the chord itself wants it so. */
function clashes(tune: Tune): string[] {
  const all = voicesOf(tune).flatMap(([name, tones]) => tones.map((tone) => ({ name, ...tone })));
  const beat = tune.beats === 6 ? 3 : 1; // in six, a beat is three of them
  const notes = all.flatMap((one, n) =>
    all.slice(n + 1).flatMap((other) => {
      const together = Math.min(one.start + one.length, other.start + other.length) - Math.max(one.start, other.start);
      const half = [1, 11].includes(Math.abs(one.tone - other.tone) % 12);
      const wanted = isIn(chordTones(one.chord), one.tone) && isIn(chordTones(other.chord), other.tone);
      return half && !wanted && together > beat
        ? [`    ${where(tune, other)}: ${one.name} ${nameOf(one.tone)} rubs against ${other.name} ${nameOf(other.tone)}`]
        : [];
    }),
  );
  return [...new Set(notes)];
}

export function judge(tune: Tune): string[] {
  const bars = sectionsOf(tune).map(({ beats }) => beats / tune.beats);
  const odd = bars.some((count) => count % 4) ? '; phrases of 4 or 8 bars are easier to follow' : '';
  const melodies = voicesOf(tune).filter(([name]) => sings(tune, name));
  return [
    `${tune.name}: ${tune.key}, ${bars.join(' + ')} bars, ${joint(tune)}${odd}`,
    ...melodies.flatMap((melody) => report(tune, melody)),
    ...clashes(tune),
  ];
}
