import { useRef } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { POLICY_URL } from '@/Config/endpoints';
import { WebPage } from '@/Device/webPage';
import type { WebPageHandle } from '@/Device/webPage/types';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePagesLine } from '@/HOOK/usePagesLine';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getLocale, t } from '@/Locales';
import { Colors, Device, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  // The page keeps loading while it cannot be seen.
  hidden: { width: 0, height: 0, overflow: 'hidden' },
  page: { flex: 1 },
  loading: { flex: 1 },
  makers: {
    textAlign: 'center',
    paddingHorizontal: 12,
    paddingTop: 6,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT + 6,
  },
}));

const ICON_MAKERS = 'Icons: Solar Icons by 480 Design (CC BY 4.0, changed), Phosphor Icons (MIT)';

/** The terms of use, a page of the web site. */
export const Policy = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  const page = useRef<WebPageHandle>(null);
  const [{ isLoading, hasFailed }, setState] = useMergingState({ isLoading: true, hasFailed: false });
  const reload = () => page.current?.reload();
  const isOffline = usePagesLine(hasFailed, reload);
  return (
    <View style={styles.screen}>
      <Header title={t('auth.policy')} />
      {isLoading && <Loading isLoading style={styles.loading} />}
      {hasFailed && <PagesFailure isOffline={isOffline} onRetry={reload} />}
      <View style={isLoading || hasFailed ? styles.hidden : styles.page}>
        <WebPage
          ref={page}
          url={`${POLICY_URL}${getLocale()}`}
          onLoadStart={() => setState({ isLoading: true, hasFailed: false })}
          onLoadEnd={() => setState({ isLoading: false })}
          onError={() => setState({ isLoading: false, hasFailed: true })}
        />
      </View>
      {!isLoading && (
        <KivText type={TEXT_TYPE.TIPS_3} color={dynamicColors.gray} style={styles.makers}>
          {ICON_MAKERS}
        </KivText>
      )}
    </View>
  );
});
