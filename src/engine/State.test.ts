/*
 * Hooks write to a shared log, and the order of its lines is what gets checked. The first test
 * takes two screens through Screens, from start to leaving, with a loader switched by hand. The
 * second calls run directly and compares what a failing component does to preload and to update.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { Screens } from './Screens';
import { type Component, State } from './State';

interface Parts {
  bar: Component;
  panel: Component;
}

class Recorded extends State<object, Parts> {
  constructor(
    private readonly name: string,
    private readonly log: string[],
  ) {
    super();
  }
  override preload() {
    this.log.push(`${this.name} preload`);
  }
  override create() {
    this.log.push(`${this.name} create`);
  }
  override shutdown() {
    this.log.push(`${this.name} shutdown`);
  }
}

test('a screen starts at the next frame, loads, and hands its hooks to its components in order', () => {
  const log: string[] = [];
  // While isLoading is true, an update calls loadUpdate; create waits until the test sets it to
  // false.
  const load = { isLoading: true, start: async () => {} };
  const screens = new Screens({}, { load, clear: () => log.push('clear') });
  const note = (name: string) => ({
    preload: () => log.push(`${name} preload`),
    loadUpdate: () => log.push(`${name} loads`),
    create: () => log.push(`${name} create`),
  });
  // Under one key the map keeps only the later component, but the list keeps both, so the hooks of
  // both run.
  const valley = new Recorded('valley', log).addComponent('bar', note('old bar')).addComponent('bar', note('bar'));
  screens.add('valley', valley);
  screens.add('ranch', new Recorded('ranch', log));
  screens.start('valley');
  expect(log).toEqual([]);
  screens.update();
  // splice(0) empties the log, so the next check sees only what is new.
  expect(log.splice(0)).toEqual(['clear', 'valley preload', 'old bar preload', 'bar preload', 'old bar loads', 'bar loads']);
  load.isLoading = false;
  screens.update();
  expect(log.splice(0)).toEqual(['valley create', 'old bar create', 'bar create']);
  screens.start('ranch');
  screens.update();
  expect(log).toEqual(['valley shutdown', 'clear', 'ranch preload', 'ranch create']);
  expect(valley.getComponent('panel')).toBeNull();
});

test('a screen begins with all its pieces or goes no further, and runs on without one that fails', () => {
  const errors = vi.fn();
  // attempt throws errors again in a microtask. The stub only counts those calls, so the errors
  // never surface and cannot fail the test.
  vi.stubGlobal('queueMicrotask', errors);
  onTestFinished(() => void vi.unstubAllGlobals());
  const log: string[] = [];
  const fail = () => {
    throw new Error('A file is missing');
  };
  const screen = new Recorded('scene', log)
    .addComponent('bar', { preload: fail, update: fail })
    .addComponent('panel', { preload: () => log.push('panel preload'), update: () => log.push('panel runs') });
  // preload stops at the failing bar and never reaches the panel; update still calls it. Both
  // report false.
  expect([screen.run('preload'), screen.run('update')]).toEqual([false, false]);
  expect(log).toEqual(['scene preload', 'panel runs']);
  expect(errors).toHaveBeenCalledTimes(2);
});
