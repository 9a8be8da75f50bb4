import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';

type Props = { gesture: PanGesture; style?: StyleProp<ViewStyle>; children: ReactNode };

const Area = createContext<ReactNode>(null);
const ShownArea = () => useContext(Area);

/**
 * Around a like button: from there a held finger may slide over the faces. A detector that is drawn again sends
 * its gesture to the system anew, which a list would do for each row, so it never gets to see what is in it.
 */
export function SlideArea({ gesture, style, children }: Props) {
  const detector = useMemo(
    () => (
      <GestureDetector gesture={gesture}>
        <ShownArea />
      </GestureDetector>
    ),
    [gesture],
  );
  return (
    <Area
      value={
        <View collapsable={false} style={style}>
          {children}
        </View>
      }
    >
      {detector}
    </Area>
  );
}
