import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { KeepBelow } from '@/Components/KeepBelow';
import { KivText } from '@/Components/KivText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { PostSelectors } from '@/State/Post';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

const GROW = { transitionProperty: 'width', transitionDuration: 300 } as const;

/** How far the new post of the user is on its way; nothing while there is none. */
export const CreatePostProgress = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  const progress = useAppSelector(PostSelectors.getProgressPostUser);
  const percent = Math.round(Math.min(progress, 1) * 100);
  return (
    <KeepBelow>
      {progress > 0 && (
        <View style={styles.container}>
          <View
            style={styles.track}
            accessible
            accessibilityRole="progressbar"
            accessibilityLabel={t('common.loading')}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
          >
            <Animated.View style={[styles.fill, GROW, { width: `${percent}%` }]} />
          </View>
          <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray} style={styles.text}>
            {t('common.loading')}
          </KivText>
        </View>
      )}
    </KeepBelow>
  );
});
