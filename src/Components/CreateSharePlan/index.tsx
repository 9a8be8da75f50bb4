import { useDeferredValue } from 'react';
import { View } from 'react-native';

import { ListTask, type ListTaskProps } from '@/Components/ListTask';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { KivStyleSheet } from '@/Themes';

const styles = KivStyleSheet.create({ plan: { width: '100%', marginTop: 12 } });

export type CreateSharePlanProps = {
  dataPlan?:
    | (Pick<ListTaskProps, 'tasks' | 'currencyId'> & { name?: string | null; price?: number | null })
    | null;
};

/** The plan that a new post carries. */
export const CreateSharePlan = withMemo(({ dataPlan }: CreateSharePlanProps) => {
  // A plan may have hundreds of places: the first day fills the screen, and nobody waits for the others.
  const tasks = useDeferredValue(dataPlan?.tasks, dataPlan?.tasks?.slice(0, 1));
  return (
    <View style={styles.plan}>
      <ListTask
        tasks={tasks}
        planName={dataPlan?.name}
        planPrice={dataPlan?.price}
        currencyId={dataPlan?.currencyId}
      />
    </View>
  );
});
