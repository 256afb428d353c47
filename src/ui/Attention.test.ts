/*
 * Checks when Attention lets something be shown, with real pixi containers and a clock that the
 * tests move by hand. The game is a plain object whose fields a test changes between two passes,
 * and `shown` collects the names in the order in which they came up.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { makeModal } from '../engine/input/modals';

// Static imports run before any statement here, so pixi.js and Attention are imported dynamically,
// after the navigator is in place.
vi.stubGlobal('navigator', { userAgent: 'Node.js' });
const { Container } = await import('pixi.js');
const { Attention } = await import('./Attention');

const stage = new Container({ label: 'stage' });
const [world, hud] = [stage.addChild(new Container()), stage.addChild(new Container())];
let game: { clock: Clock; world: typeof world; input: { fingers: number; isLocked: boolean }; screens: { isChanging: boolean } };
let attention: InstanceType<typeof Attention>;
let shown: string[];

beforeEach(() => {
  game = { clock: new Clock(), world, input: { fingers: 0, isLocked: false }, screens: { isChanging: false } };
  attention = new Attention(game);
  shown = [];
});

const pass = (milliseconds = 16) => game.clock.update(milliseconds);
const ask = (name: string, place?: typeof world) => attention.ask(() => shown.push(name), { place });

function open(name: string): typeof world {
  const layer = hud.addChild(new Container({ label: name }));
  makeModal(layer, true);
  return layer;
}

/**
 * Kept outside the table, since change(true) opens the layer and change(false) has to destroy the
 * same one.
 */
let layer: typeof world | undefined;

it.each<[what: string, change: (isSo: boolean) => void]>([
  ['a finger is down', (isSo) => Object.assign(game.input, { fingers: Number(isSo) })],
  ['the input is locked', (isLocked) => Object.assign(game.input, { isLocked })],
  ['the screen changes', (isChanging) => Object.assign(game.screens, { isChanging })],
  [
    'a card is open',
    (isSo) => {
      if (isSo) layer = open('card');
      else layer?.destroy();
    },
  ],
  [
    'something else is to be looked at',
    (isSo) => {
      if (isSo) attention.hold((layer = hud.addChild(new Container())));
      else layer?.destroy();
    },
  ],
])('waits while %s', (_, change) => {
  change(true);
  ask('news');
  pass();
  // However long it takes, waiting alone doesn't bring the news.
  pass(5000);
  expect(shown).toEqual([]);
  change(false);
  // Longer than the 250 ms of calm that follow a touch.
  pass(300);
  pass();
  expect(shown).toEqual(['news']);
});

it('leaves her in peace between two touches', () => {
  ask('news');
  // The second touch is noticed at 300 ms and keeps the calm until 550. The loop ends at 400, and
  // the 300 ms after it lead past that.
  for (const fingers of [1, 0, 1, 0]) {
    game.input.fingers = fingers;
    pass(100);
  }
  expect(shown).toEqual([]);
  pass(300);
  expect(shown).toEqual(['news']);
});

it('gives everybody a turn, in the order of asking: what opens keeps the others waiting, but not what belongs on it', () => {
  let card = open('');
  card.destroy();
  attention.ask(() => {
    card = open('card');
  });
  ask('news');
  pass();
  ask('lesson on the card', card.addChild(new Container()));
  // Added to the hud after the card, so it is drawn above it and holds up the lesson too.
  const later = open('over the card');
  pass();
  expect(shown).toEqual([]);
  later.destroy();
  pass();
  expect(shown).toEqual(['lesson on the card']);
  ask('what the card has won', card);
  // With its place gone, the last request falls back on the world, where the news has been waiting
  // longer.
  card.destroy({ children: true });
  pass();
  expect(shown).toEqual(['lesson on the card', 'news', 'what the card has won']);
});
