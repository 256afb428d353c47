type Parts = Record<string, unknown> | unknown[];

/**
 * As much of a broken value as works. What doesn't work is taken from a sound one, part by part, or left out where that has nothing.
 * The parts are tried in ever smaller groups, so that one broken field among hundreds is found in a few tries.
 */
export function mend<Value>(value: Value, sound: Value, works: (value: Value) => boolean): Value {
  if (works(value)) return value;
  if (!hasParts(value) || !hasParts(sound) || Array.isArray(value) !== Array.isArray(sound)) return sound;
  const parts = value as Record<string, unknown>;
  let mended = sound as Value & Parts;
  const takeOver = (keys: string[]) => {
    const grown = keys.reduce((whole, key) => put(whole, key, parts[key]), mended);
    if (works(grown)) mended = grown;
    else if (keys.length > 1) {
      const half = keys.length >> 1;
      takeOver(keys.slice(0, half));
      takeOver(keys.slice(half));
    } else {
      const [key] = keys;
      const part = mend(parts[key], (sound as Record<string, unknown>)[key], (part) => works(put(mended, key, part)));
      if (part !== undefined) mended = put(mended, key, part);
    }
  };
  takeOver(Object.keys(parts));
  return mended;
}

const hasParts = (value: unknown): value is Parts => typeof value === 'object' && value !== null;

/** A copy with one part changed. What a list doesn't have yet comes to its end: an entry before may have been left out. */
function put<Whole extends Parts>(whole: Whole, key: string, part: unknown): Whole {
  if (!Array.isArray(whole)) return { ...whole, [key]: part };
  return (Number(key) < whole.length ? whole.map((old, at) => (at === Number(key) ? part : old)) : [...whole, part]) as Whole;
}
