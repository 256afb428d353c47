import type { Container, PointData, Sprite, Text } from 'pixi.js';
import { type GamePage, Hand } from './Hand';
import { SceneVisit } from './SceneVisit';

/** Somebody who plays the game by what she sees of it. */
export class Player extends Hand {
  private readonly scene: SceneVisit;

  constructor(private readonly screen: GamePage) {
    super(screen);
    this.scene = new SceneVisit(screen);
  }

  /** Presses one of these pictures or words, those named first before the others, and again, until the goal is reached. */
  async until(goal: () => unknown, ...pictures: string[]): Promise<void> {
    const wanted = JSON.stringify(pictures);
    // As one function: the page makes no code of texts.
    const check = new Function(`return (${goOn})(${goal}, ${wanted})`) as () => boolean;
    await this.screen.waitForFunction(check, undefined, { polling: 100 });
  }

  /** Finds all that the list asks for. */
  async search(): Promise<void> {
    const { scene, screen } = this;
    for (let [name] = await scene.names(); name; [name] = await scene.names()) {
      const found = await screen.evaluate(() => window.game!.screen!.getComponent('hog_sets')!.objects_counter);
      await this.tap(...(await scene.lookFor(name)));
      const isFound = (before: number) => window.game!.screen!.getComponent('hog_sets')!.objects_counter > before;
      // The dog may just be greeting her: then she tries again.
      await screen.waitForFunction(isFound, found, { timeout: 1000, polling: 50 }).catch(() => {});
    }
  }
}

/** Runs in the page, so that nothing can come between the look at the screen and the press. */
function goOn(goal: () => unknown, pictures: readonly string[]): boolean {
  if (goal()) return true;
  const { app, cache, game_height: height, game_width: width, hud, input, load, world } = window.game!;
  if (input.isLocked || load.isLoading) return false;
  const seen: { picture: string; place: PointData }[] = [];
  const look = (node: Container) => {
    if (!node.visible || node.alpha === 0) return;
    const { anchor, texture, text } = node as Sprite & Text;
    const shows = (key: string) => text === key || texture?.label === key || cache.strips.get(key)?.frames.includes(texture);
    const picture = pictures.find(shows);
    if (picture) {
      const size = texture ?? node;
      const place = node.toGlobal({ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height });
      if (place.x > 0 && place.x < width && place.y > 0 && place.y < height) seen.push({ picture, place });
    }
    node.children.forEach(look);
  };
  look(world);
  look(hud);
  // What is drawn last lies on top.
  const next = pictures.map((key) => seen.findLast(({ picture }) => picture === key)).find(Boolean);
  const before = app.canvas.dataset.seen;
  app.canvas.dataset.seen = next && `${next.picture} ${Math.round(next.place.x / 5)} ${Math.round(next.place.y / 5)}`;
  // It is pressed when it has come to rest.
  if (!next || before !== app.canvas.dataset.seen) return false;
  const box = app.canvas.getBoundingClientRect();
  const at = { clientX: box.left + (next.place.x * box.width) / width, clientY: box.top + (next.place.y * box.height) / height };
  for (const type of ['pointerdown', 'pointerup'])
    app.canvas.dispatchEvent(new PointerEvent(type, { ...at, pointerId: 1, isPrimary: true, bubbles: true }));
  delete app.canvas.dataset.seen;
  return false;
}
