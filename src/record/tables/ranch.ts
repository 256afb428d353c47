/*
 * Writes the horse events and the places on the care screen into `global`, replacing what a save
 * held there. The places are kept as short pairs and turned into points for each horse.
 * `requiredFoods` stands apart: it is a default for saves without `requiredItemsInfo`, so a
 * player's progress there is not overwritten.
 */
import type { HorseEventNames, HorseKey, Numbered, Point, RequiredFoodsRecord } from '../types';
import type { RecordHolder } from './RecordHolder';

/**
 * The empty object takes index 0, so that a row's index equals its id: the first list of names
 * gets id 1 at index 1.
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
 * The horses are taken from the table above, whose type demands an entry for every `HorseKey`.
 */
const horseKeys = Object.keys(carePlaces) as HorseKey[];

/**
 * Calls `make` once for each horse, so no two horses share an object. The cast is needed because
 * Object.fromEntries loses the exact keys.
 */
const eachHorse = <Value>(make: (horse: HorseKey) => Value) =>
  Object.fromEntries(horseKeys.map((horse) => [horse, make(horse)])) as Record<HorseKey, Value>;

const point = ([x, y]: Place): Point => ({ x, y });

const horseEyes = (): Record<HorseKey, Point> => ({
  horse_1: { x: 449, y: 138.5 },
  horse_2: { x: 395.5, y: 173 },
  horse_3: { x: 449.5, y: 179 },
  horse_4: { x: 501, y: 155 },
  horse_5: { x: 494.5, y: 140.5 },
});

/**
 * Only the first of the five amounts and times can differ between events. Event 1 starts with 10
 * and 15, the others with 15 and 1800; from the second on all have 30 and 3600 upwards.
 */
const horseEvent = (id: number, name: string, firstReward = 15, firstTime = 1800) => ({
  name,
  id,
  reward: { rew_1: { name: 'Butterflies', amount: [firstReward, 30, 30, 30, 30] } },
  time: [firstTime, 3600, 10800, 18000, 25200],
});

/** What this version says about events and places, whatever the save holds. */
export function configRanch({ config: { global } }: RecordHolder): void {
  global.horse_normal_events = normalEvents();
  global.horse_golden_events = goldenEvents();
  global.horse_events = [
    {},
    horseEvent(1, 'Show Jumping', 10, 15),
    horseEvent(2, 'Movie Casting'),
    horseEvent(3, 'Excibition'),
    horseEvent(4, 'Photosession'),
    horseEvent(5, 'Race'),
  ];
  global.horse_selection_horse_eyes = horseEyes();
  // For `horse_1` the pair 492, 340.5 becomes { x: 492, y: 340.5 }.
  global.horse_selection_horse_eating = eachHorse((horse) => point(carePlaces[horse].eating));
  // `eating` is left out here, as it has its own table.
  global.horse_bounds_position = eachHorse((horse) => {
    const { head_food, head_petting, body_petting } = carePlaces[horse];
    return { head_food: point(head_food), head_petting: point(head_petting), body_petting: point(body_petting) };
  });
}

/**
 * Each horse starts with three empty slots, each a separate object, so that marking one as given
 * leaves the others alone.
 */
export const requiredFoods = () =>
  eachHorse(
    (): RequiredFoodsRecord => ({
      array: [1, 2, 3].map(() => ({ item: null, given: false })),
      needsChangeArray: true,
    }),
  );
