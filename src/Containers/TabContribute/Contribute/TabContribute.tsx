/*
 * Lays out the contribution tab as a scrolling page: shortcuts first, then the user, then the
 * counts. The logic hook owns the loading, and only the part with the counts changes with its
 * state. The counts themselves are not passed down, since ContributeStatistic reads them from the
 * store.
 */
import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivRefreshControl } from '@/Components/KivRefreshControl';
import { RecordPlace } from '@/Components/RecordPlace';
import { ContributeStatisticSkeleton } from '@/Components/Skeletons';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { ContributeStatistic, CreationAction, UserInformation } from './components';
import { useTabContributeLogic } from './TabContribute.logic';
import { useStyles } from './TabContribute.styles';

/** What the user has added to the app, and the ways to add more. */
export const TabContribute = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { load, isKnown, handlers } = useTabContributeLogic(props);
  // Loading wins over the other states. After a failure the error place appears only if no count
  // is known; otherwise the former counts stay on screen.
  const drawStatistic = () => {
    if (load.isLoading) return <ContributeStatisticSkeleton />;
    return load.hasFailed && !isKnown ? <RecordPlace load={load} /> : <ContributeStatistic />;
  };
  // The refresh control is fixed at refreshing={false}: a pull only starts the reload, and the
  // skeleton is what shows the loading.
  return (
    <View style={styles.screen}>
      <Header showGoBack={false} title={t('tab.bar.bottom.contribute')} />
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        refreshControl={<KivRefreshControl refreshing={false} onRefresh={handlers.ON_REFRESH} />}
      >
        <CreationAction />
        <UserInformation />
        {drawStatistic()}
      </ScrollView>
    </View>
  );
});
