/** Where the stored state lies; code that runs without the store reads these records itself. */
export const ROOT_PERSIST_KEY = 'tavuro-persist';
export const COMMENT_STORE_PERSIST_KEY = 'commentStorePersist';
export const COMMUNITY_PERSIST_KEY = 'communityPersist';
export const DISH_STORE_PERSIST_KEY = 'dishStorePersist';
export const GOODS_PERSIST_KEY = 'goodsPersist';
export const HOME_PERSIST_KEY = 'homePersist';
export const LANGUAGE_PERSIST_KEY = 'languagePersist';
export const LOCATION_PERSIST_KEY = 'locationPersist';
export const LOCATION_STORE_PERSIST_KEY = 'locationStorePersist';
export const MESSAGE_PERSIST_KEY = 'messagePersist';
export const NOTIFICATION_PERSIST_KEY = 'notificationPersist';
export const POST_DRAFT_PERSIST_KEY = 'postDraftPersist';
export const POST_PERSIST_KEY = 'postPersist';
export const SETTING_PERSIST_KEY = 'settingPersist';
export const STICKER_PERSIST_KEY = 'stickerPersist';
export const TEXT_DRAFT_PERSIST_KEY = 'textDraftPersist';
export const VOUCHER_PERSIST_KEY = 'voucherPersist';
