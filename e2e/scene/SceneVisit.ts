import type { JSHandle, Page } from 'playwright-core';
import type { ChapterRecord, LevelRecord } from '../../src/record';
import type { GameTimer } from '../../src/scene/bars/GameTimer';
import { begin } from '../arrival';

/** How a play of the scene is to begin. */
interface PlayOptions {
  /** Which of the two clues were found before. */
  clues?: readonly [boolean, boolean];
  /** The list leaves out so many of the first objects. */
  from?: number;
}

/** A player who comes back to a hidden-object scene that she has nearly finished. */
export class SceneVisit {
  constructor(
    readonly page: Page,
    private readonly scene: readonly [chapter: number, level: number] = [1, 1],
  ) {}

  /** Starts the game and goes straight to the scene. */
  static async open(page: Page, chapter: number, level: number): Promise<SceneVisit> {
    await begin(page);
    await page.evaluate(
      ([chapter, level]) => {
        const game = window.game!;
        const selection = { selected_chapter: chapter, selected_level: level, selected_scene_to_play: `chapter${chapter}_level${level}` };
        Object.assign(game.config.global, { ...selection, dog_found: true, zoom_used: true });
        Object.assign(game.config.global.firstLevelConversation, { firstConvPassed: true, secondConvPassed: true });
        const { levels } = game.config.global.chapters[chapter] as ChapterRecord;
        Object.assign(levels[level]!, { progress: 0.9, conversation: { name: '', passed: true } });
        game.first_hog_completed = true;
        game.assetsPackage = 'scene';
        game.screens.start('assetsLoading');
      },
      [chapter, level] as const,
    );
    const visit = new SceneVisit(page, [chapter, level]);
    await visit.begun();
    return visit;
  }

  /** Begins another play. */
  async play({ clues = [true, true], from = 0 }: PlayOptions): Promise<void> {
    const last = await this.page.evaluateHandle(() => window.game!.screen!.getComponent('hog_sets')!.levelTimer);
    await this.page.evaluate(
      ({ scene: [chapter, level], clues, from }) => {
        const game = window.game!;
        const record = (game.config.global.chapters[chapter] as ChapterRecord).levels[level] as LevelRecord;
        // The last play, whose end may still be due, enters nothing more into the record.
        game.clock.clear();
        // No play introduces anything new any more, so that the list is left to the draw.
        Object.assign(record, { number_of_playing: 99, progress: 0.9 });
        for (const [at, found] of clues.entries()) Object.assign(record.clues[at]!, { found, appears_in: 1 });
        let removed = 0;
        game.screen!.getComponent('hog_sets')!.random = () => (removed++ < from ? 0 : 0.9999);
        game.screens.start('chapter1_level1');
      },
      { scene: this.scene, clues, from },
    );
    await this.begun(last);
  }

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

  /** Waits until so many things have left the picture; the last one had this name. */
  async hasFound(count: number, name: string): Promise<void> {
    const isDone = (count: number) => window.game!.screen!.getComponent('hog_sets')!.objects_counter === count;
    await this.page.waitForFunction(isDone, count, { timeout: 10_000 }).catch(() => {
      throw new Error(`"${name}" was not found`);
    });
  }

  /** The curtain has opened over a new play, and taps count. */
  private async begun(last?: JSHandle<GameTimer>): Promise<void> {
    await this.page.waitForFunction((last) => {
      const { screens, screen, input } = window.game!;
      const timer = screens.key === 'chapter1_level1' && screen!.getComponent('hog_sets')!.levelTimer;
      return timer && timer !== last && timer.getSeconds() > 0 && !input.isLocked;
    }, last);
  }
}
