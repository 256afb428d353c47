/*
 * Checks the layout against fixed numbers on a screen of 1138 x 640. The steps come from the
 * game's own table, so editing a record there can break these expectations as well as changing an
 * offset can.
 */
import { describe, expect, it } from 'vitest';
import { tutorialSteps } from '../../record/tables/tutorialSteps';
import { type BubbleRequest, bubbleLayout } from './bubbleLayout';

const steps = tutorialSteps();
const game = { game_width: 1138, game_height: 640 };
const target = { x: 500, y: 300 };

/**
 * `slice(12)` cuts off "walkthrough_", which leaves the id that the layout compares. `more` is
 * spread last and can replace any part of the request.
 */
const layout = (key: keyof typeof steps, more: Partial<BubbleRequest> = {}) =>
  bubbleLayout({ step: steps[key], id: key.slice(12), target, angle: 'right', bubbleNextToArrow: true, game, ...more });

describe('the bubble of a step', () => {
  // The target is at 500, 300. Sideways the bubble is 322 away, which gives 822 or 178; the
  // collection step's wider bubble goes 20 further, to 842 or 158. Up and down it is 202 away, and
  // the extra 20 never applies there.
  it.each([
    ['right', 'walkthrough_map_shop_bridge', 822, 300],
    ['left', 'walkthrough_map_shop_bridge', 178, 300],
    ['left', 'walkthrough_collection_icon', 158, 300],
    ['right', 'walkthrough_collection_icon', 842, 300],
    ['up', 'walkthrough_map_shop_bridge', 500, 98],
    ['down', 'walkthrough_map_shop_bridge', 500, 502],
    ['hide', 'walkthrough_map_shop_bridge', 500, 300],
  ] as const)('stands beside the arrow: %s, %s', (angle, key, x, y) => {
    expect(layout(key, { angle })).toMatchObject({ x, y });
  });

  it('stands at its own point of the screen when it shall not follow the arrow', () => {
    expect(layout('walkthrough_map_shop_icon', { bubbleNextToArrow: false })).toMatchObject({ x: 995.5, y: 352.5 });
    // This step's x is 300 right of the target in either mode; only its y depends on the mode.
    expect(layout('walkthrough_food_progress', { bubbleNextToArrow: false })).toMatchObject({ x: 800, y: 300, text: { x: 0 } });
  });

  it('makes room for what it shows', () => {
    expect(layout('walkthrough_map_shop_bridge')).toMatchObject({ picture: 'walkthrough_text_bg_map', text: { x: -61, y: 0, wrap: 253 } });
    expect(layout('walkthrough_collection_icon').text).toEqual({ x: -52, y: 3, wrap: 300 });
    expect(layout('walkthrough_first_time_match3')).toMatchObject({
      picture: 'walkthrough_funHouse_games_popUp',
      text: { x: -15, y: 125, wrap: 400 },
      image: { key: 'walkthrough_matchThree', x: -10, y: -20, isInside: true },
    });
    // Under an id that is no mini-game the same record has its picture on the screen, at its own
    // centred point, and a narrower text.
    const elsewhere = layout('walkthrough_first_time_match3', { id: 'another' });
    expect(elsewhere).toMatchObject({ text: { wrap: 390 }, image: { x: 545, y: 332, isInside: false } });
  });

  it('is centred again for the wheel', () => {
    // Side and arrow play no part here: the point is moved 40 to the left before it is centred.
    const spin = layout('walkthrough_first_spin_the_wheel');
    expect(spin).toMatchObject({ x: 577, y: 274.5, picture: 'walkthrough_funHouse_first_spin', text: { x: 0 } });
  });
});
