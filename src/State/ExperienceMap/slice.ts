/*
 * Holds the places of each loaded map under a key made from its input, beside one loading flag for
 * both kinds of request. A screen reads its map back by passing the same input it asked with.
 */
import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { ExperienceMapActions as A, type MapInput } from './actions';
import type { MapPlaces } from './formatters';

const initialState = {
  loading: false,
  /** By map: several may be open above each other. */
  mapJson: {} as Record<string, MapPlaces>,
};
type ExperienceMapState = typeof initialState;

/**
 * Input where [1], drink [1,2], spa [1] gives "[[1],[1,2],[],[],[1]]". A missing kind equals an
 * empty one, but the order of ids counts: [3,1] and [1,3] are two maps.
 */
export const getMapKey = ({ where, drink, food, stay, spa }: MapInput) =>
  JSON.stringify([where, drink, food, stay, spa].map((ids) => ids ?? []));

export const ExperienceMapReducer = createReducer(initialState, (builder) => {
  builder.addCase(A.getPlacesByIdSuccess, (state, { payload: { input, data } }) => {
    state.mapJson[getMapKey(input)] = data;
  });
  addLoadingFlags(builder, { loading: [A.getPlacesByIdRequest, A.getLocationInShareMapRequest] });
});

type Store = { experienceMap: ExperienceMapState };

/**
 * One shared value, so a map that is not loaded reads as the same reference each time.
 */
const noPlaces: MapPlaces = { all: [], where: [], drink: [], food: [], stay: [], spa: [] };

/** The places of a map by its tabs. */
const selectShareMapList = (input: MapInput) => {
  // Worked out once per selector, not on each read of the store.
  const key = getMapKey(input);
  return ({ experienceMap }: Store) => experienceMap.mapJson[key] ?? noPlaces;
};

export const ExperienceMapSelectors = {
  selectLoading: ({ experienceMap }: Store) => experienceMap.loading,
  selectShareMapList,
  selectExpMapList: (input: MapInput) => (store: Store) => selectShareMapList(input)(store).all,
};
