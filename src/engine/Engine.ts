import { Application, type ApplicationOptions, extensions, FilterPipe, FilterSystem, Ticker } from 'pixi.js';
import { attempt } from './attempt';
import { Clock } from './Clock';
import { Film } from './Film';
import { cache } from './files/AssetCache';
import type { FileSource } from './files/FileSource';
import { Loader } from './files/Loader';
import { Group } from './Group';
import { InputRouter } from './input/InputRouter';
import { stageLabel } from './isShown';
import { forgetMeasuredTexts } from './Label';
import { PageTimers } from './PageTimers';
import { type Screen, Screens } from './Screens';
import { Sounds } from './Sounds';
import { StripPlayer } from './StripPlayer';
import { TextureMemory } from './TextureMemory';

interface EngineSettings {
  /** The logical size of the canvas that suits the page now. Each screen asks anew. */
  size: () => { width: number; height: number };
  parent: HTMLElement;
  files: FileSource;
  /** Time goes on while nobody sees the page. */
  runsHidden: boolean;
}

/** A hidden page gets its beat once a minute. One that hears nothing for longer has slept, with its device or by itself. */
const longestBeat = 120_000;

/** Sharper than this costs more than anybody sees. */
const finestResolution = 2;

// Masks that are pictures work by filters.
extensions.add(FilterSystem, FilterPipe);

const canvasSettings: Partial<ApplicationOptions> = {
  backgroundColor: 0xffffff,
  antialias: true,
  autoStart: false,
  preference: 'webgl',
  // PixiJS needn't hear the pointer, since the input router does.
  skipExtensionImports: true,
  // What was made ready may wait so long until it is seen. When room gets short, `TextureMemory` makes some sooner.
  gcMaxUnusedTime: 5 * 60_000,
};

/** The machinery of one running game: canvas, layers, clocks, input, loading, sound and screens. */
export abstract class Engine<ScreenKey extends string, Shown extends Screen = Screen> {
  readonly app = new Application();
  readonly cache = cache;
  /** What scrolls and zooms. */
  readonly world = new Group({ label: 'world' });
  /** What stays in place above it. */
  readonly hud = new Group({ label: 'hud' });
  readonly clock = new Clock();
  readonly pageTimers = new PageTimers();
  readonly sounds = new Sounds();
  textures!: TextureMemory;
  load!: Loader;
  input!: InputRouter;
  screens!: Screens<Shown, ScreenKey>;
  game_width = 0;
  game_height = 0;
  isPaused = false;
  private wantedSize!: EngineSettings['size'];
  private lastFrame = 0;

  /** Makes the canvas and starts the frames. */
  protected async open({ size, parent, files, runsHidden }: EngineSettings): Promise<void> {
    await this.app.init({ ...size(), ...canvasSettings });
    this.wantedSize = size;
    // PixiJS makes its textures anew, but believes that the old ones are still in their places.
    this.app.canvas.addEventListener('webglcontextrestored', () => this.app.renderer.resetState());
    this.app.stage.label = stageLabel;
    this.app.stage.addChild(this.world, this.hud);
    parent.appendChild(this.app.canvas);
    this.textures = new TextureMemory(this.app.renderer);
    this.load = new Loader(files);
    this.input = new InputRouter(this.app.canvas, () => ({ width: this.game_width, height: this.game_height }), this.hud);
    this.screens = new Screens(this, { load: this.load, clear: () => this.clear() });
    this.takeSize();
    window.addEventListener('resize', () => this.fit());
    this.lastFrame = performance.now();
    // The ticker asks for the next frame only when this one has ended.
    Ticker.shared.add(() => attempt(() => this.frame()));
    if (runsHidden) this.runHidden();
  }

  /** Engine time and films stand still until the game is resumed. */
  pause(): void {
    this.isPaused = true;
    Film.rest(true);
  }

  resume(): void {
    this.isPaused = false;
    Film.rest(false);
    this.lastFrame = performance.now();
  }

  get screen(): Shown | undefined {
    return this.screens.current;
  }

  /** What is drawn stays where it is, so the logical size changes only between two screens. */
  private takeSize(): void {
    const { width, height } = this.wantedSize();
    this.game_width = width;
    this.game_height = height;
    this.fit();
  }

  /** The canvas as large as its place on the page allows, in the middle, at the screen's own density. */
  private fit(): void {
    const { game_width: width, game_height: height } = this;
    const { parentElement, style } = this.app.canvas;
    const { clientWidth, clientHeight } = parentElement!;
    const zoom = Math.min(clientWidth / width, clientHeight / height) || 1;
    const density = Math.min(finestResolution, Math.max(1, zoom * window.devicePixelRatio));
    this.app.renderer.resize(width, height, density);
    style.position = 'absolute';
    style.width = `${width * zoom}px`;
    style.height = `${height * zoom}px`;
    style.left = `${(clientWidth - width * zoom) / 2}px`;
    style.top = `${(clientHeight - height * zoom) / 2}px`;
  }

  /** The browser draws no frames for a hidden page, so a slow beat keeps the clocks going. */
  private runHidden(): void {
    let beat: ReturnType<typeof setInterval> | undefined;
    document.addEventListener('visibilitychange', () => {
      clearInterval(beat);
      if (document.hidden) beat = setInterval(() => this.frame(), 1000);
    });
  }

  /** Moves the game on by the time that passed since the last frame. Sleep is no time of the game. */
  private frame(): void {
    const now = performance.now();
    const passed = now - this.lastFrame;
    this.lastFrame = now;
    const hasBegun = !this.isPaused && this.step(passed < longestBeat ? passed : 0);
    this.app.render();
    // The first picture of a screen takes long; what moves on it waits for that.
    if (hasBegun) this.lastFrame = performance.now();
    this.textures.tidy(now);
  }

  /** True when a screen has begun. */
  private step(milliseconds: number): boolean {
    this.clock.update(milliseconds);
    StripPlayer.update(milliseconds);
    return this.screens.update();
  }

  /** The screen is left: what it showed, timed and listened to ends with it. */
  private clear(): void {
    for (const layer of [this.world, this.hud]) {
      for (const child of layer.removeChildren()) attempt(() => child.destroy({ children: true }));
      layer.position.set(0);
      layer.scale.set(1);
    }
    this.clock.clear();
    this.load.letGo();
    this.input.reset();
    this.sounds.endLoops();
    forgetMeasuredTexts();
    this.takeSize();
  }
}
