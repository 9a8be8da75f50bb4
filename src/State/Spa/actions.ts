/*
 * Makes the actions for loading spas by region. All three carry `adId`, since each region has its
 * own list and loading state.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ListEntry } from '../keyedList';
import type { LocationTable } from '../Location/records';
import type { PlaceSearchChoice } from '../placeSearch';
import type { Callback } from '../routine';

const on = <Payload = void>(name: string) => createAction<Payload>(`Spa/${name}`);

export const SpaActions = {
  getSpaListRequest: on<{ adId: number; offset?: number; keyword?: string } & PlaceSearchChoice & Callback>(
    'getSpaListRequest',
  ),
  getSpaListSuccess: on<{
    adId: number;
    offset?: number;
    count: number;
    /**
     * The list holds the entries in their order, while the spas' records travel beside it in
     * `spaJson`.
     */
    spaList: ListEntry[];
    spaJson: Pick<LocationTable, 'SPA'>;
  }>('getSpaListSuccess'),
  getSpaListFailure: on<{ adId: number }>('getSpaListFailure'),
};
