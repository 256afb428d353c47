import { Cache, type PointData, Ticker } from 'pixi.js';
import { appVersion } from '../src/appVersion';
import { MiniGame } from '../src/funhouse/games/MiniGame';
import { createGame, type Game, type ScreenKey } from '../src/Game';
import { go } from '../src/loading/go';
import type { AppShell } from '../src/platform/AppShell';
import { DatabaseFileStore } from '../src/platform/browser/FileStore';
import { openShell } from '../src/platform/openShell';
import { CareScreen } from '../src/ranch/care/CareScreen';
import { Shelf } from '../src/ranch/care/Shelf';
import { addScreens, openRooms } from '../src/rooms';
import { IdGenerator } from '../src/social/IdGenerator';
import { newPlayer } from '../src/startup/newPlayer';
import { reportErrors } from '../src/startup/reportErrors';
import type { Wish } from '../src/Wishes';
import { PageElement } from './elements';
import { line } from './line';
import { Phone, PhoneStore } from './Phone';
import { clearPage, hidePage, isSeen as isPageSeen, Kept, reload } from './page';
import { QuietSounds } from './QuietSounds';
import { makeRenderer } from './renderer';
import { isSeen, middlesOf, type Name, placesOf, type Target, targetsOn, textsOn } from './sight';
import { requestFrame, runFrame, sleep } from './time';

export interface Device {
  kind: 'desktop' | 'android' | 'ios';
  /** Whether she plays with a finger or a mouse. */
  hasTouch: boolean;
  id: string;
  /** Whom the social network knows, by their ids there. */
  people?: Record<string, string>;
}

/** Milliseconds that a finger stays on the glass when it taps, and between two of its moves. */
const tapLength = 40;
const frameLength = 40;
/** So many looks, ten a second, she waits for something to come to rest. */
const mostMoves = 20;

/** A finger moves about a pixel a millisecond. */
const movesFor = (pixels: number) => Math.max(4, Math.ceil(pixels / tapLength));

/** The places of a finger that is pushed straight from one to another. */
export function wayBetween(from: PointData, to: PointData): [PointData, ...PointData[]] {
  const count = movesFor(Math.hypot(to.x - from.x, to.y - from.y));
  const point = (at: number) => ({ x: from.x + ((to.x - from.x) * at) / count, y: from.y + ((to.y - from.y) * at) / count });
  return [point(0), ...Array.from({ length: count }, (_, at) => point(at + 1))];
}

/** What she wants to press isn't there, or something lies over it. */
export class OutOfReach extends Error {}

export function passOutOfReach(error: unknown): void {
  if (!(error instanceof OutOfReach)) throw error;
}

type FingerEvent = 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel';

/**
 * Somebody who plays the real game by what she sees of it. All places are in the canvas's own pixels, 640 high.
 * One game runs at a time: whoever starts hers ends the other one.
 */
export class Player {
  private static playing?: Player;
  game!: Game;
  private sounds!: QuietSounds;
  /** So many milliseconds she looks for something before she gives up. */
  patience = 15_000;
  /** So many milliseconds lie between two presses. Hasty ones count as one. */
  calm = 450;
  private lastPress = 0;
  readonly kept = new Kept();
  private readonly store = new PhoneStore();
  private lastLook?: { time: number; game: Game; targets: Target[] };

  constructor(readonly device: Device) {}

  /**
   * Ends the game without a word, as a phone may, and starts it with what the device has kept.
   * Goes on when the game leads no further by itself, or has reached this screen.
   */
  async restart(screen?: ScreenKey): Promise<void> {
    Player.playing?.end();
    Player.playing = this;
    clearPage();
    this.kept.use();
    line.isApp = this.device.kind !== 'desktop';
    await this.start();
    if (screen) await this.reach(screen);
    else await this.arrive();
  }

  /** Closes the page, which the game hears of, and opens it again. */
  async reload(): Promise<void> {
    window.onbeforeunload?.(new Event('beforeunload'));
    await this.restart();
  }

  /** What she has in her hand when it is a phone. */
  get phone(): Phone {
    if (!(this.game.shell instanceof Phone)) throw new Error('She plays on no phone');
    return this.game.shell;
  }

  // --- What she does

  /** Waits until a picture or words can be pressed, and presses them. Of several, `which` counts them as they are drawn; -1 is on top. */
  async press(name: Name, which = 0): Promise<void> {
    await this.pass(this.lastPress + this.calm - performance.now());
    const { x, y } = await this.find(name, which);
    await this.drag({ x, y });
    this.lastPress = performance.now();
  }

  /**
   * Waits until a picture or words can be pressed and have come to rest, and tells where they are.
   * What never rests is there on its way, too.
   */
  async find(name: Name, which = 0): Promise<PointData> {
    let last: PointData | undefined;
    let moves = 0;
    const isThere = () => {
      const place = this.places(name).at(which);
      const isResting = place && last && Math.hypot(place.x - last.x, place.y - last.y) < 5;
      moves = place ? moves + 1 : 0;
      last = place;
      return isResting || moves > mostMoves;
    };
    for (let waited = 0; !isThere(); waited += 100) {
      if (waited > this.patience) throw new OutOfReach(`"${name}" can't be pressed. ${this.describe()}`);
      await this.pass(100);
    }
    return last!;
  }

  /** Puts a finger on a place, or on a picture or words, moves it over the others and lifts it. With one place it is a tap. */
  async drag(start: PointData | Name, ...way: PointData[]): Promise<void> {
    const from = typeof start === 'string' || start instanceof RegExp ? await this.find(start) : start;
    this.touch('pointerdown', from);
    await this.pass(tapLength);
    for (const place of way) {
      this.touch('pointermove', place);
      await this.pass(tapLength);
    }
    this.touch('pointerup', way.at(-1) ?? from);
    await this.pass(tapLength);
  }

  /** Puts a finger on something and pushes it so far. */
  async push(name: Name, right: number, down = 0, which = 0): Promise<void> {
    const { x, y } = await this.find(name, which);
    await this.drag(...wayBetween({ x, y }, { x: x + right, y: y + down }));
  }

  /** Puts two fingers on both sides of a place and moves them apart, or together when it is below 0. */
  async pinch({ x, y }: PointData, apart: number): Promise<void> {
    const gap = 100 + Math.max(0, -apart);
    const move = (type: FingerEvent, gap: number) => {
      this.touch(type, { x: x - gap / 2, y });
      this.touch(type, { x: x + gap / 2, y }, 2);
    };
    move('pointerdown', gap);
    const count = movesFor(Math.abs(apart));
    for (let at = 1; at <= count; at += 1) {
      await this.pass(tapLength);
      move('pointermove', gap + (at * apart) / count);
    }
    move('pointerup', gap + apart);
    await this.pass(tapLength);
  }

  /** One event of one finger; the second one has number 2. */
  touch(type: FingerEvent, { x, y }: PointData, finger = 1): void {
    const { app, game_height, game_width } = this.game;
    const { left, top, width, height } = app.canvas.getBoundingClientRect();
    const isDown = type === 'pointerdown';
    const event = new PointerEvent(type, {
      clientX: left + (x * width) / game_width,
      clientY: top + (y * height) / game_height,
      pointerId: finger,
      isPrimary: finger === 1,
      pointerType: this.device.hasTouch ? 'touch' : 'mouse',
      button: 0,
      buttons: type === 'pointerup' ? 0 : 1,
    });
    this.lastLook = undefined;
    if (isDown) document.dispatchEvent(new Event('pointerdown'));
    (isDown ? app.canvas : window).dispatchEvent(event);
  }

  /** Turns the mouse's wheel over a place. */
  wheel({ x, y }: PointData, deltaY: number): void {
    const { left, top } = this.game.app.canvas.getBoundingClientRect();
    const event = new WheelEvent('wheel', { clientX: left + x, clientY: top + y, deltaX: 0, deltaY } as WheelEventInit);
    this.game.app.canvas.dispatchEvent(event);
  }

  /** Writes into the field that she has pressed. */
  write(text: string): void {
    const field = PageElement.edited as unknown as HTMLInputElement;
    field.value = text;
    field.dispatchEvent(new Event('input'));
    field.blur();
  }

  /** Presses one of these pictures or words, those named first before the others, and again, until the goal is reached. */
  async play(isReached: () => unknown, ...names: Name[]): Promise<void> {
    const goOn = async () => {
      const name = names.find((name) => this.canPress(name));
      // Something else may come up before her finger does.
      if (name) await this.press(name, -1).catch(passOutOfReach);
    };
    for (let waited = 0; !isReached(); waited += 200) {
      if (waited > 4 * this.patience) throw new Error(`She doesn't get on. ${this.describe()}`);
      await goOn();
      await this.pass(200);
    }
  }

  /** Finds all that the list of a hidden-object scene asks for, unless something comes between. */
  async search(): Promise<void> {
    for (let vain = 0; vain < 5; ) {
      const scene = this.game.screen?.getComponent('hog_sets');
      const [search, stage] = [scene?.['search'], scene?.['stage']];
      if (!search || !stage || search.list.isAllFound) return;
      const [next] = search.list.open;
      const count = search.list.count;
      if (next !== undefined) await this.drag(stage.thing(search.list.items[next]).getGlobalPosition());
      await this.pass(1000);
      vain = search.list.count > count ? 0 : vain + 1;
    }
  }

  /** Gives the horse whose box is open what lies ready for it, or leads brush or hand over it. */
  async care(): Promise<void> {
    const { horseBox } = this;
    if (!horseBox) return;
    const { middle, mouth } = horseBox['figure'];
    const shelf = horseBox['work'].find((part) => part instanceof Shelf);
    const rub = Array.from({ length: 80 }, (_, at) => ({ x: middle.x + 60 * Math.sin(at / 2), y: middle.y }));
    if (shelf) await this.drag(shelf.middle, { x: shelf.middle.x, y: 400 }, mouth);
    else await this.drag(middle, ...rub);
  }

  /** Wins the small game of the fun house that is open. */
  async win(): Promise<void> {
    this.smallGame?.['win'](500);
    await this.pass(500);
  }

  /** Goes to a screen, by the way that the game takes; with a wish as if a button there had led her to something. */
  async visit(screen: ScreenKey, wish?: Wish): Promise<void> {
    if (wish) go(this.game, screen, wish);
    else this.game.screens.start(screen);
    await this.pass(frameLength); // it may be the same one again
    await this.reach(screen);
    await this.arrive();
  }

  /** Waits until the game has led her to a screen. */
  async reach(screen: ScreenKey): Promise<void> {
    await this.until(() => this.game.screens.key === screen);
  }

  // --- What happens

  /** Time passes. When the game asks for a new start, it gets one. */
  async pass(milliseconds: number): Promise<void> {
    for (let left = milliseconds; left > 0; left -= frameLength) {
      await runFrame(Math.min(left, frameLength), isPageSeen());
      if (reload.isDue) await this.restart();
    }
  }

  async until(isReached: () => unknown, limit = 60_000): Promise<void> {
    for (let waited = 0; !isReached(); waited += frameLength) {
      if (waited > limit) throw new Error(`It doesn't come to that. ${this.describe()}`);
      await this.pass(frameLength);
    }
  }

  /** The page is hidden, but lives. */
  hide(): void {
    hidePage(true);
  }

  comeBack(): void {
    hidePage(false);
  }

  /** She is called, or looks at something else for a while. */
  async call(milliseconds = 3000): Promise<void> {
    this.hide();
    await this.pass(milliseconds);
    this.comeBack();
    await this.pass(frameLength);
  }

  /** The device sleeps; the page hears nothing of that time. */
  sleep(milliseconds: number): void {
    sleep(milliseconds);
  }

  /** She lays the device aside for so long: it sleeps, and the game with it. */
  async leave(milliseconds: number): Promise<void> {
    this.hide();
    await this.pass(frameLength);
    sleep(milliseconds);
    this.comeBack();
    await this.pass(frameLength);
  }

  /** The button of an Android phone. */
  async back(): Promise<void> {
    this.game.shell.app.backPressed.dispatch();
    await this.pass(tapLength);
  }

  // --- What she sees

  /** All that can be read now, from back to front. */
  get texts(): string[] {
    return textsOn(this.game);
  }

  /** Whether a picture or words are on the screen. */
  sees(name: Name): boolean {
    return isSeen(this.game, name);
  }

  /** The keys of all that can be heard now. */
  get hears(): string[] {
    return this.sounds.heard;
  }

  /** Everything that can be pressed now, each with a place where a finger reaches it. */
  get targets(): Target[] {
    const { lastLook } = this;
    const now = performance.now();
    // Between two frames nothing moves unless she does something.
    if (lastLook?.time === now && lastLook.game === this.game) return lastLook.targets;
    this.lastLook = { time: now, game: this.game, targets: targetsOn(this.game) };
    return this.lastLook.targets;
  }

  /** Where a picture or words can be pressed now, as they are drawn. */
  places(name: Name): PointData[] {
    return placesOf(this.game, name);
  }

  /** Where a picture or words can be seen, whether or not they can be pressed. */
  where(name: Name): PointData | undefined {
    return middlesOf(this.game, name)[0];
  }

  get isSearching(): boolean {
    return Boolean(this.game.screen?.getComponent('hog_sets')?.['search']);
  }

  get horseBox(): CareScreen | undefined {
    return this.game.hud.children.find((child) => child instanceof CareScreen);
  }

  get smallGame(): MiniGame | undefined {
    return this.game.hud.children.find((child) => child instanceof MiniGame);
  }

  canPress(name: Name, which = 0): boolean {
    return this.places(name).length > which;
  }

  private describe(): string {
    const { input, screens } = this.game;
    const names = [...new Set(this.targets.map(({ name }) => name))];
    const locks = [...input['locks']];
    return `On "${screens.key}"${locks.length > 0 ? `, locked by ${locks}` : ''}, she can press: ${names.join(', ')}. She reads: ${this.texts.join(' | ')}`;
  }

  /** A screen is loaded, or only leads to the next one and asks her nothing. */
  private get isOnTheWay(): boolean {
    const { load, screens } = this.game;
    if (load.isLoading || !screens.key) return true;
    return ['boot', 'loading', 'splash', 'assetsLoading'].includes(screens.key) && this.targets.length === 0;
  }

  /** Waits until a screen has all that it needs; then a curtain rises, or a card flies in. */
  async arrive(): Promise<void> {
    await this.until(() => !this.isOnTheWay);
    for (let waited = 0; waited < 5000 && this.targets.length === 0; waited += 100) await this.pass(100);
  }

  /** As src/main.ts does it. */
  private async start(): Promise<void> {
    const shell = await this.openShell();
    const player = newPlayer(shell.device);
    const game = createGame(shell, player);
    this.game = game;
    player.salt_id = (await new IdGenerator(shell.device.id).generate()) ?? '';
    openRooms(game);
    reportErrors(game);
    game.app.init = async () => void Object.assign(game.app, { renderer: makeRenderer() });
    this.sounds = new QuietSounds(game.sounds.wantsEffects);
    Object.assign(game, { sounds: this.sounds });
    const { add } = Ticker.shared;
    Ticker.shared.add = (run) => {
      const draw = () => {
        requestFrame(draw);
        (run as () => void)();
      };
      requestFrame(draw);
      return Ticker.shared;
    };
    await game.begin(document.body);
    Ticker.shared.add = add;
    addScreens(game);
    game.screens.start('boot');
  }

  private openShell(): Promise<AppShell> {
    const { id, kind } = this.device;
    if (kind !== 'desktop') return Phone.open(kind, this.device, this.store);
    DatabaseFileStore.open = async () => this.store as unknown as DatabaseFileStore;
    return openShell({ appVersion, deviceId: id });
  }

  /** What the page's end does by itself. */
  private end(): void {
    const { game } = this;
    game['clear']();
    game.resume();
    const { films, fonts, pictures, sounds, strips, tables } = game.cache;
    Cache.reset();
    for (const loaded of [films, fonts, pictures, sounds, strips, tables, game.cache['missed']]) loaded.clear();
  }
}
