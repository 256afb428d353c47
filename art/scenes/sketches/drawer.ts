/*
 * Sketches a small scene in which a single drawer fills the whole canvas and five things lie
 * spread over it. Scenery, light and things are built separately and joined in the export at the
 * end.
 */
import { palette } from '../../kit/palette';
import { mix } from '../lib/colour';
import { drawerInside } from '../lib/interior';
import { pool, slantedLight, vignette } from '../lib/light';
import { object } from '../lib/objects';
import { canvas, type Scene } from '../lib/scene';
import type { Thing } from '../lib/things';

/** A drawer seen from above. Here everything "leans": it keeps its full shape and drops its shadow on the paper. */
const scenery = { drawer: drawerInside({ ...canvas, paper: mix(palette.paper, palette.teal, 0.2) }) };

const things: Thing[] = [
  { label: 'Scissors', art: object('scissors'), x: 180, y: 200, size: 110, pose: 'leans', turn: 30 },
  { label: 'Envelope', art: object('envelope'), x: 520, y: 160, size: 120, pose: 'leans', turn: -14 },
  { label: 'Compass', art: object('compass'), x: 560, y: 340, size: 80, pose: 'leans' },
  { label: 'Glasses', art: object('glasses'), x: 840, y: 230, size: 110, pose: 'leans', turn: 20 },
  { label: 'Key', art: object('old-key'), x: 240, y: 390, size: 80, pose: 'leans', turn: 70 },
];

/**
 * Three layers in one string, painted in this order: the slanted light over the canvas, a warm
 * pool centred near the upper left at (300, 100), and the vignette last, so that it also darkens
 * the pool.
 */
const light = slantedLight(canvas, '#b09c80', '#6a6480') + pool(300, 100, 600, '#ffe0b0', 0.5) + vignette(canvas);

export const scene: Scene = { name: 'drawer', scenery, light, things };
