export type Analytics = {
  /** Neither call waits or fails. */
  logEvent(name: string, data?: Record<string, unknown>): void;
  logScreen(name: string, screenClass?: string): void;
};
