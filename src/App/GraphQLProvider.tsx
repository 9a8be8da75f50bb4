import { ApolloProvider } from '@apollo/client/react';
import { use, type ReactNode } from 'react';

import { effectsStarted } from './store';

/** The client is large and loads on demand, with the routines that use it. */
export function GraphQLProvider({ children }: { children: ReactNode }) {
  return <ApolloProvider client={use(effectsStarted)}>{children}</ApolloProvider>;
}
