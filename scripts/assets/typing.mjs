// Three dots that hop one after the other, as a Lottie document.
import { writeFileSync } from 'node:fs';

import { GENERATED } from './places.mjs';

/**
 * Writes a looping animation of three dots as Lottie JSON, with times in frames: 39 at 30 a second
 * last 1.3 seconds. `layer` turns one list of steps into keyframes for both place and colour, so
 * the two stay in time.
 */
const END = 39;
const REST = { y: 300, color: [0.749, 0.804, 0.851, 1] };
const TOP = { y: 230, color: [0, 0.639, 0.961, 1] };

/**
 * In Lottie, `a` tells whether `k` is a plain value or a list of keyframes.
 */
const fixed = (k) => ({ a: 0, k });
const moving = (k) => ({ a: 1, k });

function layer(index) {
  const start = index * 6;
  const x = 190 + index * 110;
  // The last dot waits until 12, peaks at 20 and rests from 30. The first starts at 0, so it skips
  // the extra step, which would repeat that time. Dots begin and end at rest, so the loop has no
  // jump.
  const steps = [
    [0, REST],
    ...(start > 0 ? [[start, REST]] : []),
    [start + 8, TOP],
    [start + 18, REST],
    [END, REST],
  ];
  const position = steps.map(([t, { y }]) => ({
    t,
    s: [x, y, 0],
    i: { x: 0.5, y: 1 },
    o: { x: 0.5, y: 0 },
    to: [0, 0, 0],
    ti: [0, 0, 0],
  }));
  const color = steps.map(([t, { color: s }]) => ({
    t,
    s,
    i: { x: [0.5], y: [1] },
    o: { x: [0.5], y: [0] },
  }));
  const still = { a: fixed([0, 0, 0]), s: fixed([100, 100, 100]), r: fixed(0), o: fixed(100) };
  const dot = [
    { ty: 'el', nm: 'circle', d: 1, s: fixed([72, 72]), p: fixed([0, 0]) },
    { ty: 'fl', nm: 'fill', c: moving(color), o: fixed(100), r: 1 },
    {
      ty: 'tr',
      p: fixed([0, 0]),
      a: fixed([0, 0]),
      s: fixed([100, 100]),
      r: fixed(0),
      o: fixed(100),
      sk: fixed(0),
      sa: fixed(0),
    },
  ];
  return {
    ddd: 0,
    ind: index + 1,
    ty: 4,
    nm: `dot ${index + 1}`,
    sr: 1,
    ks: { ...still, p: moving(position) },
    ao: 0,
    shapes: [{ ty: 'gr', nm: 'dot', np: 2, it: dot }],
    ip: 0,
    op: END,
    st: 0,
    bm: 0,
  };
}

export function drawTyping() {
  const canvas = { v: '5.5.7', fr: 30, ip: 0, op: END, w: 600, h: 600, nm: 'typing', ddd: 0 };
  const document = { ...canvas, assets: [], layers: [0, 1, 2].map(layer), markers: [] };
  writeFileSync(`${GENERATED}typing.json`, JSON.stringify(document));
}
