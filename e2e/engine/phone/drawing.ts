// What the native views tell the scripts once they are on the screen.
import { later } from './clock.ts';
import { place } from './layout.ts';
import { SAFE_AREA, WINDOW } from './screen.ts';
import { fire, listViews, show, type View } from './tree.ts';

const moveMap = (view: View) => {
  const { region, initialRegion } = view.data.props;
  const { latitude = 16, longitude = 108 } = region ?? initialRegion ?? {};
  const seen = { latitude, longitude, latitudeDelta: 0.5, longitudeDelta: 0.5 };
  later(() => fire(view, 'topMapReady'));
  later(() => fire(view, 'topMapLoaded'), 100);
  ['topRegionChangeStart', 'topRegionChange', 'topRegionChangeComplete'].forEach((type, index) =>
    later(() => fire(view, type, { region: seen, isGesture: true, continuous: index < 2 }), 500 + 50 * index),
  );
};

const greet = (view: View) => {
  const { name } = view.data;
  if (name === 'RNCSafeAreaProvider') fire(view, 'topInsetsChange', SAFE_AREA);
  if (/ExpoImage|RCTImage/.test(name))
    fire(view, 'topLoad', { source: { url: '', width: 300, height: 200 }, cacheType: 'none' });
  if (/MapView$/.test(name)) moveMap(view);
  if (/LottieAnimationView/.test(name))
    later(() => fire(view, 'topAnimationFinish', { isCancelled: false }), 1000);
};

const tellBox = (view: View) => {
  const [x, y, width, height] = view.data.box!;
  const [left, top] = view.data.parent?.data.box ?? [0, 0];
  fire(view, 'topLayout', { layout: { x: x - left, y: y - top, width, height } });
};

/** The last box of each view that has been drawn, by its tag. */
const boxes = new Map<number, string>();
const settle = (views: View[]) => {
  views.forEach((view) => place(view, 0, 0, WINDOW.width, WINDOW.height));
  show(views);
  for (const view of listViews()) {
    const box = String(view.data.box);
    const known = boxes.get(view.tag);
    if (!known) greet(view);
    boxes.set(view.tag, box);
    if (known !== box && view.data.props.onLayout) tellBox(view);
  }
};

let lastDrawing = 0;
/** The screen shows these from the next moment on, unless others follow at once. */
export const draw = (views: View[]) => {
  lastDrawing += 1;
  const drawing = lastDrawing;
  later(() => drawing === lastDrawing && settle(views), 1);
};
