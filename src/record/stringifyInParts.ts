/**
 * The JSON text of plain data, with each part written by itself down to a depth.
 * Chromium takes ten times as long for an object once a single emoji stands in it; this way only that part is slow.
 */
export function stringifyInParts(value: unknown, depth: number): string {
  if (depth === 0 || value?.constructor !== Object) return JSON.stringify(value);
  const parts: string[] = [];
  for (const [key, part] of Object.entries(value)) {
    const text = stringifyInParts(part, depth - 1);
    // JSON knows no undefined: such a field is left out.
    if (text !== undefined) parts.push(`${JSON.stringify(key)}:${text}`);
  }
  return `{${parts.join(',')}}`;
}
