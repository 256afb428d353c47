import type { Finding } from './Watch';

/** Errors of the game that nobody has caught, and its warnings. */
export const errors: Finding[] = [];

function noteError(error: unknown): void {
  const [title, ...places] = String((error as Error)?.stack ?? error).split('\n');
  const own = places.filter((place) => place.includes('/src/')).slice(0, 5);
  errors.push({ kind: `error: ${title} ${own[0]?.trim() ?? ''}`, details: own.map((place) => place.trim()).join('\n') });
}

/** To be called once. */
export function watchErrors(expected: RegExp): void {
  process.on('uncaughtException', noteError);
  process.on('unhandledRejection', noteError);
  console.warn = (...parts: unknown[]) => {
    const text = parts.map((part) => String(part).split('\n')[0]).join(' ');
    if (!expected.test(text)) errors.push({ kind: `warning: ${text}`, details: '' });
  };
}

/** She waits for what doesn't come. */
export function stuck({ message }: Error): Finding {
  return { kind: `stuck: ${message.split('. ')[0]}`, details: message.slice(0, 600) };
}
