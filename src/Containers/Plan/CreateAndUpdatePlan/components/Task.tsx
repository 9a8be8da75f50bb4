/*
 * Draws one place of the plan as a row: its hour, a dot on the rail, and a card with picture,
 * name, note and drag handle. It changes nothing itself: pressing the hour or the note passes the
 * whole row to the handlers that came through Item. The handle goes through useHold, so a drag
 * begins when a finger has rested on it for a moment.
 */
import { View, type ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { KindBadge } from '@/Components/ListTask/KindBadge';
import { Rail } from '@/Components/ListTask/Rail';
import { ShadowView } from '@/Components/ShadowView';
import { DEFAULT_TASK_HOUR } from '@/Config/plans';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PlanLocationRow } from '@/State/CreatePlan';
import { Images, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateAndUpdatePlan.styles';
import type { TaskHandlers } from './Item';
import { useHold } from './useHold';

/**
 * Item wraps the drag in a check that the touch hasn't ended yet, so it may do nothing when it is
 * called.
 */
type Props = TaskHandlers & { item: PlanLocationRow; drag: () => void };

/** A browser would scroll the list with the finger that drags. */
const UNSCROLLED = { touchAction: 'none' } as ViewStyle;

/** A place of the plan, with its hour, its note and the handle to drag it by. */
export const Task = withMemo(({ item, drag, onDelete, onPressNote, onPressHour }: Props) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const { blocked, picture, pictureBlur, note } = item;
  // The list can take the touch away for scrolling before the hold is over, and then no drag
  // begins.
  const hold = useHold(drag);
  // An empty hour counts as none and shows the default, the same that the time picker opens with.
  const hour = item.hour || DEFAULT_TASK_HOUR;
  // A blocked place keeps its row, its hour and its note, but its own name is neither shown nor
  // read out. The labels below use this name too.
  const name = blocked ? t('location.not.available') : item.name;
  const quiet = isDarkMode ? dynamicColors.concrete : dynamicColors.gray;
  // A screen reader can't easily swipe the row open, so the hour also offers "delete" as an
  // action; it is the single one, which is why its name isn't checked. A blocked place gets the
  // logo, as one without a picture does, and its text may take two lines instead of one. The
  // handle is a plain view that calls itself a button and gets its touches from the spread hold
  // handlers.
  return (
    <View style={styles.row}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        style={[styles.left, { alignSelf: 'center' }]}
        accessibilityLabel={`${hour}, ${name}`}
        accessibilityActions={[{ name: 'delete', label: t('common.delete') }]}
        onAccessibilityAction={() => onDelete(item)}
        onPress={() => onPressHour(item)}
      >
        <KivText type={TEXT_TYPE.TAG} style={styles.hour}>
          {hour}
        </KivText>
      </ButtonPreventDoubleClick>
      <Rail>
        <View style={styles.dot} />
      </Rail>
      <ShadowView style={styles.card}>
        <View>
          {blocked || !picture ? (
            <View style={[styles.picture, styles.missing]}>
              <KivImage source={Images.logoTav_01} resizeMode="contain" style={styles.logo} />
            </View>
          ) : (
            <KivImage source={picture} pictureBlur={pictureBlur} showError style={styles.picture} />
          )}
          <KindBadge place={item} style={styles.badge} />
        </View>
        <View style={styles.texts}>
          <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={blocked ? 2 : 1}>
            {name}
          </KivText>
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={styles.note}
            accessibilityLabel={`${note || t('common.add.note')}, ${name}`}
            onPress={() => onPressNote(item)}
          >
            <KivText type={TEXT_TYPE.TIPS_3} color={quiet} numberOfLines={2}>
              {note || t('common.add.note')}
            </KivText>
          </ButtonPreventDoubleClick>
        </View>
        <View
          accessible
          accessibilityRole="button"
          accessibilityLabel={`${t('create.plan.drag.handle')}, ${name}`}
          style={[styles.handle, UNSCROLLED]}
          // A pressable would also start with a key, and then never end.
          {...hold}
        >
          <KivIcon name="switch-vertical" size={Size.width20} color={quiet} aria-hidden />
        </View>
      </ShadowView>
    </View>
  );
});
