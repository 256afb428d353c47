import { palette } from '../../kit/palette';
import { players } from '../../people/cast/players';
import { expressions as feel } from '../../people/expression';
import { armsCrossed, explaining, fistUp, hanging, onHip, pointing } from '../../people/gestures';
import { underHat } from '../../people/hairstyles';
import { hat, hats } from '../../people/headwear';
import type { Person, Pose } from '../../people/puppet';
import { plain } from '../../people/tones';
import { fill, line } from '../../scenes/lib/brush';
import { shaped, solid } from '../../scenes/lib/shading';
import { shadowOf } from './cast';
import type { Cel } from './film';

const under = (person: Person, cut: keyof typeof hats): Person => ({
  ...person,
  hair: underHat(person.hair),
  extras: hat(hats[cut], plain(palette.night), plain(palette.night)),
});

/** Those who met the senator that night. Nobody sees more of them than their shadows. */
const guests: readonly (readonly [Person, Pose])[] = [
  [under(players[5]!, 'fedora'), { ...hanging, expression: feel.calm }],
  [players[2]!, { ...onHip, expression: feel.calm }],
  [under(players[4]!, 'top'), { near: hanging.near, far: pointing, expression: feel.calm }],
  [players[0]!, { ...armsCrossed, expression: feel.calm }],
  [under(players[7]!, 'fedora'), { near: onHip.near, far: fistUp, expression: feel.calm, lean: 3 }],
  [players[1]!, { near: hanging.near, far: explaining, expression: feel.calm }],
  [players[4]!, { ...hanging, expression: feel.calm, tilt: 8 }],
];

/** The shadows of them all; every second one looks to the left. */
export const guestsShadows = (colour: string): Cel[] =>
  guests.map(([person, pose], at) => shadowOf({ ...person, facing: at % 2 ? 'left' : 'right' }, pose, colour));

/** The ring of those who want the valley: a small pyramid of pale stone. The finger runs upwards through (0, 14). */
export const pyramidRing = (): string =>
  line('M-24 14Q0 26 24 14', palette.goldDark, 11) +
  line('M-24 12Q0 24 24 12', palette.goldLight, 4) +
  solid(shaped('M0 -34L30 10H-30Z', '#f3e6c4', 0.3)) +
  fill('M0 -34L8 10H30Z', '#a8977a', 0.75) +
  line('M-20 -4H20M-10 -19H10', '#8a7860', 1.6, 0.7);
