import { ApolloLink, HttpLink } from '@apollo/client';
import { ServerError, ServerParseError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';
import { catchError, of, throwError } from 'rxjs';

import { END_POINT } from '@/Config/endpoints';
import { readRecord } from '@/Utils/json';
import { LineFailure } from '@/Utils/lineFailure';

import { checkIsLogInPage, fetchAnswer } from '../rest/http';

type Refusal = Pick<ApolloLink.Result, 'data'> & { errors?: readonly GraphQLFormattedError[] };

/** Stands for a refusal that has no message: only its status is known. */
const describeStatus = (statusCode: number): GraphQLFormattedError => ({
  message: '',
  extensions: { exception: { meta: { statusCode } } },
});

/**
 * Services refuse with any status of HTTP. The same list of errors stands in the body then, and counts like that
 * of an answer.
 */
const readRefusals = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((error) => {
      if (!ServerError.is(error) && !ServerParseError.is(error)) return throwError(() => error);
      if (checkIsLogInPage(error.response)) return throwError(() => new LineFailure(error));
      const { data, errors } = readRecord<Refusal>(error.bodyText);
      if (Array.isArray(errors) && errors.length) return of({ data, errors });
      return error.statusCode === 401 ? of({ errors: [describeStatus(401)] }) : throwError(() => error);
    }),
  ),
);

export const httpLink = ApolloLink.from([readRefusals, new HttpLink({ uri: END_POINT, fetch: fetchAnswer })]);
