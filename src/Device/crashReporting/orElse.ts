import { crashReporting } from '.';

/** For a `catch`: the crash service hears of the failure, and the app goes on with this value. */
export const orElse =
  <T>(value: T) =>
  (error: unknown): T => {
    crashReporting.recordError(error);
    return value;
  };
