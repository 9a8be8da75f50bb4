// Builds the app: `node scripts/build.mjs [web|phones] [options of expo export]`, both when none is named.
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const expo = fileURLToPath(import.meta.resolve('expo/bin/cli'));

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
  execFileSync(process.execPath, [expo, 'export', ...options], {
    stdio: 'inherit',
    env,
  });

const [target, ...options] = process.argv.slice(2);
if (target !== 'phones') build('--platform', 'web', ...options);
// The maps name the source of a fault: see e2e/engine.
if (target !== 'web')
  build(
    ...['--platform', 'ios', '--platform', 'android'],
    ...['--output-dir', 'dist-phones', '--source-maps'],
    ...options,
  );
