import { graphql, type ResultOf } from '../graphql';

const TRANSPORT = `
  id
  name
  minPrice
  maxPrice
  currencyId
  description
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
  latitude
  longitude
`;

export const TRANSPORT_CORE_FIELDS = graphql(`
  fragment TransportCoreFields on TransportWithRelationGraphql {
    ${TRANSPORT}
    address
    type
  }
`);
export type ServerTransport = ResultOf<typeof TRANSPORT_CORE_FIELDS>;

export const TOP_TRANSPORT_CORE_FIELDS = graphql(`
  fragment TopTransportCoreFields on TransportTop {
    ${TRANSPORT}
  }
`);
export type ServerTopTransport = ResultOf<typeof TOP_TRANSPORT_CORE_FIELDS>;
