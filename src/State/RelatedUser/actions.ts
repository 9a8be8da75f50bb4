/*
 * Makes the actions for loading related users page by page; the success repeats the search and
 * offset so that the reducer can place the page.
 */
import { createAction } from '@reduxjs/toolkit';

import type { PeopleSearch } from '../peopleList';
import type { Callback } from '../routine';
import type { RelatedUserEntry } from './formatters';

/**
 * `isRefresh` is left out because the reducer works it out from the offset.
 */
type Search = Omit<PeopleSearch, 'isRefresh'>;

const on = <Payload = void>(name: string) => createAction<Payload>(`RelatedUser/${name}`);

export const RelatedUserActions = {
  getRelatedUsersRequest: on<Search & Callback>('getRelatedUsersRequest'),
  getRelatedUsersSuccess: on<Search & { count: number; data: RelatedUserEntry[] }>('getRelatedUsersSuccess'),
  getRelatedUsersFailure: on('getRelatedUsersFailure'),
};
