/*
 * Builds animals as SVG strings and stands them on a spot of the picture. Ready-made pictures from
 * noto and the hand-drawn lion and panda end in the same path: modelled wraps the art in a
 * light-and-shade filter, placed lays a shade beneath and mirrors the group, and stand moves the
 * result to its spot. An animal that hangs or swims skips placed, so it gets the filter but no
 * ground shade. Art is drawn with zero at the feet and negative y upwards.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { id, noto } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';
import { type Spot, stand } from './projection';

/**
 * Two decimals keep the markup short, and going back through Number drops trailing zeros, so 0.50
 * is written as 0.5.
 */
const short = (value: number) => Number(value.toFixed(2));

/** Gives a flat animal a body: light on its upper left, shade on its lower right, and the valley's milder colours. */
function modelled(art: string, size: number): string {
  // Taken once, because the filter's id and the url that refers to it must be the same text.
  const key = id('body');
  // Cuts a rim from the outline: the blurred shape is shifted, and what it no longer covers of the
  // sharp shape is filled with the colour. A negative shift therefore leaves the lower right edge
  // and a positive one the upper left. At size 100, -0.05 moves the blur by -5 and -6.
  const rim = (name: string, away: number, colour: string, strength: number) =>
    `<feOffset in="soft" dx="${short(away * size)}" dy="${short(away * size * 1.2)}"/><feComposite in="SourceAlpha" operator="out" result="${name}Edge"/><feFlood flood-color="${colour}" flood-opacity="${strength}"/><feComposite in2="${name}Edge" operator="in" result="${name}"/>`;
  // The merge order matters: the softened colours lie at the bottom, then shade, then light. Both
  // rims are cut from the animal's own outline, so they do not spill past it. Without sRGB the
  // filter would reckon in linear light and give other tones.
  return `<filter id="${key}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="${short(size * 0.035)}" result="soft"/>
<feColorMatrix in="SourceGraphic" type="saturate" values="0.82" result="mild"/>${rim('shade', -0.05, palette.night, 0.5)}${rim('light', 0.035, palette.cream, 0.55)}<feMerge><feMergeNode in="mild"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge></filter><g filter="url(#${key})">${art}</g>`;
}

/**
 * The shade is outside the mirrored group, so it stays a little to the right whichever way the
 * animal looks. The last parameter is half its width as a share of the size: 0.46 at size 100
 * gives a radius of 46.
 */
const placed = (spot: Spot, size: number, mirror: boolean, art: string, wide = 0.46) =>
  stand(
    spot,
    `<ellipse cx="${short(size * 0.07)}" cy="${short(size * 0.01)}" rx="${short(size * wide)}" ry="${short(size * 0.11)}" fill="#16282a" opacity="0.3"/><g transform="scale(${mirror ? -1 : 1} 1)">${modelled(art, size)}</g>`,
  );

/** An animal of the picture set that stands on the ground. They look to the left; `mirror` turns them. */
export const animal = (spot: Spot, name: string, size: number, mirror = false) =>
  placed(spot, size, mirror, noto(name, { x: 0, y: -size * 0.46, size }), 0.32);

/** An animal as it hangs, climbs or swims: without a shade on the ground, turned round its middle. */
export const climber = (spot: Spot, name: string, size: number, rotation = 0, mirror = false) =>
  stand(spot, modelled(noto(name, { x: 0, y: 0, size, rotation, mirror }), size));

const fur = mix(palette.gold, palette.goldDark, 0.16);

/** A lion that rests on its belly, with its head up; without a mane it is a lioness. */
export function lion(spot: Spot, size: number, mirror = false, mane = true): string {
  const leg = shaded(fur, 0.1);
  // Both heads are centred on x 24, so either fits the same body.
  const head = mane
    ? noto('lion', { x: 24, y: -52, size: 54 })
    : `<circle cx="11" cy="-60" r="6.5" fill="${leg}"/><circle cx="37" cy="-60" r="6.5" fill="${leg}"/><circle cx="11" cy="-59" r="3.4" fill="${shaded(palette.ruby, 0.2)}" opacity="0.5"/><circle cx="37" cy="-59" r="3.4" fill="${shaded(palette.ruby, 0.2)}" opacity="0.5"/><ellipse cx="24" cy="-48" rx="18" ry="17" fill="${sunlit(fur, 0.12)}"/><ellipse cx="24" cy="-41" rx="9" ry="7.5" fill="${palette.cream}"/><path d="M20 -46h8l-4 5z" fill="${palette.ink}"/><path d="M24 -41v3m-5 1q3 2 5 -1q2 3 5 1" fill="none" stroke="${palette.ink}" stroke-width="1.5"/><circle cx="16" cy="-51" r="3" fill="${palette.ink}"/><circle cx="32" cy="-51" r="3" fill="${palette.ink}"/>`;
  // Later shapes cover earlier ones: tail, body, haunch, paws, and the head last.
  const art = `<path d="M92 -10q16 2 17 -9q1 -8 -5 -13" fill="none" stroke="${fur}" stroke-width="5" stroke-linecap="round"/><ellipse cx="103" cy="-34" rx="5" ry="7.5" transform="rotate(-24 103 -34)" fill="${palette.wood}"/>
<path d="M12 -4Q8 -42 34 -45Q58 -44 74 -44Q98 -42 98 -16Q98 0 80 0H20Q12 0 12 -4z" fill="${fur}"/><path d="M62 -4Q54 -30 74 -36Q95 -36 96 -14Q95 -2 82 -1z" fill="${sunlit(fur, 0.2)}"/><path d="M62 -4Q54 -30 74 -36" fill="none" stroke="${shaded(fur, 0.3)}" stroke-width="1.6"/>
<rect x="52" y="-9" width="32" height="10" rx="5" fill="${sunlit(fur, 0.2)}"/><rect x="18" y="-12" width="34" height="12" rx="6" fill="${leg}"/><rect x="-4" y="-10" width="40" height="11.5" rx="5.7" fill="${sunlit(fur, 0.16)}"/><path d="M1 -3v3M6 -3v3" stroke="${shaded(fur, 0.4)}" stroke-width="1.2"/>${head}`;
  // The shift is applied before the scale and brings x 48 of the drawing to zero, the line round
  // which placed mirrors it. At size 50, x 98 lands at 25.
  return placed(spot, size, mirror, `<g transform="scale(${short(size / 100)}) translate(-48 0)">${art}</g>`);
}

const stem = mix(palette.leaf, palette.leafLight, 0.5);

/** A panda that sits and eats bamboo. */
export function panda(spot: Spot, size: number, mirror = false): string {
  const [white, black] = [colours.white, mix(palette.night, palette.ink, 0.4)];
  const soles = [-21, 21]
    .map(
      (x) =>
        `<ellipse cx="${x}" cy="-10" rx="12" ry="13" fill="${black}"/><ellipse cx="${x}" cy="-8" rx="6" ry="6.6" fill="${mix(black, palette.stone, 0.45)}"/>`,
    )
    .join('');
  // The stem is painted over the face and the arms come last, so that the paws close round the
  // bamboo.
  const art = `<ellipse cx="0" cy="-28" rx="29" ry="28" fill="${white}"/><path d="M-27 -40Q-20 -58 0 -58Q20 -58 27 -40Q14 -33 0 -34Q-14 -33 -27 -40z" fill="${black}"/>${soles}
${noto('panda', { x: 0, y: -72, size: 56 })}<path d="M-30 -22L8 -62" stroke="${stem}" stroke-width="4.4" stroke-linecap="round"/><path d="M-22 -30l4 4M-8 -45l4 4" stroke="${shaded(stem, 0.35)}" stroke-width="1.4"/><path d="M-30 -22q-12 -2 -14 6q10 2 14 -6M-28 -24q-12 -10 -18 -3q8 7 18 3" fill="${palette.leaf}"/>
<path d="M-26 -42Q-34 -26 -20 -24Q-10 -24 -12 -32Q-20 -32 -18 -42zM26 -42Q32 -28 18 -30Q4 -36 0 -46Q-4 -56 4 -56Q12 -44 20 -46z" fill="${black}"/>`;
  // Drawn round x 0 already, so it needs only the scale, without the lion's shift.
  return placed(spot, size, mirror, `<g transform="scale(${short(size / 100)})">${art}</g>`);
}
