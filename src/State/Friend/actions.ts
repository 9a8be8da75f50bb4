/*
 * Declares the actions of the friend list; the success repeats the search and offset of its
 * request, so the reducer knows what the page answers.
 */
import { createAction } from '@reduxjs/toolkit';

import type { PeopleSearch } from '../peopleList';
import type { Callback } from '../routine';
import type { FriendEntry } from './formatters';

const on = <Payload = void>(name: string) => createAction<Payload>(`Friend/${name}`);

export const FriendActions = {
  getFriendListRequest: on<PeopleSearch & Callback>('getFriendListRequest'),
  getFriendListSuccess: on<PeopleSearch & { count: number; data: FriendEntry[] }>('getFriendListSuccess'),
  getFriendListFailure: on('getFriendListFailure'),
};
