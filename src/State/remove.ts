import { checkIsGone } from '@/Utils/tellFailure';

import { wait } from './routine';

/** Waits for a deletion. What somebody else or another phone has deleted already is done as well. */
export const remove = <Answer>(deletion: Promise<Answer>) =>
  wait(
    deletion.catch((error: unknown) => {
      if (!checkIsGone(error)) throw error;
      return undefined;
    }),
  );
