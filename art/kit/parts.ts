import { numberedAnew } from './numberedAnew';

/** An element of a drawing that can be drawn alone. */
export interface Part {
  /** The gradients, clips and filters that it refers to. */
  definitions: string[];
  element: string;
  /** The same for parts that look the same. */
  look: string;
}

const isDefinition = (element: string) => /^<(filter|linearGradient|radialGradient|pattern|clipPath|mask)\b/.test(element);

/** Groups that only place what they hold: each of their elements can stand in such a group of its own. */
const isOpen = (tag: string) => tag === '<defs>' || (/^<g\b/.test(tag) && !/(filter|opacity|mask|clip-path|style|id)=/.test(tag));

const idsIn = (text: string) => [...text.matchAll(/\bid="([^"]+)"/g)].map(([, id]) => id!);
const usedIn = (text: string) => [...text.matchAll(/(?:url\(#|href="#)([^")]+)/g)].map(([, id]) => id!);

/** The outermost elements of a drawing, each in the groups that place it. */
function elementsOf(body: string): { element: string; placed: string }[] {
  const groups: string[] = [];
  const elements: { element: string; placed: string }[] = [];
  let [start, depth] = [0, 0];
  for (const { 0: tag, index } of body.matchAll(/<[^>]*>/g)) {
    const [end, empty] = [tag.startsWith('</'), tag.endsWith('/>')];
    if (depth === 0 && end) groups.pop();
    else if (depth === 0 && !empty && isOpen(tag)) groups.push(tag);
    else {
      if (depth === 0) start = index;
      if (!empty) depth += end ? -1 : 1;
      if (depth > 0) continue;
      const element = body.slice(start, index + tag.length);
      const around = groups.filter((group) => group !== '<defs>');
      elements.push({ element, placed: around.join('') + element + '</g>'.repeat(around.length) });
    }
  }
  return elements;
}

/** The parts of a drawing from back to front. */
export function partsOf(body: string): Part[] {
  const elements = elementsOf(body);
  const definitions = new Map<string, string>();
  for (const { element, placed } of elements) {
    for (const id of idsIn(element)) definitions.set(id, isDefinition(element) ? placed : `<defs>${placed}</defs>`);
  }
  const neededBy = (text: string, found = new Set<string>()): Set<string> => {
    for (const id of usedIn(text)) {
      const definition = definitions.get(id);
      if (!definition || found.has(definition) || definition === `<defs>${text}</defs>`) continue;
      found.add(definition);
      neededBy(definition, found);
    }
    return found;
  };
  return elements
    .filter(({ element }) => !isDefinition(element))
    .map(({ placed }) => {
      const needed = [...neededBy(placed)];
      return { definitions: needed, element: placed, look: numberedAnew(needed.join('') + placed) };
    });
}
