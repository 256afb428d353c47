export const id = { type: 'integer', minimum: 1 };
export const longestText = 200;
export const text = { type: 'string', minLength: 1, maxLength: longestText };

/** An object with all of the first fields, and with the others or without. */
export function object(fields: Record<string, object>, optional: Record<string, object> = {}) {
  return { type: 'object', required: Object.keys(fields), properties: { ...fields, ...optional } };
}
