// Builds the app and starts it on a phone: `npm run ios` or `npm run android`, then "--" and options of `expo run`.
// That command alone would go on with a native project that was made with other settings, or only in part.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createFingerprintAsync } from 'expo/fingerprint.js';

const [platform, ...options] = process.argv.slice(2);
if (existsSync('.env')) process.loadEnvFile('.env');

function expo(...args) {
  const { status } = spawnSync(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1' },
  });
  if (status) process.exit(status);
}

/** Changes with the settings, packages and plugins that the native project is made of. */
async function takeFingerprint() {
  const ignorePaths = ['android/**/*', 'ios/**/*'];
  const { hash } = await createFingerprintAsync('.', { platforms: [platform], ignorePaths, silent: true });
  return hash;
}

/** Written last: a project without it is half-made. */
const note = `${platform}/.made-of`;

async function isUpToDate() {
  // Each release is made anew, for its settings are checked while it is made.
  if (process.env.EXPO_PUBLIC_ENV === 'Production' || !existsSync(note)) return false;
  return readFileSync(note, 'utf8') === (await takeFingerprint());
}

/** `npm start` gives phones the scripts too, and in them the address of its services. */
const isStarted = () =>
  fetch('http://localhost:8081/status').then(
    ({ headers }) => headers.get('x-react-native-project-root') === encodeURI(process.cwd()),
    () => false,
  );

if (!(await isUpToDate())) {
  rmSync(platform, { recursive: true, force: true });
  expo('prebuild', '--platform', platform);
  writeFileSync(note, await takeFingerprint());
}
expo(`run:${platform}`, ...((await isStarted()) ? ['--no-bundler'] : []), ...options);
