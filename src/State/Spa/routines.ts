import { put } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { SEARCH_TYPE_LOCATION } from '@/Config/placeLists';
import { GET_TOP_SPA_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { toPlaceSearch } from '../placeSearch';
import { routine, wait } from '../routine';
import { SpaActions as A } from './actions';
import { formatSpaList } from './formatters';

export const getSpaList = routine(
  A.getSpaListRequest,
  A.getSpaListFailure,
  function* (client, { adId, offset = 0, keyword, ...choice }) {
    const { placeSearch, placeSort } = toPlaceSearch(choice);
    const filter = {
      offset,
      limit: PAGE_LIMIT.SINGLE,
      placeSearch: { adId, q: keyword, mode: SEARCH_TYPE_LOCATION.PLACES, ...placeSearch },
      placeSort,
    };
    const { getTopSpa: page } = yield* wait(query(GET_TOP_SPA_LIST_QUERY, { filter }, client));
    yield put(A.getSpaListSuccess({ ...formatSpaList(page.data), adId, offset, count: page.count }));
  },
  ({ adId }) => adId,
);

export const reads = [getSpaList];
