/*
 * Makes the cottage glow in five strengths and gives the order in which they swell and fade. Each
 * picture wraps the same drawing in an SVG filter of its own, and the strength sets only the
 * light, so the cottage keeps its place.
 */
import { tones } from '../../interface/paint';
import { frozen } from '../../kit/render';
import { id, type Picture } from '../../kit/svg';
import { homes } from '../pictures/home';

const home = homes['home_building_more_levels_0']!;
const { width, height } = home;

/** How strongly the outline shines, from calm to bright. */
const strengths = [0, 0.25, 0.5, 0.75, 1];

/** The old cottage with light around it and on it. */
function shining(cottage: string, strength: number): Picture {
  const key = id('shine');
  const light = (name: string, colour: string, opacity: number) =>
    `<feFlood flood-color="${colour}" flood-opacity="${opacity}"/><feComposite in2="${name}" operator="in" result="${name}Light"/>`;
  // The blurred outline, made 2.2 times stronger, is the halo. A second blur, cut off below about
  // 0.58, leaves a shrunken shape; taking it from the outline leaves the rim. The halo is merged
  // below the cottage, the rim above.
  const body = `<filter id="${key}" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB">
<feGaussianBlur in="SourceAlpha" stdDeviation="3.4"/><feComponentTransfer result="halo"><feFuncA type="linear" slope="2.2"/></feComponentTransfer>
<feGaussianBlur in="SourceAlpha" stdDeviation="1.8"/><feComponentTransfer result="inner"><feFuncA type="linear" slope="2.4" intercept="-1.4"/></feComponentTransfer>
<feComposite in="SourceAlpha" in2="inner" operator="out" result="rim"/>
${light('halo', tones.sun.base, 0.4 + 0.6 * strength)}${light('rim', tones.sun.light, 0.35 + 0.65 * strength)}
<feComponentTransfer in="SourceGraphic" result="lit"><feFuncR type="linear" slope="${1 + 0.2 * strength}"/><feFuncG type="linear" slope="${1 + 0.16 * strength}"/><feFuncB type="linear" slope="${1 + 0.06 * strength}"/></feComponentTransfer>
<feMerge><feMergeNode in="haloLight"/><feMergeNode in="lit"/><feMergeNode in="rimLight"/></feMerge></filter><g filter="url(#${key})">${cottage}</g>`;
  return { width, height, body };
}

/** The Home asks to be tapped: its light swells and fades, twenty steps each second. */
export function homeShines() {
  const cottage = frozen(home, 3);
  // The order holds indexes into the pictures. Its 18 steps last 0.9 seconds and lead from 1 back
  // to 0, so it repeats smoothly.
  return {
    pictures: strengths.map((strength) => shining(cottage, strength)),
    order: [0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 4, 4, 3, 3, 2, 2, 1, 1],
  };
}
