import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, KivStyleSheet, TEXT_TYPE } from '@/Themes';

const styles = KivStyleSheet.create({
  badge: {
    position: 'absolute',
    top: 8,
    left: 8,
    minWidth: 36,
    minHeight: 36,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: Colors.azureRadiance,
  },
});

/** How long a plan is; stands on its picture. */
export const DaysBadge = withMemo(({ totalDay }: { totalDay?: number | null }) =>
  totalDay ? (
    <View style={styles.badge} pointerEvents="none">
      <KivText type={TEXT_TYPE.HEADING_3} color={Colors.white}>
        {totalDay}
      </KivText>
      <KivText type={TEXT_TYPE.TIPS_2} color={Colors.white}>
        {t('common.day')}
      </KivText>
    </View>
  ) : null,
);
