/*
 * One action brings places by kind and id, to be merged.
 */
import { createAction } from '@reduxjs/toolkit';

import type { LocationTable } from '../Location/records';

export const LocationStoreActions = {
  addLocationJson: createAction<{ data: LocationTable }>('LocationStore/addLocationJson'),
};
