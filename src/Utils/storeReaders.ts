import { getState } from './storeHandle';

/** True while a new post is on its way: the composer refuses a second one meanwhile. */
export const getCreatePostLoading = () => getState()?.post.createPostLoading ?? false;

/** How high the keyboard last stood in a conversation, in points; nothing before the first time. */
export const getMessageKeyboardHeight = () => getState()?.cache.messageKeyboardHeight;
