import { mix } from '../kit/colour';
import { area, down, fading, line } from '../kit/paint';
import { palette } from '../kit/palette';
import { orvia } from '../people/cast/orvia';
import { sparkles } from './effects/light';
import { portrait } from './icons/portraits';
import { gift } from './icons/presents';
import { tick } from './icons/signs';
import { goldLine, paper, sunken } from './materials';
import { medallion } from './medallion';
import { dimmed, lifted, type Tone, tones, volume } from './paint';
import { box, circle } from './shapes';

/** The calendar of daily rewards: its plaque and its cards. */

const lilac: Tone = {
  light: mix(tones.violet.light, '#ffffff', 0.72),
  base: mix(tones.violet.light, palette.cream, 0.45),
  dark: mix(tones.violet.light, tones.violet.base, 0.45),
  edge: tones.violet.dark,
};

/** A card with a light head for the day and a body of its own tone. */
function dayCard(width: number, height: number, tone: Tone, content = ''): string {
  const card = box(6, 5, width - 13, height - 13, 14);
  const head = box(13, 11, width - 27, 26, 9);
  return (
    lifted(area(card, tone.edge), 3) +
    area(card, down(tone.light, tone.base, mix(tone.base, tone.dark, 0.7))) +
    volume(card, '#ffffff', tone.dark, 4, 0.6) +
    goldLine(card, 3.4) +
    content +
    area(head, mix(tone.light, '#ffffff', 0.55), 'opacity="0.9"')
  );
}

/** A day whose reward was taken. */
export const claimedDay = (width: number, height: number) =>
  dimmed(dayCard(width, height, tones.paper), 0.92) +
  `<g opacity="0.95">${area(circle(width / 2, height / 2 + 16, 27), tones.leaf.edge)}${area(circle(width / 2, height / 2 + 16, 25), tones.leaf.base)}${tick({ x: width / 2, y: height / 2 + 17, size: 38 })}</g>`;

/** A day to come: its reward is still wrapped. */
export const comingDay = (width: number, height: number) =>
  dayCard(width, height, lilac, `<g opacity="0.9">${gift({ x: width / 2, y: height / 2 + 15, size: 62 })}</g>`);

/** Today, with a dark band for the amount. */
export function today(width: number, height: number): string {
  const band = box(13, height / 2 + 15, width - 27, 36, 10);
  return dayCard(
    width,
    height,
    tones.sun,
    area(band, mix(tones.gold.edge, palette.rubyDark, 0.3), 'opacity="0.85"') + sunken(band, 3, 0.6),
  );
}

/** The great reward at the end. */
export function greatDay(width: number, height: number): string {
  const card = box(9, 8, width - 19, height - 20, 20);
  const field = box(23, 58, width - 47, height - 128, 14);
  const foot = box(23, height - 64, width - 47, 40, 12);
  return (
    lifted(area(card, tones.gold.edge), 5) +
    area(card, down(tones.sun.light, tones.sun.base, tones.gold.dark)) +
    volume(card, '#ffffff', tones.gold.dark, 7, 0.7) +
    goldLine(card, 6) +
    paper(field) +
    area(field, fading('#ffffff', 0.1, 0.8)) +
    sunken(field, 5, 0.45) +
    goldLine(field, 2.4) +
    area(box(23, 22, width - 47, 30, 10), '#ffffff', 'opacity="0.65"') +
    area(foot, '#ffffff', 'opacity="0.65"') +
    sparkles([24, 60, 13], [width - 26, 78, 10], [30, height - 74, 9])
  );
}

/** The plaque over the cards: a field for two lines of text, presents, and Orvia at its right end. */
export function calendarTitle(width: number, height: number): string {
  const plaque = box(12, 3, width - 40, height - 18, 26);
  const field = box(24, 13, 584, height - 38, 17);
  const presents = [678, 812, 744].map((x, at) => gift({ x, y: height / 2 - 4 + (at < 2 ? 4 : 0), size: at < 2 ? 58 : 76 }));
  return (
    lifted(area(plaque, lilac.edge), 4) +
    area(plaque, down(lilac.light, lilac.base)) +
    volume(plaque, '#ffffff', lilac.dark, 5, 0.6) +
    goldLine(plaque, 5) +
    area(field, '#ffffff', 'opacity="0.35"') +
    line(field, tones.gold.dark, 1.2, 'opacity="0.6"') +
    presents.join('') +
    medallion({ x: width - 64, y: height / 2 - 4, radius: 47, picture: portrait(orvia.person, orvia.poses[17]), share: 1, tone: tones.sun })
  );
}

/** Warm light around a card of the given size. */
export const cardGlow = (width: number, height: number) =>
  `<g filter="blur(11px)">${area(box(30, 30, width - 60, height - 60, 26), tones.sun.base, 'opacity="0.95"')}</g>`;
