const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
} = require('expo/config-plugins');

/**
 * The video compressor brings an encoder for MP3 files along, which nothing here uses. It is under the GPL, and its
 * manifest contradicts ours, so that no app could be built with both.
 */
const WITHOUT_ENCODER = `
configurations.configureEach {
    exclude group: 'com.github.kaushik-naik', module: 'TAndroidLame'
}
`;

const withoutEncoder = (config) =>
  withAppBuildGradle(config, (project) => {
    const { modResults: gradle } = project;
    if (!gradle.contents.includes(WITHOUT_ENCODER)) gradle.contents += WITHOUT_ENCODER;
    return project;
  });

/** Lets Android 16 take the two attributes beside it at their word. Apps made for Android 17 have no such way. */
const KEEPS_SIZE = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** Screens are upright and measured once: tablets, unfolded phones and split screens must not change their size. */
const withFixedSize = (config) =>
  withAndroidManifest(config, (project) => {
    const { getMainActivityOrThrow } = AndroidConfig.Manifest;
    const activity = getMainActivityOrThrow(project.modResults);
    activity.$['android:resizeableActivity'] = 'false';
    activity.property = [{ $: { 'android:name': KEEPS_SIZE, 'android:value': 'true' } }];
    return project;
  });

const PICTURES = 'android.permission.READ_MEDIA_IMAGES';

/** Where we name no versions, the merged manifest takes those of a library that needs this on Android 13 alone. */
const withPicturesEverywhere = (config) =>
  withAndroidManifest(config, (project) => {
    const permissions = project.modResults.manifest['uses-permission'] ?? [];
    for (const { $: permission } of permissions)
      if (permission['android:name'] === PICTURES)
        permission['tools:remove'] = 'android:minSdkVersion,android:maxSdkVersion';
    return project;
  });

/** A release runs out of the memory that the template gives it. */
const withMoreMemory = (config) =>
  withGradleProperties(config, (project) => {
    const memory = project.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    memory.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    return project;
  });

/** What the Android project needs beside what the libraries' own plugins write. */
module.exports = (config) => withPicturesEverywhere(withFixedSize(withoutEncoder(withMoreMemory(config))));
