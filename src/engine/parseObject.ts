/** Reads JSON text; undefined when it is broken or holds no object. */
export function parseObject<Shape extends object>(text: string): Shape | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return value !== null && typeof value === 'object' && !Array.isArray(value) ? (value as Shape) : undefined;
  } catch {
    return undefined;
  }
}
