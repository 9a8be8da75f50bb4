import type { ValueOf } from './valueOf';

export const TRANSPORT_TYPE = {
  /** Ways to get to the region. */
  SUBURB_AREA: 'SUBURB_AREA',
  /** Ways to get about in the region. */
  URBAN_AREA: 'URBAN_AREA',
  ALL: 'ALL',
} as const;
export type TRANSPORT_TYPE = ValueOf<typeof TRANSPORT_TYPE>;
