import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

/** What a player hears while she searches. */
export const searchSounds: readonly AssetEntry[] = folder('sounds', 'assets/sounds', {
  sounds: [
    ['item_found_audio', 'item_found'],
    ['hint_normal_audio', 'hint_normal'],
    ['hint_animation_audio', 'hint_animation'],
    ['walkthrough_audio', 'walkthrough'],
  ],
});

/** The tune of the scenes: it sets in when it has come. */
export const sceneTune: readonly AssetEntry[] = folder('sounds', 'assets/sounds', { sounds: ['loop_scene'] });

/** What a player hears when she is given something. */
export const rewardSounds: readonly AssetEntry[] = folder('sounds', 'assets/sounds', {
  sounds: [
    ['animated_coin_audio', 'coins'],
    ['butterfly_audio', 'peperutkite'],
    ['diamond_animation_audio', 'dijamanti'],
    ['energy_animation_audio', 'energy'],
    ['show_surprise_audio', 'show_surprise'],
    ['locked_audio', 'locked'],
    ['leaderboard_audio', 'leaderboard'],
    ['count_audio', 'count'],
    ['confetti_sound', 'konfeti'],
    ['energy_taken', 'energy taken'],
    ['butterflies_taken', 'krajno za brojka'],
    ['five_star_fireworks_sound', '5 star ognomet'],
    ['five_star_popup_sound', '5 star popup'],
    ['five_star_stars_sound', '5 stars - stars'],
  ],
});

export const waterfall: readonly AssetEntry[] = folder('sounds', 'assets/sounds/waterfall', {
  sounds: ['waterfall_close', 'waterfall_distant'],
});
