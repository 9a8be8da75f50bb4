import { COMMENT_STATUS } from '@/Config/community';
import { checkIsGone } from '@/Utils/tellFailure';

/** How a comment stands that the server has not taken: sent again, one on a deleted post would fail for ever. */
export type FailedStatus = typeof COMMENT_STATUS.FAILURE | typeof COMMENT_STATUS.GONE;

export const toFailedStatus = (error: unknown): FailedStatus =>
  checkIsGone(error) ? COMMENT_STATUS.GONE : COMMENT_STATUS.FAILURE;
