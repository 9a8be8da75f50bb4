import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { Map } from '@/Components/lazyOnes';
import { RecordPlace } from '@/Components/RecordPlace';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { PlanActions, PlanSelectors } from '@/State/Plan';
import { Colors } from '@/Themes';

import { usePlanMapTabs } from '../components/usePlanMapTabs';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

type Props = ScreenOf<'PLAN_MAP'>;

const Places = ({ tasks }: Pick<NonNullable<Props['route']['params']>, 'tasks'>) => {
  const { mapProps, renderTabs } = usePlanMapTabs(tasks);
  return <Map {...mapProps}>{renderTabs()}</Map>;
};

const LoadedPlaces = ({ planId }: { planId: number }) => {
  const dispatch = useAppDispatch();
  const { tasks } = useAppSelector(PlanSelectors.selectPlanById(planId));
  const load = useRecord(planId, (callback) => dispatch(PlanActions.getPlanRequest({ planId, callback })));
  return tasks && !load.isGone ? <Places tasks={tasks} /> : <RecordPlace load={load} />;
};

/** Where the places of a plan are, also of one that is still being written. */
export const PlanMap = withMemo(({ route: { params } }: Props) => {
  const { styles } = useStyles();
  const { tasks, planId } = params ?? {};
  return (
    <View style={styles.screen}>
      <Header title={t('common.plan.detail')} />
      {planId && !tasks ? <LoadedPlaces planId={planId} /> : <Places tasks={tasks} />}
    </View>
  );
});
