/*
 * Paints the thumbs of the events from two tables, one for normal and one for golden events. An
 * entry names only a place, a deed and some things; its position in the table gives the picture
 * its name and also picks the horse and the colour of its cloth. Each scene is built up from back
 * to front on a ground of 440 by 242 and then halved. Horses, hurdles and things share the
 * coordinates of that ground, so a number in the tables is measured there and not in the finished
 * thumb.
 */
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { darker, lighter } from '../../people/colour';
import { drawHorse, type HorsePose, horses } from '../../people/horse';
import { filters, solid, spot } from '../../people/paint';
import { confetti } from '../effects/light';
import { tones } from '../paint';
import { type EventPlace, eventPlaces, eventView } from '../paintings/eventPlaces';
import { shown } from '../paintings/painting';
import { object, type Pictures, sized } from '../picture';
import { box } from '../shapes';

/** One picture for every event: a place, a horse that does something there, and things that tell what it is about. */

type Thing = readonly [name: string, x: number, size: number, foot?: number];

/**
 * What one thumb shows. Only the place is required.
 */
interface Event {
  place: EventPlace;
  /**
   * Left out, the horse just stands.
   */
  does?: keyof typeof deeds;
  /**
   * Things with their middle x, their size and the height of their foot, which is 232 if left out.
   */
  things?: readonly Thing[];
  /** What the horse jumps over. */
  jump?: 'pole' | 'poles' | 'wall';
  /** A second horse runs behind the first. */
  rival?: boolean;
}

interface Deed {
  /**
   * Handed to the horse's drawing as it is; an empty pose leaves everything at that drawing's
   * defaults.
   */
  pose: HorsePose;
  /** Degrees by which it rises. */
  turn: number;
  /** How far its hooves are off the ground. */
  up: number;
  /**
   * Scale of the horse, 0.39 if left out. The deeds that lift it highest use a smaller one.
   */
  size?: number;
}

/**
 * The check by satisfies keeps the exact names, so an event can only name a deed that stands here.
 */
const deeds = {
  stands: { pose: {}, turn: 0, up: 0 },
  greets: { pose: { lift: 1, nod: 8, eyes: 'happy' }, turn: 0, up: 0 },
  walks: { pose: { lift: 0.5, tail: 0.3 }, turn: 0, up: 0 },
  runs: { pose: { leap: 1, tail: 1, nod: 6 }, turn: -2, up: 16 },
  jumps: { pose: { leap: 1, tail: 0.9, nod: 8 }, turn: 5, up: 46, size: 0.31 },
  bucks: { pose: { leap: 1, tail: 1, nod: 12 }, turn: 24, up: 20, size: 0.35 },
} satisfies Record<string, Deed>;

/**
 * The outer list is the group, the inner one the variant. The second entry of the fourth group
 * becomes normal_event_thumb_4_2, so moving an entry renames it and may give it another horse and
 * cloth.
 */
const normal: readonly (readonly Event[])[] = [
  [
    { place: 'arena', does: 'jumps', jump: 'pole' },
    { place: 'arena', does: 'jumps', jump: 'poles', things: [['rosette', 400, 54, 236]] },
    { place: 'palace', does: 'jumps', jump: 'poles', things: [['elephant', 392, 92, 186]] },
  ],
  [
    { place: 'desert', things: [['movie-camera', 388, 84]] },
    {
      place: 'battlefield',
      does: 'walks',
      things: [
        ['movie-camera', 388, 84],
        ['military-helmet', 40, 52],
      ],
    },
    {
      place: 'shore',
      does: 'greets',
      things: [
        ['movie-camera', 388, 84],
        ['two-hearts', 116, 56, 70],
      ],
    },
  ],
  [
    {
      place: 'rosyStudio',
      does: 'greets',
      things: [
        ['bouquet', 80, 70],
        ['camera-with-flash', 372, 74],
      ],
    },
    {
      place: 'tealStudio',
      things: [
        ['framed-picture', 88, 74],
        ['camera-with-flash', 372, 74],
      ],
    },
    {
      place: 'violetStudio',
      does: 'walks',
      things: [
        ['spiral-calendar', 84, 72],
        ['camera-with-flash', 372, 74],
      ],
    },
  ],
  [
    { place: 'racecourse', does: 'runs', things: [['trophy', 398, 70]] },
    { place: 'racecourse', does: 'runs', rival: true },
    {
      place: 'racecourse',
      does: 'runs',
      things: [
        ['rosette', 398, 66],
        ['chequered-flag', 44, 70, 130],
      ],
    },
  ],
  [
    { place: 'arena', does: 'greets', things: [['sports-medal', 394, 78]] },
    { place: 'trail', does: 'walks', things: [['hiking-boot', 392, 54]] },
    { place: 'park', does: 'walks', things: [['womans-hat', 388, 70]] },
  ],
];

/**
 * Same order and naming as the normal events, under golden_event_thumb.
 */
const golden: readonly (readonly Event[])[] = [
  [
    { place: 'arena', does: 'jumps', jump: 'poles', things: [['trophy', 396, 82]] },
    { place: 'arena', does: 'jumps', jump: 'wall', things: [['1st-place-medal', 400, 70]] },
    { place: 'arena', does: 'jumps', jump: 'pole', things: [['stopwatch', 396, 74]] },
  ],
  [
    {
      place: 'park',
      does: 'greets',
      things: [
        ['dog', 92, 84],
        ['movie-camera', 388, 84],
      ],
    },
    {
      place: 'battlefield',
      does: 'greets',
      things: [
        ['military-medal', 76, 76],
        ['movie-camera', 388, 84],
      ],
    },
    {
      place: 'boulevard',
      does: 'walks',
      things: [
        ['clapper-board', 84, 72],
        ['glowing-star', 392, 74],
      ],
    },
  ],
  [
    {
      place: 'violetStudio',
      does: 'greets',
      things: [
        ['guitar', 86, 88],
        ['optical-disk', 370, 66],
      ],
    },
    {
      place: 'palace',
      does: 'greets',
      things: [
        ['bouquet', 84, 74],
        ['crown', 388, 74],
      ],
    },
    {
      place: 'tealStudio',
      things: [
        ['artist-palette', 84, 72],
        ['framed-picture', 374, 78],
      ],
    },
  ],
  [
    {
      place: 'racecourse',
      does: 'runs',
      things: [
        ['bouquet', 52, 68],
        ['trophy', 396, 84],
      ],
    },
    { place: 'boulevard', does: 'runs', things: [['trophy', 396, 88]] },
    { place: 'racecourse', does: 'runs', rival: true, things: [['trophy', 402, 74]] },
  ],
  [
    { place: 'desert', does: 'bucks', things: [['oil-drum', 396, 70]] },
    { place: 'arena', does: 'walks', things: [['cow', 388, 84]] },
    {
      place: 'trail',
      does: 'runs',
      things: [
        ['world-map', 388, 72],
        ['compass', 52, 54],
      ],
    },
  ],
];

/** A saddle on a cloth in the colour of the day. */
function saddle(colour: string): string {
  // The points below are in the horse's own coordinates; the saddle fits only inside the same
  // group as the horse. The strap is drawn first, so the cloth covers its upper end.
  const leather = '#7a4630';
  return (
    line('M346 206Q350 280 340 334', darker(leather, 0.3), 7) +
    solid(
      'medium',
      area('M314 196Q362 210 412 192L420 262Q366 280 310 264Z', colour) + line('M314 256Q366 270 416 254', palette.cream, 5),
    ) +
    solid(
      'small',
      area(
        'M322 186Q328 164 346 180Q366 194 392 180Q408 166 412 186Q408 210 388 216Q386 236 372 252Q352 254 344 244Q342 224 338 212Q326 204 322 186Z',
        lighter(leather, 0.1),
      ),
    )
  );
}

/**
 * Puts horse and saddle with the hooves at x and 226 - up. The shadow is shifted down by up / size
 * before scaling, which comes to exactly up, so it stays on the ground at 226 however high the
 * horse is: for a jump 180 + 46. The horse tilts about a point 200 above its hooves.
 */
const ridden = (breed: number, colour: string, { pose, turn, up, size = 0.39 }: Deed, x = 214) =>
  `<g transform="translate(${x} ${226 - up}) scale(${size})">${spot(10, up / size, 430, 50, '#2a1838', 0.5)}<g transform="rotate(${turn} 0 -200) translate(-322 -528)">${drawHorse(horses[breed]!, pose)}${saddle(colour)}</g></g>`;

/** Striped poles between two stands, or a wall of blocks. */
function hurdle(kind: NonNullable<Event['jump']>, colour: string): string {
  // A post is 72 high from y = 158, with a cap in the event's colour.
  const post = (x: number) => area(box(x - 6, 158, 12, 72, 3), palette.cream) + area(box(x - 6, 158, 12, 9, 3), colour);
  // Four stripes of 21 at steps of 42, from 146 to 293, lie within the pole from 136 to 304.
  const pole = (y: number) =>
    area(box(136, y, 168, 9, 4), palette.cream) + [0, 1, 2, 3].map((at) => area(box(146 + at * 42, y, 21, 9), colour)).join('');
  // Three rows of five blocks. Number 7 is in column 2 of row 1, counted from 0, at 206,193.
  const blocks = Array.from({ length: 15 }, (_, at) => box(142 + (at % 5) * 32, 176 + Math.floor(at / 5) * 17, 30, 15, 3)).join('');
  // The dark backing of the wall shows between the blocks as joints. A single pole keeps just the
  // lower of the two heights, 206.
  const body =
    kind === 'wall'
      ? area(box(138, 172, 164, 56, 4), tones.brick.edge) + area(blocks, tones.brick.base)
      : [186, 206]
          .slice(kind === 'pole' ? 1 : 0)
          .map(pole)
          .join('');
  // The posts come last and cover the ends of poles or wall.
  return solid('small', body + post(134) + post(306));
}

/**
 * The remainder by 5 further down relies on there being five cloths.
 */
const cloths = [palette.ruby, palette.teal, '#5a6ac0', palette.gold, '#8a4aa0'];

/** Painted at twice its size, as the card of the event needs it larger than the list. */
const picture = (event: Event, group: number, variant: number, isGolden: boolean) =>
  sized(220, 121, () => {
    // Gives 1 to 5, the keys under which the horses are looked up. Golden events are shifted by 2:
    // group 2 and variant 1, counted from 0, give 5 % 5 + 1 = 1. The three variants of a group get
    // three different horses.
    const breed = ((group + variant + (isGolden ? 2 : 0)) % 5) + 1;
    // Steps of two through the cloths also keep the three variants of a normal group apart.
    const colour = isGolden ? palette.gold : cloths[(group + variant * 2) % 5]!;
    // Typed as a plain deed because some entries have no size, and the default can then step in.
    const deed: Deed = deeds[event.does ?? 'stands'];
    const all = { x: 0, y: 0, ...eventView };
    // The foot marks the lower edge, so the middle lies half a size above it.
    const things = (event.things ?? []).map(([name, x, size, foot = 232]) => {
      // A flat shadow just above the foot, as wide as the thing needs.
      const shade = spot(x, foot - 2, size * 0.9, size * 0.2, '#2a1838', 0.5);
      // Things whose foot is at 150 or higher up float or hang and get no shadow, such as the two
      // hearts at 70.
      return (foot > 150 ? shade : '') + object(name)({ x, y: foot - size / 2, size });
    });
    // The order sets the depth. The golden light lies on the place but under the horses, which
    // keep their colours. The rival comes before the main horse and so runs behind it; its breed
    // is the next in the circle and never the same. With a rival the main horse moves left to 176;
    // otherwise undefined brings in the usual 214. The confetti's last number differs from card to
    // card.
    const scene =
      shown(eventPlaces[event.place])(all) +
      (isGolden ? area(box(0, 0, 440, 242), fading(tones.sun.light, 0.1, 0.75)) : '') +
      filters +
      (event.jump ? hurdle(event.jump, colour) : '') +
      (event.rival ? ridden((breed % 5) + 1, cloths[(group + 3) % 5]!, { ...deed, size: 0.3 }, 300) : '') +
      ridden(breed, colour, deed, event.rival ? 176 : undefined) +
      things.join('') +
      (isGolden ? confetti(220, 60, 230, 34, 0.42, group * 3 + variant) : '');
    // The clip is outside the scaled group, so it uses the finished size of 220 by 121.
    return clipped(box(0, 0, 220, 121), `<g transform="scale(0.5)">${scene}</g>`);
  });

/**
 * Names count from 1, while the picture gets group and variant counted from 0.
 */
const numbered = (name: string, groups: readonly (readonly Event[])[], isGolden: boolean): Pictures =>
  Object.fromEntries(
    groups.flatMap((events, group) =>
      events.map((event, variant) => [`${name}_${group + 1}_${variant + 1}`, picture(event, group, variant, isGolden)]),
    ),
  );

export const horseEvents: Pictures = { ...numbered('normal_event_thumb', normal, false), ...numbered('golden_event_thumb', golden, true) };
