import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import Animated from 'react-native-reanimated';

import type { AnimatedViewStyle, ViewAnimations } from '@/Components/KivText';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { styles } from './styles';

type LoadingProps = ViewAnimations & {
  isLoading?: boolean;
  /** Keeps the place of the resting spinner. */
  keepViewHeight?: boolean;
  size?: ActivityIndicatorProps['size'];
  color?: string;
  style?: AnimatedViewStyle;
};

/** A spinner over the whole of its parent, unless the style places it otherwise. */
export const Loading = withMemo((props: LoadingProps) => {
  const { isLoading = false, keepViewHeight = false, size = 'small', color, style, ...animations } = props;
  const { azureRadiance } = useColors();
  if (!isLoading && !keepViewHeight) return null;
  return (
    <Animated.View {...animations} style={[styles.cover, style]}>
      <ActivityIndicator
        accessibilityLabel={t('common.loading')}
        animating={isLoading}
        size={size}
        color={color ?? azureRadiance}
      />
    </Animated.View>
  );
});
