import type { ApolloClient } from '@apollo/client';
import type { VariablesOf } from 'gql.tada';
import { put } from 'redux-saga/effects';

import { ErrorCode } from '@/Config/errorCodes';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { SEARCH_TYPE_LOCATION } from '@/Config/placeLists';
import { LOCATION_TYPE } from '@/Config/places';
import {
  CREATE_LOCATION_MUTATION,
  DELETE_LOCATION_MUTATION,
  GET_PERSONAL_LOCATIONS_QUERY,
  UPDATE_LOCATION_MUTATION,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { mapV2 } from '@/Utils/lists';

import { needUserId } from '../needUserId';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { getMediaContentIds } from '../uploadFiles';
import { hasSameMedias, isSameText, makeWriter } from '../writeOnce';
import { PersonalLocationActions as A, type PersonalLocationInput } from './actions';
import { formatPersonalLocation, type PersonalLocationRecord } from './formatters';

function* readPage(client: ApolloClient, page: { offset: number; limit: number }) {
  const variables = {
    personalLocationFilter: { ...page, order: [FILTER_ORDER.NEWEST] },
    personalLocationSearch: { userId: yield* needUserId() },
  };
  const { getPersonalLocations: answer } = yield* wait(
    query(GET_PERSONAL_LOCATIONS_QUERY, variables, client),
  );
  return { count: answer.count, data: mapV2(answer.data, formatPersonalLocation) };
}

export const getPersonalLocationList = routine(
  A.getPersonalLocationListRequest,
  A.getPersonalLocationListFailure,
  function* (client, { offset = 0 }) {
    const page = yield* readPage(client, { offset, limit: PAGE_LIMIT.SINGLE });
    yield put(A.getPersonalLocationListSuccess({ offset, ...page }));
  },
);

/** The server has no request for a single one: it is looked for in the user's list. */
export const getPersonalLocation = routine(
  A.getPersonalLocationRequest,
  undefined,
  function* (client, { personalLocationId }) {
    const limit = PAGE_LIMIT.MAX;
    for (let [offset, count] = [0, 1]; offset < count; offset += limit) {
      const page = yield* readPage(client, { offset, limit });
      const data = page.data.filter(({ id }) => id === personalLocationId);
      if (data.length > 0) return yield put(A.getMapPersonalLocationsSuccess({ isRefresh: false, data }));
      count = page.count;
    }
    throw new Error(ErrorCode.OBJECT_NOT_FOUND);
  },
  ({ personalLocationId }) => personalLocationId,
);

export const getMapPersonalLocations = routine(
  A.getMapPersonalLocationsRequest,
  A.getMapPersonalLocationsFailure,
  function* (client, { isRefresh = false, coordinates, distance }) {
    const area = { coordinates, distance, mode: SEARCH_TYPE_LOCATION.PLACES };
    const personalLocationSearch = { ...area, userId: yield* needUserId() };
    const { getPersonalLocations: page } = yield* wait(
      query(GET_PERSONAL_LOCATIONS_QUERY, { personalLocationSearch }, client),
    );
    yield put(
      A.getMapPersonalLocationsSuccess({ isRefresh, data: mapV2(page.data, formatPersonalLocation) }),
    );
  },
);

function* toInput({ medias, ...fields }: PersonalLocationInput) {
  const mediaContentIds = yield* wait(getMediaContentIds(medias));
  return { ...fields, mediaContentIds, checkInLocationType: LOCATION_TYPE.PERSONAL_LOCATION };
}

const writePersonalLocation = makeWriter<
  VariablesOf<typeof CREATE_LOCATION_MUTATION>['input'],
  PersonalLocationRecord
>({
  name: 'personalLocation',
  *read(client, _, limit) {
    return (yield* readPage(client, { offset: 0, limit })).data;
  },
  isSame: (place, input) =>
    isSameText(place.name, input.name) &&
    isSameText(place.description, input.description) &&
    isSameText(place.address, input.userAddress) &&
    hasSameMedias(place.mediaContents, input.mediaContentIds),
  *write(client, input) {
    const { createLocations: created } = yield* wait(mutate(CREATE_LOCATION_MUTATION, { input }, client));
    return formatPersonalLocation(created.personalLocation!);
  },
  *show(newPersonalLocation) {
    yield put(A.createLocationSuccess({ newPersonalLocation }));
  },
});

export const createPersonalLocation = routine(
  A.createLocationRequest,
  undefined,
  function* (client, { subject, input }) {
    const content = JSON.stringify(input);
    yield* writePersonalLocation(client, { subject, content, prepare: () => toInput(input) });
  },
  ({ subject }) => subject,
);

export const updatePersonalLocation = routine(
  A.updateLocationRequest,
  undefined,
  function* (client, { id, locationId, input: wanted }) {
    const input = { ...(yield* toInput(wanted)), locationId };
    const { updateLocationCheckIn: changed } = yield* wait(
      mutate(UPDATE_LOCATION_MUTATION, { id, input }, client),
    );
    const targetPersonalLocation = formatPersonalLocation(changed.personalLocation!);
    yield put(A.updateLocationSuccess({ targetPersonalLocation }));
  },
  ({ id }) => id,
);

export const deletePersonalLocation = routine(
  A.deleteLocationRequest,
  undefined,
  function* (client, { personalLocationId }) {
    yield* remove(mutate(DELETE_LOCATION_MUTATION, { input: { personalLocationId } }, client));
    yield put(A.deleteLocationSuccess({ personalLocationId }));
  },
  ({ personalLocationId }) => personalLocationId,
);

export const reads = [getPersonalLocationList, getPersonalLocation, getMapPersonalLocations];
/** A second one of the same place or form is refused while the first is on its way. */
export const pages = [createPersonalLocation, updatePersonalLocation, deletePersonalLocation];
