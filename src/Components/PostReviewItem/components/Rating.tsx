/*
 * Draws the pills under the writer's name: the rating with a star, and a flag if the writer has
 * checked in.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../styles';

type Props = {
  /** The writer's own rating. */
  point?: number | null;
  /** The writer has been there. */
  checkedIn?: boolean | null;
};

/**
 * The two pills are independent. The star pill is drawn even when `point` is null or undefined,
 * and then has no number; a rating of 0 is shown as 0. The flag pill needs `checkedIn` to be true.
 */
export const Rating = withMemo(({ point, checkedIn }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.pills}>
      <View style={styles.pill}>
        <KivIcon name="star-fall-minimalistic-2" size={Size.font16} color={Colors.sunglow} />
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.pillText}>
          {point}
        </KivText>
      </View>
      {checkedIn && (
        <View style={styles.pill}>
          <KivIcon name="flag" size={Size.font16} color={dynamicColors.azureRadiance} />
          <KivText type={TEXT_TYPE.TITLE_1} style={styles.pillText}>
            {t('common.checked.in')}
          </KivText>
        </View>
      )}
    </View>
  );
});
