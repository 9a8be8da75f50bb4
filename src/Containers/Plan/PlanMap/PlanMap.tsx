import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { Map } from '@/Components/lazyOnes';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { Colors } from '@/Themes';

import { usePlanMapTabs } from '../components/usePlanMapTabs';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

type Props = ScreenOf<'PLAN_MAP'>;

/** Where the places of a plan are, also of one that is still being written. */
export const PlanMap = withMemo(({ route: { params } }: Props) => {
  const { styles } = useStyles();
  const { mapProps, renderTabs } = usePlanMapTabs(params?.tasks);
  return (
    <View style={styles.screen}>
      <Header title={t('common.plan.detail')} />
      <Map {...mapProps}>{renderTabs()}</Map>
    </View>
  );
});
