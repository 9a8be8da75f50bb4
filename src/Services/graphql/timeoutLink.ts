/*
 * Fails a request with a LineFailure when its first answer takes longer than TIME_OUT_REQUEST;
 * later answers have no limit.
 */
import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';

import { TIME_OUT_REQUEST } from '@/Config/endpoints';
import { LineFailure } from '@/Utils/lineFailure';

const loseLine = () => throwError(() => new LineFailure());

export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: TIME_OUT_REQUEST, with: loseLine })),
);
