import { put } from 'redux-saga/effects';

import { routine, wait } from '../routine';
import { readPreview } from './preview';
import { CacheActions as A, getCacheLinkKey } from './slice';

export const getLinkData = routine(
  A.getPreviewLinkRequest,
  A.getPreviewLinkFailure,
  function* (_client, { url }) {
    const data = yield* wait(readPreview(url));
    yield put(A.getPreviewLinkSuccess({ url, data }));
  },
  ({ url }) => getCacheLinkKey(url),
);

export const reads = [getLinkData];
