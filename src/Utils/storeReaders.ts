import { getState } from './storeHandle';

/** True while a new post is on its way: the composer refuses a second one meanwhile. */
export const getCreatePostLoading = () => getState()?.post.createPostLoading ?? false;
