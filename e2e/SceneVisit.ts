import type { GamePage } from './Hand';

/** What a player sees of a hidden-object scene. */
export class SceneVisit {
  constructor(private readonly page: GamePage) {}

  /** The names on the word bar. */
  names(): Promise<string[]> {
    return this.page.evaluate(() => {
      const { bottomGui, number_of_objects_for_taking: count } = window.game!.screen!.getComponent('hog_sets')!;
      return Array.from({ length: count }, (_, place) => bottomGui?.getItemLocation(place)?.text ?? []).flat();
    });
  }

  /** A point of the screen at which the thing of this name can be seen, near its middle. */
  lookFor(name: string): Promise<[x: number, y: number]> {
    return this.page.evaluate((name) => {
      type Layout = { skins: { default: Record<string, Record<string, { x: number; y: number; label: string }>> } };
      const { cache, config, world } = window.game!;
      const scene = config.global.selected_scene_to_play;
      const slots = cache.table<Layout>(`${scene}_items_positions`).skins.default;
      const [item, slot] = Object.entries(slots).find(([item, slot]) => slot[item]!.label === name)!;
      const { resource, resolution } = cache.picture(`${scene}_${item}`).source;
      const { width, height } = resource as ImageBitmap;
      const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
      canvas.drawImage(resource as ImageBitmap, 0, 0);
      const { data } = canvas.getImageData(0, 0, width, height);
      let [nearest, distance] = [[0, 0], Number.POSITIVE_INFINITY];
      for (let y = 0; y < height; y += 1) {
        for (let x = 0; x < width; x += 1) {
          const fromMiddle = Math.hypot(x - width / 2, y - height / 2);
          if (data[(y * width + x) * 4 + 3]! > 200 && fromMiddle < distance) [nearest, distance] = [[x, y], fromMiddle];
        }
      }
      const { x, y } = slot[item]!;
      const [right, down] = [(nearest[0]! - width / 2) / resolution, (nearest[1]! - height / 2) / resolution];
      // What zooms is the first thing in the world, and the painting the first thing in that.
      const place = world.children[0]!.children[0]!.toGlobal({ x: x + right, y: -y + down });
      return [place.x, place.y];
    }, name);
  }
}
