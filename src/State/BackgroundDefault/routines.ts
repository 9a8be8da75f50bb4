/*
 * Loads the default post backgrounds, turns them into plain records and hands the list to the
 * slice.
 */
import { put } from 'redux-saga/effects';

import { backgroundDefault } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { formatBackgroundPost } from './formatters';
import { BackgroundDefaultActions as A } from './slice';

/**
 * The undefined argument stands where others name a failure action; the list here changes on
 * success alone.
 */
export const getListBackgroundDefault = routine(
  A.getListBackgroundDefaultRequest,
  undefined,
  function* (client) {
    const { getBackgroundPostDefault } = yield* wait(query(backgroundDefault, {}, client));
    yield put(A.getListBackgroundDefaultSuccess(formatBackgroundPost(getBackgroundPostDefault.data)));
  },
);

export const reads = [getListBackgroundDefault];
