import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';

import { errorLink } from './errorLink';
import { headerLink } from './headerLink';
import { httpLink } from './httpLink';
import { timeoutLink } from './timeoutLink';

/**
 * The one GraphQL client. Every request goes to the server, and its answer is not kept: the store holds what
 * the app needs, and the pages of a long evening would fill the memory.
 */
export const client = new ApolloClient({
  link: ApolloLink.from([headerLink, errorLink, timeoutLink, httpLink]),
  cache: new InMemoryCache({
    typePolicies: { Query: { fields: { viewerAnyAuth: { merge: true } } } },
  }),
  clientAwareness: { name: 'tavuro', version: '1.3' },
  queryDeduplication: true,
  defaultOptions: {
    watchQuery: { fetchPolicy: 'network-only' },
    query: { fetchPolicy: 'no-cache' },
    mutate: { fetchPolicy: 'no-cache' },
  },
});
