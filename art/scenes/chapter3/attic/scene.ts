import { shaft, sunPatches } from '../../lib/beams';
import { bookPile, books, vessels } from '../../lib/clutter';
import { shelf } from '../../lib/furniture';
import { pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { canvas, type Scene } from '../../lib/scene';
import type { Thing } from '../../lib/things';
import { bed, dogBasket, hangingShelf, ragRug, starCurtain, starValance } from './bed';
import { dormer, laceCurtain, room } from './room';
import { bentChair, billArt, breakfastTable, buttonCabinet, clothBolts, playbill, ringCake, servedSlice, treadleMachine } from './sewing';
import { blueJars, boiling, chimney, logs, panRail, stove } from './stove';
import { morningView } from './view';

const pane = { x: 300, y: 66, width: 424, height: 230 };

/** The top plate of the stove. */
const [stoveX, stoveY] = [752, 330] as const;
export const kettle = living(796, 350, '#a08a80', 16, (time) => boiling(stoveX, stoveY, time));

const scenery = {
  room: room(),
  window:
    dormer(pane, morningView(pane)) +
    laceCurtain({ x: 296, y: 70, width: 92, height: 224 }, -1) +
    laceCurtain({ x: 636, y: 70, width: 92, height: 224 }, 1),
  bills: playbill(778, 118, 46, 12, '#e8cfa0', billArt.rose) + playbill(178, 96, 46, -20, '#a8c4c8', billArt.swan),
  chimney: chimney({ x: 858, y: -10, width: 118, height: 442 }),
  shelf:
    hangingShelf({ x: 116, y: 226, width: 116, height: 160 }) +
    books({ x: 124, y: 230, width: 60, height: 38, seed: 4 }) +
    vessels({ x: 190, y: 230, width: 34, height: 26, seed: 3 }),
  kitchen: shelf({ x: 862, y: 150, width: 110 }) + blueJars(868, 156, [44, 38, 32, 27]) + panRail(866, 206, 104),
  cabinet: buttonCabinet({ x: 540, y: 326, width: 168, height: 92 }) + bookPile({ x: 650, y: 334, width: 40, count: 2, seed: 2 }),
  machine: treadleMachine({ x: 322, y: 332, width: 178, height: 110 }),
  stove: stove(stoveX, stoveY, [862, 208]) + boiling(stoveX, stoveY, 0),
  logs: logs({ x: 872, y: 442, width: 78, height: 52 }),
  bed: bed({ x: -24, y: 344, width: 270, height: 104 }),
  valance: starValance({ x: -10, y: 46, width: 190, height: 34 }),
  curtain: starCurtain({ x: -16, y: 50, width: 120, height: 440 }),
  rug: ragRug({ x: 290, y: 456, width: 236, height: 60 }),
  chair: bentChair({ x: 776, y: 388, width: 68, height: 120 }),
  basket: dogBasket({ x: 850, y: 462, width: 122, height: 54 }),
  bolts: clothBolts({ x: 962, y: 520, width: 86, height: 190 }),
  table:
    breakfastTable({ x: 560, y: 406, width: 200, height: 116, depth: 54 }) +
    ringCake(664, 436, 62) +
    servedSlice(594, 436) +
    servedSlice(626, 450) +
    servedSlice(704, 452) +
    servedSlice(734, 434),
};

/** The sun has just reached the roofs: rose on the slope, gold on the floor. */
const light =
  slantedLight(canvas, '#857888', '#5f5480', '#7c7088') +
  pool(512, 190, 470, '#ffc090', 0.5) +
  sunPatches({ x: 330, y: 398, width: 364, height: 170, lean: 60, spread: 1.7, columns: 4, rows: 2, colour: '#ffe0a0', opacity: 0.5 }) +
  shaft([310, 80, 400], [250, 540, 560], '#ffd8a0', 0.16) +
  pool(796, 385, 120, '#ffb060', 0.4) +
  vignette(canvas, '#2c1c48', 0.5);

const things: Thing[] = [];

export const scene: Scene = { name: 'attic', scenery, light, things };
