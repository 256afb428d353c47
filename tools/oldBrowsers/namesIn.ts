import { type ESTree, parseSync, Visitor } from 'vite';

/** Newer signs in regular expressions. Unlike other syntax they can't be written in an older way. */
const signs = { lookbehind_assertion: /\(\?<[=!]/, modifier: /\(\?[ims-]+:/ };

/**
 * What a module needs of the browser, by name: `OffscreenCanvas`, `AbortSignal.any` or, of whatever object, `.toSorted`.
 * And what it has of its own: classes, and the methods of its objects.
 */
export function namesIn(file: string, code: string): { needed: string[]; own: Set<string> } {
  const needed = new Set<string>();
  const own = new Set<string>();
  /** A module that reads a name without calling it looks whether the browser has it. */
  const read = new Set<unknown>();
  const called = new Set<object>();

  const noteCall = (call: ESTree.CallExpression | ESTree.NewExpression) => {
    const { callee } = call;
    if (callee.type === 'Identifier') needed.add(callee.name);
    if (callee.type !== 'MemberExpression' || callee.computed || callee.optional || ('optional' in call && call.optional)) return;
    called.add(callee);
    needed.add(`.${callee.property.name}`);
    if (callee.object.type === 'Identifier') needed.add(`${callee.object.name}.${callee.property.name}`);
  };
  const noteOwn = ({ key }: { key: ESTree.PropertyKey }) => {
    if (key.type === 'Identifier') own.add(`.${key.name}`);
  };
  new Visitor({
    CallExpression: noteCall,
    NewExpression: noteCall,
    BinaryExpression({ operator, right }) {
      if (operator === 'instanceof' && right.type === 'Identifier') needed.add(right.name);
    },
    UnaryExpression({ operator, argument }) {
      if (operator === 'typeof' && argument.type === 'Identifier') read.add(argument.name);
    },
    MemberExpression(node) {
      if (!node.computed && !called.has(node)) read.add(node.property.name);
    },
    Literal(node) {
      if (!('regex' in node)) return void read.add(node.value);
      for (const [name, sign] of Object.entries(signs)) if (sign.test(node.regex.pattern)) needed.add(name);
      if (node.regex.flags.includes('v')) needed.add('.unicodeSets');
    },
    ClassDeclaration({ id }) {
      if (id) own.add(id.name);
    },
    MethodDefinition: noteOwn,
    PropertyDefinition: noteOwn,
    Property: noteOwn,
  }).visit(parseSync(file, code).program);
  return { needed: [...needed].filter((name) => !read.has(name.split('.').at(-1))), own };
}
