import type { ConfigContext, ExpoConfig } from 'expo/config';

import { version } from './src/Config/version.json';

const {
  ANDROID_MAPS_KEY,
  EXPO_PUBLIC_CLIENT_ID: googleClient,
  SENTRY_ORG,
  SENTRY_PROJECT,
  UPDATES_URL,
  UPDATES_CERTIFICATE,
} = process.env;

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

/** "123-abc.apps.googleusercontent.com" turned round, as Google wants it. */
const googleScheme = (client: string) => client.split('.').reverse().join('.');

/** Adds to app.json what the environment decides. */
export default ({ config }: ConfigContext): ExpoConfig => ({
  ...(config as ExpoConfig),
  version,
  updates: updates(),
  plugins: [
    ...(config.plugins ?? []),
    ['react-native-maps', ANDROID_MAPS_KEY ? { androidGoogleMapsApiKey: ANDROID_MAPS_KEY } : {}],
    ...(googleClient
      ? [
          ['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme(googleClient) }] as [
            string,
            unknown,
          ],
        ]
      : []),
    ...(SENTRY_ORG
      ? [
          ['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }] as [
            string,
            unknown,
          ],
        ]
      : []),
  ],
});
