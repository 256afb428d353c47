import type { GoodsName } from '../../record/goods';

/** What the bars count. Energy has a bar of its own. */
export type Counted = 'energy' | 'coins' | 'diamonds' | 'butterflies';

interface CounterLook {
  picture: string;
  /** Where it stands on the design's 1024 pixels; it spreads with the screen. */
  x: number;
  /** Its figure, from the middle of the plate. */
  figure: number;
  /** What it is for. */
  guide: string;
}

export const energyX = 246.5;

export const counterLooks: Record<Exclude<Counted, 'energy'>, CounterLook> = {
  coins: {
    picture: 'gui_top_mapmobilna_coins',
    x: 511,
    figure: 19,
    guide: 'Coins are used to decorate your valley and buy items for Reraza.',
  },
  diamonds: {
    picture: 'gui_top_mapmobilna_diamonds',
    x: 728.5,
    figure: 13,
    guide: 'Rubies are used to speed up construction and buy energy.',
  },
  butterflies: {
    picture: 'gui_top_mapmobilna_butterfly',
    x: 925.5,
    figure: 18,
    guide: 'Butterflies are used to unlock new scenes.',
  },
};

interface FlyingLook {
  /** A moving picture, or a still one. */
  picture: string;
  sound: string;
  scale: number;
  /** One picture stands for any number. */
  isSingle?: boolean;
  /** Sparks where they land; golden ones when left out. */
  burst?: string;
}

const material = (name: string): FlyingLook => ({
  picture: `pop_up_end_scene_mobilna_icon_${name}`,
  sound: 'popup_daily_challenge_reward_item_sound',
  scale: 0.7,
  isSingle: true,
  burst: 'popup_daily_challenge_reward_animation',
});

/** How goods look on their way into the bar. What isn't here doesn't fly. */
export const flyingLooks: { readonly [Name in GoodsName]?: FlyingLook } = {
  coins: { picture: 'animated_coin', sound: 'animated_coin_audio', scale: 1 },
  diamonds: { picture: 'diamond_animation', sound: 'diamond_animation_audio', scale: 0.7 },
  energy: { picture: 'energy_animation', sound: 'energy_animation_audio', scale: 0.7 },
  butterflies: { picture: 'butterfly', sound: 'butterfly_audio', scale: 0.7 },
  surprise_boxes: { picture: 'map_lock_box_animating', sound: 'particles_goods_audio', scale: 1, isSingle: true },
  maps: { ...material('maps'), picture: 'popup_daily_challenge_reward_icon_maps' },
  bricks: material('bricks'),
  wood: material('wood'),
  tiles: material('tiles'),
  cement: material('cement'),
};
