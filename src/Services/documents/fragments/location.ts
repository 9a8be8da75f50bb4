import { graphql } from '../graphql';
import { ADDRESS } from './selections';

const LOCATION = `
  id
  name
  latitude
  longitude
  country
  countryCode
  ${ADDRESS}
`;

export const CORE_LOCATION_FIELDS = graphql(`
  fragment CoreLocationFields on LocationSearchData {
    ${LOCATION}
  }
`);

export const CORE_LOCATION_RELATION_FIELDS = graphql(`
  fragment CoreLocationRelationFields on LocationWithRelationsGraphql {
    ${LOCATION}
  }
`);
