const { existsSync } = require('node:fs');
const { join } = require('node:path');

// The push service ends an app that lacks its settings: such a build is made without the service's native part.
const hasSettings = (file) => existsSync(join(__dirname, file));
const platforms = {
  ...(!hasSettings('android/app/google-services.json') && { android: null }),
  ...(!hasSettings('ios/Tavuro/GoogleService-Info.plist') && { ios: null }),
};

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms },
    '@react-native-firebase/messaging': { platforms },
  },
};
