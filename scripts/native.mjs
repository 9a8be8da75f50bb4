// Generates the iOS and Android projects in a scratch folder, without and with all settings, to see that
// app.config.ts and its plugins fit. Names of settings: .env.example.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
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
  'scripts/androidProject.js',
];

const release = {
  EXPO_PUBLIC_ENV: 'Production',
  EXPO_PUBLIC_SERVICES: 'https://services.test',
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
const SHEET = 'node_modules/@gorhom/bottom-sheet/src/components/bottomSheet/BottomSheetContent.tsx';
const FETCH = 'node_modules/expo/android/src/main/java/expo/modules/fetch/NativeRequest.kt';
const LIST = 'node_modules/@shopify/flash-list/dist/recyclerview/RenderStackManager.js';

/** What the App Store wants a text for, by what the libraries are able to do. */
const ASKED_FOR = [
  'Camera',
  'FaceID',
  'LocationWhenInUse',
  'Microphone',
  'Motion',
  'PhotoLibrary',
  'PhotoLibraryAdd',
].map((name) => `NS${name}UsageDescription`);

/** Each line stands for a build that failed, an app that ended at its start, or a refusal by a store. */
const NEEDED = [
  [
    'android/app/build.gradle',
    /exclude .*'TAndroidLame'/,
    'Android cannot be built: an encoder that the video compressor brings along contradicts our manifest.',
  ],
  [
    'android/app/proguard-rules.pro',
    /-dontwarn com\.naman14\.androidlame/,
    'A release for Android that leaves out unused code would end at the missing encoder.',
  ],
  [
    'android/gradle.properties',
    /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1024m$/m,
    'A release for Android would run out of memory while it is built.',
  ],
  ['android/app/build.gradle', /versionCode \d{7}/, 'Google Play would take the first version alone.'],
  [MANIFEST, /default_notification_icon/, "Android's notices have no icon of their own."],
  [
    MANIFEST,
    /READ_MEDIA_IMAGES" tools:remove="[^"]*maxSdkVersion/,
    'From Android 14 on the app could not read pictures.',
  ],
  [
    MANIFEST,
    /resizeableActivity="false"[^]*ALLOW_RESTRICTED_RESIZABILITY" android:value="true"/,
    'Android stretches the screens on tablets.',
  ],
  ['ios/Tavuro/Info.plist', /EXExpoAppSceneDelegate/, 'iOS 27 would end the app at its start.'],
  [
    'ios/Tavuro/Info.plist',
    /PreventAutomaticLimitedAccessAlert/,
    'iPhones would ask after each start which pictures the app may see: the choice of pictures offers that itself.',
  ],
  ['ios/Tavuro/AppDelegate.swift', /ExpoReactNativeFactoryProvider/, 'iOS would show no window.'],
  [
    FETCH,
    /isOneShot\(\) = true/,
    'Android could make posts and comments twice: run "node scripts/patch.mjs".',
  ],
  [SHEET, /\/\* at once \*\//, 'Android squeezes the sheet over a map: run "node scripts/patch.mjs".'],
  [LIST, /\) !== key;/, 'Lists that become shorter could end the app: run "node scripts/patch.mjs".'],
];

function checkAlways({ read }) {
  const manifest = read(MANIFEST);
  for (const unwanted of ['RECORD_AUDIO', 'ACCESS_BACKGROUND_LOCATION'])
    expect(
      !new RegExp(`${unwanted}"(?! tools:node="remove")`).test(manifest),
      `The Android project asks for ${unwanted}, which the app does not need.`,
    );
  for (const [file, needed, fault] of NEEDED) expect(needed.test(read(file)), fault);

  const plist = read('ios/Tavuro/Info.plist');
  for (const language of ['en', 'vi']) {
    const texts = read(`ios/Tavuro/Supporting/${language}.lproj/InfoPlist.strings`);
    for (const key of ASKED_FOR)
      expect(
        plist.includes(`<key>${key}</key>`) && texts.includes(`${key} = "`),
        `The App Store would refuse the app: it lacks ${key} in the language "${language}".`,
      );
  }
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
  expect(
    project.read('ios/Podfile.properties.json').includes('"ios.useFrameworks": "static"'),
    "The push service's library cannot be built for iOS.",
  );
  expect(
    project.read('ios/Tavuro/AppDelegate.swift').includes('FirebaseApp.configure()'),
    'iPhones get no push messages: nothing starts the library of the push service.',
  );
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
  /release for phones needs EXPO_PUBLIC_SERVICES, ANDROID_MAPS_KEY/.test(refusal),
  'A release without settings is not refused.',
);
console.log('A release without settings is refused.');
