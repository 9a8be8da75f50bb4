import { put } from 'redux-saga/effects';

import { ErrorCode } from '@/Config/errorCodes';
import { PAGE_LIMIT } from '@/Config/paging';
import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import {
  DELETE_LOCATION_MUTATION,
  GET_CONTRIBUTE_STATISTIC_QUERY,
  SEARCH_REGIONAL_QUERY,
  UPDATE_GOOD_BY_ID_MUTATION,
  UPDATE_LOCATION_MUTATION,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { toId } from '@/Utils/toId';

import { formatGoodsDetail } from '../Goods/formatters';
import { getPlaceKey } from '../Location/kinds';
import { LocationStoreActions } from '../LocationStore/actions';
import { needUserId } from '../needUserId';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { getMediaContentIds } from '../uploadFiles';
import { ContributeActions as A, type NewGoods } from './actions';
import { readContributions } from './lists';
import { writeGoods, writePlace } from './writers';

export const getContributeStatistic = routine(
  A.getContributeStatisticRequest,
  A.getContributeStatisticFailure,
  function* (client) {
    const { getContributeStatistic: data } = yield* wait(query(GET_CONTRIBUTE_STATISTIC_QUERY, {}, client));
    yield put(A.getContributeStatisticSuccess({ data }));
  },
);

export const getContributeByType = routine(
  A.getContributeByTypeRequest,
  A.getContributeByTypeFailure,
  function* (client, { type, offset = 0, firstPage = false, createdAtLt }) {
    const userId = yield* needUserId();
    const isFirst = firstPage || !(offset || createdAtLt);
    const where = isFirst ? { userId, offset: 0 } : { userId, offset, createdAtLt };
    const { locationJson, ...page } = yield* readContributions[type](client, where);
    if (locationJson) yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
    yield put(A.getContributeByTypeSuccess({ ...page, type, isFirst }));
  },
  ({ type }) => type,
);

export const searchRegional = routine(
  A.searchRegionalRequest,
  A.searchRegionalFailure,
  function* (client, { q }) {
    const filter = { q, limit: PAGE_LIMIT.MULTIPLE, where: { level: '2' } };
    const { searchRegional: page } = yield* wait(query(SEARCH_REGIONAL_QUERY, { filter }, client));
    yield put(A.searchRegionalSuccess({ data: page.data ?? [] }));
  },
);

export const createLocation = routine(
  A.createLocationRequest,
  A.createLocationFailure,
  function* (client, { subject, input }) {
    const { id } = yield* writePlace(client, {
      subject,
      // The phone never reads the very same position twice.
      content: JSON.stringify({ ...input, currentLatitude: undefined, currentLongitude: undefined }),
      *prepare() {
        const { medias = [], ...fields } = input;
        return { ...fields, mediaContentIds: yield* wait(getMediaContentIds(medias)) };
      },
    });
    return { [LOCATION_KEY_ID[input.checkInLocationType as MAIN_LOCATION_TYPE]]: id };
  },
  ({ subject }) => subject,
);

export const updateLocation = routine(
  A.updateLocationRequest,
  undefined,
  function* (client, { id, locationId, input: { medias, ...fields } }) {
    const mediaContentIds = yield* wait(getMediaContentIds(medias));
    const input = { ...fields, locationId, mediaContentIds };
    yield* wait(mutate(UPDATE_LOCATION_MUTATION, { id, input }, client));
  },
  ({ locationId }) => locationId,
);

export const deleteLocation = routine(
  A.deleteLocationRequest,
  A.deleteLocationFailure,
  function* (client, request) {
    const { locationType, keyId, ...place } = getPlaceKey(request);
    const id = toId(place.id);
    if (!id) throw new Error(ErrorCode.OBJECT_NOT_FOUND);
    const answer = yield* remove(mutate(DELETE_LOCATION_MUTATION, { input: { [keyId]: id } }, client));
    const adminProfile = answer?.deleteLocationWithType.adminProfile;
    yield put(A.deleteLocationSuccess({ locationType, id, adminProfile }));
  },
  (request) => Object.values(getPlaceKey(request)).join(),
);

/** Goods have one price, which the server takes as the lowest and the highest. */
function* toGoodsInput({ name, adId, currencyId, measurementId, content, price, medias }: NewGoods) {
  const mediaContentIds = yield* wait(getMediaContentIds(medias));
  const fields = { name, adId, currencyId, measurementId, content, mediaContentIds };
  return { ...fields, minPrice: price, maxPrice: price };
}

export const createContributeItem = routine(
  A.createContributeItemRequest,
  A.createContributeItemFailure,
  function* (client, { subject, ...request }) {
    const content = JSON.stringify(request);
    yield* writeGoods(client, { subject, content, prepare: () => toGoodsInput(request) });
  },
  ({ subject }) => subject,
);

export const updateContributeItem = routine(
  A.updateContributeItemRequest,
  A.updateContributeItemFailure,
  function* (client, request) {
    const input = yield* toGoodsInput(request);
    const { updateGoodsById: goods } = yield* wait(
      mutate(UPDATE_GOOD_BY_ID_MUTATION, { id: request.id, input }, client),
    );
    yield put(A.updateContributeItemSuccess({ data: formatGoodsDetail(goods) }));
  },
  ({ id }) => id,
);

export const reads = [getContributeStatistic, getContributeByType, searchRegional];
/** A second one of the same thing or form is refused while the first is on its way. */
export const pages = [
  createLocation,
  updateLocation,
  deleteLocation,
  createContributeItem,
  updateContributeItem,
];
