import { graphql, type ResultOf } from '../graphql';

const EVENT = `
  id
  name
  address
  minPrice
  maxPrice
  start
  end
  description
  currencyId
  mediaContents {
    url
    urlBlur
    resourceType
    metadata
  }
`;

export const EVENT_CORE_FIELDS = graphql(`
  fragment EventCoreFields on EventWithRelationGraphql {
    ${EVENT}
    closeAt
    openAt
    isFree
  }
`);
export type ServerEvent = ResultOf<typeof EVENT_CORE_FIELDS>;

export const TOP_EVENT_CORE_FIELDS = graphql(`
  fragment TopEventCoreFields on EventTop {
    ${EVENT}
    isFree
  }
`);
export type ServerTopEvent = ResultOf<typeof TOP_EVENT_CORE_FIELDS>;
