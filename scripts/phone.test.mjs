import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  realpathSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, test } from 'node:test';

/** Stands in for the one that calls Gradle: it notes what it is asked for, and makes half a project if told to. */
const CLI = `
const { appendFileSync, existsSync, mkdirSync } = require('node:fs');
const [command] = process.argv.slice(2);
appendFileSync('calls', command + (command === 'prebuild' && existsSync('android') ? ' over an old one' : '') + '\\n');
if (command === 'prebuild') mkdirSync('android');
process.exit(command === 'prebuild' && process.env.REFUSE ? 1 : 0);
`;

const folder = realpathSync(mkdtempSync(join(tmpdir(), 'phone-')));
after(() => rmSync(folder, { recursive: true }));
const write = (file, text) => writeFileSync(join(folder, file), text);
const configure = (extra) => write('app.json', JSON.stringify({ expo: { name: 'a', slug: 'a', extra } }));

mkdirSync(join(folder, 'node_modules/expo/bin'), { recursive: true });
const config = createRequire(import.meta.url).resolve('expo/config');
write('node_modules/expo/config.js', `module.exports = require(${JSON.stringify(config)});`);
write('node_modules/expo/package.json', '{ "name": "expo", "version": "57.0.0" }');
write('node_modules/expo/bin/cli', CLI);
write('package.json', '{ "name": "a", "version": "1.0.0" }');
configure({});

function build(env = {}) {
  rmSync(join(folder, 'calls'), { force: true });
  const script = resolve('scripts/phone.mjs');
  const { status, stderr } = spawnSync(process.execPath, [script, 'android'], {
    cwd: folder,
    env: { ...process.env, EXPO_PUBLIC_SERVICES: 'https://services.test', ...env },
    encoding: 'utf8',
  });
  const calls = existsSync(join(folder, 'calls')) ? readFileSync(join(folder, 'calls'), 'utf8') : stderr;
  return [status, ...calls.trim().split('\n')];
}

test('a native project is made anew when it is half-made or was made with other settings', () => {
  const made = [0, 'prebuild', 'run:android'];
  assert.deepEqual(build({ REFUSE: '1' }), [1, 'prebuild']);
  assert.deepEqual(build(), made);
  assert.deepEqual(build(), [0, 'run:android']);
  configure({ hasAndroidMap: true });
  assert.deepEqual(build(), made);
  write('.env', 'EXPO_PUBLIC_ENV=Production');
  assert.deepEqual(build(), made);
});
