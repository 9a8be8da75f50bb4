import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, KivStyleSheet, TEXT_TYPE } from '@/Themes';
import { isPlural } from '@/Utils/textFormat';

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
export const DaysBadge = withMemo(({ totalDay }: { totalDay?: number | null }) => {
  if (!totalDay) return null;
  const [count, unit] = isPlural(totalDay, t('common.day')).split(' ');
  return (
    <View style={styles.badge} pointerEvents="none">
      <KivText type={TEXT_TYPE.HEADING_3} color={Colors.white}>
        {count}
      </KivText>
      <KivText type={TEXT_TYPE.TIPS_2} color={Colors.white}>
        {unit}
      </KivText>
    </View>
  );
});
