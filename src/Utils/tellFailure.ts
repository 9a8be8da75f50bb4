import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { t } from '@/Locales';

import { showErrorMessage } from './flashMessage';

/** Most refusals come for something that has gone meanwhile. */
export const tellFailure = (error: unknown) => {
  const isRefused = CombinedGraphQLErrors.is(error);
  const message = t(isRefused ? 'post.content.not.available' : 'errors.network.unavailable');
  showErrorMessage({ message, intoModal: true });
};
