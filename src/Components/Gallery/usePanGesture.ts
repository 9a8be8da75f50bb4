import { useMemo } from 'react';
import { Gesture, type PanGestureHandlerEventPayload } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { clamp } from '@/Utils/clamp';

import { getEdges, pickPage, rubberBand } from './motion';
import { glide, isZoomed, SPRING, stopPage, zoomTo } from './page';
import type { Hands } from './types';

/** A finger that has moved less may still tap. */
const SLOP = 8;
/** A medium let go closes the gallery if it would be this far from its place a fifth of a second later. */
const CLOSING_DISTANCE = 220;
/** The part of a page that a turn may lack when the next finger already pulls the new medium. */
const ALMOST = 0.1;

type Event = PanGestureHandlerEventPayload;

/**
 * One finger turns the pages, moves a zoomed medium, which at its edge takes the pages along, and pulls one that
 * is not zoomed up or down out of the gallery.
 */
export const usePanGesture = (hands: Hands) => {
  /** How everything stood when the drag began; `moved` is how far the finger had come by then. */
  const start = useSharedValue({
    x: 0,
    y: 0,
    strip: 0,
    movedX: 0,
    movedY: 0,
    fingerX: 0,
    fingerY: 0,
    atEdge: true,
  });
  /** Where the finger came down: a slow one has no speed yet when the drag begins, only a direction. */
  const touched = useSharedValue({ x: 0, y: 0 });

  return useMemo(() => {
    const { getPage, getMaxScale, rules, tell, room, pitch, flight, deed, endPinch } = hands;
    const { currentIndex, translateX, ends } = hands;
    const { disableVerticalSwipe, disableSwipeUp } = rules;
    const { disableTransitionOnScaledImage: isKeptIn, hideAdjacentImagesOnScaledImage } = rules;

    const begin = (event: Event) => {
      'worklet';
      const page = getPage();
      const edge = getEdges(page.size.get(), page.scale.get(), room).x;
      const [x, y, strip] = [page.x.get(), page.y.get(), translateX.get()];
      start.set({
        x,
        y,
        strip,
        movedX: event.translationX,
        movedY: event.translationY,
        fingerX: event.x - room.width / 2,
        fingerY: event.y - room.height / 2,
        atEdge: Math.abs(x) >= edge - 1,
      });
      scheduleOnRN(tell.panStart);
      if (isZoomed(page)) {
        cancelAnimation(translateX);
        stopPage(page);
        deed.set('move');
        return;
      }
      const { x: touchedX, y: touchedY } = touched.get();
      const isUpright = Math.abs(event.y - touchedY) > Math.abs(event.x - touchedX);
      // It then comes to rest by itself.
      const isAlmostThere = Math.abs(strip + currentIndex.get() * pitch) < pitch * ALMOST;
      const isPull = isUpright && isAlmostThere;
      if (isPull && disableVerticalSwipe) return;
      deed.set(isPull ? 'pull' : 'page');
      if (isPull) return stopPage(page);
      cancelAnimation(translateX);
      zoomTo(page, 1, room);
    };

    const dragStrip = (to: number, limits?: typeof ends) => {
      'worklet';
      const { first, last } = limits ?? ends;
      translateX.set(rubberBand(to, -last * pitch, -first * pitch, room.width));
    };
    const move = (movedX: number, movedY: number) => {
      'worklet';
      const page = getPage();
      const { x, y, strip } = start.get();
      const edges = getEdges(page.size.get(), page.scale.get(), room);
      const shownX = clamp(x + movedX, -edges.x, edges.x);
      page.y.set(rubberBand(y + movedY, -edges.y, edges.y, room.height));
      if (isKeptIn && hideAdjacentImagesOnScaledImage) {
        page.x.set(rubberBand(x + movedX, -edges.x, edges.x, room.width));
        return;
      }
      page.x.set(shownX);
      const own = { first: currentIndex.get(), last: currentIndex.get() };
      dragStrip(strip + x + movedX - shownX, isKeptIn ? own : ends);
    };
    const pull = (fingerMovedX: number, fingerMovedY: number) => {
      'worklet';
      const isIgnored = disableSwipeUp && fingerMovedY < 0;
      const [movedX, movedY] = isIgnored ? [0, 0] : [fingerMovedX, fingerMovedY];
      const page = getPage();
      const { x, y, fingerX, fingerY } = start.get();
      const away = Math.min(1, Math.abs(movedY) / (room.height / 2));
      const shrunk = away * 0.3;
      flight.triggerAnimation.set(1 - away * 0.8);
      page.scale.set(1 - shrunk);
      // The point that was touched stays under the finger.
      page.x.set(x + movedX + (fingerX - x) * shrunk);
      page.y.set(y + movedY + (fingerY - y) * shrunk);
    };

    const releaseStrip = (moved: number, velocity: number) => {
      'worklet';
      const place = -translateX.get() / pitch;
      currentIndex.set(pickPage({ place, current: currentIndex.get(), ...ends, moved, velocity }));
      translateX.set(withSpring(-currentIndex.get() * pitch, { ...SPRING, velocity }));
    };
    const release = (moved: number, velocityX: number, velocityY: number) => {
      'worklet';
      const page = getPage();
      const edges = getEdges(page.size.get(), page.scale.get(), room);
      const isStripMoved = Math.abs(translateX.get() + currentIndex.get() * pitch) > 1;
      // A fast look around a medium must not end on the next one.
      if (isStripMoved && isKeptIn) translateX.set(withSpring(-currentIndex.get() * pitch, SPRING));
      else if (isStripMoved) releaseStrip(moved, start.get().atEdge ? velocityX : 0);
      else glide(page.x, velocityX, edges.x);
      glide(page.y, velocityY, edges.y);
      deed.set('glide');
    };

    return Gesture.Pan()
      .minDistance(SLOP)
      .averageTouches(true)
      .onBegin((event) => {
        touched.set({ x: event.x, y: event.y });
        if (deed.get() !== 'glide') return;
        const page = getPage();
        const edges = getEdges(page.size.get(), page.scale.get(), room);
        if (Math.abs(page.x.get()) <= edges.x) cancelAnimation(page.x);
        if (Math.abs(page.y.get()) <= edges.y) cancelAnimation(page.y);
      })
      .onStart((event) => {
        if (deed.get() !== 'pinch' && flight.isOpen()) begin(event);
      })
      .onUpdate((event) => {
        const { movedX, movedY } = start.get();
        const [x, y] = [event.translationX - movedX, event.translationY - movedY];
        if (deed.get() === 'page') dragStrip(start.get().strip + x);
        else if (deed.get() === 'move') move(x, y);
        else if (deed.get() === 'pull') pull(x, y);
        else if (deed.get() === 'pinch') {
          start.set({ ...start.get(), movedX: event.translationX, movedY: event.translationY });
          if (event.numberOfPointers === 1) endPinch();
        } else if (Math.hypot(x, y) > SLOP) {
          // One finger of a pinch is still there, and goes on.
          const page = getPage();
          if (isZoomed(page) && page.scale.get() <= getMaxScale()) begin(event);
        }
      })
      .onFinalize((event, isWhole) => {
        const [velocityX, velocityY] = isWhole ? [event.velocityX, event.velocityY] : [0, 0];
        const { movedX, movedY } = start.get();
        const moved = event.translationX - movedX;
        if (deed.get() === 'move') return release(moved, velocityX, velocityY);
        if (deed.get() === 'page') releaseStrip(moved, velocityX);
        else if (deed.get() === 'pull') {
          const goal = event.translationY - movedY + velocityY * 0.2;
          if (isWhole && (disableSwipeUp ? goal : Math.abs(goal)) > CLOSING_DISTANCE) flight.close();
          else {
            flight.open();
            zoomTo(getPage(), 1, room);
          }
        } else return;
        deed.set('none');
      });
  }, [hands, start, touched]);
};
