import { createAction } from '@reduxjs/toolkit';

import type { MediaItem } from '@/Utils/mediaItem';

import type { Callback, FromForm } from '../routine';
import type { PersonalLocationRecord } from './formatters';

export type PersonalLocationInput = {
  name: string;
  latitude: number;
  longitude: number;
  userAddress?: string;
  description?: string;
  /** All pictures and videos that it shall have, the kept ones too. */
  medias?: MediaItem[];
};

const on = <Payload = void>(name: string) => createAction<Payload>(`PersonalLocation/${name}`);

export const PersonalLocationActions = {
  getPersonalLocationListRequest: on<{ offset?: number } & Callback>('getPersonalLocationListRequest'),
  getPersonalLocationListSuccess: on<{ offset: number; data: PersonalLocationRecord[]; count: number }>(
    'getPersonalLocationListSuccess',
  ),
  getPersonalLocationListFailure: on('getPersonalLocationListFailure'),

  /** One that the app may not hold, such as the one of an address. */
  getPersonalLocationRequest: on<{ personalLocationId: number } & Callback>('getPersonalLocationRequest'),

  /** Those within `distance` metres; they join what the map shows, unless it begins anew. */
  getMapPersonalLocationsRequest: on<
    {
      isRefresh?: boolean;
      coordinates: { latitude: number; longitude: number };
      distance: string;
    } & Callback
  >('getMapPersonalLocationsRequest'),
  getMapPersonalLocationsSuccess: on<{ isRefresh: boolean; data: PersonalLocationRecord[] }>(
    'getMapPersonalLocationsSuccess',
  ),
  getMapPersonalLocationsFailure: on('getMapPersonalLocationsFailure'),

  createLocationRequest: on<{ input: PersonalLocationInput } & FromForm & Callback>('createLocationRequest'),
  createLocationSuccess: on<{ newPersonalLocation: PersonalLocationRecord }>('createLocationSuccess'),

  /** `locationId` is the id of its address. */
  updateLocationRequest: on<{ id: number; locationId: number; input: PersonalLocationInput } & Callback>(
    'updateLocationRequest',
  ),
  updateLocationSuccess: on<{ targetPersonalLocation: PersonalLocationRecord }>('updateLocationSuccess'),

  deleteLocationRequest: on<{ personalLocationId: number } & Callback>('deleteLocationRequest'),
  deleteLocationSuccess: on<{ personalLocationId: number }>('deleteLocationSuccess'),
};
