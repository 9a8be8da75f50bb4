import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { listLayers, listenToLayers } from './layers';

const hiddenIf = (isCovered: boolean) => (isCovered ? 'no-hide-descendants' : 'auto');

/** Draws the open layers over its children, the newest on top. Stands once, around the navigation. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(listenToLayers, listLayers, listLayers);
  return (
    <>
      <View style={styles.content} importantForAccessibility={hiddenIf(layers.length > 0)}>
        {children}
      </View>
      {layers.map(({ id, node }, index) => (
        <View
          key={id}
          style={styles.layer}
          importantForAccessibility={hiddenIf(index < layers.length - 1)}
          accessibilityViewIsModal
        >
          {node}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  // What slides in from below must not make a browser's page longer.
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
});
