import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Marker } from './Marker';
import { Track, type TrackPart } from './Track';

export type SliderRef = {
  /** Moves the markers without telling anybody. */
  setValues: (values: number[]) => void;
};

type SliderProps = {
  ref?: Ref<SliderRef>;
  /** One number for each marker, the lower ones first. A change of them moves the markers. */
  values: number[];
  min?: number;
  max?: number;
  step?: number;
  /** Distance between the places of the lowest and the highest value, in points. */
  length: number;
  markerSize: number;
  renderMarker: (value: number) => ReactNode;
  /** Draws a plain line and colours this part of it. */
  track?: TrackPart;
  /** What the markers slide over instead of the line. */
  children?: ReactNode;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  onValuesChange?: (values: number[]) => void;
  /** Called when a marker that was moved is let go. */
  onValuesChangeFinish?: (values: number[]) => void;
};

export function Slider(props: SliderProps) {
  const { values, min = 0, max = 100, step = 1, length, onValuesChange, onValuesChangeFinish } = props;
  const [shown, setShown] = useState(values);
  const positions = useSharedValue(values);

  const setValues = (moved: number[]) => {
    positions.set(moved);
    setShown(moved);
  };
  const given = values.join();
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    setShown(values);
  }
  useEffect(() => {
    positions.set(values);
    // oxlint-disable-next-line react/exhaustive-deps -- another list with the same numbers changes nothing
  }, [given]);
  useImperativeHandle(props.ref, () => ({ setValues }));

  const move = (moved: number[]) => {
    setShown(moved);
    onValuesChange?.(moved);
  };

  return (
    <View style={[{ width: length, justifyContent: 'center' }, props.style]}>
      {props.track && (
        <Track part={props.track} positions={positions} range={{ min, max, step }} length={length} />
      )}
      {props.children}
      {shown.map((value, index) => (
        <Marker
          // oxlint-disable-next-line react/no-array-index-key -- a marker is known by its place alone
          key={index}
          index={index}
          positions={positions}
          range={{ min, max, step }}
          length={length}
          size={props.markerSize}
          value={value}
          label={props.accessibilityLabel}
          onMove={move}
          onRelease={(released) => onValuesChangeFinish?.(released)}
        >
          {props.renderMarker(value)}
        </Marker>
      ))}
    </View>
  );
}
