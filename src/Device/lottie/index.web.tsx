/*
 * Plays a Lottie document as SVG inside a View. The player is loaded on demand, and a new source
 * object or loop value destroys the running animation and starts another.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottieProps } from './types';

export function Lottie({ source, loop = true, style }: LottieProps) {
  const box = useRef<View>(null);
  useEffect(() => {
    let isGone = false;
    let animation: AnimationItem | undefined;
    void import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      // The cleanup may have run while the player was loading; an animation started now would
      // never be destroyed.
      if (isGone || !box.current) return;
      animation = player.loadAnimation({
        container: box.current as unknown as HTMLElement,
        renderer: 'svg',
        loop,
        // The player writes into the document it is given.
        animationData: structuredClone(source),
      });
    });
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source, loop]);
  return <View ref={box} testID="lottie" style={style} />;
}
