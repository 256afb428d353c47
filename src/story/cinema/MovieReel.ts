import { Rectangle } from 'pixi.js';
import { rectangularOverlap } from '../../engine/distanceHelpers';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Sound } from '../../engine/Sounds';
import { GameState } from '../../GameState';
import { go } from '../../loading/go';
import { addButton } from '../../ui/addButton';
import { addVeil } from '../../ui/addVeil';
import { CardDrag } from '../../ui/scroll/CardDrag';
import { CanvasLight } from './CanvasLight';
import { showFilm } from './enterCinema';
import type { FilmFrame } from './FilmFrame';
import { type FrameKind, framesOf } from './films';
import { IntroFrame } from './IntroFrame';
import { StoryFrame } from './StoryFrame';
import { WayFrame } from './WayFrame';

const stripScale = 1.1;
const frameScale = 0.85;
const volume = 0.22;
/** Who presses it may slip so far, with a mouse as with a finger; beyond that she pulls. */
const tapReach = 20;
/** The reel clicks each time it has moved so far. */
const clickStep = 85;

/** The story of a chapter as a strip of film, which the player pulls from frame to frame. */
export class MovieReel extends GameState {
  private light!: CanvasLight;
  private holder!: Group;
  private strip!: Group;
  private drag!: CardDrag;
  private frames: FilmFrame[] = [];
  /** The frame that was tapped last. */
  private playing?: FilmFrame;
  /** From one frame to the next. */
  private step = 0;
  private clickedAt = 0;
  private motor?: Sound;

  override preload(): void {
    this.light = new CanvasLight(this.game);
  }

  override create(): void {
    const { game } = this;
    const { config, cinema, game_height: height, game_width: width, hud, world } = game;
    game.loopSoundManager.playLoopMusic('music_reel');
    this.light.turnTo({ brightness: 115, grey: 55 }, 1000, { every: 200 });
    addVeil(game, world, 1);
    new Picture('filmsko_platno', { width, height, alpha: 0.15, parent: world });
    this.holder = new Group({ parent: world });
    const kinds = framesOf(config.global, cinema.chapter);
    // Unpacked before they come into view, they don't hold up the reel.
    void game.textures.prepare(kinds.map((kind) => (kind.shows === 'scene' ? `chapter${cinema.chapter}_level${kind.level}_bg` : '')));
    this.strip = this.addStrip(kinds.length);
    this.frames = kinds.map((kind, at) => this.addFrame(kind, at));
    this.playing = undefined;
    this.makeDraggable();
    new Picture('vignette', { width, height, alpha: 0.75, parent: world });
    addButton(game, 'btn_cancel', { x: width - 56, y: 46, parent: hud, onTap: () => this.leave('memoryRoom', cinema.chapter) });
    this.startMotor();
  }

  override shutdown(): void {
    this.light.putOut();
    this.motor?.stop();
  }

  /** Each picture of it has one whole window in the middle and half a window at both ends. */
  private addStrip(frames: number): Group {
    const { game_height, game_width, world } = this.game;
    const strip = new Group({ parent: world });
    const place = { y: game_height / 2, anchor: 0.5, scale: stripScale, parent: strip };
    const { width } = new Picture('filmska_lenta_brown', { ...place, x: game_width / 2 });
    this.step = width / 2 - 1;
    for (let at = 2; at <= frames; at += 2) new Picture('filmska_lenta_brown', { ...place, x: game_width / 2 + at * this.step });
    return strip;
  }

  private addFrame(kind: FrameKind, at: number): FilmFrame {
    const { game } = this;
    const { chapter } = game.cinema;
    const place = { x: game.game_width / 2 + at * this.step, y: game.game_height / 2, scale: frameScale, parent: this.holder };
    switch (kind.shows) {
      case 'intro':
        return new IntroFrame(game, place);
      case 'scene':
        return new StoryFrame(game, chapter, kind.level, place);
      case 'chapter': {
        const text = `mount and play\nchapter ${kind.chapter} reel`;
        return new WayFrame(game, text, () => this.leave('movieReel', kind.chapter), place, kind.chapter < chapter ? 'back' : 'on');
      }
      case 'nothing': {
        const text = `Finish level 1 of chapter ${chapter} \n to unlock this reel \n\n tap to go to level select`;
        return new WayFrame(game, text, () => this.leaveToScenes(), place);
      }
    }
  }

  private makeDraggable(): void {
    const { frames, game, holder, step } = this;
    const onMove = () => {
      this.strip.x = holder.x;
      this.click();
    };
    const last = -step * (frames.length - 1);
    this.drag = new CardDrag(game, holder, { axis: 'x', first: 0, last, onMove, onRest: () => this.align() });
    // A film begins with its first scene; only the very first one has something before it.
    holder.x = game.cinema.chapter > 1 ? -step : 0;
    this.clickedAt = holder.x;
    this.drag.update();
    const everywhere = new Rectangle(last * 2, 0, -last * 4 + 2 * game.game_width, game.game_height);
    const press = pressable(holder, { area: everywhere });
    press.onDragEnd.add(() => this.align());
    press.onUp.add(({ start, x, y }, isOver) => {
      const isPull = !rectangularOverlap(start.x, start.y, x, y, tapReach, tapReach);
      if (isOver && !isPull) this.tap(Math.round((x - game.game_width / 2 - holder.x) / step));
    });
  }

  /** What plays slides into the middle. */
  private tap(at: number): void {
    const frame: FilmFrame | undefined = this.frames[at];
    if (frame !== this.playing) this.playing?.leave();
    this.playing = frame;
    if (!frame) return;
    this.drag.glideTo(-this.step * at, 500);
    frame.tap();
  }

  /** A frame that has come to rest near the middle slides right into it. */
  private align(): void {
    const { drag, game, holder, step } = this;
    const place = step * Math.round(holder.x / step);
    if (place !== holder.x && Math.abs(place - holder.x) <= game.game_width / 10) drag.glideTo(place, 1000);
  }

  private click(): void {
    if (Math.abs(this.holder.x - this.clickedAt) <= clickStep) return;
    this.clickedAt = this.holder.x;
    this.game.sounds.play('reel_click', { volume: 0.28 });
  }

  private startMotor(): void {
    const { sounds } = this.game;
    const run = () => {
      this.motor = sounds.play('reel_running', { volume, loop: true });
    };
    this.motor = sounds.play('reel_start', { volume, onEnd: run });
  }

  private stopMotor(): void {
    this.motor?.stop();
    this.game.sounds.play('reel_stop', { volume });
    this.light.turnTo({ brightness: 100, grey: 0 }, 300);
  }

  private leave(screen: 'memoryRoom' | 'movieReel', chapter: number): void {
    this.stopMotor();
    showFilm(this.game, chapter, screen);
  }

  private leaveToScenes(): void {
    this.stopMotor();
    go(this.game, 'level_select', { open: 'scene', chapter: this.game.cinema.chapter, level: 1 });
  }
}
