import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { GET_PLACES_BY_ID } from '@/Services/documents';

import type { Callback } from '../routine';
import type { MapPlaces } from './formatters';

/** The ids of the places of a map, by kind. It also tells one map from another. */
export type MapInput = VariablesOf<typeof GET_PLACES_BY_ID>['input'];
type OfMap = { input: MapInput };

const on = <Payload = void>(name: string) => createAction<Payload>(`ExperienceMap/${name}`);

export const ExperienceMapActions = {
  /** For the map of the places that a post names. */
  getPlacesByIdRequest: on<OfMap & Callback>('getPlacesByIdRequest'),
  /** For the map of visited places that somebody has shared. */
  getLocationInShareMapRequest: on<OfMap & Callback>('getLocationInShareMapRequest'),
  getPlacesByIdSuccess: on<OfMap & { data: MapPlaces }>('getPlacesByIdSuccess'),
};
