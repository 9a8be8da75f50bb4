import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';

import { routine, type Routine } from './routine';

/** Holds the place of a domain that is still to be built. */
export const emptyReducer = (state: Record<string, never> = {}) => state;

/** A request that nothing answers yet: it ends like a failed one, so that no caller waits for ever. */
export const unbuilt = <Payload>(
  request: PayloadActionCreator<Payload>,
  // oxlint-disable-next-line typescript/no-explicit-any -- each takes what its request carried
  failure?: (payload: any) => Action,
): Routine =>
  routine(request, failure, () => {
    throw new Error(`${request.type} is not built yet`);
  });
