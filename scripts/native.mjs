// Generates the iOS and Android projects in a scratch folder, without and with all settings, to see that
// app.config.ts and its plugins fit. Names of settings: .env.example.
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const SOURCES = [
  'package.json',
  'app.json',
  'app.config.ts',
  'react-native.config.js',
  'firebase.json',
  'index.ts',
  'src/Config',
  'assets',
];

const release = {
  EXPO_PUBLIC_ENV: 'Production',
  EXPO_PUBLIC_PREFIX_LINKING: 'https://tavuro.test',
  EXPO_PUBLIC_CLIENT_ID: '1-a.apps.googleusercontent.com',
  ANDROID_MAPS_KEY: 'key',
  GOOGLE_SERVICES_JSON: './google-services.json',
  GOOGLE_SERVICES_PLIST: './GoogleService-Info.plist',
};

/** Runs `check` on what the generated projects say. */
function generate(settings, check) {
  const folder = mkdtempSync(join(tmpdir(), 'tavuro-native-'));
  const run = (...args) =>
    execFileSync(process.execPath, args, {
      cwd: folder,
      env: { ...process.env, ...settings },
      stdio: 'pipe',
      encoding: 'utf8',
    });
  try {
    for (const path of SOURCES) cpSync(path, join(folder, path), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
    writeFileSync(join(folder, 'google-services.json'), '{}');
    writeFileSync(join(folder, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
    run('node_modules/expo/bin/cli', 'prebuild', '--no-install');
    check({
      read: (file) => readFileSync(join(folder, file), 'utf8'),
      has: (file) => existsSync(join(folder, file)),
      linked: (platform) =>
        run(
          'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js',
          ...['react-native-config', '--json', '--platform', platform],
        ),
    });
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

function expect(isRight, fault) {
  if (!isRight) throw new Error(fault);
}

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';

function checkAlways({ read, has }) {
  const manifest = read(MANIFEST);
  for (const unwanted of ['RECORD_AUDIO', 'ACCESS_BACKGROUND_LOCATION'])
    expect(
      !new RegExp(`${unwanted}"(?! tools:node="remove")`).test(manifest),
      `The Android project asks for ${unwanted}, which the app does not need.`,
    );
  expect(manifest.includes('default_notification_icon'), "Android's notices have no icon of their own.");
  for (const language of ['en', 'vi'])
    expect(
      has(`ios/Tavuro/Supporting/${language}.lproj/InfoPlist.strings`),
      `iOS asks for permissions in another language than "${language}".`,
    );
}

generate({}, (project) => {
  checkAlways(project);
  for (const platform of ['ios', 'android'])
    expect(
      !project.linked(platform).includes('firebase'),
      `The ${platform} project without settings has the push service's native part, which would end it.`,
    );
});
console.log('Without settings: both projects fit.');

generate(release, (project) => {
  checkAlways(project);
  for (const platform of ['ios', 'android'])
    expect(project.linked(platform).includes('firebase'), `The ${platform} project gets no push messages.`);
  expect(project.read(MANIFEST).includes('android:host="tavuro.test"'), 'Android does not open our links.');
  expect(project.read('ios/Tavuro/Tavuro.entitlements').includes('applinks:tavuro.test'), 'iOS does not.');
});
console.log('With all settings of a release: both projects fit.');

let refusal = '';
try {
  generate({ EXPO_PUBLIC_ENV: 'Production' }, () => {});
} catch (error) {
  refusal = error.message;
}
expect(
  /release for phones needs ANDROID_MAPS_KEY/.test(refusal),
  'A release without settings is not refused.',
);
console.log('A release without settings is refused.');
