// The walk decides what happens next: it calls these functions one after the other.
import * as app from './app.ts';
import { letPass, passTime } from './clock.ts';
import { ask, engine, report } from './engine.ts';
import { listStored } from './expoStorage.ts';
import * as eyes from './eyes.ts';
import { doGesture } from './gestures.ts';
import * as hand from './hand.ts';
import { refuseRequests } from './network.ts';

export const steps = {
  ...app,
  ...eyes,
  ...hand,
  doGesture,
  listStored,
  refuseRequests,
  /** Lets the app live for some time of its own clock. */
  wait: letPass,
  /** Begins to take samples, or writes them into a file. */
  profile: (...file: string[]) => engine.profile(...file),
};

let result: unknown;
/** The program calls it again and again, until it returns false. */
export const turn = () => {
  if (passTime()) return true;
  const { name, given = [] } = ask({ kind: 'step', result });
  if (!name) return false;
  result = undefined;
  try {
    app.reportCaught();
    result = (steps[name as keyof typeof steps] as (...given: unknown[]) => unknown)(...given);
  } catch (error) {
    report('WALK', error);
  }
  return true;
};
