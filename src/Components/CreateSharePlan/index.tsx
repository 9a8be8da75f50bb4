import { View } from 'react-native';

import { ListTask, type ListTaskProps } from '@/Components/ListTask';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { KivStyleSheet } from '@/Themes';

const styles = KivStyleSheet.create({ plan: { width: '100%', marginTop: 12 } });

type CreateSharePlanProps = {
  dataPlan?:
    | (Pick<ListTaskProps, 'tasks' | 'currencyId'> & { name?: string | null; price?: number | null })
    | null;
};

/** The plan that a new post carries. */
export const CreateSharePlan = withMemo(({ dataPlan }: CreateSharePlanProps) => (
  <View style={styles.plan}>
    <ListTask
      tasks={dataPlan?.tasks}
      planName={dataPlan?.name}
      planPrice={dataPlan?.price}
      currencyId={dataPlan?.currencyId}
    />
  </View>
));
