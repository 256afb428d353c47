/*
 * Checks how `ErrorReports` limits, skips and words its reports. `loadPage` builds a new instance
 * over the shared `entries`, so calling it twice in one test plays a reload: the tab's count
 * stays, the instance's memory of sent texts is lost. `sent` collects what would have gone to the
 * server.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { ErrorReports } from './ErrorReports';

let entries: Map<string, string>;
let sent: string[];
let isDeveloper: boolean;

/** The game starts, or starts again, in the same tab. */
const loadPage = () =>
  new ErrorReports({
    tab: { getItem: (key) => entries.get(key) ?? null, setItem: (key, value) => void entries.set(key, value) },
    screen: () => 'map_build',
    // Read at each call, so a test can switch it after the page has loaded.
    isDeveloper: () => isDeveloper,
    send: (description) => void sent.push(description),
  });

beforeEach(() => {
  entries = new Map();
  sent = [];
  isDeveloper = false;
});

describe('ErrorReports', () => {
  // The third report stores '3', so the new page starts at 3: `report` needs less than 3 and stays
  // silent, while `logError` still has one left. 'one' takes it, since the new instance doesn't
  // remember it, and 'six' finds the count at 4.
  it('sends three different reports from a new tab, and after a reload only what the game itself tells', () => {
    const reports = loadPage();
    for (const text of ['one', 'one', 'two', 'three', 'four']) reports.logError(text);
    expect(sent).toEqual(['one', 'two', 'three']);
    const again = loadPage();
    again.report({ message: 'five' });
    again.logError('one');
    again.logError('six');
    expect(sent).toEqual(['one', 'two', 'three', 'one']);
  });

  it('sends and counts nothing for developers', () => {
    isDeveloper = true;
    const reports = loadPage();
    for (const text of ['one', 'two', 'three']) reports.logError(text);
    isDeveloper = false;
    reports.logError('four');
    expect(sent).toEqual(['four']);
  });

  it('tells where an error happened, as far as that is known', () => {
    // The function's name comes from the third line of the stack, here `ScoreManager.level`.
    const error = Object.assign(new Error(), { stack: 'Error: No row 9\n    at row (a.js:1)\n    at ScoreManager.level (b.js:2)' });
    const reports = loadPage();
    reports.report({ message: 'No row 9', filename: 'a.js', lineno: 12, colno: 5, error });
    // A line number of 0 counts as unknown, so the position is left out.
    reports.report({ message: 'Script error.', lineno: 0, colno: 0 });
    expect(sent).toEqual([
      `Error:No row 9,at line :12 : 5 In State: map_build In Function: ScoreManager.level, at url: a.js, full stack trace: ${error.stack}`,
      'Error:Script error. In State: map_build In Function: , at url: ',
    ]);
  });
});
