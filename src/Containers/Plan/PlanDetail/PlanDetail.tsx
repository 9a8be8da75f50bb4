import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivRefreshControl } from '@/Components/KivRefreshControl';
import { KivText } from '@/Components/KivText';
import { ListTask } from '@/Components/ListTask';
import { MenuButton } from '@/Components/MenuButton';
import { RecordPlace } from '@/Components/RecordPlace';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';

import type { Props } from '.';
import { usePlanMenus } from '../components/usePlanMenus';
import { PlanHead } from './PlanHead';
import { useStyles } from './PlanDetail.styles';

/** A plan, day by day. */
export const PlanDetail = withMemo((props: Props) => {
  const { planId, dataPlan, isOwner, getPlanDetail } = props;
  const { styles } = useStyles();
  const load = useRecord(planId, (callback) => getPlanDetail({ planId, callback }));
  const { planMenuHandlers, renderPlanMenus } = usePlanMenus({ onDeleted: goBack });
  // Deleted from another screen, it is gone without an answer that says so.
  const isGone = load.isGone || (!dataPlan.id && !load.isLoading && !load.hasFailed);
  const isKnown = !!dataPlan.id && !isGone;
  const tasks = dataPlan.tasks ?? [];

  const draw = () => {
    if (!isKnown || (tasks.length === 0 && (load.isLoading || load.hasFailed)))
      return <RecordPlace load={{ ...load, isGone }} />;
    if (tasks.length > 0) return <ListTask tasks={tasks} />;
    return <KivText style={styles.empty}>{t('common.no.data')}</KivText>;
  };
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.plan.detail')}
        RightComponent={
          isOwner &&
          isKnown && <MenuButton onPress={() => planMenuHandlers.ON_TOGGLE_MODAL_SHARE_PLAN(dataPlan)} />
        }
      />
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={
          <KivRefreshControl refreshing={isKnown && load.isLoading} onRefresh={load.ON_RETRY} />
        }
      >
        {isKnown && (
          <PlanHead
            plan={dataPlan}
            isOwner={isOwner}
            onAudience={() => planMenuHandlers.ON_TOGGLE_MODAL_PUBLIC_PLAN(dataPlan)}
          />
        )}
        {draw()}
      </ScrollView>
      {isOwner && renderPlanMenus()}
    </View>
  );
});
