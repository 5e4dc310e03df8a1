import { readdirSync, readFileSync } from 'node:fs';

/*
 * While work waits, somebody else may sign in: what it writes through "api" from then on is written
 * in their name. So the name has to be taken before: "const pro = inOneName(api.pro)".
 */
const message =
  'Somebody else may be signed in by now. Take `inOneName(api…)` before the first await, and write through it.';

/** The operations that write nothing, by the table that knows them all. */
const repeats = new URL('../core/api/repeats/', import.meta.url);
const reads = new Set(
  readdirSync(repeats)
    .filter((file) => file.endsWith('Repeats.ts'))
    .flatMap((file) => [...readFileSync(new URL(file, repeats), 'utf8').matchAll(/(\w+): 'read'/g)])
    .map(([, name]) => name),
);

const QUESTIONS = ['confirm', 'showDialog'];
const AFTERWARDS = ['then', 'catch', 'finally', 'onSuccess', 'onError', 'onSettled'];

function isWrite({ callee }, writers) {
  if (callee.type === 'Identifier') return writers.has(callee.name);
  if (callee.type !== 'MemberExpression' || reads.has(callee.property.name)) return false;
  return /^(api|rawApi)$/.test((callee.object.object ?? callee.object).name);
}

/** The name of a function, or of what takes it. */
const nameOf = ({ id, parent }) =>
  (id ?? (parent.type === 'CallExpression' ? parent.callee.property : (parent.key ?? parent.id)))
    ?.name;

/** Of the ways that lead on: null is the end of one. */
const join = (...states) => states.includes(true) || (states.includes(false) ? false : null);

function findLateWrites(program, visitorKeys) {
  const late = new Set();
  /** Functions of this file that write. */
  const writers = new Set(['inOneName', 'hostedService']);
  const around = [];
  let waits = 0;

  /** Whether the work has waited, before this node and after it; null: it ends here. */
  function follow(node, before) {
    if (!node) return before;
    if (Array.isArray(node)) return node.reduce((state, one) => follow(one, state), before);
    const inside = (state) =>
      visitorKeys[node.type].reduce((now, key) => follow(node[key], now), state);

    switch (node.type) {
      case 'ArrowFunctionExpression':
      case 'FunctionExpression':
      case 'FunctionDeclaration': {
        const waitsBefore = waits;
        around.push(nameOf(node));
        inside(before || AFTERWARDS.includes(nameOf(node)));
        around.pop();
        waits = waitsBefore;
        return before;
      }
      case 'AwaitExpression':
        inside(before);
        // Whoever answers a question acts in their own name.
        if (QUESTIONS.includes(node.argument.callee?.name)) return before;
        waits += 1;
        return true;
      case 'VariableDeclarator':
        if (node.init?.callee?.name === 'sendOnce') writers.add(node.id.name);
        return inside(before);
      case 'CallExpression': {
        const state = inside(before);
        if (isWrite(node, writers)) {
          if (state) late.add(node);
          if (node.callee.name !== 'inOneName') around.forEach((name) => name && writers.add(name));
        }
        return state;
      }
      case 'IfStatement':
      case 'ConditionalExpression': {
        const tested = follow(node.test, before);
        return join(follow(node.consequent, tested), follow(node.alternate, tested));
      }
      case 'SwitchStatement': {
        const chosen = follow(node.discriminant, before);
        return join(chosen, ...node.cases.map((one) => follow(one, chosen)));
      }
      case 'TryStatement': {
        const waitsBefore = waits;
        const done = follow(node.block, before);
        const after = before || waits > waitsBefore;
        const caught = node.handler ? follow(node.handler, after) : null;
        const last = follow(node.finalizer, after);
        return join(done, caught) === null ? null : last;
      }
      case 'ReturnStatement':
      case 'ThrowStatement':
        inside(before);
        return null;
      case 'ForStatement':
      case 'ForInStatement':
      case 'ForOfStatement':
      case 'WhileStatement':
      case 'DoWhileStatement': {
        const once = inside(before);
        // The next round begins after the waits of this one.
        if (once) inside(once);
        return join(before, once);
      }
      default:
        return inside(before);
    }
  }

  // A function may be called above the line where it stands.
  for (let known = -1; known < writers.size;) {
    known = writers.size;
    follow(program, false);
  }
  return late;
}

const inOneName = {
  create: ({ sourceCode, report }) => ({
    Program(program) {
      if (!/core\/api\/(backend|hostedService)'/.test(sourceCode.text)) return;
      for (const node of findLateWrites(program, sourceCode.visitorKeys)) report({ node, message });
    },
  }),
};

export default { meta: { name: 'kavo' }, rules: { 'in-one-name': inOneName } };
