import { tones } from '../../interface/paint';
import { frozen } from '../../kit/render';
import { id, type Picture } from '../../kit/svg';
import { homes } from '../pictures/home';

/** How strongly the outline shines, from calm to bright. */
const strengths = [0, 0.25, 0.5, 0.75, 1];

/** The old cottage with light around it and on it. */
function shining(strength: number): Picture {
  const { width, height, ...home } = homes['home_building_more_levels_0']!;
  const key = id('shine');
  const flood = (name: string, colour: string, opacity: number) =>
    `<feFlood flood-color="${colour}" flood-opacity="${opacity}" result="${name}"/>`;
  const body = `<filter id="${key}" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB">
<feMorphology in="SourceAlpha" operator="dilate" radius="3" result="wide"/><feGaussianBlur in="wide" stdDeviation="3" result="halo"/>
${flood('gold', tones.sun.base, 0.4 + 0.6 * strength)}<feComposite in="gold" in2="halo" operator="in" result="outside"/>
<feMorphology in="SourceAlpha" operator="erode" radius="2.5" result="narrow"/><feGaussianBlur in="narrow" stdDeviation="1.2" result="inner"/>
${flood('light', tones.sun.light, 0.35 + 0.65 * strength)}<feComposite in="light" in2="inner" operator="out" result="rim"/><feComposite in="rim" in2="SourceAlpha" operator="in" result="edge"/>
<feComponentTransfer in="SourceGraphic" result="lit"><feFuncR type="linear" slope="${1 + 0.2 * strength}"/><feFuncG type="linear" slope="${1 + 0.16 * strength}"/><feFuncB type="linear" slope="${1 + 0.06 * strength}"/></feComponentTransfer>
<feMerge><feMergeNode in="outside"/><feMergeNode in="lit"/><feMergeNode in="edge"/></feMerge></filter><g filter="url(#${key})">${frozen({ width, height, body: home.body }, 3)}</g>`;
  return { width, height, body };
}

/** The Home asks to be tapped: its light swells and fades, twenty steps each second. */
export const homeShines = () => ({
  pictures: strengths.map(shining),
  order: [0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 4, 4, 3, 3, 2, 2, 1, 1],
});
