/*
 * Describes the tutorial's saved state at the type level, with no code that runs. A union of key
 * names is mapped through `Record`, so each step becomes a property of the same record that holds
 * the tutorial's flags. Fixed names in the union are required properties: adding one obliges every
 * complete object of this type to supply it. The `walkthrough_first_time_` pattern instead becomes
 * an index signature, so the compiler accepts any ending and doesn't demand that such a step
 * exists.
 */
import type { Point } from './basics';

/** One tutorial step. A step without a message is a mere marker. */
export interface WalkthroughStepRecord {
  /**
   * Where it is present, the text's place and the panel's centre are still optional, so neither
   * can be assumed from it.
   */
  message?: string;
  /**
   * The intersection makes one flat object: `align` sits beside the point's own fields, not in a
   * nested one.
   */
  message_position?: Point & { align: 'left' | 'right' | 'center' | 'up' };
  /** Centre of the text panel. */
  message_bg_possition?: Point;
  /** Shown once, never again. */
  pass: boolean;
  /** The panel's style. */
  bg?: 'map' | 'scene' | 'ranch' | 'funHouse' | 'conv' | 'noAvatar';
  /**
   * The three pictures are independent, and a step may have any mix of them; one that is given
   * must bring both its position and its `key`.
   */
  image_position?: Point & { key: string };
  char_position?: Point & { key: string };
  inPopUp_pic?: Point & { key: string };
}

/** Every tutorial step. */
export type WalkthroughKey =
  | 'walkthrough_map_shop_icon'
  | 'walkthrough_map_shop_bridge'
  | 'walkthrough_messagebox_icon'
  | 'walkthrough_petupgrade_buy'
  | 'walkthrough_petupgrade_mood'
  | 'walkthrough_petupgrade_mood_2'
  | 'walkthrough_petupgrade_cloth'
  | 'walkthrough_collection_icon'
  | 'walkthrough_postage_stamps_album'
  | 'walkthrough_postage_stamp_1'
  | 'walkthrough_postage_stamp_1_complete'
  | 'walkthrough_sell_building'
  | 'walkthrough_low_butterflies'
  | 'walkthrough_map'
  | 'walkthrough_first_map'
  | 'walkthrough_first_map_surprise'
  | 'walkthrough_speed_up'
  | 'walkthrough_first_item'
  | 'walkthrough_first_clue'
  | 'walkthrough_buy_horses'
  | 'walkthrough_buy_first_horse'
  | 'walkthrough_open_horse_selection'
  | 'walkthrough_event_horse_selection'
  | 'walkthrough_feed_horse_selection'
  | 'walkthrough_drag_food1_selection'
  | 'walkthrough_drag_food2_selection'
  | 'walkthrough_drag_food3_selection'
  | 'walkthrough_drag_hand_selection'
  | 'walkthrough_drag_brush_selection'
  | 'walkthrough_groom_horse_selection'
  | 'walkthrough_heal_horse_selection'
  | 'walkthrough_petting_horse_selection'
  | 'walkthrough_event_click_yes_horse'
  | 'walkthrough_event_click_on_dog'
  | 'walkthrough_zoom_map_mobile'
  | 'walkthrough_zoom_map'
  | 'walkthrough_ranch_back_to_map'
  | 'walkthrough_surprise_box'
  | 'walkthrough_open_pet_upgrade'
  | 'walkthrough_open_profile_panel'
  | 'walkthrough_profile_panel_name'
  | 'walkthrough_profile_panel_avatar'
  | 'walkthrough_fun_house_map_shop'
  | 'walkthrough_fun_house_stars_need'
  | 'walkthrough_fun_house_unlocked'
  | 'walkthrough_win_surprise_box'
  | 'walkthrough_open_message_icon'
  | 'walkthrough_first_butterflies'
  | 'walkthrough_exit_from_collection'
  | 'walkthrough_funhouse_building'
  | 'walkthrough_first_spin_the_wheel'
  | 'walkthrough_first_spin'
  | 'walkthrough_locked_game'
  | `walkthrough_first_time_${string}`
  | 'walkthrough_first_low_energy_select'
  | 'walkthrough_first_low_energy_map'
  | 'walkthrough_drag_medicine1_selection'
  | 'walkthrough_drag_medicine2_selection'
  | 'walkthrough_drag_medicine3_selection'
  | 'walkthrough_food_progress'
  | 'walkthrough_heal_progress'
  | 'walkthrough_first_horse_event_popUp'
  | 'walkthrough_second_food_item'
  | 'walkthrough_click_on_btn_right'
  | 'walkthrough_give_second_food'
  | 'walkthrough_first_material_surprise'
  | 'walkthrough_sad_dog'
  | 'walkthrough_first_home_upgrade'
  | 'walkthrough_first_home_start_construction'
  | 'walkthrough_first_low_butterfly_map'
  | 'walkthrough_first_low_butterfly_select'
  | 'walkthrough_collection_back_btn'
  | 'walkthrough_feedBack_btn'
  | 'walkthrough_first_horse_required_items'
  | 'walkthrough_click_on_btn_build'
  | 'walkthrough_help_btn'
  | 'walkthrough_messagebox_facebook';

/** The steps and the flags that tell which one is on screen. */
export interface LaterTutorialFields extends Record<WalkthroughKey, WalkthroughStepRecord> {
  /** No step is on screen. */
  walkthrough: boolean;
  /**
   * A plain string, not a `WalkthroughKey`, so renaming a step in the union raises no type error
   * where the old name is stored here.
   */
  is_in_walkthrough: string;
  /**
   * May be absent, and then reads as undefined: a strict comparison with false would miss that
   * case.
   */
  inWalc?: boolean;
  map_zoom_walk: boolean;
  walkForButterfliesPass: boolean;
  /**
   * Lacks the `walkthrough_` prefix, so it falls outside the pattern above and can be a boolean; a
   * flag named `walkthrough_first_time_...` would have to be a step record.
   */
  first_time_low_energy: boolean;
}
