export type ScriptUpdates = {
  /** Looks for newer scripts and stores them; they run from the next start on, so nothing typed is lost. */
  check(): Promise<void>;
};
