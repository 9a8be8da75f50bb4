import { ErrorCode } from '@/Config/errorCodes';
import { readRecord } from '@/Utils/json';

import type { Reply } from './client';

export type FailedReply = Extract<Reply, { ok: false }>;

/** What the authentication service tells of an account that is shut, as JSON text in the place of the code. */
type Detail = {
  errorMessage?: string;
  blockMessage?: string;
  blockedKey?: string;
  isPermanentLock?: boolean;
  isPermanentDelete?: boolean;
};

/** Why the authentication service refuses. */
export const readRefusal = ({ data }: FailedReply) => {
  const code = data?.error?.message ?? '';
  const detail = readRecord<Detail>(code);
  const { errorMessage = '', blockMessage = '', blockedKey: blockKey = '' } = detail;
  const isBlocked = errorMessage === ErrorCode.ACCOUNT_HAS_BEEN_BLOCKED;
  return {
    code,
    /** Nobody can sign in to the account. */
    isShut: isBlocked || errorMessage === 'ACCOUNT_HAS_BEEN_DELETED',
    isShutForGood: !!(detail.isPermanentLock || detail.isPermanentDelete),
    blockInfo: isBlocked ? { isBlocked: true, blockMessage, blockKey } : undefined,
  };
};
