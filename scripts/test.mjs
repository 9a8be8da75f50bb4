// Proves that everything works: each step is a command that can also be run alone.
import { execFileSync } from 'node:child_process';

// Whatever servers the settings name, the tests write to services of their own.
const SETTINGS = /^(EXPO_PUBLIC|ANDROID_MAPS|GOOGLE_SERVICES|UPDATES|SENTRY)_/;
const own = Object.entries(process.env).filter(([name]) => !SETTINGS.test(name));
const env = {
  ...Object.fromEntries(own),
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
};
// On Windows Expo makes no project for iOS.
const native = process.platform === 'win32' ? [] : ['native'];
const steps = ['check', 'unit', 'build', ...native, 'walk', 'e2e'];

for (const step of steps) {
  const start = Date.now();
  console.log(`\n== npm run ${step}`);
  try {
    execFileSync('npm', ['run', '--silent', step], {
      stdio: 'inherit',
      env,
      shell: process.platform === 'win32',
    });
  } catch {
    console.error(`\n== "npm run ${step}" has failed: see above.`);
    process.exit(1);
  }
  console.log(`== ${step}: ${Math.round((Date.now() - start) / 1000)} s`);
}
