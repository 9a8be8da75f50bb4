import type { Answers, Question } from '../questions.ts';

/** What the program gives to its scripts: see engine.cpp. */
type Engine = {
  tell: (kind: string, text: string) => void;
  ask: (question: string) => string;
  installWorklets: () => void;
  startWorklets: () => void;
  /** Runs a script in the second runtime, where gestures and animations live. */
  runOnUI: (code: string) => void;
  /** Makes a worklet a global function of the second runtime. */
  keepOnUI: (worklet: unknown, name: string) => void;
  /** Draws one frame; whether the second runtime has asked something of the scripts. */
  frame: (now: number) => boolean;
  /** Begins to take samples, two a millisecond, or writes them into a file. */
  profile: (...file: string[]) => void;
};

export const { engine } = globalThis as unknown as { engine: Engine };

/** Whoever started the program answers; no time passes meanwhile. */
export const ask = <Kind extends keyof Answers>(question: Extract<Question, { kind: Kind }>): Answers[Kind] =>
  JSON.parse(engine.ask(JSON.stringify(question)));

export const report = (kind: string, error: unknown) =>
  engine.tell(kind, String((error as Error | undefined)?.stack || error));

export const SETTINGS = ask({ kind: 'settings' });
