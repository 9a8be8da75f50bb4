// Finds what a browser forgives and a phone does not: animations and gestures run there in a thread of their own,
// where they can call nothing but worklets, and get copies of the variables around them.
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

import babel from '@babel/core';

import { listSources, parse, tellFaults } from './sources.mjs';

const SOURCES = resolve('src');
const ENDINGS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];

const files = new Map();

/** The program of a file, in which the plugin has wrapped each worklet in a function named "...Factory". */
function read(file) {
  if (!files.has(file)) {
    const { code } = babel.transformSync(readFileSync(file, 'utf8'), {
      filename: file,
      configFile: false,
      babelrc: false,
      presets: [['@babel/preset-typescript', { isTSX: file.endsWith('x'), allExtensions: true }]],
      plugins: ['@babel/plugin-syntax-jsx', 'react-native-worklets/plugin'],
    });
    files.set(file, parse(file, code, ['jsx']));
  }
  return files.get(file);
}

function findFile(from, address) {
  if (!/^(@\/|\.)/.test(address)) return undefined;
  const path = address.startsWith('@/') ? join(SOURCES, address.slice(2)) : resolve(dirname(from), address);
  return ENDINGS.map((ending) => path + ending).find((file) => existsSync(file));
}

const isFactory = (node) => node?.type === 'FunctionExpression' && /Factory$/.test(node.id?.name ?? '');

/** Whether a value is a function that only the scripts can call; what is not certain is none. */
function isPlainFunction(node, scope, file) {
  if (!node || isFactory(node.callee)) return false;
  if (node.type === 'Identifier') return isPlain(scope.getBinding(node.name), file);
  return /Function/.test(node.type);
}

function isPlain(binding, file) {
  if (!binding) return false;
  const { path } = binding;
  if (binding.kind === 'module') {
    const origin = findFile(file, path.parent.source.value);
    return !!origin && isPlainExport(origin, path.node.imported?.name ?? 'default');
  }
  if (path.isVariableDeclarator() && path.node.id.type === 'Identifier')
    return isPlainFunction(path.node.init, path.scope, file);
  return path.isFunctionDeclaration();
}

function isPlainExport(file, name) {
  const program = read(file);
  return program.node.body.some(({ type, source, declaration, specifiers = [] }) => {
    const origin = source && findFile(file, source.value);
    if (type === 'ExportAllDeclaration') return !!origin && isPlainExport(origin, name);
    if (type === 'ExportDefaultDeclaration')
      return name === 'default' && isPlainFunction(declaration, program.scope, file);
    if (type !== 'ExportNamedDeclaration') return false;
    const specifier = specifiers.find(({ exported }) => exported.name === name);
    if (specifier && source) return !!origin && isPlainExport(origin, specifier.local.name);
    const declared = [declaration, ...(declaration?.declarations ?? [])].some(
      (one) => one?.id?.name === name,
    );
    return (
      (declared || !!specifier) && isPlain(program.scope.getBinding(specifier?.local.name ?? name), file)
    );
  });
}

const faults = [];
let count = 0;

function check(file) {
  const tell = (name, fault) => faults.push(`${relative('.', file)}: a worklet ${fault} "${name}"`);
  /** Where a name that a worklet takes from around it comes from; nothing for its own names. */
  const findOrigin = (path, name) => {
    let binding = path.scope.getBinding(name);
    if (!isFactory(binding?.scope.block)) return undefined;
    while (isFactory(binding?.scope.block)) binding = binding.scope.path.parentPath.scope.getBinding(name);
    return binding;
  };
  const checkChange = (path, { name }) => {
    const binding = path.scope.getBinding(name);
    const worklet = path.findParent(({ node }) => isFactory(node));
    const isOwn = binding && !isFactory(binding.scope.block) && binding.scope.path.isDescendant(worklet);
    if (worklet && binding && !isOwn) tell(name, 'changes a variable that it only has a copy of:');
  };
  read(file).traverse({
    FunctionExpression({ node }) {
      if (isFactory(node)) count += 1;
    },
    ReferencedIdentifier(path) {
      const { name } = path.node;
      const binding = path.scope.getBinding(name);
      const parameter = path.find(({ listKey }) => listKey === 'params');
      if (isFactory(binding?.scope.block) && isFactory(parameter?.parentPath.getFunctionParent()?.node))
        tell(name, 'reads in its parameters, before phones give it what is around it:');
      // Phones read worklets without block scopes: all functions of a loop would see its last value.
      const maker = path.findParent((each) => each.isFunction());
      const loop = maker?.findParent((each) => each.isLoop() || each.isFunction());
      const isOfLoop = loop?.isLoop() && binding?.kind !== 'var' && binding?.path.isDescendant(loop);
      if (isOfLoop && !binding.path.isDescendant(maker) && path.findParent(({ node }) => isFactory(node)))
        tell(name, 'makes a function in a loop that reads');
    },
    AssignmentExpression: (path) => checkChange(path, path.node.left),
    UpdateExpression: (path) => checkChange(path, path.node.argument),
    CallExpression(path) {
      const { name } = path.node.callee;
      if (name && isPlain(findOrigin(path, name), file)) tell(name, 'calls the plain function');
    },
  });
}

for (const file of listSources(resolve(process.argv[2] ?? SOURCES), 'web')) {
  if (/worklet|reanimated|gesture-handler/.test(readFileSync(file, 'utf8'))) check(file);
}

if (!count) faults.push('No worklet was found: the plugin must write them in another form now.');
tellFaults(faults);
