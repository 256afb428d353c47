import type { Material } from '../record';
import type { GoodsName } from '../record/goods';

interface GoodsLook {
  /** "Coins", "Rubies". */
  words: string;
  /** Large, on a card of its own. */
  picture: string;
  /** Beside others in a row; the large one when left out. */
  icon?: string;
  /** Beside a price; the icon when left out. */
  small?: string;
  /** On the way into a bar; null for what doesn't fly. */
  flight: FlyingLook | null;
  /** For what the bars count. */
  counter?: CounterLook;
}

interface FlyingLook {
  /** A moving picture, or a still one; the icon when left out. */
  picture?: string;
  sound: string;
  scale: number;
  /** One picture stands for any number. */
  isSingle?: boolean;
  /** Sparks where they land; golden ones when left out. */
  burst?: string;
}

interface CounterLook {
  picture: string;
  /** Where it stands on the design's 1024 pixels; it spreads with the screen. */
  x: number;
  /** Its figure, from the middle of the plate. */
  figure: number;
  /** What it is for. */
  guide: string;
}

const parcel: FlyingLook = {
  sound: 'popup_daily_challenge_reward_item_sound',
  scale: 0.7,
  isSingle: true,
  burst: 'popup_daily_challenge_reward_animation',
};

const material = (name: Material, words: string) => ({
  words,
  picture: `popup_buy_energy_${name}`,
  icon: `pop_up_end_scene_mobilna_icon_${name}`,
  flight: parcel,
});

const looks = {
  coins: {
    words: 'Coins',
    picture: 'popup_buy_coins',
    icon: 'popup_daily_challenge_reward_icon_coins',
    small: 'map_shop_coin',
    flight: { picture: 'animated_coin', sound: 'animated_coin_audio', scale: 1 },
    counter: {
      picture: 'gui_top_mapmobilna_coins',
      x: 511,
      figure: 19,
      guide: 'Coins are used to decorate your valley and buy items for Reraza.',
    },
  },
  diamonds: {
    words: 'Rubies',
    picture: 'popup_buy_diamonds',
    icon: 'popup_daily_challenge_reward_icon_diamonds',
    small: 'map_shop_diamond',
    flight: { picture: 'diamond_animation', sound: 'diamond_animation_audio', scale: 0.7 },
    counter: {
      picture: 'gui_top_mapmobilna_diamonds',
      x: 728.5,
      figure: 13,
      guide: 'Rubies are used to speed up construction and buy energy.',
    },
  },
  energy: {
    words: 'Energy',
    picture: 'popup_buy_energy',
    icon: 'popup_daily_challenge_reward_icon_energy',
    flight: { picture: 'energy_animation', sound: 'energy_animation_audio', scale: 0.7 },
  },
  freePlays: { words: 'Free plays', picture: 'icon_energized_big', icon: 'popup_daily_challenge_reward_icon_plays', flight: null },
  butterflies: {
    words: 'Butterflies',
    picture: 'pop_up_special_icon_butterfly',
    small: 'map_shop_butterfly',
    flight: { picture: 'butterfly', sound: 'butterfly_audio', scale: 0.7 },
    counter: {
      picture: 'gui_top_mapmobilna_butterfly',
      x: 925.5,
      figure: 18,
      guide: 'Butterflies are used to unlock new scenes.',
    },
  },
  maps: { words: 'Maps', picture: 'suprise_boxes_map', icon: 'popup_daily_challenge_reward_icon_maps', flight: parcel },
  surprise_boxes: {
    words: 'Surprise Boxes',
    picture: 'popup_new_surprise_box_box',
    flight: { picture: 'map_lock_box_animating', sound: 'particles_goods_audio', scale: 1, isSingle: true },
  },
  speedups: { words: 'Speed Ups', picture: 'icon_speedups_big', flight: null },
  mood_points: { words: 'Mood Points', picture: 'popup_buy_mood_points', small: 'petUpgrade_heart', flight: null },
  bricks: material('bricks', 'Bricks'),
  wood: material('wood', 'Wood'),
  tiles: material('tiles', 'Tiles'),
  cement: material('cement', 'Cement'),
} satisfies Record<GoodsName, GoodsLook>;

/** What the bars count. */
export type Counted = { [Name in GoodsName]: (typeof looks)[Name] extends { counter: CounterLook } ? Name : never }[GoodsName];

/** How goods are named, look and sound, wherever the player meets them. The loading sets take their pictures from here. */
export const goodsLooks: Readonly<Record<GoodsName, GoodsLook> & Record<Counted, { counter: CounterLook }>> = looks;
