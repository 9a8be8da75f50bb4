import { createAction, type ActionCreatorWithOptionalPayload } from '@reduxjs/toolkit';

/** The action creators of a domain by name, for domains whose reducers do not define them. */
export const actionCreators = <Name extends string>(slice: string, names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, createAction(`${slice}/${name}`)])) as unknown as Record<
    Name,
    // oxlint-disable-next-line typescript/no-explicit-any -- payloads are typed when their domain is built
    ActionCreatorWithOptionalPayload<any>
  >;
