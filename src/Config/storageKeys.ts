/** Where the stored state lies; code that runs without the store reads these records itself. */
export const ROOT_PERSIST_KEY = 'tavuro-persist';
export const COMMUNITY_PERSIST_KEY = 'communityPersist';
export const LANGUAGE_PERSIST_KEY = 'languagePersist';
export const MESSAGE_PERSIST_KEY = 'messagePersist';
export const NOTIFICATION_PERSIST_KEY = 'notificationPersist';
export const POST_PERSIST_KEY = 'postPersist';
export const SETTING_PERSIST_KEY = 'settingPersist';
export const STICKER_PERSIST_KEY = 'stickerPersist';
