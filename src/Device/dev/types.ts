export type Call = { facility: string; operation: string; given: unknown[] };

/** What `dev` offers to whoever develops or tests, in a browser (`window.dev`) and in the phones' engine. */
export type Controls = Record<string, unknown>;

export type Dev = {
  /** Notes a call that leaves no trace in the app, so that a test can see it. */
  record(facility: string, operation: string, ...given: unknown[]): void;
  /** Puts a facility's own controls on it: `addControls({ push, tap })`. */
  addControls(controls: Controls): void;
};
