/*
 * Draws the red button that a swipe uncovers behind a place, and leaves the deleting to onPress.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { useStyles } from '../CreateAndUpdatePlan.styles';

type Props = {
  /** What the place is called. */
  name: string;
  onPress: () => void;
};

/** Takes a place out of the plan. */
export const SwipeableTask = withMemo(({ name, onPress }: Props) => {
  const { styles } = useStyles();
  // The icon is hidden from screen readers, so the label has to say both what is done and to which
  // place, since each row has such a button.
  return (
    <View style={styles.delete}>
      <TouchableScale
        style={styles.deleteButton}
        accessibilityLabel={`${t('common.delete')}, ${name}`}
        onPress={onPress}
      >
        <KivIcon name="trash" size={Size.width24} color={Colors.white} aria-hidden />
      </TouchableScale>
    </View>
  );
});
