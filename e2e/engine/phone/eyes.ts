// What a person sees of the app. Each function takes a tag: it looks only at views that are newer than that one.
import * as gestures from './gestures.ts';
import { findView, isText, listViews, readText, type View } from './tree.ts';

export type Control = { tag: number; name: string; role: string; isField: boolean; isDisabled: boolean };

const isShown = (view: View) => {
  for (let up: View | undefined = view; up; up = up.data.parent)
    if (up.data.props.display === 'none' || up.data.props.pointerEvents === 'none') return false;
  return true;
};
const listShown = (from: number) => listViews().filter((view) => view.tag > from && isShown(view));
export const newestTag = () => Math.max(0, ...listViews().map(({ tag }) => tag));

export const readTexts = (from: number) =>
  listShown(from)
    .filter((view) => isText(view) && !(view.data.parent && isText(view.data.parent)))
    .map(readText)
    .filter(Boolean);

const listTextsIn = (view: View): string[] =>
  isText(view) ? [readText(view)] : view.data.children.flatMap(listTextsIn);
const nameOf = (view: View) => {
  const { accessibilityLabel, placeholder } = view.data.props;
  return accessibilityLabel || placeholder || [...new Set(listTextsIn(view))].join(' ').slice(0, 60);
};

export const isMarker = ({ data }: View) => /MapsMarker$/.test(data.name);
/** All that takes a press or a text. */
export const listControls = (from: number): Control[] =>
  listShown(from).flatMap((view) => {
    const { name, props, handle } = view.data;
    const { onResponderGrant, disabled, accessibilityState } = handle?.memoizedProps ?? {};
    const isField = /TextInput/.test(name);
    if (!isField && !onResponderGrant && !isMarker(view)) return [];
    const isDisabled = [disabled, accessibilityState?.disabled, props.accessibilityState?.disabled].some(
      Boolean,
    );
    const role = isMarker(view) ? 'marker' : (props.accessibilityRole ?? props.role ?? '');
    return [{ tag: view.tag, name: nameOf(view), role, isField, isDisabled }];
  });
export const listScrolls = (from: number) =>
  listShown(from)
    .filter(({ data }) => /ScrollView$/.test(data.name))
    .map(({ tag }) => tag);
export const listGestures = (from: number) =>
  gestures.listGestures(from).filter(({ view }) => !!findView(view));
