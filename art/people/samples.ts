import { mkdirSync, writeFileSync } from 'node:fs';
import { mix } from '../kit/colour';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { png } from '../kit/render';
import { clipped } from '../kit/svg';
import { cast } from './cast';
import { dogSize, drawDog } from './dog';
import { type Expression, expressions } from './expression';
import { cloth, weaveNames } from './fabric';
import { drawFace } from './face';
import { bob, curls, gathered, type Hair, short, underHat, wornUp } from './hairstyles';
import { hand, handNames } from './hands';
import { hat, hats } from './headwear';
import { filters, solid } from './paint';
import { type Character, drawPerson, size } from './puppet';
import { fabrics, hair, plain } from './tones';

/** Pictures to look things up: all poses with their numbers, and all parts with their names. */
const folder = `${import.meta.dirname}/out`;
mkdirSync(folder, { recursive: true });
const paper = mix(palette.paper, palette.leafLight, 0.35);

interface Cell {
  name: string;
  drawing: string;
}

async function draw(
  file: string,
  cells: readonly Cell[],
  columns: number,
  [width, height]: readonly [number, number],
  density: number,
): Promise<void> {
  const body = cells
    .map(
      ({ name, drawing }, i) =>
        `<g transform="translate(${(i % columns) * width} ${Math.floor(i / columns) * height})">${drawing}${lettering(name, { x: 12, y: 24, size: Math.min(30, width / 8), anchor: 'start' })}</g>`,
    )
    .join('');
  const picture = {
    width: columns * width,
    height: Math.ceil(cells.length / columns) * height,
    body: `${filters}<rect width="100%" height="100%" fill="${paper}"/>${body}`,
  };
  writeFileSync(`${folder}/${file}`, await png(picture, density));
}

const poses = ({ number, person, poses: all }: Character): Cell[] =>
  Object.entries(all).map(([pose, wanted]) => ({
    name: `${number}_${pose}`,
    drawing: clipped('M0 0H400V540H0Z', drawPerson(person, wanted, { breath: 0, eyes: 1 })),
  }));

const [orvia, ...others] = cast;
const { face } = orvia!.person;
const onHead = (name: string, expression: Expression, worn: Hair, extras = '', ear = true): Cell => ({
  name,
  drawing: `<g transform="translate(108 186)">${worn.back}${drawFace({ ...face, ear }, expression)}${worn.front}${extras}</g>`,
});

await draw('orvia.png', poses(orvia!), 7, [size.width, size.height], 0.7);
await draw('cast.png', others.flatMap(poses), 7, [size.width, size.height], 0.7);
await draw(
  'dog.png',
  [0, 2, 4, 6].map((step) => ({ name: `10_0, picture ${step + 1}`, drawing: clipped('M0 0H400V440H0Z', drawDog(step / 8)) })),
  4,
  [dogSize.width, dogSize.height],
  1,
);
await draw(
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
