import { graphql, type ResultOf } from '../graphql';
import { ADDRESS, SMALL_PICTURE } from './selections';

export const FULL_SPA_FIELDS = graphql(`
  fragment FullSpaFields on SpaWithRelationsGraphql {
    id
    name
    totalReview
    averagePoint
    description
    createdAt
    open247
    openAt
    closeAt
    minPrice
    maxPrice
    currencyId
    isFree
    mediaContents {
      id
      urlBackground
      ${SMALL_PICTURE}
      metadata
      resourceType
    }
    verifyStatus
    location {
      adId
      id
      country
      ${ADDRESS}
      latitude
      longitude
      user {
        id
        name
        avatar {
          id
          urlTiny
          urlBlur
        }
      }
    }
    phone
    website
    priceListURL
  }
`);
export type ServerListedSpa = ResultOf<typeof FULL_SPA_FIELDS>;
