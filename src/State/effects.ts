import type { SagaMiddleware } from 'redux-saga';

import { leftovers } from '@/Device/leftovers';
import { client } from '@/Services/graphql/client';
import { startRenewal } from '@/Services/renewal';

import { root } from './routines';

export { getPositionInfo } from '@/Services/location/geocoding';

/** All that talks to the server. It is large and loads when the first screen stands. */
export const startEffects = (sagas: SagaMiddleware) => {
  // Before the first upload of this start.
  leftovers.removeUploads();
  startRenewal();
  sagas.run(root, client);
  return client;
};
