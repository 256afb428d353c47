/*
 * Checks which track sounds and how loud, using fake timers and tracks that are plain objects. The
 * manager starts them through the `play` of the stubbed game, and `sounding` lists those that
 * haven't been paused or stopped. Since `tracks` keeps the ended ones too, its length tells how
 * often anything was started.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { PageTimers } from '../engine/PageTimers';
import { Signal } from '../engine/Signal';
import type { Sound } from '../engine/Sounds';
import { LoopSoundManager, type MusicGame } from './LoopSoundManager';

let game: MusicGame;
let manager: LoopSoundManager;
/** Every track that was started, the latest last. */
let tracks: { key: string; volume: number; isPlaying: boolean }[];

function play(key: string, { volume = 1 } = {}): Sound {
  const track = {
    key,
    volume,
    isPlaying: true,
    // The volume jumps to its goal in one step, a millisecond before the fade is over. Whatever
    // the manager does at the end of the fade thus finds it done, but no test can see a value in
    // between.
    fade: (to: number, milliseconds: number) => void setTimeout(() => (track.volume = to), milliseconds - 1),
    pause: () => (track.isPlaying = false),
    stop: () => (track.isPlaying = false),
  };
  tracks.push(track);
  return track as unknown as Sound;
}

beforeEach(() => {
  vi.useFakeTimers();
  tracks = [];
  game = {
    config: { global: { music_is_muted: false, loop_music_volume: 0.3, temp_loop_music_volume: 0.3 } },
    shell: { app: { paused: new Signal(), resumed: new Signal() } },
    sounds: { play, muted: false },
    pageTimers: new PageTimers(),
    reduced_music_volume: 0.05,
  };
  manager = new LoopSoundManager(game);
  // Vitest calls the function that beforeEach returns after the test.
  return () => void vi.useRealTimers();
});

/**
 * Rounded, because volumes reached in small steps are seldom exact.
 */
const sounding = () => tracks.filter(({ isPlaying }) => isPlaying).map(({ key, volume }) => [key, Number(volume.toFixed(2))]);

describe('the music', () => {
  it('changes its track after a fade, and goes on when the same is asked for', () => {
    manager.playLoopMusic('loop_splash');
    manager.playLoopMusic('loop_splash');
    manager.playLoopMusic('loop_scene');
    // Asked for during the fade, this takes the place of 'loop_scene', which is never heard.
    manager.playLoopMusic('loop_match3');
    vi.advanceTimersByTime(999);
    // The fake fade is done at 999 ms, yet the old track plays on silently until the full second.
    expect(sounding()).toEqual([['loop_splash', 0]]);
    vi.advanceTimersByTime(1);
    expect(sounding()).toEqual([['loop_match3', 0.3]]);
  });

  it('goes on when it is wanted again before it has stopped', () => {
    manager.playLoopMusic('loop_scene');
    manager.stopLoopMusic();
    manager.playLoopMusic('loop_scene');
    // Long enough for the stop to have taken effect, had it not been called off.
    vi.advanceTimersByTime(2000);
    expect(sounding()).toEqual([['loop_scene', 0.3]]);
  });

  it('begins at once while the tune before is still stopping', () => {
    manager.playLoopMusic('loop_scene');
    manager.stopLoopMusic();
    vi.advanceTimersByTime(100);
    manager.playLoopMusic('loop_match3');
    // Unlike a change of track, this doesn't wait for a fade: the old tune is already out of the
    // list.
    expect(sounding()).toEqual([['loop_match3', 0.3]]);
    vi.advanceTimersByTime(2000);
    expect(sounding()).toEqual([['loop_match3', 0.3]]);
  });

  it('begins once when a tune that was asked for twice has come', () => {
    // A play that returns undefined stands for a tune that hasn't loaded. The manager has to try
    // again by itself, and two requests must not end in two tracks.
    game.sounds.play = () => undefined;
    manager.playLoopMusic('loop_splash');
    vi.advanceTimersByTime(200);
    manager.playLoopMusic('loop_splash');
    game.sounds.play = play;
    vi.advanceTimersByTime(2000);
    expect(tracks).toHaveLength(1);
  });

  it('starts again at once after it was stopped', () => {
    manager.playLoopMusic('loop_scene');
    manager.stopLoopMusic();
    vi.advanceTimersByTime(300);
    expect(sounding()).toEqual([]);
    manager.playLoopMusic('loop_scene');
    expect(sounding()).toEqual([['loop_scene', 0.3]]);
  });

  it('remembers what was asked for while it was off', () => {
    game.config.global.music_is_muted = true;
    manager.playLoopMusic('loop_scene');
    // Not even a change of volume may start the tune while the music is off.
    manager.setMusicVolume('normal');
    expect(tracks).toEqual([]);
    game.config.global.music_is_muted = false;
    manager.playLoopMusic(manager.currentSong);
    expect(sounding()).toEqual([['loop_scene', 0.3]]);
  });

  it('sinks under a pop-up and rises in 1.25 seconds, unless the next pop-up opens', () => {
    manager.playLoopMusic('loop_scene');
    manager.setMusicVolume('reduced');
    expect(sounding()).toEqual([['loop_scene', 0.05]]);
    manager.setMusicVolume('normal');
    vi.advanceTimersByTime(500);
    // From 0.05 to 0.3 in 1.25 seconds makes 0.2 a second, so half a second adds 0.1.
    expect(sounding()).toEqual([['loop_scene', 0.15]]);
    manager.setMusicVolume('reduced');
    // A rise that still went on would have reached 0.3 by now.
    vi.advanceTimersByTime(2000);
    expect(sounding()).toEqual([['loop_scene', 0.05]]);
    manager.setMusicVolume('normal');
    vi.advanceTimersByTime(1250);
    expect(sounding()).toEqual([['loop_scene', 0.3]]);
    expect(game.config.global.temp_loop_music_volume).toBeCloseTo(0.3);
  });

  it('never rises above the volume that the player has set', () => {
    manager.playLoopMusic('loop_scene');
    manager.setMusicVolume('reduced');
    manager.playLoopMusic('loop_match3');
    vi.advanceTimersByTime(1000);
    // The new track starts at the player's 0.3 although the remembered volume is still the reduced
    // 0.05. The rise that follows must not add to what is already full.
    expect([sounding(), game.config.global.temp_loop_music_volume]).toEqual([[['loop_match3', 0.3]], 0.05]);
    manager.setMusicVolume('normal');
    vi.advanceTimersByTime(2000);
    expect(sounding()).toEqual([['loop_match3', 0.3]]);
  });

  it('stays silent when the player turns it off during a change of track', () => {
    manager.playLoopMusic('loop_scene');
    manager.playLoopMusic('loop_match3');
    game.config.global.music_is_muted = true;
    manager.setMusicVolume('muted');
    vi.advanceTimersByTime(1000);
    // The change of track is carried through, but the new one starts at volume 0.
    expect(sounding()).toEqual([['loop_match3', 0]]);
  });
});

// No method of the manager is called: creating it in beforeEach is enough to connect it to both
// signals.
it('falls silent with all else while the game is out of sight', () => {
  game.shell.app.paused.dispatch();
  expect(game.sounds.muted).toBe(true);
  game.shell.app.resumed.dispatch();
  expect(game.sounds.muted).toBe(false);
});
