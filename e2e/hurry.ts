import type { Page } from 'playwright-core';

/** Lets the game's time run so many times as fast. */
export const hurry = (page: Page, times = 4): Promise<void> =>
  page.evaluate((step) => void setInterval(() => window.game!['step'](step), 16), 12.5 * times);

/** Draws once a second: without a graphics card a picture takes longer than all else that the game does. */
export const drawRarely = (page: Page): Promise<void> =>
  page.evaluate(() => {
    const { app } = window.game!;
    const draw = app.render.bind(app);
    let last = 0;
    app.render = () => {
      if (performance.now() - last < 1000) return;
      draw();
      last = performance.now();
    };
  });
