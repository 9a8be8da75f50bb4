// The native side of React Native's renderer.
import { checkProps } from './checkProps.ts';
import { later } from './clock.ts';
import { draw } from './drawing.ts';
import {
  boxOf,
  findView,
  fire,
  latest,
  makeView,
  readText,
  registerEventHandler,
  type Box,
  type View,
} from './tree.ts';

type Props = View['data']['props'];
type Tell = (...numbers: number[]) => void;

const copy = ({ data }: View, changes: Partial<View['data']>) => makeView({ ...data, ...changes });
const withProps = (view: View, props: Props | null) => {
  checkProps(view.data.name, props);
  return { ...view.data.props, ...props };
};

export const scrollEvent = (view: View, y: number) => {
  const [, , width, height] = boxOf(view);
  const content = boxOf(view.data.children[0])[3];
  return {
    contentOffset: { x: 0, y },
    contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
    contentSize: { width, height: Math.max(height, content) },
    layoutMeasurement: { width, height },
    velocity: { x: 0, y: 0 },
    zoomScale: 1,
  };
};

const dispatchCommand = (given: View, name: string, [first]: unknown[] = []) => {
  const view = latest(given);
  if (!view) return;
  if (name === 'focus') fire(view, 'topFocus');
  if (name === 'blur') fire(view, 'topBlur');
  if (/^scrollTo/.test(name)) fire(view, 'topMomentumScrollEnd', scrollEvent(view, Number(first) || 0));
  if (/^setPage/.test(name)) fire(view, 'topPageSelected', { position: first });
};

const measure = (view: View, tell: Tell) => {
  const [x, y, width, height] = boxOf(view);
  tell(x, y, width, height, x, y);
};
const measureInWindow = (view: View, tell: Tell) => tell(...boxOf(view));
const measureLayout = (view: View, from: View, tell: Tell) => {
  const [x, y, width, height] = boxOf(view);
  const [left, top] = boxOf(from);
  tell(x - left, y - top, width, height);
};

export const renderer = {
  createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) => {
    checkProps(name, props);
    return makeView({ tag, name, props: { ...props }, handle, children: [] });
  },
  cloneNode: (view: View) => copy(view, {}),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, { children: [...children] }),
  cloneNodeWithNewProps: (view: View, props: Props) => copy(view, { props: withProps(view, props) }),
  cloneNodeWithNewChildrenAndProps: (view: View, ...given: [Props] | [View[], Props]) => {
    const [children, props] = given.length > 1 ? (given as [View[], Props]) : [[], given[0] as Props];
    return copy(view, { children: [...children], props: withProps(view, props) });
  },
  createChildSet: () => [],
  appendChild: (parent: View, child: View) => {
    parent.data.children.push(child);
    return parent;
  },
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  completeRoot: (_tag: number, views: View[]) => draw(views),
  registerEventHandler,
  measure,
  measureInWindow,
  measureLayout: (view: View, from: View, _failed: unknown, tell: Tell) => measureLayout(view, from, tell),
  getBoundingClientRect: boxOf,
  findNodeAtPoint: () => null,
  findShadowNodeByTag_DEPRECATED: (tag: number) => findView(tag) ?? null,
  dispatchCommand,
  setNativeProps: () => {},
  setIsJSResponder: () => {},
  sendAccessibilityEvent: () => {},
  configureNextLayoutAnimation: (_config: unknown, done: () => void) => later(done, 300),
  compareDocumentPosition: () => 0,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
};

const handleOf = (view?: View) => latest(view)?.data.handle;
const sizeOf = (view: View) => boxOf(view).slice(2);
export const domModules = {
  NativeDOMCxx: {
    isConnected: (view: View) => !!latest(view),
    getChildNodes: (view: View) => (latest(view)?.data.children ?? []).map(handleOf),
    getParentNode: (view: View) => handleOf(latest(view)?.data.parent),
    getBoundingClientRect: boxOf,
    getInnerSize: sizeOf,
    getBorderWidth: (): Box => [0, 0, 0, 0],
    getScrollPosition: () => [0, 0],
    getScrollSize: sizeOf,
    getOffset: (view: View) => [handleOf(latest(view)?.data.parent), 0, 0],
    getTagName: (view: View) => `RN:${latest(view)?.data.name}`,
    getTextContent: (view: View) => (latest(view) ? readText(latest(view)!) : ''),
    compareDocumentPosition: () => 0,
    measure,
    measureInWindow,
    measureLayout,
    setNativeProps: () => {},
  },
};
