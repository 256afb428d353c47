import type { Container, PointData, Sprite, Text } from 'pixi.js';
import type { CDPSession, Mouse, Page } from 'playwright-core';

declare global {
  interface Window {
    /** Where the hand has last seen what it looks for. */
    lastPlace?: PointData & { key: string };
  }
}

/** What a player needs of a page, whichever browser shows it. */
export interface GamePage extends Pick<Page, 'evaluate' | 'goto'> {
  waitForFunction<Arg>(isSo: (arg: Arg) => unknown, arg?: Arg, options?: { polling?: number; timeout?: number }): Promise<unknown>;
  mouse: Pick<Mouse, 'down' | 'move' | 'up'>;
}

/** How a player touches a page: with a mouse, or with a finger on its glass. */
export class Hand {
  constructor(
    private readonly page: GamePage,
    private readonly glass?: CDPSession,
  ) {}

  static async on(page: Page, hasTouch: boolean): Promise<Hand> {
    return new Hand(page, hasTouch ? await page.context().newCDPSession(page) : undefined);
  }

  /** Presses at the first place, draws over the others and lets go. */
  async stroke(...[start, ...way]: readonly PointData[]): Promise<void> {
    if (this.glass) {
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: PointData[]) =>
        this.glass!.send('Input.dispatchTouchEvent', { type, touchPoints });
      await touch('touchStart', start);
      for (const place of way) await touch('touchMove', place);
      await touch('touchEnd');
      return;
    }
    const { mouse } = this.page;
    await mouse.move(start.x, start.y);
    await mouse.down();
    for (const { x, y } of way) await mouse.move(x, y);
    await mouse.up();
  }

  tap(x: number, y: number): Promise<void> {
    return this.stroke({ x, y });
  }

  async press(pictureOrWord: string): Promise<void> {
    await this.stroke(await this.find(pictureOrWord));
  }

  /** Waits until a picture or a word is on the screen, has come to rest and lies under nothing else, and tells where. */
  async find(pictureOrWord: string): Promise<PointData> {
    await this.page.waitForFunction(
      (key) => {
        const { app, cache, game_height, game_width, hud, input, world } = window.game ?? {};
        if (!input || input.isLocked) return false;
        const frames = cache!.strips.get(key)?.frames ?? [];
        const middle = (node: Container): PointData | undefined => {
          const { anchor, text, texture } = node as Sprite & Text;
          if (text !== key && texture?.label !== key && !frames.includes(texture)) return undefined;
          const { width, height } = texture ?? (node as Text).bounds;
          const { x, y } = node.toGlobal({ x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height });
          return x > 0 && x < game_width! && y > 0 && y < game_height! ? { x, y } : undefined;
        };
        const all = (node: Container): Container[] => (node.visible ? [node, ...node.children.flatMap(all)] : []);
        const takesPress = (node: Container) => {
          // A finger of its own: the game remembers where the last one was.
          const pressed = input['under'](Object.assign(Object.create(input.active), middle(node)))?.node;
          const drawn = all(app!.stage);
          return pressed && (drawn.indexOf(pressed) <= drawn.indexOf(node) || all(node).includes(pressed));
        };
        const shown = [...all(hud!), ...all(world!)].find((node) => middle(node) && takesPress(node));
        const now = shown && middle(shown);
        const { left, top, width } = app!.canvas.getBoundingClientRect();
        const zoom = width / game_width!;
        const before = window.lastPlace;
        window.lastPlace = now && { key, x: left + zoom * now.x, y: top + zoom * now.y };
        return now && before?.key === key && Math.hypot(window.lastPlace!.x - before.x, window.lastPlace!.y - before.y) < 5;
      },
      pictureOrWord,
      { polling: 200 },
    );
    return this.page.evaluate(() => window.lastPlace!);
  }
}
