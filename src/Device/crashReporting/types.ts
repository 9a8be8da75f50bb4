export type CrashReporting = {
  /** Call it before anything else: it also catches what nobody handles. */
  start(): void;
  recordError(error: unknown): void;
};
