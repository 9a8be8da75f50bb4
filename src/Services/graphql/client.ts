import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';

import { END_POINT } from '@/Config/endpoints';

import { errorLink } from './errorLink';
import { headerLink } from './headerLink';
import { timeoutLink } from './timeoutLink';

/**
 * The one GraphQL client. Every request goes to the server; records are not merged by their ids, since hits
 * of different kinds share numbers.
 */
export const client = new ApolloClient({
  link: ApolloLink.from([headerLink, errorLink, timeoutLink, new HttpLink({ uri: END_POINT })]),
  cache: new InMemoryCache({
    dataIdFromObject: () => undefined,
    typePolicies: { Query: { fields: { viewerAnyAuth: { merge: true } } } },
  }),
  clientAwareness: { name: 'tavuro', version: '1.3' },
  queryDeduplication: true,
  defaultOptions: {
    watchQuery: { fetchPolicy: 'network-only' },
    query: { fetchPolicy: 'network-only' },
    mutate: { fetchPolicy: 'network-only' },
  },
});
