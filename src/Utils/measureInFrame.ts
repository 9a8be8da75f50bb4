import { Dimensions, type View } from 'react-native';

import { platform } from '@/Device/platform';
import { getFrame } from '@/Themes/frame';

type Measurement = [x: number, y: number, width: number, height: number, pageX: number, pageY: number];

/** In a browser `measure` knows nothing of transforms, and an upside-down list is one. The middle is where it is. */
const toMiddle = (view: View, [x, y, width, height]: Measurement, measured: (place: Measurement) => void) =>
  view.measureInWindow((left, top, shownWidth, shownHeight) => {
    const pageX = left + (shownWidth - width) / 2;
    const pageY = top + (shownHeight - height) / 2;
    measured([x, y, width, height, pageX, pageY]);
  });

/**
 * Measures a view as `measure` does, but from the corner of the app's own screen: a wide browser window
 * shows the app in a frame in its middle.
 */
export const measureInFrame = (view: View, measured: (place: Measurement) => void) => {
  const tell = ([x, y, width, height, pageX, pageY]: Measurement) => {
    const window = Dimensions.get('window');
    const frame = getFrame(window);
    const left = (window.width - frame.width) / 2;
    const top = (window.height - frame.height) / 2;
    measured([x, y, width, height, pageX - left, pageY - top]);
  };
  view.measure((...place) => (platform.os === 'web' ? toMiddle(view, place, tell) : tell(place)));
};
