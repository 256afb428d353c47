/*
 * Checks the name and version that describeBrowser reads from whole user agent strings.
 */
import { expect, it } from 'vitest';
import { describeBrowser } from './describeBrowser';

const webkit = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko)';

// Chrome's string ends in Safari too but has no Version part, and Lynx matches no pattern, which
// leaves the bare word.
it.each([
  [`${webkit} Chrome/126.0.0.0 Safari/537.36`, 'Desktop Chrome 126.0.0.0'],
  ['Mozilla/5.0 (X11; Linux x86_64; rv:128.0) Gecko/20100101 Firefox/128.0', 'Desktop Firefox 128.0'],
  [`${webkit} Version/17.4 Safari/605.1.15`, 'Desktop Safari 17.4'],
  ['Mozilla/5.0 (Windows NT 10.0; WOW64; Trident/7.0; rv:11.0) like Gecko', 'Desktop IE 11.0'],
  ['Lynx/2.9', 'Desktop'],
])('describes %s', (userAgent, description) => {
  expect(describeBrowser(userAgent)).toBe(description);
});
