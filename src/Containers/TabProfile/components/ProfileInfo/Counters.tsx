import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { UserRecord } from '@/State/Profile';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatNumberCurrency } from '@/Utils/numbers';

import { useStyles } from './styles';

type Props = { profile: UserRecord; onPressFollowers?: () => void; onPressFollowings?: () => void };

/** How much a user has posted, and how many people stand around them. */
export const Counters = withMemo(({ profile, onPressFollowers, onPressFollowings }: Props) => {
  const { styles } = useStyles();
  const counters = [
    { title: t('common.posts'), count: profile.totalPost },
    { title: t('common.followers'), count: profile.totalFollower, onPress: onPressFollowers },
    { title: t('common.followings'), count: profile.totalFollowing, onPress: onPressFollowings },
  ];
  return (
    <View style={styles.counters}>
      {counters.map(({ title, count = 0, onPress }, index) => (
        <ButtonPreventDoubleClick
          key={index}
          ignoreHitSlop
          disabled={!onPress}
          accessibilityRole={onPress ? 'button' : 'none'}
          style={[styles.counter, index > 0 && styles.counterNext]}
          onPress={onPress}
        >
          <KivText type={TEXT_TYPE.HEADING_4}>{formatNumberCurrency(count)}</KivText>
          <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray} numberOfLines={1}>
            {title}
          </KivText>
        </ButtonPreventDoubleClick>
      ))}
    </View>
  );
});
