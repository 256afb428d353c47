export const id = { type: 'integer', minimum: 1 };
export const longestText = 200;
/** In bytes. A player who has finished all 43 chapters sends 90 kB, and 630 kB once she has paved her whole valley. */
export const largestSave = 1024 * 1024;
export const text = { type: 'string', minLength: 1, maxLength: longestText };

/** An object with all of the first fields, and with the others or without. */
export function object(fields: Record<string, object>, optional: Record<string, object> = {}) {
  return { type: 'object', required: Object.keys(fields), properties: { ...fields, ...optional } };
}
