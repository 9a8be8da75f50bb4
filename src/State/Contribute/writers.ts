import type { VariablesOf } from 'gql.tada';
import { put } from 'redux-saga/effects';

import { FILTER_ORDER } from '@/Config/paging';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import {
  CREATE_CONTRIBUTE_ITEM_MUTATION,
  CREATE_LOCATION_MUTATION,
  GET_MY_GOOD_LIST_QUERY,
  type ServerContribution,
  type ServerGoods,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { getPlaceKey } from '../Location/kinds';
import { needUserId } from '../needUserId';
import { wait } from '../routine';
import { hasSameMedias, isSameText, makeWriter } from '../writeOnce';
import { ContributeActions as A } from './actions';
import { askForPlaces } from './lists';

type NewPlace = VariablesOf<typeof CREATE_LOCATION_MUTATION>['input'];
type NewGoods = VariablesOf<typeof CREATE_CONTRIBUTE_ITEM_MUTATION>['input'];

const order = [FILTER_ORDER.NEWEST];

export const writePlace = makeWriter<NewPlace, ServerContribution, { id: number }>({
  name: 'place',
  *read(client, { checkInLocationType }, limit) {
    const ask = askForPlaces[checkInLocationType as MAIN_LOCATION_TYPE];
    const page = yield* wait(ask({ offset: 0, limit, order }, { userId: yield* needUserId() }, client));
    return page.data ?? [];
  },
  isSame: (place, input) =>
    isSameText(place.name, input.name) &&
    isSameText(place.description, input.description) &&
    hasSameMedias(place.mediaContents, input.mediaContentIds),
  *write(client, input) {
    const { createLocations: created } = yield* wait(mutate(CREATE_LOCATION_MUTATION, { input }, client));
    return { id: getPlaceKey(created).id! };
  },
  *show(_, { checkInLocationType }) {
    yield put(A.createLocationSuccess({ locationType: checkInLocationType as MAIN_LOCATION_TYPE }));
  },
});

export const writeGoods = makeWriter<NewGoods, ServerGoods, { id: number }>({
  name: 'goods',
  *read(client, _, limit) {
    const filter = { limit, order, where: { userId: yield* needUserId() } };
    return (yield* wait(query(GET_MY_GOOD_LIST_QUERY, { filter }, client))).getGoods.data ?? [];
  },
  isSame: (goods, input) =>
    isSameText(goods.name, input.name) &&
    isSameText(goods.content, input.content) &&
    goods.minPrice === input.minPrice &&
    hasSameMedias(goods.mediaContents, input.mediaContentIds),
  *write(client, input) {
    return (yield* wait(mutate(CREATE_CONTRIBUTE_ITEM_MUTATION, { input }, client))).createGoods;
  },
  *show() {
    yield put(A.createContributeItemSuccess());
  },
});
