/*
 * Draws the advert's picture as one SVG text in the colours of the palette. Small helpers give the
 * repeated parts as strings, and the picture sets them in place from back to front: sky, rays,
 * hills, flowers, the jar with its lid and label, and last the bees. What comes later in the text
 * covers what came before, so the order matters. The bees move by the `hover` keyframes of
 * style.ts and stand still on a page without them.
 */
import { palette as p } from '../../../art/kit/palette';

/**
 * One ray is a thin triangle with its tip at 240,130, behind the jar, turned about that tip. It is
 * 300 long while the farthest corner of the picture is about 273 away, so no ray ends in sight.
 * Fourteen of them stand 360 / 14, about 25.7 degrees, apart.
 */
const ray = (angle: number) => `<path d="M240,130L-60,90L-60,${90 + 46}Z" transform="rotate(${angle} 240 130)"/>`;

/**
 * x and y are the middle of the blossom, and the stem hangs 44 units below it, scaled by size: a
 * flower at y 150 with size 1 reaches down to 194. The five petals are one ellipse turned in steps
 * of 72 degrees, and the golden circle comes last to cover where they meet.
 */
const flower = (x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x},${y}) scale(${size})"><path d="M0,4Q3,24 0,44" stroke="${p.leafDark}" stroke-width="4" fill="none"/>` +
  `<path d="M1,34Q16,20 22,30Q12,42 1,34Z" fill="${p.leaf}"/>` +
  [0, 72, 144, 216, 288].map((turn) => `<ellipse cy="-10" rx="7.5" ry="10" fill="${colour}" transform="rotate(${turn})"/>`).join('') +
  `<circle r="6.5" fill="${p.gold}"/></g>`;

/**
 * Drawn around 0,0 and facing right, so that one drawing serves twice; the second use has a
 * negative x scale and faces left. Each bee is placed by an outer group and moved by an inner one,
 * because an animated CSS transform would replace a transform attribute on the same group and
 * throw the bee into the corner.
 */
const bee = `<g>
  <ellipse cx="-5" cy="-15" rx="8" ry="13" fill="${p.cream}" opacity="0.85" transform="rotate(-24 -5 -15)"/>
  <ellipse cx="9" cy="-15" rx="8" ry="13" fill="${p.cream}" opacity="0.85" transform="rotate(20 9 -15)"/>
  <ellipse rx="20" ry="13" fill="${p.gold}" stroke="${p.ink}" stroke-width="2.5"/>
  <path d="M-7,-12Q-11,0 -7,12M3,-12.5Q-1,0 3,12.5" stroke="${p.ink}" stroke-width="5" fill="none"/>
  <circle cx="13" cy="-3" r="2.2" fill="${p.ink}"/><path d="M10,4Q14,7 17,2" stroke="${p.ink}" stroke-width="1.8" fill="none" stroke-linecap="round"/>
</g>`;

/** A pretended advert: the honey of the valley's bees. */
export const advertPicture = `<svg class="picture" viewBox="0 0 480 220" role="img" aria-label="A jar of valley honey">
  <defs>
    <linearGradient id="honey" x2="0.6" y2="1"><stop stop-color="${p.goldLight}"/><stop offset="0.45" stop-color="${p.gold}"/><stop offset="1" stop-color="${p.goldDark}"/></linearGradient>
    <linearGradient id="lid" x2="0" y2="1"><stop stop-color="${p.woodLight}"/><stop offset="1" stop-color="${p.woodDark}"/></linearGradient>
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${p.sky}"/><stop offset="1" stop-color="${p.skyWarm}"/></linearGradient>
  </defs>
  <rect width="480" height="220" fill="url(#sky)"/>
  <g fill="${p.cream}" opacity="0.5">${Array.from({ length: 14 }, (_, index) => ray((index * 360) / 14)).join('')}</g>
  <path d="M0,176Q110,130 240,166T480,150V220H0Z" fill="${p.leafLight}"/><path d="M0,200Q140,166 300,194T480,186V220H0Z" fill="${p.leaf}"/>
  ${flower(62, 150, 1, p.cream)}${flower(102, 172, 0.75, p.ruby)}${flower(396, 158, 0.9, p.ruby)}${flower(436, 144, 1.05, p.cream)}
  <ellipse cx="250" cy="199" rx="84" ry="11" fill="${p.leafDark}" opacity="0.55"/>
  <path d="M186,72Q168,80 170,104V176Q170,198 194,198H286Q310,198 310,176V104Q312,80 294,72Z" fill="url(#honey)" stroke="${p.ink}" stroke-width="3.5"/>
  <path d="M182,104V170" stroke="${p.cream}" stroke-width="7" stroke-linecap="round" opacity="0.75"/>
  <rect x="180" y="44" width="120" height="30" rx="9" fill="url(#lid)" stroke="${p.ink}" stroke-width="3.5"/>
  <path d="M190,52H288" stroke="${p.paperEdge}" stroke-width="4" stroke-linecap="round" opacity="0.6"/>
  <rect x="196" y="104" width="88" height="68" rx="10" fill="${p.paper}" stroke="${p.goldDark}" stroke-width="2.5"/>
  <text x="240" y="134" font-family="Acme" font-size="23" text-anchor="middle" fill="${p.tealDark}">Valley</text>
  <text x="240" y="158" font-family="Acme" font-size="23" text-anchor="middle" fill="${p.tealDark}">Honey</text>
  <g transform="translate(356,66)"><g style="animation: hover 1.8s ease-in-out infinite">${bee}</g></g>
  <g transform="translate(118,84) scale(-0.7,0.7)"><g style="animation: hover 2.3s ease-in-out infinite">${bee}</g></g>
</svg>`;
