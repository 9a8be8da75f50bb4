import { Dimensions, type View } from 'react-native';

import { getFrame } from '@/Themes/frame';

type Measurement = [x: number, y: number, width: number, height: number, pageX: number, pageY: number];

/**
 * Measures a view as `measure` does, but from the corner of the app's own screen: a wide browser window
 * shows the app in a frame in its middle.
 */
export const measureInFrame = (view: Pick<View, 'measure'>, measured: (place: Measurement) => void) =>
  view.measure((x, y, width, height, pageX, pageY) => {
    const window = Dimensions.get('window');
    const frame = getFrame(window);
    const left = (window.width - frame.width) / 2;
    const top = (window.height - frame.height) / 2;
    measured([x, y, width, height, pageX - left, pageY - top]);
  });
