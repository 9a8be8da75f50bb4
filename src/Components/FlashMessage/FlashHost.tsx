import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';

import { hideBanner, listBanners, listenToBanners, passBannersOn, raiseBanner } from '@/Utils/banners';
import type { ShowBanner } from '@/Utils/flashMessage';

import { FlashMessage } from '.';
import { useStyles } from './styles';
import { useClearPlace } from './useClearPlace';

const MOVE = { transitionProperty: 'transform', transitionDuration: 150 } as const;

/** Draws the banners of the app or of one modal; `register` makes it known and gives the way to end that. */
export function FlashHost({ register }: { register: (show: ShowBanner) => () => void }) {
  const { styles } = useStyles();
  const [host] = useState({});
  const [height, setHeight] = useState(0);
  const newest = useSyncExternalStore(listenToBanners, listBanners, listBanners).at(-1);
  const { rise, isAtRest, onLayout } = useClearPlace(height);

  useEffect(() => {
    const unregister = register((options) => raiseBanner(host, options));
    return () => {
      unregister();
      passBannersOn(host);
    };
  }, [register, host]);

  return (
    <View
      style={[styles.host, !isAtRest && { pointerEvents: 'none' }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Animated.View style={[styles.place, MOVE, { transform: [{ translateY: -rise }] }]} onLayout={onLayout}>
        {newest?.host === host && (
          <Animated.View
            key={newest.id}
            entering={FadeInDown.duration(200)}
            exiting={FadeOutDown.duration(150)}
          >
            <FlashMessage message={newest.options} onClick={() => hideBanner(newest.id)} />
          </Animated.View>
        )}
      </Animated.View>
    </View>
  );
}
