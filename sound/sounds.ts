/*
 * Gathers tunes and effects into two tables and turns a name from either into a finished stereo
 * sound. The name is looked up, played by playTune or playEffect, and passed through master with a
 * target loudness, a way to measure it and whether it loops.
 */
import { animals } from './effects/animals';
import { buttons } from './effects/buttons';
import { celebrations } from './effects/celebrations';
import { cinema } from './effects/cinema';
import { finale } from './effects/finale';
import { funHouse } from './effects/funHouse';
import { paper } from './effects/paper';
import { rewards } from './effects/rewards';
import { valley } from './effects/valley';
import { water } from './effects/water';
import { type Effect, playEffect } from './kit/effect';
import { effectLoudness, master, musicLoudness } from './kit/master';
import { playTune } from './kit/play';
import type { Stereo } from './kit/sound';
import type { Tune } from './kit/tune';
import { filmDarkroom } from './music/film_darkroom';
import { filmLetter } from './music/film_letter';
import { filmRecording } from './music/film_recording';
import { filmRiver } from './music/film_river';
import { introMusic1 } from './music/intro_music_1';
import { introMusic2 } from './music/intro_music_2';
import { loopMatch3 } from './music/loop_match3';
import { loopScene } from './music/loop_scene';
import { loopSplash } from './music/loop_splash';
import { musicLounge } from './music/music_lounge';
import { musicReel } from './music/music_reel';

/** Every sound of the game. A new tune or effect has to be entered here. */
export const tunes: Tune[] = [
  ...[loopSplash, introMusic1, introMusic2, loopScene, loopMatch3, musicLounge, musicReel],
  ...[filmDarkroom, filmRecording, filmLetter, filmRiver],
];
/**
 * The keys are the names that render accepts. If two groups share a key, the later spread silently
 * replaces the earlier one.
 */
export const effects: Record<string, Effect> = {
  ...buttons,
  ...rewards,
  ...celebrations,
  ...finale,
  ...paper,
  ...animals,
  ...water,
  ...valley,
  ...funHouse,
  ...cinema,
};

/**
 * Carries the loop flag beside the sound, so the caller need not look up the tune or effect again.
 */
export interface Rendered {
  sound: Stereo;
  loop: boolean;
}

/**
 * Tunes are searched first, so a tune hides an effect of the same name. A looping effect is
 * measured like music but keeps the effect default of -16, not the -18 of tunes. An unknown name
 * throws.
 */
export function render(name: string): Rendered {
  const tune = tunes.find((candidate) => candidate.name === name);
  if (tune) return { sound: master(playTune(tune), { loudness: -18, loop: true, measure: musicLoudness }), loop: true };
  const effect = effects[name];
  if (!effect) throw new Error(`No sound is named "${name}"`);
  const loop = effect.loop ?? false;
  const measure = loop ? musicLoudness : effectLoudness;
  return { sound: master(playEffect(name, effect), { loudness: effect.loudness ?? -16, loop, measure }), loop };
}
