import { graphql, type ResultOf } from '../graphql';

export const STORE_CORE_FIELDS = graphql(`
  fragment StoreCoreFields on StoreWithRelationGraphql {
    id
    name
    address
    minPrice
    maxPrice
    currencyId
    open
    close
    averagePoint
    totalReview
    website
    phone
    mediaContents {
      url
      urlBlur
      resourceType
      metadata
    }
    location {
      id
      latitude
      longitude
    }
    description
  }
`);
export type ServerStore = ResultOf<typeof STORE_CORE_FIELDS>;
