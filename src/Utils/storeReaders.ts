import { getState } from './storeHandle';

/** True while a new post is on its way: the composer refuses a second one meanwhile. */
export const getCreatePostLoading = () => getState()?.post.createPostLoading ?? false;

/** The height that the keyboard last had in a conversation. */
export const getMessageKeyboardHeight = () => getState()?.cache.messageKeyboardHeight;
