import { report } from './engine.ts';

/** From the left, from the top, width, height. */
export type Box = [number, number, number, number];
export type View = {
  tag: number;
  data: {
    tag: number;
    name: string;
    props: Record<string, any>;
    children: View[];
    /** React's own record of the view. */
    handle?: any;
    parent?: View;
    box?: Box;
  };
};

/** Only "tag" may be seen from outside: the second runtime copies what it is given. */
export const makeView = (data: View['data']): View =>
  Object.defineProperty({ tag: data.tag }, 'data', { value: data }) as View;

let shown = new Map<number, View>();
/** All views on the screen, by their tags. */
export const listViews = () => [...shown.values()];
export const findView = (tag: number) => shown.get(tag);
/** A view is replaced whenever it changes. */
export const latest = (view?: View) => view && shown.get(view.tag);
export const boxOf = (view?: View): Box => latest(view)?.data.box ?? [0, 0, 0, 0];

export const show = (views: View[]) => {
  shown = new Map();
  const add = (view: View, parent?: View) => {
    view.data.parent = parent;
    shown.set(view.tag, view);
    view.data.children.forEach((child) => add(child, view));
  };
  views.forEach((view) => add(view));
};

export const isText = ({ data }: View) => data.name === 'RCTText' || /Paragraph/.test(data.name);
export const readText = ({ data }: View): string =>
  data.name === 'RCTRawText' ? String(data.props.text ?? '') : data.children.map(readText).join('');

type SendEvent = (handle: unknown, type: string, event: object) => void;
let sendEvent: SendEvent = () => {};
export const registerEventHandler = (handler: SendEvent) => {
  sendEvent = handler;
};
export const fire = (view: View, type: string, event: object = {}) => {
  try {
    sendEvent(view.data.handle, type, { target: view.tag, ...event });
  } catch (error) {
    report('ERROR', error);
  }
};
