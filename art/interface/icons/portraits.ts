import { across, area } from '../../kit/paint';
import { players } from '../../people/cast/players';
import { expressions } from '../../people/expression';
import { hanging } from '../../people/gestures';
import { filters } from '../../people/paint';
import { drawPerson, type Person, type Pose } from '../../people/puppet';
import { medallion } from '../medallion';
import { tones } from '../paint';
import { type Icon, icon } from './icon';

/** The head and shoulders of a person; whoever shows it cuts it to a round picture. */
export const portrait =
  (person: Person, pose: Pose = { expression: expressions.smiling, ...hanging }): Icon =>
  ({ x, y, size }) =>
    `${filters}<g transform="translate(${x} ${y}) scale(${size / 260}) translate(${person.facing === 'right' ? -206 : -194} -${150 + (person.shorter ?? 0)})">${drawPerson(person, { ...pose, lean: 0 }, { breath: 0, eyes: 1 })}</g>`;

/** Nobody in particular: the outline of a head and shoulders. */
export const nobody = icon(() =>
  area(
    'M50,14C68,14 74,28 72,42C70,56 62,64 50,64C38,64 30,56 28,42C26,28 32,14 50,14ZM50,68C78,68 92,82 94,108H6C8,82 22,68 50,68Z',
    across(tones.stone.base, tones.stone.dark),
  ),
);

const backgrounds = [tones.rosy, tones.leaf, tones.violet, tones.sun, tones.water, tones.clay, tones.leaf, tones.sun];

/** One of the round pictures a player may choose; 0 is the empty one. */
export const playerPortrait = (number: number, size: number): string => {
  const at = { x: size / 2, y: size / 2, radius: size / 2 - Math.max(3, size * 0.06) };
  const person = players[number - 1];
  return person
    ? medallion({ ...at, picture: portrait(person), share: 1, tone: backgrounds[number - 1] })
    : medallion({ ...at, picture: nobody, share: 1, tone: tones.stone });
};
