import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { CONTRIBUTE_TYPE } from '@/Config/community';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type {
  CREATE_LOCATION_MUTATION,
  DELETE_LOCATION_MUTATION,
  ItemOf,
  ResultOf,
  SEARCH_REGIONAL_QUERY,
  UPDATE_LOCATION_MUTATION,
} from '@/Services/documents';
import type { MediaItem } from '@/Utils/mediaItem';

import type { GoodsDetailRecord } from '../Goods/formatters';
import type { PlaceIds } from '../Location/kinds';
import type { Callback, FromForm } from '../routine';
import type { ContributeEntry, ContributeStatisticRecord } from './formatters';

/** All pictures and videos that the place or goods shall have, the kept ones too. */
type Medias = { medias?: MediaItem[] };
type NewPlace = Omit<VariablesOf<typeof CREATE_LOCATION_MUTATION>['input'], 'mediaContentIds'> & Medias;
type PlaceChanges = Omit<
  VariablesOf<typeof UPDATE_LOCATION_MUTATION>['input'],
  'mediaContentIds' | 'locationId'
> &
  Medias;
export type NewGoods = {
  name: string;
  price: number;
  currencyId: number;
  measurementId: number;
  content?: string;
  /** The province or city. */
  adId: number;
} & Medias;

type AdminProfile = ResultOf<typeof DELETE_LOCATION_MUTATION>['deleteLocationWithType']['adminProfile'];
export type RegionalEntry = ItemOf<ResultOf<typeof SEARCH_REGIONAL_QUERY>['searchRegional']['data']>;

const on = <Payload = void>(name: string) => createAction<Payload>(`Contribute/${name}`);

export const ContributeActions = {
  getContributeStatisticRequest: on<Callback | undefined>('getContributeStatisticRequest'),
  getContributeStatisticSuccess: on<{ data: ContributeStatisticRecord }>('getContributeStatisticSuccess'),
  getContributeStatisticFailure: on('getContributeStatisticFailure'),

  /** Reviews go on from `createdAtLt`, the time of the last one that is held. */
  getContributeByTypeRequest: on<
    {
      type: CONTRIBUTE_TYPE;
      offset?: number;
      firstPage?: boolean;
      createdAtLt?: string;
      isRefresh?: boolean;
    } & Callback
  >('getContributeByTypeRequest'),
  getContributeByTypeSuccess: on<{
    type: CONTRIBUTE_TYPE;
    isFirst: boolean;
    total: number;
    totalAccepted?: number;
    totalNotAccepted?: number;
    data: ContributeEntry[];
  }>('getContributeByTypeSuccess'),
  getContributeByTypeFailure: on<{ type: CONTRIBUTE_TYPE }>('getContributeByTypeFailure'),

  /** The callback gets the id of the new place under its kind: `{ foodId }`. */
  createLocationRequest: on<{ input: NewPlace } & FromForm & Callback<PlaceIds>>('createLocationRequest'),
  createLocationSuccess: on<{ locationType: MAIN_LOCATION_TYPE }>('createLocationSuccess'),
  createLocationFailure: on('createLocationFailure'),

  /** `locationId` is the id of the place's address. */
  updateLocationRequest: on<{ id: number; locationId: number; input: PlaceChanges } & Callback>(
    'updateLocationRequest',
  ),

  deleteLocationRequest: on<PlaceIds & Callback>('deleteLocationRequest'),
  /** With an `adminProfile` the place stays and passes to that administrator. */
  deleteLocationSuccess: on<{ locationType: MAIN_LOCATION_TYPE; id: number; adminProfile?: AdminProfile }>(
    'deleteLocationSuccess',
  ),
  deleteLocationFailure: on('deleteLocationFailure'),

  createContributeItemRequest: on<NewGoods & FromForm & Callback>('createContributeItemRequest'),
  createContributeItemSuccess: on('createContributeItemSuccess'),
  createContributeItemFailure: on('createContributeItemFailure'),

  updateContributeItemRequest: on<{ id: number } & NewGoods & Callback>('updateContributeItemRequest'),
  updateContributeItemSuccess: on<{ data: GoodsDetailRecord }>('updateContributeItemSuccess'),
  updateContributeItemFailure: on('updateContributeItemFailure'),

  searchRegionalRequest: on<{ q: string } & Callback>('searchRegionalRequest'),
  searchRegionalSuccess: on<{ data: RegionalEntry[] }>('searchRegionalSuccess'),
  searchRegionalFailure: on('searchRegionalFailure'),
  resetRegionList: on('resetRegionList'),
};
