/*
 * Lists what the ranch loads: the yard, the care for the horses, their animations and their
 * events, joined at the end into one constant. Most of it is generated by number, with the mark #
 * replaced in key and path alike. The count of foods follows the shelf in the content, so a food
 * added there also needs a picture with the next number. The hay is taken over from the valley's
 * list instead of being listed a second time.
 */
import shelf from '../../../content/ranch/shelf.json';
import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';
import { hay } from './valley';

/**
 * Counted from 1 because the numbers go straight into keys and file names. The other lists spell
 * out the range 1 to 5 themselves, so a sixth horse means changing those as well.
 */
const horses = [1, 2, 3, 4, 5];

/**
 * The second pattern gives the file when it differs from the key: number 2 makes
 * ranch_hippodrome_2 out of hippodrome/2. Names with .jpg carry their ending themselves, while the
 * others leave it to folder.
 */
const ranchYard = folder('ranch', 'assets/ranchState', {
  images: [
    ['ranch_map', 'ranch_map.jpg'],
    ...numbered(1, 3, 'ranch_hippodrome_#', 'hippodrome/#'),
    ...numbered(1, 3, 'ranch_stable_#', 'stable/#'),
    ['ranch_building', 'building'],
    ...numbered(1, 5, 'horse_event_head_#', 'horse_event_heads/horse_event_head_#'),
    ['ranch_reminder_popup', 'popup'],
  ],
});

/**
 * Event pictures need two numbers, but # stands for only one, so the horse is written into the
 * pattern first. Horse 4 and event 2 give normal_event_thumb_4_2, and five horses with three
 * events of either kind make thirty pictures. Normal and golden files bear the same names in
 * different folders; only the keys tell them apart.
 */
const horseSelection = folder('ranch', 'assets/horseSelection', {
  images: [
    ['horse_selection_bg', 'bg.jpg'],
    ['horse_selection_bg_panel_left', 'left'],
    ['horse_selection_bg_panel_right', 'right'],
    ...numbered(1, 5, 'horse_#_selection', 'horses_selection/horse#'),
    ['ranch_btn_sell', 'btn_sell'],
    ['ranch_btn_hranenje', 'btn_hranenje'],
    ['ranch_btn_lechenje', 'btn_lechenje'],
    ['ranch_btn_galenje', 'btn_galenje'],
    ['ranch_btn_cheslanje', 'btn_cheslanje'],
    'panel_horse_needs',
    ['horse_brush', 'brushing_petting/horse_brush'],
    ['horse_petting_hand', 'brushing_petting/petting_hand'],
    ['runch_progress_bar_2', 'needs_progress/progress_bar_2.jpg'],
    ['runch_progress_bar_completed', 'needs_progress/horse_needs_complete'],
    ['care_progress_bar_completed', 'needs_progress/care_done'],
    'horse_selection_slider_panel',
    'btn_left',
    'btn_right',
    ['event_locked', 'needs_progress/event_locked'],
    'icon_care',
    ['care_padlock', 'care_locked'],
    ['selected_shine', 'selected_light'],
    ['btn_start_event', 'btn_start'],
    'start_event_panel',
    ['required_items_panel', 'required_items'],
    'progress_percents_panel',
    ['normal_event_thumb', 'event_thumb_panel'],
    ['golden_event_thumb', 'event_golden_thumb_panel'],
    ...numbered(1, shelf.foods.length, 'horse_food_#', 'horse_food/foodItems/food_#'),
    ...numbered(1, 3, 'horse_medicine_#', 'horse_medicine/medicineItems/medicine_#'),
    ...horses.flatMap((horse) => [
      ...numbered(1, 3, `normal_event_thumb_${horse}_#`, `event_thumbs/normal_events/event_thumb_${horse}_#`),
      ...numbered(1, 3, `golden_event_thumb_${horse}_#`, `event_thumbs/golden_events/event_thumb_${horse}_#`),
    ]),
  ],
  sounds: [
    ['horse_sound_1', 'konjo dishi'],
    ['horse_sound_2', 'horse_sound'],
  ],
});

/**
 * Each horse has separate atlases for parts of its body, and the files are called hrana or klepka
 * for every horse, so the numbered folder and the key must carry the difference. Seven patterns
 * for five horses make 35 atlases, before the three that serve all horses.
 */
const horseAnimations = folder('ranch', 'assets/horseSelection/animations', {
  atlases: [
    ...numbered(1, 5, 'horse_eating_#', 'eating/chew/horse_#/hrana'),
    ...numbered(1, 5, 'horse_eating_#_tail', 'eating/chew_tail/horse_#/hrana'),
    ...numbered(1, 5, 'horse_eating_#_leg', 'eating/chew_leg/horse_#/hrana'),
    ...numbered(1, 5, 'horse_eyes_#', 'normal/eyelashes/horse_#/klepka'),
    ...numbered(1, 5, 'horse_eyes_#_head', 'normal/eyelashes_head/horse_#/klepka'),
    ...numbered(1, 5, 'horse_eyes_#_leg', 'normal/eyelashes_leg/horse_#/klepka'),
    ...numbered(1, 5, 'horse_eyes_#_tail', 'normal/eyelashes_tail/horse_#/klepka'),
    ['progress_2_completed', 'completeProgress/complete'],
    ['drag_bursh_animation', 'brushing/drag_brush'],
    ['drag_hand_animation', 'petting/petting'],
  ],
});

/**
 * The ending _ranch keeps keys such as btn_use_rubies_ranch distinct from btn_use_rubies, which
 * the valley's speed-up pop-up already uses for a picture of its own.
 */
const horseEvents = folder('ranch', 'assets/popUpHorseEvents', {
  images: [
    ['popUp_event', 'popup_event'],
    ['popUp_event_golden', 'popup_event_golden'],
    ['popUp_event_locked', 'popup_event_locked'],
    ['popUp_event_golden_locked', 'popup_event_golden_locked'],
    'glow_event',
    'glow_event_golden',
    ['popUp_event_butterfly', 'icon_butterfly'],
    'icon_time',
    ['popUp_event_rubbies', 'icon_rubbies'],
    ['event_locker', 'locker'],
    ['event_progress', 'progress_bar.jpg'],
    ['event_progress_bg', 'progress_bar_bg.jpg'],
    ['simple_popup_btn_big_ranch', 'popup_btn_big'],
    ['btn_open_ranch', 'btn_open'],
    ['btn_use_rubies_ranch', 'btn_use_rubies'],
    ['btn_no_speedups_left_ranch', 'btn_no_speedups_left'],
    ['btn_use_speedups_ranch', 'btn_use_speedups'],
    ['icon_speedups_count_ranch', 'icon_speedups_count'],
    ['icon_rubies_count_ranch', 'icon_rubies_count'],
  ],
});

/** The ranch: its yard, the care for the horses and their events. */
export const ranch: readonly AssetEntry[] = [
  ...ranchYard,
  ...hay,
  ...horseSelection,
  ...horseAnimations,
  ...horseEvents,
  ...folder('ranch', 'assets/guiTopRanch', { images: ['btn_back_to_valley', 'btn_buy_horse'] }),
  ...folder('ranch', 'assets/popUpNewRanchItemUnlocked', {
    images: [
      ['popup_new_item_unlocked', 'popup_new_item'],
      ['glow_new_item_unlocked', 'glow_new_item'],
    ],
  }),
];
