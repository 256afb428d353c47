import { Refusal } from './Refusal';

/** As much of a JSON schema as tells what is wanted. */
interface Schema {
  properties?: Record<string, Schema>;
  items?: Schema;
}

/** An object that was read, and all that stands in it. */
export type Read<Fields> = Fields & { readonly json: string };

/** No object or list that the server looks into has nearly as many. */
const mostParts = 10_000;

/**
 * Reads of a JSON text only what its schema names. A save is the game's own business but for two of its fields,
 * and to make objects of it all can take a hundred times as long as to pass over it.
 */
export function readJson(json: string, { properties, items }: Schema = {}): unknown {
  const text = json.trim();
  if (text.startsWith('[')) return items ? partsOf(text).map((part) => readJson(part, items)) : [];
  if (text.startsWith('{')) {
    const fields = properties ? fieldsOf(text) : new Map<string, string>();
    const wanted = Object.entries(properties ?? {}).filter(([name]) => fields.has(name));
    const object = Object.fromEntries(wanted.map(([name, field]) => [name, readJson(fields.get(name)!, field)]));
    return Object.defineProperty(object, 'json', { value: text });
  }
  try {
    return JSON.parse(text);
  } catch {
    throw noJson();
  }
}

/** What the fields of a JSON object hold, as it is written there. */
export function fieldsOf(json: string): Map<string, string> {
  return new Map(
    partsOf(json).map((part) => {
      const colon = part.indexOf(':', endOfText(part, part.indexOf('"')));
      return [String(readJson(part.slice(0, colon))), part.slice(colon + 1)];
    }),
  );
}

/** What stands between the brackets of an object or a list, cut at the commas. */
function partsOf(json: string): string[] {
  const cuts = [0];
  let depth = 0;
  for (let at = 0; at < json.length && cuts.length <= mostParts; at += 1) {
    const sign = json[at];
    if (sign === '"') at = endOfText(json, at);
    else if (sign === '{' || sign === '[') depth += 1;
    else if (sign === ',' && depth === 1) cuts.push(at);
    else if ((sign === '}' || sign === ']') && --depth === 0) {
      if (at < json.length - 1) break;
      const parts = cuts.map((cut, index) => json.slice(cut + 1, cuts[index + 1] ?? at));
      return parts.length > 1 || parts[0].trim() ? parts : [];
    }
  }
  throw noJson();
}

function endOfText(json: string, start: number): number {
  for (let at = start + 1; at < json.length; at += 1) {
    if (json[at] === '\\') at += 1;
    else if (json[at] === '"') return at;
  }
  throw noJson();
}

const noJson = () => new Refusal(400, 'Not JSON');
