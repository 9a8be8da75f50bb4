import L from 'leaflet';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { MarkerProps } from '../types';
import { notePin } from './pins';

export const MapContext = createContext<L.Map | null>(null);

const MIDDLE_BELOW = { x: 0.5, y: 1 };

const place = ({ style }: HTMLElement, x: number, y: number) => {
  style.cssText = `position:absolute;transform:translate(${-x * 100}%,${-y * 100}%)`;
};

export function Marker({
  id,
  coordinate,
  anchor = MIDDLE_BELOW,
  zIndex = 0,
  onPress,
  children,
}: MarkerProps) {
  const map = useContext(MapContext);
  const press = useRef(onPress);
  const { latitude, longitude } = coordinate;
  const [element] = useState(() => document.createElement('div'));
  const [marker] = useState(() =>
    L.marker([latitude, longitude], {
      interactive: !!onPress,
      keyboard: !!onPress,
      icon: L.divIcon({ html: element, className: '', iconSize: [0, 0] }),
    }),
  );
  useEffect(() => {
    press.current = onPress;
  });
  useEffect(() => {
    if (!map) return undefined;
    marker.addTo(map).on('click', () => press.current?.());
    marker.on('keypress', ({ originalEvent }) => originalEvent.key === 'Enter' && press.current?.());
    // The box that gets the focus is a mere point.
    const point = marker.getElement();
    const mark = () => (element.style.outline = point?.matches(':focus-visible') ? '2px solid' : '');
    point?.addEventListener('focus', mark);
    point?.addEventListener('blur', mark);
    return () => void marker.off().remove();
  }, [map, marker, element]);
  useEffect(() => {
    marker.setLatLng([latitude, longitude]);
    return notePin({ id, latitude, longitude, press: () => press.current?.() });
  }, [marker, id, latitude, longitude]);
  useEffect(() => {
    marker.setZIndexOffset(zIndex);
  }, [marker, zIndex]);
  useEffect(() => {
    place(element, anchor.x, anchor.y);
    element.setAttribute('data-testid', `pin-${id}`);
  }, [element, id, anchor.x, anchor.y]);
  return createPortal(children, element);
}
