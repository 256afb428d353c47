import { mkdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { toSvg } from '../kit/svg';
import { cast } from './cast';
import { dogSize, drawDog } from './dog';
import { type Expression, expressions } from './expression';
import { cloth, weaveNames } from './fabric';
import { drawFace } from './face';
import { fontFiles } from './fonts';
import { bob, curls, gathered, type Hair, short, underHat, wornUp } from './hairstyles';
import { hand, handNames } from './hands';
import { hat, hats } from './headwear';
import { filters, inside, solid } from './paint';
import { type Character, drawPerson, size } from './puppet';
import { fabrics, hair, plain } from './tones';

/** Pictures to look things up: all poses with their numbers, and all parts with their names. */
const folder = new URL('pictures/', import.meta.url).pathname;
mkdirSync(folder, { recursive: true });
const paper = mix(palette.paper, palette.leafLight, 0.35);

interface Cell {
  name: string;
  drawing: string;
}

function draw(file: string, cells: readonly Cell[], columns: number, [width, height]: readonly [number, number], density: number): void {
  const body = cells
    .map(
      ({ name, drawing }, i) => `<g transform="translate(${(i % columns) * width} ${Math.floor(i / columns) * height})">${drawing}
    <text x="12" y="34" font-family="Acme" font-size="${Math.min(30, width / 8)}" fill="${palette.ink}">${name}</text></g>`,
    )
    .join('');
  const picture = {
    width: columns * width,
    height: Math.ceil(cells.length / columns) * height,
    body: `${filters}<rect width="100%" height="100%" fill="${paper}"/>${body}`,
  };
  const options = { fitTo: { mode: 'zoom', value: density }, font: { fontFiles: fontFiles(), loadSystemFonts: false } } as const;
  writeFileSync(folder + file, new Resvg(toSvg(picture), options).render().asPng());
}

const poses = ({ number, person, poses: all }: Character): Cell[] =>
  Object.entries(all).map(([pose, wanted]) => ({
    name: `${number}_${pose}`,
    drawing: inside('M0 0H400V540H0Z', drawPerson(person, wanted, { breath: 0, eyes: 1 })),
  }));

const [orvia, ...others] = cast;
const { face } = orvia!.person;
const onHead = (name: string, expression: Expression, worn: Hair, extras = '', ear = true): Cell => ({
  name,
  drawing: `<g transform="translate(108 186)">${worn.back}${drawFace({ ...face, ear }, expression)}${worn.front}${extras}</g>`,
});

draw('orvia.png', poses(orvia!), 7, [size.width, size.height], 0.7);
draw('cast.png', others.flatMap(poses), 7, [size.width, size.height], 0.7);
draw(
  'dog.png',
  [0, 2, 4, 6].map((step) => ({ name: `10_0, picture ${step + 1}`, drawing: inside('M0 0H400V440H0Z', drawDog(step / 8)) })),
  4,
  [dogSize.width, dogSize.height],
  1,
);
draw(
  'parts.png',
  [
    ...Object.entries(expressions).map(([name, expression]) => onHead(name, expression, gathered(hair.auburn), '', false)),
    ...Object.entries({
      gathered: gathered(hair.auburn),
      wornUp: wornUp(hair.chestnut),
      bob: bob(hair.plum),
      short: short(hair.black),
      curls: curls(hair.black),
    }).map(([name, worn]) => onHead(name, expressions.calm, worn)),
    ...Object.entries(hats).map(([name, cut]) =>
      onHead(`hats.${name}`, expressions.calm, underHat(short(hair.chestnut)), hat(cut, fabrics.felt, plain(palette.gold))),
    ),
    ...handNames.map((name) => ({ name, drawing: `<g transform="translate(50 170) scale(2)">${hand(name, face.skin)}</g>` })),
    ...weaveNames.map((weave) => ({ name: weave, drawing: solid('medium', cloth('M30 80H190V240H30Z', { colour: palette.teal, weave })) })),
  ],
  9,
  [220, 290],
  0.85,
);
