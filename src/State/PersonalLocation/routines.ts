import { put } from 'redux-saga/effects';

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
import { routine, wait } from '../routine';
import { getMediaContentIds } from '../uploadFiles';
import { PersonalLocationActions as A, type PersonalLocationInput } from './actions';
import { formatPersonalLocation } from './formatters';

export const getPersonalLocationList = routine(
  A.getPersonalLocationListRequest,
  A.getPersonalLocationListFailure,
  function* (client, { offset = 0 }) {
    const variables = {
      personalLocationFilter: { offset, limit: PAGE_LIMIT.SINGLE, order: [FILTER_ORDER.NEWEST] },
      personalLocationSearch: { userId: yield* needUserId() },
    };
    const { getPersonalLocations: page } = yield* wait(
      query(GET_PERSONAL_LOCATIONS_QUERY, variables, client),
    );
    const data = mapV2(page.data, formatPersonalLocation);
    yield put(A.getPersonalLocationListSuccess({ offset, data, count: page.count }));
  },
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

export const createPersonalLocation = routine(
  A.createLocationRequest,
  undefined,
  function* (client, request) {
    const input = yield* toInput(request.input);
    const { createLocations: created } = yield* wait(mutate(CREATE_LOCATION_MUTATION, { input }, client));
    const newPersonalLocation = formatPersonalLocation(created.personalLocation!);
    yield put(A.createLocationSuccess({ newPersonalLocation }));
  },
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
    yield* wait(mutate(DELETE_LOCATION_MUTATION, { input: { personalLocationId } }, client));
    yield put(A.deleteLocationSuccess({ personalLocationId }));
  },
  ({ personalLocationId }) => personalLocationId,
);

export const reads = [getPersonalLocationList, getMapPersonalLocations];
/** A second one of the same thing is refused while the first is on its way. */
export const pages = [createPersonalLocation, updatePersonalLocation, deletePersonalLocation];
