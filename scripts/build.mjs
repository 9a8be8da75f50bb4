// Builds the app: `node scripts/build.mjs [web] [phones]`, both when nothing is named.
import { execFileSync } from 'node:child_process';

const env = {
  ...process.env,
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Leave out what nobody imports: the first load of the web build is a quarter smaller.
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};
const build = (...options) =>
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options], {
    stdio: 'inherit',
    env,
  });

const named = process.argv.slice(2);
const wants = (target) => !named.length || named.includes(target);
if (wants('web')) build('--platform', 'web');
if (wants('phones')) build('--platform', 'ios', '--platform', 'android', '--output-dir', 'dist-phones');
