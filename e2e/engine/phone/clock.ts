// Time passes as fast as the work is done: a minute of the app takes no longer than what happens in it.
import { engine, report } from './engine.ts';

type Task = { id: number; at: number; run: (...given: any[]) => unknown; given: unknown[]; every?: number };

const FRAME = 16;
let tasks: Task[] = [];
let lastId = 0;
let now = 0;
let end = 0;

/** Milliseconds since the start. */
export const readClock = () => now;
/** From here on the app may live for so long, until the next step is asked for. */
export const letPass = (ms: number) => {
  end = now + ms;
};

const add = (run: Task['run'], ms: number, given: unknown[], every?: number) => {
  lastId += 1;
  tasks.push({ id: lastId, at: now + Math.max(0, Number(ms) || 0), run, given, every });
  return lastId;
};
export const later = (run: Task['run'], ms = 0, ...given: unknown[]) => add(run, ms, given);
const repeat = (run: Task['run'], ms = 0, ...given: unknown[]) =>
  add(run, ms, given, Math.max(10, Number(ms) || 0));
const cancel = (id: number) => {
  tasks = tasks.filter((task) => task.id !== id);
};

/** Goes on to what is due next; false once the time is over. */
export const passTime = () => {
  if (engine.frame(now)) return true;
  tasks.sort((one, other) => one.at - other.at || one.id - other.id);
  const [task] = tasks;
  if (!task || task.at > end) {
    now = Math.max(now, end);
    return false;
  }
  // The second runtime draws sixty times a second meanwhile.
  if (task.at > now + FRAME) {
    now += FRAME;
    return true;
  }
  now = Math.max(now, task.at);
  if (task.every) task.at = now + task.every;
  else tasks.shift();
  try {
    task.run(...task.given);
  } catch (error) {
    report('ERROR', error);
  }
  return true;
};

/** The date that the app reads goes with the clock. */
const RealDate = Date;
const start = RealDate.now();
const readDate = () => start + Math.round(now);
function PhoneDate(...given: []) {
  if (!new.target) return new RealDate(readDate()).toString();
  return given.length ? new RealDate(...given) : new RealDate(readDate());
}
Object.assign(PhoneDate, { now: readDate, parse: RealDate.parse, UTC: RealDate.UTC });
PhoneDate.prototype = RealDate.prototype;
RealDate.prototype.constructor = PhoneDate;

export const queueMicrotask = (run: () => void) => void Promise.resolve().then(run);
export const requestIdleCallback = (run: (deadline: object) => void) =>
  later(() => run({ didTimeout: false, timeRemaining: () => 10 }), 1);
export const cancelIdleCallback = cancel;

export const clockGlobals = {
  Date: PhoneDate,
  nativePerformanceNow: readClock,
  setTimeout: later,
  setInterval: repeat,
  setImmediate: (run: Task['run'], ...given: unknown[]) => later(run, 0, ...given),
  requestAnimationFrame: (run: (now: number) => void) => later(() => run(now), FRAME),
  requestIdleCallback,
  queueMicrotask,
  clearTimeout: cancel,
  clearInterval: cancel,
  clearImmediate: cancel,
  cancelAnimationFrame: cancel,
  cancelIdleCallback,
};
