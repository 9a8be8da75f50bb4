import type { ValueOf } from './valueOf';

export const TRANSPORT_TYPE = {
  /** To the region. */
  SUBURB_AREA: 'SUBURB_AREA',
  /** Within it. */
  URBAN_AREA: 'URBAN_AREA',
  ALL: 'ALL',
} as const;
export type TRANSPORT_TYPE = ValueOf<typeof TRANSPORT_TYPE>;
