import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

import { TIME_OUT_REQUEST } from '@/Config/endpoints';

export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: TIME_OUT_REQUEST })),
);
