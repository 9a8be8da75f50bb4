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

/** `npm start` gives phones the scripts too, and in them the address of its services. It takes the first free port. */
const isStartedAt = (port) =>
  fetch(`http://localhost:${port}/status`, { signal: AbortSignal.timeout(5000) }).then(
    ({ headers }) => headers.get('x-react-native-project-root') === encodeURI(process.cwd()),
    () => false,
  );
const PORTS = [8081, 8082, 8083, 8084, 8085];
const started = PORTS[(await Promise.all(PORTS.map(isStartedAt))).indexOf(true)];

/** Without servers the app would be built for a quarter of an hour, and then find no network. */
const isRelease = options.some((option) => /(^|=)release$/i.test(option));
const { EXPO_PUBLIC_SERVICES, EXPO_PUBLIC_GRAPHQL_IP } = process.env;
if (!(EXPO_PUBLIC_SERVICES || EXPO_PUBLIC_GRAPHQL_IP) && (isRelease || !started)) {
  console.error(
    isRelease
      ? 'A release must be told its servers: set EXPO_PUBLIC_SERVICES (.env.example).'
      : 'Run "npm start" in another terminal first: the app takes its scripts and data from there.',
  );
  process.exit(1);
}

if (!(await isUpToDate())) {
  rmSync(platform, { recursive: true, force: true });
  expo('prebuild', '--platform', platform);
  writeFileSync(note, await takeFingerprint());
}
// With "--no-bundler" Expo takes no port. It finds a bundler of this project there by itself, but not on Windows.
const port = started ? ['--port', String(started)] : [];
expo(`run:${platform}`, ...(started === 8081 ? ['--no-bundler'] : port), ...options);
