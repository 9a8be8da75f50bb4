export type Call = { facility: string; operation: string; given: unknown[] };

/** What `dev` offers to whoever develops or tests, in a browser (`window.dev`) and in the phones' engine. */
export type Controls = Record<string, unknown>;

export type Dev = {
  /** Notes a call of a browser stand-in, so that a test can see what a phone would have done. */
  record(facility: string, operation: string, ...given: unknown[]): void;
  /** Puts a facility's own controls on it: `addControls({ push, tap })`. */
  addControls(controls: Controls): void;
};
