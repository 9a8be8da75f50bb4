import { ErrorCode } from '@/Config/errorCodes';
import type { Reply } from '@/Services/rest/client';
import { readRecord } from '@/Utils/json';

export type FailedReply = Extract<Reply, { ok: false }>;

/** What the service tells of an account that is shut. */
export type RefusalDetail = {
  errorMessage?: string;
  blockMessage?: string;
  blockedKey?: string;
  isPermanentLock?: boolean;
  isPermanentDelete?: boolean;
};

/** Why the service refuses: a code, and for a shut account the detail that stands in the code's place. */
export const readRefusal = ({ data }: FailedReply) => {
  const code = data?.error?.message ?? '';
  return { code, detail: readRecord<RefusalDetail>(code) };
};

/** For an account that nobody can sign in to, by its address. */
export const isShut = ({ errorMessage }: RefusalDetail) =>
  errorMessage === ErrorCode.ACCOUNT_HAS_BEEN_BLOCKED || errorMessage === 'ACCOUNT_HAS_BEEN_DELETED';
