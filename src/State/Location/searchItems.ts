/*
 * Turns search hits into rows for picking a place. The kind of a hit decides which nested place is
 * read and under which field its id goes, and the place's own verifyStatus decides which address
 * is shown.
 */
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import type { ServerListedHit } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import { getKeyLocationType, type PlaceIds } from './kinds';
import { getFinalAddress } from './placeTexts';
import type { LocationSearchItem } from './records';

/** Hits of the search in which a place is picked. */
export const formatLocationSearch = (hits?: readonly ServerListedHit[] | null): LocationSearchItem[] =>
  mapV2(hits, (hit) => {
    const { key, keyId, locationType } = getKeyLocationType(hit);
    const place = hit[key];
    const ids: PlaceIds = { [keyId]: place?.id };
    // Also false when the hit has no nested place; the address then falls back to an empty text.
    const isAccepted = place?.verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;
    return {
      ...ids,
      locationType,
      id: hit.id,
      name: hit.name,
      averagePoint: 0,
      totalReview: 0,
      address: isAccepted ? getFinalAddress(hit) : (place?.location?.userAddress ?? ''),
      ...(place?.verifyStatus && { verifyStatus: place.verifyStatus }),
    };
  });
