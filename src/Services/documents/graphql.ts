import { initGraphQLTada, type ResultOf as Raw } from 'gql.tada';

import type { introspection } from './graphql-env';

/** Documents typed by the schema. `graphql-env.d.ts` is generated from it and not committed. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
  scalars: { DateTime: string; JSON: unknown };
}>();

// A list chosen both by a fragment and directly arrives as A[] & B[], on which map() sees only A.
export type Flat<T> = T extends readonly unknown[]
  ? Flat<T[number]>[]
  : T extends object
    ? { [K in keyof T]: Flat<T[K]> }
    : T;
export type ResultOf<Document> = Flat<Raw<Document>>;
