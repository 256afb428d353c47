import type { Container } from 'pixi.js';
import type { Size } from '../engine/addGlow';
import { Film } from '../engine/Film';
import type { Placement } from '../engine/Group';
import type { Label } from '../engine/Label';
import type { Game } from '../Game';
import { introSequence } from './introSequence';

interface ClipOptions extends Placement {
  width: number;
  height: number;
  /** The whole screen, if the clip should fill it. */
  screen?: Size;
  /** Shows what Orvia says. */
  subtitle: Label;
  /** What was shown before stays until the clip runs, and when it can't. */
  last: Container;
  onEnd: () => void;
}

/** Plays a clip of the intro, by its number from 1. */
export function playIntroClip(game: Game, clip: number, { subtitle, last, ...look }: ClipOptions): Film {
  const { video, loop, text, text_duration } = introSequence[clip - 1];
  const film = new Film(`intro_${video}`, {
    ...look,
    loop,
    muted: game.config.global.is_muted,
    onStart: () => last.destroy(),
    onFail: (reason) => game.logError(`Error with video. ${reason}`),
  });
  for (const [at, line] of text.entries()) {
    game.clock.after(text_duration?.[at] ?? 0, () => {
      if (!film.destroyed) subtitle.text = line;
    });
  }
  return film;
}
