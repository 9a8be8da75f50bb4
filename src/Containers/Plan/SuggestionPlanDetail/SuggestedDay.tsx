import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TaskHeader } from '@/Components/ListTask/TaskHeader';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getKeyLocation, getPlaceKey } from '@/State/Location';
import type { PlanDay, PlanTask } from '@/State/Plan';
import { Colors, Images, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

const SuggestedTask = withMemo(({ task }: { task: PlanTask }) => {
  const { styles } = useStyles();
  const { icon } = getKeyLocation(task);
  const { keyId, id } = getPlaceKey(task);
  // Without an id the place has gone.
  const name = id ? task.name : t('location.not.available');
  const open = () => {
    push(ROUTE_NAME.LOCATION_DETAIL, { data: { [keyId]: id } });
  };
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      disabled={!id}
      accessibilityLabel={name ?? undefined}
      style={styles.task}
      onPress={open}
    >
      <View>
        <KivText type={TEXT_TYPE.TAG} color={Colors.azureRadiance} style={styles.time}>
          {task.beginTime}
        </KivText>
        <KivImage source={task.picture} pictureBlur={task.pictureBlur} style={styles.picture} />
        <View style={styles.badge}>
          <KivIcon name={icon.name} size={Size.font14} color={icon.color} aria-hidden />
        </View>
      </View>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.BUTTON_1}>{name}</KivText>
        {!!task.note && <KivText type={TEXT_TYPE.TIPS_2}>{task.note}</KivText>}
        {!!id && <ReviewPoint averagePoint={task.averagePoint} totalReview={task.totalReview} />}
        {!!task.address && (
          <View style={styles.address}>
            <KivImage source={Images.map2} style={styles.map} />
            <KivText type={TEXT_TYPE.TIPS_2} style={styles.addressText}>
              {task.address}
            </KivText>
          </View>
        )}
      </View>
    </ButtonPreventDoubleClick>
  );
});

type Props = { index: number; day: PlanDay; isLast: boolean };

/** A day of a suggested plan, with all that is known of its places. */
export const SuggestedDay = withMemo(({ index, day: { name, listTask }, isLast }: Props) => (
  <View>
    <TaskHeader index={index} name={name} isLast={isLast && listTask.length === 0} />
    {listTask.map((task) => (
      <SuggestedTask key={task.id} task={task} />
    ))}
  </View>
));
