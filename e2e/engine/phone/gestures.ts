import { later, readClock } from './clock.ts';
import { emit } from './events.ts';
import { tellWorklets } from './secondRuntime.ts';

type Gesture = { name: string; config: { needsPointerData?: boolean }; view?: number; kind?: number };
const gestures = new Map<number, Gesture>();

export const gestureModules = {
  RNGestureHandlerModule: {
    install: () => true,
    createGestureHandler: (name: string, tag: number, config: Gesture['config']) =>
      void gestures.set(tag, { name, config: { ...config } }),
    attachGestureHandler: (tag: number, view: number, kind: number) =>
      void Object.assign(gestures.get(tag) ?? {}, { view, kind }),
    updateGestureHandler: (tag: number, config: Gesture['config']) =>
      void Object.assign(gestures.get(tag)?.config ?? {}, config),
    dropGestureHandler: (tag: number) => void gestures.delete(tag),
  },
};

/** Those of views that are newer than the given one. */
export const listGestures = (from: number) =>
  [...gestures].flatMap(([tag, { name, view = 0 }]) => (view > from ? [{ tag, name, view }] : []));

/** The numbers by which the library tells what becomes of a gesture, and of a finger. */
const STATE = { undetermined: 0, failed: 1, began: 2, active: 4, end: 5 };
const TOUCH = { down: 1, move: 2, up: 3 };
const IS_WORKLET = 1;

export type Move = { x: number; y: number; scale?: number; isFailed?: boolean };
/** Where the fingers are after a part of the way. */
const travel = ({ x, y, scale = 0 }: Move, part: number) => ({
  x: 100 + x * part,
  y: 100 + y * part,
  absoluteX: 100 + x * part,
  absoluteY: 300 + y * part,
  translationX: x * part,
  translationY: y * part,
  velocityX: x * 4 * part,
  velocityY: y * 4 * part,
  scale: 1 + scale * part,
  velocity: 1,
  focalX: 150,
  focalY: 200,
  rotation: 0,
  anchorX: 150,
  anchorY: 200,
  duration: 600,
});

/** What fingers make of a gesture, from its beginning to its end. */
export const doGesture = (tag: number, move: Move) => {
  const gesture = gestures.get(tag);
  if (!gesture) return;
  const { name, view = 0, kind, config } = gesture;
  const send = (event: string, details: object) => {
    const fingers = name === 'PinchGestureHandler' ? 2 : 1;
    const given = { handlerTag: tag, target: view, numberOfPointers: fingers, pointerType: 0, ...details };
    if (kind === IS_WORKLET) tellWorklets(view, event, readClock(), given);
    else emit(event, given);
  };
  const change = (oldState: number, state: number, part: number) => () =>
    send('onGestureHandlerStateChange', { oldState, state, ...travel(move, part) });
  const touch = (eventType: number, part: number) => () => {
    if (!config.needsPointerData) return;
    const touches = [{ id: 0, ...travel(move, part) }];
    const given = { eventType, state: STATE.active, numberOfTouches: 1 };
    send('onGestureHandlerEvent', { ...given, allTouches: touches, changedTouches: touches });
  };
  const drag = (part: number) => () =>
    send('onGestureHandlerEvent', { state: STATE.active, ...travel(move, part) });

  const begin = [touch(TOUCH.down, 0), change(STATE.undetermined, STATE.began, 0)];
  const fail = [change(STATE.began, STATE.failed, 0), touch(TOUCH.up, 1)];
  const succeed = [
    change(STATE.began, STATE.active, 0),
    ...[0.3, 0.6, 1].flatMap((part) => [touch(TOUCH.move, part), drag(part)]),
    touch(TOUCH.up, 1),
    change(STATE.active, STATE.end, 1),
  ];
  [...begin, ...(move.isFailed ? fail : succeed)].forEach((run, index) =>
    later(() => gestures.has(tag) && run(), 20 * index),
  );
};
