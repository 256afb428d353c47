import type { PageTimers } from '../engine/PageTimers';
import type { Sound, Sounds } from '../engine/Sounds';
import type { AppShell } from '../platform/AppShell';
import type { GlobalRecord } from '../record';

export interface MusicGame {
  config: { global: Pick<GlobalRecord, 'music_is_muted' | 'loop_music_volume' | 'temp_loop_music_volume'> };
  shell: { app: Pick<AppShell['app'], 'paused' | 'resumed'> };
  sounds: Pick<Sounds, 'play' | 'muted'>;
  pageTimers: Pick<PageTimers, 'after' | 'cancel'>;
  reduced_music_volume: number;
}

type MusicMode = 'muted' | 'reduced' | 'normal';

const changeTime = 1000;
const stopTime = 300;
const comingTime = 500;
const step = { every: 50, by: 0.01 };

/** Plays the looping music, one track at a time, lower under pop-ups. It is silent while the game is out of sight. */
export class LoopSoundManager {
  /** The track last asked for, also while music is off. */
  currentSong = 'loop_splash';
  private music?: Sound;
  /** What the music is or, while the old track fades out, will be. */
  private key = '';
  private isFading = false;
  /** Owners of the timers of a fade and of the rising volume. */
  private readonly fade = {};
  private readonly ramp = {};

  constructor(private readonly game: MusicGame) {
    const { app } = game.shell;
    app.paused.add(this.onAppPause, this);
    app.resumed.add(this.onAppResume, this);
  }

  playLoopMusic(key: string): void {
    this.currentSong = key;
    if (this.settings.music_is_muted || (this.key === key && this.music?.isPlaying)) return;
    const isStopped = !this.key;
    this.key = key;
    if (this.music?.key === key && this.music.isPlaying) this.fadeIn();
    // Nothing waits for the rest of a tune that was told to stop: a film and its tune begin together.
    else if (this.music && this.music.volume > 0 && !isStopped) this.fadeOut(changeTime, () => this.start());
    else this.start();
  }

  stopLoopMusic(): void {
    this.key = '';
    this.fadeOut(stopTime, () => this.music?.pause());
  }

  setMusicVolume(mode: MusicMode): void {
    const { music, settings } = this;
    if (!music || (settings.music_is_muted && mode !== 'muted')) return;
    this.game.pageTimers.cancel(this.ramp);
    if (mode === 'normal') {
      this.rise();
      return;
    }
    settings.temp_loop_music_volume = mode === 'muted' ? 0 : this.game.reduced_music_volume;
    music.volume = settings.temp_loop_music_volume;
  }

  private get settings() {
    return this.game.config.global;
  }

  private onAppPause(): void {
    this.game.sounds.muted = true;
  }

  private onAppResume(): void {
    this.game.sounds.muted = false;
  }

  private start(): void {
    const { music_is_muted, loop_music_volume } = this.settings;
    this.music?.stop();
    this.isFading = false;
    this.game.pageTimers.cancel(this.fade);
    const { key } = this;
    this.music = this.game.sounds.play(key, { volume: music_is_muted ? 0 : loop_music_volume, loop: true, isMusic: true });
    // A tune that is still on its way sets in when it has come.
    if (!this.music && key) this.game.pageTimers.after(comingTime, this.fade, () => this.key === key && this.start());
  }

  private fadeOut(milliseconds: number, onEnd: () => void): void {
    this.isFading = true;
    this.music?.fade(0, milliseconds);
    this.game.pageTimers.cancel(this.fade);
    this.game.pageTimers.after(milliseconds, this.fade, onEnd);
  }

  /** The track that was about to end is wanted again. */
  private fadeIn(): void {
    this.game.pageTimers.cancel(this.fade);
    this.isFading = false;
    this.music?.fade(this.settings.loop_music_volume, stopTime);
  }

  /** Step by step up to the volume that the player has set. */
  private rise(): void {
    this.game.pageTimers.after(step.every, this.ramp, () => {
      const { settings } = this;
      const raised = (volume: number) => Math.min(settings.loop_music_volume, volume + step.by);
      settings.temp_loop_music_volume = raised(settings.temp_loop_music_volume);
      if (this.music && !this.isFading) this.music.volume = raised(this.music.volume);
      if (settings.temp_loop_music_volume < settings.loop_music_volume) this.rise();
    });
  }
}
