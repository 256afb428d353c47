/*
 * Works out where four tutorial panels stand and writes it into their steps in the record. It has
 * to run after checkTutorial, which replaces the step objects.
 */
import type { GlobalRecord } from '../types';

/** Some panels of the tutorial stand beside controls that move with the screen's size. */
export function placeSteps(global: GlobalRecord, width: number, height: number): void {
  const centre = { x: width / 2, y: height / 2 };
  const { walkthrough_map_shop_icon: shopIcon, walkthrough_click_on_btn_build: buildButton } = global;
  shopIcon.bg = buildButton.bg = 'scene';
  // On a screen of 1200 by 800 this gives x 959 and y 465.
  shopIcon.message_bg_possition = { x: width - 241, y: centre.y + 65 };
  buildButton.message_bg_possition = { x: centre.x + 280, y: centre.y + 250 };
  global.walkthrough_exit_from_collection.message_bg_possition = { x: width - 398, y: centre.y - 250 };
  global.walkthrough_first_home_upgrade.message_bg_possition = { x: centre.x - 165, y: centre.y - 173 };
}
