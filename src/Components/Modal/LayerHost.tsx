import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CoverableView } from '@/Device/coverable';

import { listLayers, listenToLayers } from './layers';

/** Draws the open layers over its children, the newest on top. Stands once, around the navigation. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(listenToLayers, listLayers, listLayers);
  const top = layers.findLastIndex(({ isOpen }) => isOpen);
  return (
    <>
      <CoverableView style={styles.content} isCovered={top >= 0}>
        {children}
      </CoverableView>
      {layers.map(({ id, node, isOpen }, index) => (
        <CoverableView key={id} style={styles.layer} isCovered={index !== top} isModal={isOpen}>
          {node}
        </CoverableView>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  // What slides in from below must not make a browser's page longer.
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
});
