// Animations of React Native's own kind run without the scripts, which only hear of the end.
import { later } from './clock.ts';
import { emit } from './events.ts';

type End = { finished: boolean; value: unknown };
type Animation = { node: number; value: unknown; done?: (end: End) => void };
const FRAME = 16;
const running = new Map<number, Animation>();
const followed = new Set<number>();

const end = (id: number, finished: boolean) => {
  const animation = running.get(id);
  if (!animation) return;
  running.delete(id);
  const { node, value, done } = animation;
  if (finished && followed.has(node)) emit('onAnimatedValueUpdate', { tag: node, value });
  done?.({ finished, value });
};

const animations = {
  startAnimatingNode: (
    id: number,
    node: number,
    { frames, toValue }: { frames?: unknown[]; toValue: unknown },
    done?: Animation['done'],
  ) => {
    running.set(id, { node, value: toValue, done });
    later(() => end(id, true), (frames?.length ?? 30) * FRAME);
  },
  stopAnimation: (id: number) => end(id, false),
  startListeningToAnimatedNodeValue: (node: number) => void followed.add(node),
  stopListeningToAnimatedNodeValue: (node: number) => void followed.delete(node),
};

export const animatedModules = { NativeAnimatedModule: animations, NativeAnimatedTurboModule: animations };
