import { ErrorCode } from '@/Config/errorCodes';
import type { PositionFailure } from '@/Device/position/types';
import type { TextKey } from '@/Locales';

/** How a check-in ended, where a dialog explains it. */
export type CheckInOutcome = 'done' | 'far' | 'denied';

export const OUTCOME_TITLES: Record<CheckInOutcome, TextKey> = {
  done: 'create.my.location.success.title',
  far: 'create.my.location.error.distance.size.title',
  denied: 'modal.ask.location.permission.title',
};

/** Nothing for a failure without a dialog of its own. */
export const readOutcome = (failure?: unknown): CheckInOutcome | undefined => {
  if (!failure) return 'done';
  const { message } = failure as Partial<Error>;
  if (message === ErrorCode.LIMIT_DISTANCE_SIZE) return 'far';
  return message === ErrorCode.PERMISSION_DENIED ? 'denied' : undefined;
};

const POSITION_FAILURES: (string | undefined)[] = ['TIMEOUT', 'UNAVAILABLE'] satisfies PositionFailure[];
/** Whether the phone could not tell where it is. */
export const checkIsLost = (failure: unknown) =>
  POSITION_FAILURES.includes((failure as Partial<Error> | undefined)?.message);
