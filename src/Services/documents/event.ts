import { EVENT_CORE_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_EVENT_BY_ID_QUERY = graphql(
  `
    query getEventById($id: Float!, $filter: EventFilter) {
      getEventById(id: $id, filter: $filter) {
        ...EventCoreFields
      }
    }
  `,
  [EVENT_CORE_FIELDS],
);

export const GET_EVENT_LIST_QUERY = graphql(
  `
    query getEvents($filter: EventFilter) {
      getEvents(filter: $filter) {
        count
        data {
          ...EventCoreFields
        }
      }
    }
  `,
  [EVENT_CORE_FIELDS],
);
