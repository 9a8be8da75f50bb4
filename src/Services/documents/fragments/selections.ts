/**
 * Selections that several documents share. The kinds of places are separate types on the server without a
 * common one, so a fragment cannot serve them all.
 */

/** The app's names for the levels of an address. */
export const ADDRESS = `
  province: areaLevel1
  district: areaLevel2
  ward: areaLevel3
  street: areaLevel4
  houseNumber: areaLevel5
`;

/** Whole places come without the blurred picture of their lists: the smallest one stands in for it. */
export const SMALL_PICTURE = `
  urlTiny
  urlBlur: urlTiny
`;

export const PERSONAL_LOCATION = `
  id
  name
  createdAt
  updatedAt
  description
  mediaContents {
    id
    url
    urlOptimize
    urlBlur
    urlBackground
    urlTiny
    resourceType
    metadata
  }
  location {
    id
    name
    latitude
    longitude
    userAddress
  }
`;

export const TOP_PLACE = `
  id
  name
  maxPrice
  minPrice
  currencyId
  totalReview
  averagePoint
  isFree
  coordinates {
    latitude
    longitude
  }
  mediaContents {
    url
    urlBlur
    resourceType
    metadata
  }
  isVisited
  isBookmarked
`;
