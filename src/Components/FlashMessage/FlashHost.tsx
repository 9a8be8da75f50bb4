import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { showMessageInModal, type BannerOptions, type ShowBanner } from '@/Utils/flashMessage';

import { FlashMessage } from '.';
import { useStyles } from './styles';

type Shown = { id: number; options: BannerOptions };

/** Draws the banners of the app or of one modal; `register` makes it known and gives the way to end that. */
export function FlashHost({ register }: { register: (show: ShowBanner) => () => void }) {
  const { styles } = useStyles();
  const [banners, setBanners] = useState<Shown[]>([]);
  const latestBanners = useDataToRef(banners);
  const { PASS_ON } = useHandlers({
    // A message raised together with the closing of its dialog would vanish unread.
    PASS_ON() {
      for (const { options } of latestBanners.current) showMessageInModal(options);
    },
  });
  const lastId = useRef(0);

  const hide = (id: number) => setBanners((shown) => shown.filter((banner) => banner.id !== id));

  useEffect(() => {
    const unregister = register((options) => {
      const id = ++lastId.current;
      // The newest message counts. Only one that offers a retry comes back once that is gone.
      setBanners((shown) => [...shown.filter((banner) => banner.options.onRetry), { id, options }]);
      if (options.autoHide) setTimeout(hide, options.duration, id);
    });
    return () => {
      unregister();
      PASS_ON();
    };
  }, [register, PASS_ON]);

  const newest = banners.at(-1);
  return (
    <View style={styles.host}>
      {newest && (
        <Animated.View
          key={newest.id}
          entering={FadeInDown.duration(200)}
          exiting={FadeOutDown.duration(150)}
        >
          <FlashMessage message={newest.options} onClick={() => hide(newest.id)} />
        </Animated.View>
      )}
    </View>
  );
}
