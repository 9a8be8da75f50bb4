import { TRANSPORT_CORE_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_TRANSPORT_BY_ID_QUERY = graphql(
  `
    query getTransportById($id: Float!, $filter: TransportFilter) {
      getTransportById(id: $id, filter: $filter) {
        ...TransportCoreFields
      }
    }
  `,
  [TRANSPORT_CORE_FIELDS],
);

export const GET_TRANSPORT_LIST_QUERY = graphql(
  `
    query getTransports($filter: TransportFilter, $q: String!) {
      getTransports(filter: $filter, q: $q) {
        count
        data {
          ...TransportCoreFields
        }
      }
    }
  `,
  [TRANSPORT_CORE_FIELDS],
);
