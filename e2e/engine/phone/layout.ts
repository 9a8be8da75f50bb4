// A rough layout: enough for lists to fill and for fingers to find their aim.
import { isText, readText, type View } from './tree.ts';

const LETTERS = 45;
const LINE = 20;
const FIELD = 40;
const SCROLLED = 700;

const measure = (value: unknown, room?: number) => {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && value.endsWith('%') && room !== undefined
    ? (room * parseFloat(value)) / 100
    : undefined;
};

/** Gives a view and all within it their boxes, and returns its height. Lists have room without end: none is given. */
export const place = (view: View, x: number, y: number, roomX: number, roomY?: number): number => {
  const { props, children, name } = view.data;
  if (props.display === 'none') {
    view.data.box = [x, y, 0, 0];
    return 0;
  }
  const isStretched = props.position === 'absolute' && props.top !== undefined && props.bottom !== undefined;
  const isFilling = props.flex > 0 || props.flexGrow > 0 || isStretched;
  const isScroll = /ScrollView$/.test(name);
  const isRow = /^row/.test(props.flexDirection ?? '');
  const width = Math.min(measure(props.width, roomX) ?? roomX, measure(props.maxWidth, roomX) ?? Infinity);
  const height = measure(props.height, roomY) ?? (isFilling ? roomY : undefined);
  const inner = isScroll ? undefined : height;
  const share = width / Math.max(1, children.length);

  let across = 0;
  let down = isText(view) ? Math.ceil(readText(view).length / LETTERS) * LINE : 0;
  for (const child of isText(view) ? [] : children) {
    const own = child.data.props;
    if (own.position === 'absolute') {
      place(child, x + (measure(own.left, width) ?? 0), y + (measure(own.top, height) ?? 0), width, height);
    } else if (isRow) {
      down = Math.max(down, place(child, x + across, y, measure(own.width, width) ?? share, inner));
      across += child.data.box![2];
    } else down += place(child, x, y + down, width, inner);
  }
  const least = Math.max(measure(props.minHeight, roomY) ?? 0, /TextInput/.test(name) ? FIELD : 0);
  const full = height ?? Math.max(down, least);
  const seen = isScroll && height === undefined ? Math.min(full, roomY ?? SCROLLED) : full;
  view.data.box = [x, y, width, seen];
  return seen;
};
