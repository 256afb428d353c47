/*
 * Composes the music room as one Scene: furniture, instruments and walls become named drawings in
 * scenery, and a separate light string is laid out beside them. Places are given in the hall's own
 * coordinates; hall.at, upright and laid turn them into positions in the picture. The musical box
 * is drawn twice from the same place, once still in the scenery and once with a running time in
 * dance. The key score is also named in things.ts, by the postcard that lists it under behind.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { type Area, placed } from '../../lib/brush';
import { cushion, framed } from '../../lib/interior';
import { pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { hours, oldTown } from '../../lib/oldTown';
import { bust } from '../../lib/parlour';
import { laid, upright } from '../../lib/perspective';
import { canvas, type Scene } from '../../lib/scene';
import { instrumentCabinet, windowBench } from './cabinet';
import { musicalBox } from './dancer';
import { hall, shell, sunOnFloor } from './hall';
import { harmonium, organ, score } from './harmonium';
import { bassDrum, bassViol, crystalChandelier, kettledrum } from './instruments';
import { carpet, celloCase, looseSheet } from './onTheFloor';
import { chair, conductorsPodium, notesStand, scorePile, stage } from './orchestra';
import { column, doors, festoon, lyreRelief } from './ornaments';
import { things } from './things';

/**
 * Measures from the organ, so the box follows when the organ moves. The things on the lid use the
 * same sum at depth 22; the box stands at 24.
 */
const [boxX, boxY] = hall.at(organ.x + 148, organ.lid, 24);
/**
 * Kept as a fixed tuple because TypeScript refuses to spread a plain number array into separate
 * parameters.
 */
const automaton = [boxX, boxY, 78] as const;

/** The musical box plays for nobody; its dancer turns all afternoon. */
export const dance = living(597, 234, '#756869', 24, (time) => musicalBox(...automaton, time));

/**
 * Handed to framed as its view and given an area there. Spreading hours.honey into a new object
 * changes the air for this picture and leaves the shared hour as it was.
 */
const oilPainting = (area: Area) =>
  oldTown({ ...area, hour: { ...hours.honey, air: mix(hours.honey.air, palette.wood, 0.3) }, castle: 0.4, towers: [0.8], seed: 9 });

/** Cushions lean against the wall under the windows. */
const cushions = (
  [
    [122, 36, '#7d9a7c', -8],
    [226, 42, '#a8505a', 7],
    [322, 46, '#d9a05c', -6],
  ] as const
)
  .map(([z, size, colour, turn]) => cushion(...hall.at(18, 62, z), size, colour, turn))
  .join('');

/**
 * The shell is spread first, so a key below with the same name would replace its drawing but keep
 * its place in the order.
 */
const scenery = {
  ...shell,
  carpet: carpet({ x: 176, y: 128, width: 230, height: 216 }),
  sun: sunOnFloor('#ffe9b4', 0.36),
  sheets: looseSheet(300, 156, 24) + looseSheet(430, 330, -32) + looseSheet(336, 320, 66) + looseSheet(140, 250, 12),
  painting: laid(framed({ x: 44, y: -286, width: 114, height: 92, view: oilPainting }), hall.front()),
  doors: doors(478),
  relief: lyreRelief(304, -254, 62) + festoon(238, -262) + festoon(414, -262),
  bust: upright(hall, [52, 36], column() + bust(0, -102, 62), 40),
  bass: upright(hall, [140, 26], bassViol(186, '#a8552a', 5), 54),
  harmonium: harmonium(),
  score: score(306, 33, 84),
  automaton: musicalBox(...automaton),
  cabinet: instrumentCabinet(),
  bench: windowBench() + cushions,
  stage: stage(),
  kettledrums: upright(hall, [500, 190, 15], kettledrum(62), 62) + upright(hall, [566, 214, 15], kettledrum(54, '#c07a3e'), 54),
  chairs: chair(634, 196, 15) + chair(712, 190, 15),
  stands: upright(hall, [414, 62], notesStand(), 34),
  chandelier: placed(crystalChandelier(150, 168), 724, -6),
  podium: conductorsPodium(),
  case: celloCase(452, 404, 64),
  scores: scorePile(24, 446),
  drum: upright(hall, [96, 424], bassDrum(84), 84),
};

/** The sun stands low over the roofs: honey on the floor, and the far side of the hall already in shade. */
const light =
  slantedLight(canvas, '#8c7a66', '#4e4870', '#6f6268') +
  pool(200, 150, 470, '#f4bc74', 0.42) +
  pool(724, 92, 190, '#ffe0a0', 0.5) +
  pool(860, 430, 260, '#c89a80', 0.35) +
  sunOnFloor('#ffe2a0', 0.85) +
  vignette(canvas, '#2a1636', 0.6);

/**
 * In light, a later layer paints over an earlier one, which leaves the vignette on top.
 */
export const scene: Scene = { name: 'musicRoom', scenery, light, things };
