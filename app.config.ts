import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withDangerousMod } from 'expo/config-plugins';

import { version } from './src/Config/version.json';

const {
  ANDROID_MAPS_KEY,
  EXPO_PUBLIC_CLIENT_ID: googleClient,
  EXPO_PUBLIC_ENV,
  EXPO_PUBLIC_PREFIX_LINKING: linkPrefix,
  EXPO_PUBLIC_SERVICES,
  GOOGLE_SERVICES_JSON,
  GOOGLE_SERVICES_PLIST,
  SENTRY_ORG,
  SENTRY_PROJECT,
  UPDATES_URL,
  UPDATES_CERTIFICATE,
} = process.env;

type Plugin = [name: string, options: unknown];

/** Script updates are on only with an address and the certificate that proves where they come from. */
function updates(): ExpoConfig['updates'] {
  if (!UPDATES_URL) return { enabled: false };
  if (!UPDATES_CERTIFICATE) throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: see .env.example');
  return {
    url: UPDATES_URL,
    checkAutomatically: 'ON_LOAD',
    codeSigningCertificate: UPDATES_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

/** "1.4.2" is 1004002: Google Play wants a higher number each time. */
const versionCode = version.split('.').reduce((code, part) => code * 1000 + Number(part), 0);

const hasPushes = !!GOOGLE_SERVICES_JSON || !!GOOGLE_SERVICES_PLIST;

const buildProperties: Plugin = [
  'expo-build-properties',
  {
    ios: {
      // iOS 27 ends an app without it at launch. The scripts start with the first window then: a push message
      // does not start those of a closed app.
      enableSceneSupport: true,
      ...(hasPushes && { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] }),
    },
    // A build that leaves out unused code would otherwise end at what scripts/androidProject.js excludes, and at
    // the camera's reader of barcodes, which app.json leaves out.
    android: {
      extraProguardRules: '-dontwarn com.naman14.androidlame.**\n-dontwarn com.google.mlkit.vision.**',
    },
  },
];

/** The push service's library refuses a project without its settings: then it is left out (react-native.config.js). */
function withPushes(config: ExpoConfig): ExpoConfig {
  if (!hasPushes) return config;
  if (!GOOGLE_SERVICES_JSON || !GOOGLE_SERVICES_PLIST)
    throw new Error('GOOGLE_SERVICES_JSON and GOOGLE_SERVICES_PLIST belong together: see .env.example');
  const library: Plugin = ['@react-native-firebase/app', { ios: { disableSPM: true } }];
  return {
    ...config,
    ios: { ...config.ios, googleServicesFile: GOOGLE_SERVICES_PLIST },
    android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_JSON },
    plugins: [...(config.plugins ?? []), library],
  };
}

/** Tells the system which links the app opens, beside those that begin with the scheme of app.json. */
function withLinks(config: ExpoConfig): ExpoConfig {
  if (!linkPrefix) return config;
  const { protocol, host, pathname } = new URL(linkPrefix);
  const scheme = protocol.slice(0, -1);
  if (!/^https?$/.test(scheme))
    return { ...config, scheme: [...new Set([config.scheme ?? [], scheme].flat())] };
  // Only what the app can show: all other pages of the site stay with the browser.
  const pathPrefix = pathname.replace(/\/?$/, '/post/');
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme, host, pathPrefix }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
  };
}

/** Each takes the address of EXPO_PUBLIC_SERVICES while it has none of its own. */
const SERVERS = [
  'GRAPHQL_IP',
  'AUTH_SERVICE',
  'MESSAGES_IP',
  'MEDIA_CONTENTS_IP',
  'AWS_S3_MEDIA_URL',
  'DOMAIN_WEB',
  'OPEN_METEO',
  'PROBE_URL',
  'FAVICON_URL',
];

/** Without these the app of a store would reach no server, get no push messages, and end at its first map. */
function checkRelease() {
  const hasServers = SERVERS.every((name) => process.env[`EXPO_PUBLIC_${name}`]);
  const needed = {
    EXPO_PUBLIC_SERVICES: EXPO_PUBLIC_SERVICES || hasServers,
    ANDROID_MAPS_KEY,
    GOOGLE_SERVICES_JSON,
    GOOGLE_SERVICES_PLIST,
  };
  const missing = Object.entries(needed).flatMap(([name, value]) => (value ? [] : [name]));
  if (EXPO_PUBLIC_ENV === 'Production' && missing.length)
    throw new Error(`A release for phones needs ${missing.join(', ')}: see .env.example`);
}

/** Only when native projects are made: a release of the browser version needs none of it. */
const withReleaseCheck = (config: ExpoConfig): ExpoConfig =>
  (['ios', 'android'] as const).reduce(
    (checked, platform) =>
      withDangerousMod(checked, [
        platform,
        (project) => {
          checkRelease();
          return project;
        },
      ]),
    config,
  );

/** "123-abc.apps.googleusercontent.com" turned round, as Google wants it. */
const googleScheme = (client: string) => client.split('.').reverse().join('.');

function furtherPlugins(): Plugin[] {
  const plugins: Plugin[] = [
    buildProperties,
    ['react-native-maps', ANDROID_MAPS_KEY ? { androidGoogleMapsApiKey: ANDROID_MAPS_KEY } : {}],
  ];
  if (googleClient)
    plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme(googleClient) }]);
  if (SENTRY_ORG)
    plugins.push(['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]);
  return plugins;
}

/** Adds to app.json what the environment decides. */
export default ({ config }: ConfigContext): ExpoConfig => {
  const complete: ExpoConfig = {
    ...(config as ExpoConfig),
    version,
    android: { ...config.android, versionCode },
    updates: updates(),
    // Read by Device/map: without a key it draws no map.
    extra: { hasAndroidMap: !!ANDROID_MAPS_KEY },
    plugins: [...(config.plugins ?? []), ...furtherPlugins()],
  };
  return withReleaseCheck(withLinks(withPushes(complete)));
};
