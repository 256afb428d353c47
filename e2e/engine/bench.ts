/*
 * Starts an engine without the game around it and hands it to tests through the window, together
 * with the classes and functions they need to build scenes. Squares made here write what happens
 * to them into one shared log, which tests read to learn who got a press and in what order.
 */
import { Rectangle, Texture } from 'pixi.js';
import { bake } from '../../src/engine/bake';
import { Engine } from '../../src/engine/Engine';
import { Film } from '../../src/engine/Film';
import { cache } from '../../src/engine/files/AssetCache';
import { LooseFiles } from '../../src/engine/files/LooseFiles';
import { Group } from '../../src/engine/Group';
import { pressable } from '../../src/engine/input/Pressable';
import { isShown } from '../../src/engine/isShown';
import { Picture } from '../../src/engine/Picture';
import { TextureMemory } from '../../src/engine/TextureMemory';

class Bench extends Engine<string> {
  readonly log: string[] = [];

  /** A white square of the given size that writes its presses into the log. */
  square(name: string, x: number, y: number, size: number, priority = 0, parent = this.hud) {
    const picture = new Picture(Texture.WHITE, { x, y, width: size, height: size, parent, label: name });
    const press = pressable(picture, { priority });
    press.onDown.add(() => this.log.push(`${name} down`));
    press.onTap.add(() => this.log.push(`${name} tap`));
    return { picture, press };
  }

  async start(): Promise<void> {
    await this.open({ size: () => ({ width: 1138, height: 640 }), parent: document.body, files: new LooseFiles(), runsHidden: false });
  }
}

/** The engine alone on a page, for tests to play with. */
const bench = Object.assign(new Bench(), { bake, Film, Group, Picture, Rectangle, Texture, TextureMemory, cache, isShown, pressable });
// The engine has to be open before the window gets it, because tests take the presence of
// window.bench as the sign that they may begin.
await bench.start();

declare global {
  interface Window {
    bench: typeof bench;
  }
}
window.bench = bench;
