import type { KeyValues } from '../platform/browser/pageStorage';

const entry = 'orviaErrorCount';
const mostReports = 3;

interface Surroundings {
  /** Lasts as long as the tab. */
  tab: KeyValues;
  /** The key of the current screen. */
  screen(): string;
  /** Developers see their errors in the console. */
  isDeveloper(): boolean;
  send(description: string): void;
}

interface ScriptError {
  message: string;
  filename?: string;
  lineno?: number;
  colno?: number;
  error?: unknown;
}

/** Tells the game server what went wrong: a few times for each tab, and each thing once. */
export class ErrorReports {
  private count: number;
  private readonly sent = new Set<string>();

  constructor(private readonly surroundings: Surroundings) {
    const { tab } = surroundings;
    if (tab.getItem(entry) === null) tab.setItem(entry, '1');
    this.count = this.storedCount;
  }

  logError(text: string): void {
    const { tab, isDeveloper, send } = this.surroundings;
    if (!text || this.count > mostReports || this.sent.has(text) || isDeveloper()) return;
    tab.setItem(entry, String(this.count));
    this.sent.add(text);
    this.count += 1;
    send(text);
  }

  /** For errors that nobody has caught. */
  report(error: ScriptError): void {
    if (!this.sent.has(error.message) && this.storedCount < mostReports) this.logError(describe(error, this.surroundings.screen()));
  }

  private get storedCount(): number {
    return Number(this.surroundings.tab.getItem(entry) ?? 1);
  }
}

function describe({ message, filename = '', lineno, colno, error }: ScriptError, screen: string): string {
  const stack = (error instanceof Error && error.stack) || '';
  return [
    `Error:${message}`,
    lineno && colno ? `,at line :${lineno} : ${colno}` : '',
    ` In State: ${screen}`,
    ` In Function: ${callerIn(stack)}`,
    `, at url: ${filename}`,
    stack && `, full stack trace: ${stack}`,
  ].join('');
}

/** The name in the third line of a stack: who called the function that failed. */
function callerIn(stack: string): string {
  const line = stack.split('\n')[2] ?? '';
  return /^\s*at\s+(\S+)\s.+/.exec(line)?.[1] ?? line;
}
