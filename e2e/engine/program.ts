// The phones' engine, as a program that runs scripts: make.sh builds it. It is no part of the repository.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findApp } from './build.ts';

const root = join(import.meta.dirname, '../..');
export const program = process.env.PHONE_ENGINE || join(import.meta.dirname, 'engine');

const MAKE =
  'run e2e/engine/make.sh, which needs git, cmake, ninja, g++ and libicu-dev and takes ten minutes, or name one in PHONE_ENGINE';
/** Patches of a version fit each other. */
const shorten = (version = '') => version.replace(/\.\d+$/, '');

/** What the program was made for: the form of compiled scripts, and the library of gestures and animations. */
const readMade = () => {
  const { stdout } = spawnSync(program, [join(import.meta.dirname, 'made.js')], { encoding: 'utf8' });
  const [, bytecode, worklets] = /^MADE (\d+) ([\d.]+)/.exec(stdout ?? '') ?? [];
  return bytecode && `${bytecode} ${shorten(worklets)}`;
};
const readNeeded = () => {
  const bytecode = readFileSync(findApp('android')).readUInt32LE(8);
  const worklets = join(root, 'node_modules/react-native-worklets/package.json');
  return `${bytecode} ${shorten(JSON.parse(readFileSync(worklets, 'utf8')).version)}`;
};

/** Why the app cannot run here; nothing if it can. */
export const findLack = () => {
  if (!existsSync(program)) return `there is no phones' engine at ${program}: ${MAKE}`;
  const made = readMade();
  if (!made) return `${program} does not run on this machine: ${MAKE}`;
  if (made !== readNeeded()) return `${program} was built for another version of React Native: ${MAKE}`;
  return undefined;
};
