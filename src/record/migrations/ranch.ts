/*
 * Holds the fixed tables of the ranch and builds its starting values. `writeRanchTables` replaces
 * events and positions in `global` outright, whereas `requiredFoods` and `drawFoods` only return
 * new data for the caller to store. The keys of `carePlaces` drive each table made per horse, so a
 * further horse begins with a row there.
 */
import type { GlobalRecord, HorseEventNames, HorseFoodRecord, HorseKey, Numbered, Point, RequiredFoodsRecord } from '../types';

/**
 * The empty object fills index 0, so that an entry's id equals its index: 'Touch Class' belongs to
 * entry 1.
 */
const eventNames = (...names: string[][]): Numbered<HorseEventNames> => [{}, ...names.map((names, at) => ({ id: at + 1, names }))];

const normalEvents = () =>
  eventNames(
    ['Touch Class', 'Show Jumping', 'Calcuta Jumping'],
    ['Western Movie', 'War Movie', 'Romantic Movie'],
    ['Wedding Photosession', 'Poster Photosession', 'Calendar Photosession'],
    ['Local Cup', '1 vs 1 Race', 'Memorial Race'],
    ['Horse Show', 'Trail Riding', 'Sidesaddle'],
  );

const goldenEvents = () =>
  eventNames(
    ['Grand Prix', 'Puissance', 'Speed Derby'],
    ['Best Friend Movie', 'War Hero Movie', 'Hollywood Movie'],
    ['Album Cover Photosession', 'Royal Wedding Photosession', 'Art Modeling'],
    ['Belmont Stakes', 'Hollywood Gold Cup', 'Jockey Club Gold Cup'],
    ['Rodeo', 'Working Equitation', 'Mounted Orienteering'],
  );

type Place = [x: number, y: number];

/** On the care screen: where each horse eats, and where it takes food and petting. */
const carePlaces: Record<HorseKey, { eating: Place; head_food: Place; head_petting: Place; body_petting: Place }> = {
  horse_1: { eating: [492, 340.5], head_food: [373, 196.5], head_petting: [346, 172.5], body_petting: [517, 301] },
  horse_2: { eating: [518, 326], head_food: [338, 210.5], head_petting: [320, 198.5], body_petting: [500, 291] },
  horse_3: { eating: [500, 360], head_food: [361, 239.5], head_petting: [337, 224.5], body_petting: [519, 318] },
  horse_4: { eating: [501, 327.5], head_food: [411, 180.5], head_petting: [411, 180.5], body_petting: [513, 329] },
  horse_5: { eating: [516, 320.5], head_food: [406, 175.5], head_petting: [397, 173.5], body_petting: [519, 322] },
};

/**
 * The cast holds because the type of `carePlaces` demands exactly the horse keys.
 */
const horseKeys = Object.keys(carePlaces) as HorseKey[];

/**
 * `make` runs once per horse, so a value built inside it is not shared between horses.
 */
const eachHorse = <Value>(make: (horse: HorseKey) => Value) =>
  Object.fromEntries(horseKeys.map((horse) => [horse, make(horse)])) as Record<HorseKey, Value>;

const point = ([x, y]: Place): Point => ({ x, y });

/** What this version says about events and places, whatever the save holds. */
export function writeRanchTables(global: GlobalRecord): void {
  global.horse_normal_events = normalEvents();
  global.horse_golden_events = goldenEvents();
  global.horse_selection_horse_eating = eachHorse((horse) => point(carePlaces[horse].eating));
  global.horse_bounds_position = eachHorse((horse) => {
    const { head_food, head_petting, body_petting } = carePlaces[horse];
    return { head_food: point(head_food), head_petting: point(head_petting), body_petting: point(body_petting) };
  });
}

/**
 * `map` makes a separate object for each of the three slots; with a shared one, marking one food
 * as given would mark them all.
 */
export const requiredFoods = () =>
  eachHorse(
    (): RequiredFoodsRecord => ({
      array: [1, 2, 3].map(() => ({ item: null, given: false })),
      needsChangeArray: true,
    }),
  );

/**
 * The order matters: a food's id is its place plus one, and `needsToMeet` looks a food up at its
 * id minus one.
 */
const foodNames = [
  'Apple',
  'Carrot',
  'Water',
  'Pear',
  'Brown Sugar',
  'Cucumber',
  'Beet Root',
  'Hay',
  'Salt',
  'Plums',
  'Okra',
  'Watermelon',
];

/** The first food is open at once; each further one asks for 6 to 9 stars more. */
export function drawFoods(stars: number, random: () => number): HorseFoodRecord[] {
  // The thresholds add up: with 10 stars and `random` at 0.5 each step is 8, which gives 10, 18,
  // 26 and so on.
  let starsNeed = stars;
  return foodNames.map((name, at) => {
    if (at > 0) starsNeed += Math.round(3 * random() + 6);
    // The first food asks for exactly the present stars, so the strict comparison leaves it open;
    // the later ones start locked.
    return { id: at + 1, starsNeed, name, price: 32, locked: stars < starsNeed };
  });
}
