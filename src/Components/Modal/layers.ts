import type { ReactNode } from 'react';

type Layer = { id: string; node: ReactNode };

let layers: Layer[] = [];
const listeners = new Set<() => void>();

const setLayers = (next: Layer[]) => {
  layers = next;
  for (const tell of listeners) tell();
};

export const listLayers = () => layers;

export const listenToLayers = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** A layer that is there already keeps its place. */
export const putLayer = (id: string, node: ReactNode) => {
  const isThere = layers.some((layer) => layer.id === id);
  setLayers(
    isThere ? layers.map((layer) => (layer.id === id ? { id, node } : layer)) : [...layers, { id, node }],
  );
};

export const removeLayer = (id: string) => setLayers(layers.filter((layer) => layer.id !== id));
