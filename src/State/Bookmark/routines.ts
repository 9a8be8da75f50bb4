/*
 * Reads the three kinds of saved lists and creates or deletes bookmarks. Each read builds a
 * filter, asks for a page, passes on the records behind the entries and then puts the page under
 * the key of its search. The two writes put their success action only after the service has
 * answered, so a refusal leaves the lists as they were.
 */
import { put, select } from 'redux-saga/effects';

import { TAB_BOOKMARK } from '@/Config/bookmarks';
import { PAGE_LIMIT } from '@/Config/paging';
import { t } from '@/Locales';
import {
  CREATE_BOOKMARK_MUTATION,
  DELETE_BOOKMARK_BY_ID,
  GET_LOCATION_BOOKMARK,
  GET_POST_BOOKMARK,
  GET_VOUCHER_BOOKMARK,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { showSuccessMessage } from '@/Utils/flashMessage';

import { formatLocationBookmark } from '../Location/placeLists';
import { LocationStoreActions } from '../LocationStore/actions';
import { PostActions } from '../Post/actions';
import { formatPostList } from '../Post/postLists';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { BookmarkActions as A, getBookmarkKey, type BookmarkListRequest } from './actions';
import { formatListPostBookmark, formatListVoucherBookmark } from './formatters';
import { BookmarkSelectors } from './slice';

/**
 * An empty keyword is falsy and adds no `q` at all. For `POST_ALL` without offset or keyword the
 * filter has offset 0, the kind and the normal limit.
 */
const toFilter = ({ offset = 0, bookmarkType, keyword }: BookmarkListRequest) => ({
  offset,
  where: { bookmarkType },
  limit: PAGE_LIMIT.NORMAL,
  ...(keyword && { q: keyword }),
});

export const getLocationBookmark = routine(
  A.getLocationBookmarkRequest,
  A.getLocationBookmarkFailure,
  function* (client, request) {
    const { offset, limit = PAGE_LIMIT.NORMAL } = request;
    // Only places let the caller choose the page size, so the limit from the common filter is
    // overridden here.
    const filter = { ...toFilter(request), limit };
    const { getBookmarks: page } = yield* wait(query(GET_LOCATION_BOOKMARK, { filter }, client));
    const { locationList, locationJson } = formatLocationBookmark(page?.data);
    // The places are stored before the list, so they are there when the list changes.
    yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
    yield put(
      A.getLocationBookmarkSuccess({
        key: getBookmarkKey(request),
        offset,
        listLocationBookmark: locationList,
        count: page?.count ?? 0,
      }),
    );
  },
  getBookmarkKey,
);

export const getPostBookmark = routine(
  A.getPostBookmarkRequest,
  A.getPostBookmarkFailure,
  function* (client, request) {
    const { offset } = request;
    const filter = toFilter(request);
    const { getBookmarks: page } = yield* wait(query(GET_POST_BOOKMARK, { filter }, client));
    const { listPostBookmark, posts } = formatListPostBookmark(page?.data);
    // The list keeps only the ids of the posts. They go into the post store first, or a reader of
    // the list would look for posts that are not there yet.
    yield put(PostActions.importDataPostJson({ data: formatPostList(posts).postJson }));
    const key = getBookmarkKey(request);
    yield put(A.getPostBookmarkSuccess({ key, offset, listPostBookmark, count: page?.count ?? 0 }));
  },
  getBookmarkKey,
);

export const getVoucherBookmark = routine(
  A.getVoucherBookmarkRequest,
  A.getVoucherBookmarkFailure,
  function* (client, request) {
    const { offset, typeOfVoucher } = request;
    // The types of voucher go beside the common filter and are also part of the key.
    const filter = { ...toFilter(request), typeOfVoucher };
    const { getBookmarks: page } = yield* wait(query(GET_VOUCHER_BOOKMARK, { filter }, client));
    const vouchers = formatListVoucherBookmark(page?.data);
    const key = getBookmarkKey(request);
    // The vouchers by id travel in the same action as the list; the bookmark slice takes only the
    // list from it.
    yield put(A.getVoucherBookmarkSuccess({ ...vouchers, key, offset, count: page?.count ?? 0 }));
  },
  getBookmarkKey,
);

export const createBookmark = routine(
  A.createBookmarkRequest,
  A.createBookmarkFailure,
  function* (client, { callback, bookmarkType, ...target }) {
    // The input holds just the target id: the callback and the kind were taken out above, since
    // they serve this program and not the service.
    yield* wait(mutate(CREATE_BOOKMARK_MUTATION, { input: target }, client));
    // The kind is added again because the reducer counts saved things by kind.
    yield put(A.createBookmarkSuccess({ ...target, bookmarkType }));
  },
);

export const deleteBookmarkById = routine(
  A.deleteBookmarkRequest,
  A.deleteBookmarkFailure,
  function* (client, { callback, ...bookmark }) {
    const { id, type } = bookmark;
    // Must be read before the success action, which removes the entry that links the bookmark to
    // its post. If no loaded list has the bookmark, this is undefined.
    const postId: number | undefined =
      type === TAB_BOOKMARK.POST ? yield select(BookmarkSelectors.selectSavedPostId(id)) : undefined;
    // A refusal ends the routine here, without the success action or the message.
    yield* remove(mutate(DELETE_BOOKMARK_BY_ID, { id }, client));
    // Carries the post id along, so that the mark on the post can be cleared.
    yield put(A.deleteBookmarkSuccess({ ...bookmark, postId }));
    showSuccessMessage({ message: t('bookmark.delete.success') });
  },
);

export const reads = [getLocationBookmark, getPostBookmark, getVoucherBookmark];
export const writes = [createBookmark, deleteBookmarkById];
