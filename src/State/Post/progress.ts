import { PROGRESS_STEP } from '@/Config/posts';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { PostActions } from './actions';

const { UPLOAD_MEDIA, PROCESS_MEDIA } = PROGRESS_STEP;

/** Moves the bar of the new post while its files are sent. */
export const onProgress = (fraction: number, isShare = false) => {
  const progress = UPLOAD_MEDIA + fraction * (PROCESS_MEDIA - UPLOAD_MEDIA);
  GlobalDispatch(PostActions.setProgressPostUser({ progress, isShare }));
};
