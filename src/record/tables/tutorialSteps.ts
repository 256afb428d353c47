/*
 * Builds the tutorial's steps by joining three sources: the texts from the JSON file, the layouts
 * written down here, and the explanations that come with the fun house games. The layout table is
 * made once when the module loads, while tutorialSteps puts together a new set of steps at each
 * call and marks them as not passed. Game steps bring their own text and get their key from the
 * game's plan, so they appear neither in the layout table nor in the JSON lookup. A step is found
 * by its key alone, which must therefore match between texts and layouts.
 */
import messages from '../../../content/story/tutorial.json';
import { funHouseGames } from '../funHousePlans';
import { type Point, rows, type WalkthroughKey, type WalkthroughStepRecord } from '../types';

/**
 * Text and pass mark are left out because tutorialSteps adds them; a layout that set them itself
 * would not compile.
 */
type Layout = Omit<WalkthroughStepRecord, 'message' | 'pass'>;

const at = (x: number, y: number): Point => ({ x, y });
const picture = (x: number, y: number, key: string) => ({ x, y, key });

/** A step whose panel stands at a point of its own or, without one, beside the arrow. */
const step = (bg: Layout['bg'], panel = at(0, 0), more: Layout = {}): Layout => ({
  message_position: { x: 197, y: 505, align: 'left' },
  message_bg_possition: panel,
  bg,
  ...more,
});

/**
 * One object shared by the game steps and walkthrough_first_spin_the_wheel, so moving the showman
 * here moves him in all of them.
 */
const showman = picture(495.5, 288, 'character29_0');

/** The showman explains each game at the first visit. */
const gameSteps = () =>
  rows(funHouseGames).flatMap(({ info_img, plan: { howTo } }) => {
    // A game without instructions yields an empty list, which flatMap drops, so it gets no step at
    // all.
    if (!howTo) return [];
    // Only an absent picture_y falls back to 257.5; a height of 0 would be kept.
    const layout = step('conv', at(571, 274), { char_position: showman, inPopUp_pic: picture(488, howTo.picture_y ?? 257.5, info_img) });
    // The key is put together from the plan: a howTo.step of "abc" would give
    // "walkthrough_first_time_abc". Renaming a step in the plan thus renames its key in the
    // record.
    return [[`walkthrough_first_time_${howTo.step}`, { message: howTo.text, ...layout, pass: false }] as const];
  });

/**
 * Shared by the three food steps and the three medicine steps, whose panels therefore stand at the
 * same place.
 */
const foods = at(904.5, 478.5);
/**
 * Shared by the hand and the brush step.
 */
const tools = at(561.5, 130.5);

/**
 * The Record type demands a row for each key, so a new key in WalkthroughKey doesn't compile until
 * it has a layout here, if only an empty one. Rows that go through step get its default message
 * position of 197, 505 unless their third argument brings another, which wins because it is spread
 * last: walkthrough_buy_first_horse ends up at 452, 466, centred. Rows written as plain objects
 * get no defaults.
 */
const layouts: Record<WalkthroughKey, Layout> = {
  walkthrough_map_shop_icon: step('map', at(995.5, 352.5)),
  walkthrough_map_shop_bridge: step('map'),
  walkthrough_messagebox_icon: step('map', at(450, 220)),
  walkthrough_petupgrade_buy: step('map'),
  walkthrough_petupgrade_mood: step('map'),
  walkthrough_petupgrade_mood_2: step('map'),
  walkthrough_petupgrade_cloth: step('map'),
  walkthrough_collection_icon: step('scene'),
  walkthrough_postage_stamps_album: step('scene', at(385, 780)),
  walkthrough_postage_stamp_1: step('scene', at(390, 485)),
  walkthrough_postage_stamp_1_complete: { bg: 'map' },
  walkthrough_sell_building: step('map'),
  walkthrough_low_butterflies: step('map', at(219, 782)),
  walkthrough_map: {},
  walkthrough_first_map: step('map', at(0, 0), { image_position: picture(0, 211, 'walkthrough_map_lock_1') }),
  walkthrough_first_map_surprise: step('map', at(0, 0), { image_position: picture(410, 486, 'walkthrough_map_lock_1') }),
  walkthrough_speed_up: step('map', at(0, 0), { image_position: picture(513.5, 254, 'walkthrough_speed_up') }),
  walkthrough_first_item: step('scene', at(775, 420)),
  walkthrough_first_clue: step('scene'),
  walkthrough_buy_horses: step('ranch', at(900.5, 320.5)),
  walkthrough_buy_first_horse: step('ranch', at(841, 515), { message_position: { x: 452, y: 466, align: 'center' } }),
  walkthrough_open_horse_selection: step('ranch', at(786, 372)),
  walkthrough_event_horse_selection: step('ranch', at(804.5, 390.5)),
  walkthrough_feed_horse_selection: step('ranch', at(490.5, 173.5)),
  walkthrough_drag_food1_selection: step('ranch', foods),
  walkthrough_drag_food2_selection: step('ranch', foods),
  walkthrough_drag_food3_selection: step('ranch', foods),
  walkthrough_drag_hand_selection: step('ranch', tools),
  walkthrough_drag_brush_selection: step('ranch', tools),
  walkthrough_groom_horse_selection: step('ranch', at(490.5, 276.5)),
  walkthrough_heal_horse_selection: step('ranch', at(490.5, 387.5)),
  walkthrough_petting_horse_selection: step('ranch', at(490.5, 485)),
  walkthrough_event_click_yes_horse: step('ranch', at(794.5, 371.5)),
  walkthrough_event_click_on_dog: step('scene'),
  walkthrough_zoom_map_mobile: step('scene'),
  walkthrough_zoom_map: step('scene'),
  walkthrough_ranch_back_to_map: step('ranch'),
  walkthrough_surprise_box: step('scene'),
  walkthrough_open_pet_upgrade: step('scene', at(442, 178)),
  walkthrough_open_profile_panel: step('scene'),
  walkthrough_profile_panel_name: step('scene', at(523.5, 374), { message_position: { x: 512, y: 438, align: 'up' } }),
  walkthrough_profile_panel_avatar: step('scene', at(534.5, 160.5), { message_position: { x: 512, y: 438, align: 'up' } }),
  walkthrough_fun_house_map_shop: step('scene'),
  walkthrough_fun_house_stars_need: step('scene'),
  walkthrough_fun_house_unlocked: step('scene'),
  walkthrough_win_surprise_box: step('scene', at(0, 0), { image_position: picture(513, 155, 'walkthrough_surprise_box') }),
  walkthrough_open_message_icon: step('scene', at(384.5, 415.5)),
  walkthrough_first_butterflies: step('scene', at(0, 0), { image_position: picture(513.5, 254, 'walkthrough_first_butterflies') }),
  walkthrough_exit_from_collection: step('scene', at(716.5, 71.5)),
  walkthrough_funhouse_building: step('funHouse', at(310.5, 509)),
  walkthrough_first_spin_the_wheel: step('conv', at(560, 242.5), { char_position: showman }),
  walkthrough_first_spin: step('funHouse', at(467.5, 480.5)),
  walkthrough_locked_game: step('funHouse', at(571, 83.5)),
  walkthrough_first_low_energy_select: step('scene'),
  walkthrough_first_low_energy_map: step('scene', at(314.5, 238.5)),
  walkthrough_first_low_butterfly_map: step('scene', at(910, 238.5)),
  walkthrough_first_low_butterfly_select: step('scene', at(893, 210.5)),
  walkthrough_collection_back_btn: step('scene', at(470, 99.5)),
  walkthrough_help_btn: step('scene', at(710, 148.5)),
  walkthrough_feedBack_btn: step('scene', at(710, 211.5)),
  walkthrough_messagebox_facebook: step('scene', at(450, 220)),
  walkthrough_drag_medicine1_selection: step('ranch', foods),
  walkthrough_drag_medicine2_selection: step('ranch', foods),
  walkthrough_drag_medicine3_selection: step('ranch', foods),
  walkthrough_food_progress: step('noAvatar', at(225, 300)),
  walkthrough_heal_progress: step('noAvatar', at(225, 505)),
  walkthrough_first_horse_required_items: step('ranch', at(535, 266.5)),
  walkthrough_first_horse_event_popUp: step('ranch', at(650.5, 171.5)),
  walkthrough_second_food_item: step('ranch', at(610, 184.5)),
  walkthrough_click_on_btn_right: step('ranch', at(460, 495.5)),
  walkthrough_give_second_food: step('ranch', at(573.5, 302.5)),
  walkthrough_first_material_surprise: step('map', at(882, 453)),
  walkthrough_click_on_btn_build: step('scene'),
  walkthrough_sad_dog: step('scene', at(620, 351)),
  walkthrough_first_home_upgrade: step('scene'),
  walkthrough_first_home_start_construction: step('scene', at(910, 238.5)),
};

/** All steps of the tutorial, none of them shown yet. Those without a text are mere markers. */
export function tutorialSteps(): Record<WalkthroughKey, WalkthroughStepRecord> {
  // The wider type admits that a key may have no text, so the lookup below has to deal with
  // undefined.
  const texts: Partial<Record<WalkthroughKey, string>> = messages;
  const steps = Object.entries(layouts).map(([key, layout]) => {
    const message = texts[key as WalkthroughKey];
    // The copy is needed because the layouts outlive the call and some rows share a point: without
    // it, moving the panel of one food step would move those of the others and carry over into the
    // next call's result. A missing text leaves the message field out altogether, since spreading
    // false adds nothing; an empty text would be kept.
    return [key, structuredClone({ ...(message !== undefined && { message }), ...layout, pass: false })];
  });
  // Game steps come last, so one of them would replace a step of the layout table that had the
  // same key.
  return Object.fromEntries([...steps, ...gameSteps()]);
}
