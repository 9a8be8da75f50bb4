// What the checks of the source code share.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import babel from '@babel/core';

/** The files of a folder that belong to the app; `without` leaves out those of a second ending, such as "web". */
export const listSources = (folder, ...without) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => new RegExp(`(?<!\\.(${['test', 'd', ...without].join('|')}))\\.tsx?$`).test(name))
    .map((name) => join(folder, name));

/** The program of a file, as a path that can be walked through. */
export function parse(file, code, plugins) {
  const tree = babel.parseSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    parserOpts: { plugins },
  });
  let program;
  babel.traverse(tree, {
    Program(path) {
      program = path;
    },
  });
  return program;
}

/** Ends a check: it has failed if there are faults. */
export function tellFaults(faults) {
  if (!faults.length) return;
  console.error(faults.join('\n'));
  process.exit(1);
}
