import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_EVENT_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { TemplateNameActions as A } from './slice';

export const getTemplateNameList = routine(
  A.getTemplateNameListRequest,
  A.getTemplateNameListFailure,
  function* (client, { offset = 0 }) {
    const filter = {
      offset,
      limit: PAGE_LIMIT.SINGLE,
      order: [FILTER_ORDER.NEWEST],
      where: { adId: 0 },
    };
    const { getEvents } = yield* wait(query(GET_EVENT_LIST_QUERY, { filter }, client));
    yield put(A.getTemplateNameListSuccess({ offset, data: [], count: getEvents.count }));
  },
);
