// What a person does with the app.
import { later, readClock } from './clock.ts';
import { isMarker } from './eyes.ts';
import { scrollEvent } from './renderer.ts';
import { tellWorklets } from './secondRuntime.ts';
import { boxOf, findView, fire, type View } from './tree.ts';

/** Does something with a view, if it is still there. */
const withView = (tag: number, run: (view: View) => void) => {
  const view = findView(tag);
  if (view) run(view);
};

const touch = (tag: number, isDown: boolean) =>
  withView(tag, (view) => {
    const [x, y, width, height] = boxOf(view);
    const finger = {
      identifier: 0,
      target: tag,
      pageX: x + width / 2,
      pageY: y + height / 2,
      locationX: width / 2,
      locationY: height / 2,
      timestamp: readClock(),
      force: 1,
    };
    const touches = isDown ? [finger] : [];
    const event = { ...finger, changedTouches: [finger], touches, targetTouches: touches };
    fire(view, isDown ? 'topTouchStart' : 'topTouchEnd', event);
  });
export const press = (tag: number, ms: number) =>
  withView(tag, (view) => {
    const { coordinate } = view.data.props;
    if (isMarker(view)) return fire(view, 'topPress', { coordinate, position: { x: 9, y: 9 }, id: '' });
    touch(tag, true);
    return void later(() => touch(tag, false), ms);
  });

/** Writes into a field and leaves it. */
export const write = (tag: number, text: string) => {
  const selection = { start: text.length, end: text.length };
  const events: [string, object][] = [
    ['topFocus', {}],
    ['topChange', { text, eventCount: 1 }],
    ['topSelectionChange', { selection }],
    ['topContentSizeChange', { contentSize: { width: 300, height: 40 } }],
  ];
  events.forEach(([type, event], index) =>
    later(() => withView(tag, (view) => fire(view, type, event)), 20 * index),
  );
  later(() => withView(tag, (view) => fire(view, 'topEndEditing')), 700);
  later(() => withView(tag, (view) => fire(view, 'topBlur')), 700);
};

export const scroll = (tag: number) => {
  const pass = (y: number, ...types: string[]) =>
    withView(tag, (view) => {
      const event = scrollEvent(view, y);
      tellWorklets(tag, 'onScroll', readClock(), event);
      types.forEach((type) => fire(view, type, event));
    });
  pass(0, 'topScrollBeginDrag', 'topScroll');
  later(() => pass(60, 'topScroll'), 20);
  later(() => pass(200, 'topScroll'), 40);
  later(() => pass(500, 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd'), 60);
};
