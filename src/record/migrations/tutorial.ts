import { fillMissing } from '../tables/fillMissing';
import { firstSteps, laterSteps } from '../tables/tutorialSteps';
import { renewPlaces, renewTexts } from '../tables/walkthrough';
import type { GlobalRecord } from '../types';

/** What the player drags to a horse, three times each. */
const dragged = ([1, 2, 3] as const).flatMap((turn) => [
  `walkthrough_drag_food${turn}_selection` as const,
  `walkthrough_drag_medicine${turn}_selection` as const,
]);

/** Adds the tutorial's later steps and brings texts and places of the others up to date. `width` and `height` are the screen's. */
export function updateTutorial(global: GlobalRecord, width: number, height: number): void {
  const steps = { ...firstSteps(), ...laterSteps() };
  fillMissing(global, steps);
  // The first versions saved this marker as a bare flag.
  if (typeof global.walkthrough_map === 'boolean') global.walkthrough_map = { pass: global.walkthrough_map };
  renewTexts(global, steps, [
    'walkthrough_open_profile_panel',
    'walkthrough_win_surprise_box',
    'walkthrough_first_item',
    'walkthrough_first_clue',
    'walkthrough_map_shop_icon',
    'walkthrough_click_on_btn_build',
    'walkthrough_postage_stamp_1',
    'walkthrough_petupgrade_mood',
    ...dragged,
    'walkthrough_drag_brush_selection',
  ]);
  renewPlaces(global, steps, [
    'walkthrough_first_item',
    'walkthrough_messagebox_icon',
    'walkthrough_open_message_icon',
    'walkthrough_open_pet_upgrade',
    'walkthrough_low_butterflies',
    'walkthrough_first_low_energy_map',
    'walkthrough_first_low_butterfly_select',
    'walkthrough_postage_stamps_album',
    'walkthrough_postage_stamp_1',
    'walkthrough_funhouse_building',
    'walkthrough_open_horse_selection',
    'walkthrough_event_horse_selection',
    'walkthrough_event_click_yes_horse',
    'walkthrough_feed_horse_selection',
    'walkthrough_groom_horse_selection',
    'walkthrough_heal_horse_selection',
    'walkthrough_petting_horse_selection',
    ...dragged,
    'walkthrough_drag_hand_selection',
    'walkthrough_drag_brush_selection',
  ]);
  global.walkthrough_collection_back_btn.message_bg_possition!.x = 470;
  placeOnScreen(global, width, height);
}

/** Some panels stand beside controls that move with the screen's size. */
function placeOnScreen(global: GlobalRecord, width: number, height: number): void {
  const centre = { x: width / 2, y: height / 2 };
  const { walkthrough_map_shop_icon: shopIcon, walkthrough_click_on_btn_build: buildButton } = global;
  shopIcon.bg = buildButton.bg = 'scene';
  shopIcon.message_bg_possition = { x: width - 241, y: centre.y + 65 };
  buildButton.message_bg_possition = { x: centre.x + 280, y: centre.y + 250 };
  global.walkthrough_exit_from_collection.message_bg_possition = { x: width - 398, y: centre.y - 250 };
  global.walkthrough_first_home_upgrade.message_bg_possition = { x: centre.x - 165, y: centre.y - 173 };
}
