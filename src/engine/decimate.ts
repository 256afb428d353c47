import type { Container } from 'pixi.js';

/** Destroys display objects and all below them, the last one first. A list given, such as an object's children, is left empty. */
export function decimate(target: Container | Container[] | null | undefined): void {
  if (Array.isArray(target)) {
    for (const one of [...target].reverse()) decimate(one);
    target.length = 0;
  } else target?.destroy({ children: true });
}

/** Destroys everything that an object holds, and lets go of it; only its game and its parent stay. */
export function deepClean(holder: object): void {
  for (const [name, value] of Object.entries(holder)) {
    if (name === 'game' || name === 'parent' || typeof value?.destroy !== 'function') continue;
    value.destroy();
    Reflect.deleteProperty(holder, name);
  }
}
