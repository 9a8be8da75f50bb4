import type { ReactNode } from 'react';

type Layer = {
  id: string;
  node: ReactNode;
  /** One on its way out lies over the app no more: what is beneath can be used at once. */
  isOpen: boolean;
};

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
export const putLayer = (put: Layer) => {
  const isThere = layers.some(({ id }) => id === put.id);
  setLayers(isThere ? layers.map((layer) => (layer.id === put.id ? put : layer)) : [...layers, put]);
};

export const removeLayer = (id: string) => setLayers(layers.filter((layer) => layer.id !== id));
