// Starts the engine with one build of the app, and answers what the made-up phone asks for.
import { spawn } from 'node:child_process';
import { makeLines, type Answerers } from './lines.ts';
import type { steps } from './phone/steps.ts';
import { program } from './program.ts';
import type { Answers, Question, Settings } from './questions.ts';

type Steps = typeof steps;
/** The steps of phone/steps.ts, each done in the app. */
export type Hand = {
  [Name in keyof Steps]: (...given: Parameters<Steps[Name]>) => Promise<ReturnType<Steps[Name]>>;
};

const END = '\x1e';
/** In milliseconds: an app that never comes to rest must not hold up everything. */
const LONGEST = 600_000;

/** `tell` hears of everything that the phone reports: see FAULTS in findings.ts. */
export const startPhone = (
  scripts: string[],
  settings: Settings,
  tell: (kind: string, text: string) => void,
) => {
  const child = spawn(program, scripts, { stdio: ['pipe', 'pipe', 'inherit'], timeout: LONGEST });
  const lines = makeLines();
  let tellResult: (result: unknown) => void;
  let tellEnd: (error: Error) => void;
  let orderStep: (step: Answers['step']) => void;
  let gone: Error | undefined;
  /** Until the phone asks what to do next, which also brings what the last step gave. */
  const waitForPhone = () =>
    new Promise<unknown>((resolve, reject) => {
      tellResult = resolve;
      tellEnd = reject;
    });
  let ready = waitForPhone();

  const answerers: Answerers = {
    ...lines.answerers,
    settings: () => settings,
    step: ({ result }) => {
      tellResult(result);
      return new Promise((resolve) => (orderStep = resolve));
    },
  };
  const answer = async (question: Question) => {
    const reply = await (answerers[question.kind] as (question: Question) => unknown)(question);
    child.stdin.write(`${JSON.stringify(reply)}\n`);
  };

  let rest = '';
  child.stdout.setEncoding('utf8').on('data', (text: string) => {
    const parts = (rest + text).split(END);
    rest = parts.pop()!;
    for (const part of parts) {
      const kind = part.slice(0, part.indexOf(' '));
      const told = part.slice(kind.length + 1);
      if (kind === 'ASK') void answer(JSON.parse(told));
      else tell(kind, told);
    }
  });
  // It tells of its end by itself.
  child.stdin.on('error', () => {});
  const over = new Promise<void>((resolve) => {
    child.on('exit', (code, signal) => {
      lines.cut();
      if (signal || code) tell('ENGINE', `ended with ${signal ?? code}`);
      gone = new Error('The engine has ended');
      tellEnd(gone);
      resolve();
    });
  });

  const order = async (step: Answers['step']) => {
    await ready;
    if (gone) throw gone;
    ready = waitForPhone();
    orderStep(step);
    return ready;
  };
  const hand = new Proxy({} as Hand, {
    get:
      (_, name: string) =>
      (...given: unknown[]) =>
        order({ name, given }),
  });
  return {
    hand,
    async end() {
      await ready;
      orderStep({});
      await over;
    },
  };
};
