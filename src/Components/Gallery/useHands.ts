import { useMemo } from 'react';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

import { clamp } from '@/Utils/clamp';

import { getFillingScale, getIndexAt, getLargestScale, type Size } from './motion';
import { zoomTo, type Page } from './page';
import type { Deed, GalleryRules, Hands, Tell } from './types';
import type { Flight } from './useFlight';

type Options = {
  pages: Page[];
  room: Size;
  pitch: number;
  currentIndex: SharedValue<number>;
  translateX: SharedValue<number>;
  flight: Flight;
  rules: GalleryRules;
  tell: Tell;
};

/** What the gestures of a gallery share. */
export const useHands = ({ pages, room, pitch, currentIndex, translateX, flight, rules, tell }: Options) => {
  const deed = useSharedValue<Deed>('none');
  const pinched = useSharedValue({ x: 0, y: 0 });

  return useMemo<Hands>(() => {
    const { doubleTapScale, maxScale, loop } = rules;
    const ends = loop ? { first: -Infinity, last: Infinity } : { first: 0, last: pages.length - 1 };
    const getPage = () => {
      'worklet';
      return pages[getIndexAt(currentIndex.get(), pages.length)];
    };
    const getTapScale = () => {
      'worklet';
      return doubleTapScale ?? getFillingScale(getPage().size.get(), room);
    };
    const getMaxScale = () => {
      'worklet';
      return maxScale ?? getLargestScale(getPage().size.get(), room);
    };
    const endPinch = () => {
      'worklet';
      const page = getPage();
      zoomTo(page, clamp(page.scale.get(), 1, getMaxScale()), room, pinched.get());
      deed.set('none');
    };
    const shared = { rules, tell, room, pitch, currentIndex, translateX, flight, deed, pinched };
    return { ...shared, ends, getPage, getTapScale, getMaxScale, endPinch };
  }, [pages, room, pitch, currentIndex, translateX, flight, rules, tell, deed, pinched]);
};
