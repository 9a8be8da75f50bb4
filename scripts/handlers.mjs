// Finds handlers that read old values: `useHandlers` keeps the functions of the first render, so that what they read
// directly from the state or the store stays as it was then. They read it through `useDataToRef`.
import { readFileSync } from 'node:fs';
import { relative } from 'node:path';

import { listSources, parse, tellFaults } from './sources.mjs';

/** They answer something else in a later render; of a pair, this is true for the first value alone. */
const CHANGING = /^use(State|MergingState|AppSelector|IsFocused|HasInternet|Colors|IsDarkMode)$/;
const REMEMBERING = /^use(Memo|Callback)$/;

/** The names in a piece of code that stand for something of the component around it. */
function findNames(code) {
  const names = code.isIdentifier() ? [code] : [];
  code.traverse({
    ReferencedIdentifier(path) {
      names.push(path);
    },
  });
  return names.filter(({ scope, node }) => {
    const binding = scope.getBinding(node.name);
    return binding && !binding.scope.path.isProgram() && !binding.path.isDescendant(code);
  });
}

/** Whether a name stands for something that changes, or for what is made of it: a sum, a function that reads it. */
function isChanging({ scope, node }, seen = new Set()) {
  const { path, identifier } = scope.getBinding(node.name);
  if (seen.has(identifier)) return false;
  seen.add(identifier);
  const isMadeOf = (code) => findNames(code).some((name) => isChanging(name, seen));
  if (path.isFunctionDeclaration()) return isMadeOf(path);
  if (!path.isVariableDeclarator() || !path.node.init) return false;
  const { id, init } = path.node;
  const hook = /^use[A-Z]/.test(init.callee?.name) && init.callee.name;
  if (!hook || REMEMBERING.test(hook)) return isMadeOf(path.get('init'));
  // `const [thing] = useState(...)` is made once and never set.
  const isFirst = id.type !== 'ArrayPattern' || (id.elements.length > 1 && id.elements[0] === identifier);
  return isFirst && CHANGING.test(hook);
}

const faults = [];
let count = 0;

for (const file of listSources(process.argv[2] ?? 'src')) {
  const code = readFileSync(file, 'utf8');
  if (!code.includes('useHandlers(')) continue;
  parse(file, code, ['typescript', ...(file.endsWith('x') ? ['jsx'] : [])]).traverse({
    CallExpression(call) {
      if (call.node.callee.name !== 'useHandlers') return;
      count += 1;
      for (const name of findNames(call.get('arguments.0')).filter((one) => isChanging(one))) {
        const place = `${relative('.', file)}:${name.node.loc.start.line}`;
        faults.push(`${place}: a handler reads "${name.node.name}" as it was in the first render`);
      }
    },
  });
}

if (!count) faults.push('No "useHandlers" was found: it must have another name now.');
tellFaults(faults);
