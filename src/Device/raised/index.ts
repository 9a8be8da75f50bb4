import type { Raised } from './types';

export const raised: Raised = {
  // On phones a z-order counts beyond the parent.
  raise: () => undefined,
};
