import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { listenForPulls } from './pull';
import type { RefreshControlProps } from './types';

const SPINNER_HEIGHT = 40;
const RESTING = 50;

/** A list that begins at the bottom is turned over by its style. */
const isFlipped = (style: RefreshControlProps['style']) =>
  JSON.stringify(StyleSheet.flatten(style)?.transform ?? '').includes('-1');

/** The browser's scroll view has no pull to refresh. */
export function RefreshControl(props: RefreshControlProps) {
  const {
    refreshing,
    children,
    style,
    progressViewOffset = 0,
    tintColor,
    progressBackgroundColor: backgroundColor,
  } = props;
  const box = useRef<View>(null);
  const latest = useRef(props);
  const [pulled, setPulled] = useState(0);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const isFree = () => !latest.current.refreshing && latest.current.enabled !== false;
    return listenForPulls(element, {
      isAtTop: () => isFree() && (element.firstElementChild?.scrollTop ?? 0) <= 0,
      isUpsideDown: () => isFlipped(latest.current.style),
      onPull: setPulled,
      onRefresh: () => isFree() && latest.current.onRefresh?.(),
    });
  }, []);
  const height = refreshing ? RESTING : pulled;
  const place = progressViewOffset + height - SPINNER_HEIGHT;
  return (
    <View ref={box} style={[style, styles.box]}>
      {children}
      {height > 0 && (
        <View style={[styles.spinner, isFlipped(style) ? { bottom: place } : { top: place }]}>
          <View style={[styles.disc, { backgroundColor }]}>
            <ActivityIndicator testID="refresh-spinner" color={tintColor} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The scroll view keeps its style too: turned over with its box, an upside-down list would stand upright again.
  box: { overflow: 'hidden', transform: 'none' },
  disc: { padding: 8, borderRadius: 20 },
  spinner: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
