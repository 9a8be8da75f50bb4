import { STORE_CORE_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_STORE_BY_ID_QUERY = graphql(
  `
    query getStoreById($id: Float!, $filter: StoreFilter) {
      getStoreById(id: $id, filter: $filter) {
        ...StoreCoreFields
      }
    }
  `,
  [STORE_CORE_FIELDS],
);

export const GET_STORE_LIST_QUERY = graphql(
  `
    query getStores($filter: PlaceSearchFilter!) {
      getStores: getTopStoreV2(filter: $filter) {
        count
        data {
          id
          store {
            ...StoreCoreFields
          }
        }
      }
    }
  `,
  [STORE_CORE_FIELDS],
);
