import { palette } from '../../kit/palette';
import { players } from '../../people/cast/players';
import { expressions as feel } from '../../people/expression';
import { armsCrossed, explaining, fistUp, hanging, onHip, pointing } from '../../people/gestures';
import { underHat } from '../../people/hairstyles';
import { hat, hats } from '../../people/headwear';
import { filters } from '../../people/paint';
import { drawPerson, type Person, type Pose } from '../../people/puppet';
import { plain } from '../../people/tones';
import { silhouette } from './cels';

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

export const guestCount = guests.length;

/** The shadow of one of them; the even ones look to the right, the others to the left. */
export function guestsShadow(number: number, colour: string): string {
  const [person, pose] = guests[number % guestCount]!;
  return filters + silhouette(colour, drawPerson({ ...person, facing: number % 2 ? 'left' : 'right' }, pose, { breath: 0, eyes: 1 }));
}
