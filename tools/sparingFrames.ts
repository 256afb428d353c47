import type { Plugin } from 'vite';

/** Driven browsers draw without a graphics card: a few frames a second leave the machine time for the test. All who wait for a frame get it. */
const script = `if (navigator.webdriver) {
  const rest = 1000 / 15;
  let last = 0;
  const draw = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (run) => {
    const next = (time) => {
      if (time !== last && time - last < rest) return draw(next);
      last = time;
      run(time);
    };
    return draw(next);
  };
}`;

export const sparingFrames = (): Plugin => ({
  name: 'sparing-frames',
  apply: 'serve',
  transformIndexHtml: () => [{ tag: 'script', children: script, injectTo: 'head-prepend' }],
});
