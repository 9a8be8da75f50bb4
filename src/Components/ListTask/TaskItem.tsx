import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getPlaceKey } from '@/State/Location';
import type { PlanTask } from '@/State/Plan';
import { Images, TEXT_TYPE } from '@/Themes';

import { KindBadge } from './KindBadge';
import { Rail } from './Rail';
import { useStyles } from './styles';

type TaskItemProps = { task: PlanTask; isLast?: boolean };

/** A place of a plan and when to be there. A press opens the place. */
export const TaskItem = withMemo(({ task, isLast }: TaskItemProps) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const { beginTime, blocked, note, picture, pictureBlur } = task;
  const name = blocked ? t('location.not.available') : task.name;
  const openPlace = () => {
    const { keyId, id } = getPlaceKey(task);
    push(ROUTE_NAME.LOCATION_DETAIL, { data: { [keyId]: id } });
  };
  return (
    <View style={styles.row}>
      <KivText style={[styles.left, styles.time]}>{beginTime}</KivText>
      <Rail isLast={isLast}>
        <View style={styles.dot} />
      </Rail>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        disabled={blocked}
        style={styles.place}
        accessibilityLabel={[name, note].filter(Boolean).join(', ')}
        onPress={openPlace}
      >
        <View>
          {blocked || !picture ? (
            <View style={[styles.picture, styles.missing]}>
              <KivImage source={Images.logoTav_01} resizeMode="contain" style={styles.logo} />
            </View>
          ) : (
            <KivImage source={picture} pictureBlur={pictureBlur} showError style={styles.picture} />
          )}
          <KindBadge place={task} style={styles.badge} />
        </View>
        <View style={styles.texts}>
          <KivText type={TEXT_TYPE.TAG} numberOfLines={note && !blocked ? 1 : 2}>
            {name}
          </KivText>
          {!!note && (
            // Nobody but the owner could read the rest of it elsewhere.
            <KivText type={TEXT_TYPE.TIPS_3} color={isDarkMode ? dynamicColors.concrete : dynamicColors.gray}>
              {note}
            </KivText>
          )}
        </View>
      </ButtonPreventDoubleClick>
    </View>
  );
});
