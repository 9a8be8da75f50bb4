// What the compressor of pictures and videos and the push service's library ask of their native parts.
const PICTURE = { width: 1200, height: 900 };

const compressor = {
  compress: async (uri: string) => uri,
  activateBackgroundTask: async () => '1',
  deactivateBackgroundTask: async () => '',
};

export const libraryModules = {
  Compressor: {
    ...compressor,
    image_compress: async (uri: string) => uri,
    generateFilePath: async () => 'file:///cache/made.jpg',
    getVideoMetaData: async () => ({ ...PICTURE, duration: 12, size: 6, extension: 'mp4' }),
    getImageMetaData: async () => ({ ImageWidth: PICTURE.width, ImageHeight: PICTURE.height, size: 6 }),
    createVideoThumbnail: async () => ({ ...PICTURE, path: 'file:///photos/photo0.png' }),
  },
  VideoCompressor: compressor,

  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [
        {
          appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: false },
          options: { appId: '1:1:phone:1', apiKey: 'key', projectId: 'project', messagingSenderId: '1' },
        },
      ],
      // Otherwise the library warns whenever the app registers again after a log-out.
      FIREBASE_RAW_JSON: '{"messaging_ios_auto_register_for_remote_messages":false}',
    }),
    eventsNotifyReady: () => {},
    eventsAddListener: () => {},
    eventsRemoveListener: () => {},
  },
  NativeRNFBTurboMessaging: {
    getConstants: () => ({
      isAutoInitEnabled: true,
      isRegisteredForRemoteNotifications: true,
      isDeliveryMetricsExportToBigQueryEnabled: false,
      isNotificationDelegationEnabled: false,
    }),
    getToken: async () => 'push-token',
    getAPNSToken: async () => 'apns-token',
    deleteToken: async () => {},
    hasPermission: async () => 1,
    getIsHeadless: async () => false,
    registerForRemoteNotifications: async () => true,
    unregisterForRemoteNotifications: async () => true,
    getInitialNotification: async () => null,
    signalBackgroundMessageHandlerSet: async () => {},
    completeNotificationProcessing: () => {},
  },
};
