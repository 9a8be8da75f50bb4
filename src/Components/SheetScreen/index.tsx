import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { KivText } from '@/Components/KivText';
import { HIT_SLOP } from '@/Constants/press';
import { useMeantPress } from '@/HOOK/useMeantPress';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';
import { useSheet } from './useSheet';

export type SheetScreenProps = {
  title?: string;
  /** Reaches up to the line below a screen's header. */
  isTall?: boolean;
  dimming?: number;
  /** Follows the finger upwards too. */
  canRise?: boolean;
  children?: ReactNode;
};

/**
 * A screen that is a sheet over the one before it, for routes that come as transparent modals. A press beside it,
 * "back" and a quick pull down at its top close it: its route goes.
 */
export const SheetScreen = withMemo((props: SheetScreenProps) => {
  const { title, isTall = false, dimming = 0.7, canRise = false, children } = props;
  const { styles } = useStyles();
  const height = isTall ? Metrics.screenHeight - Metrics.headerHeight : Size.sizeWidth(376);
  const { close, panGesture, sheetStyle, backdropStyle } = useSheet({ height, dimming, canRise });
  const pressBeside = useMeantPress(close);

  return (
    // The way to close it is a part of the dialog: screen readers reach nothing beside one.
    <View style={styles.screen} role="dialog" aria-modal aria-label={title}>
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <Pressable
          style={styles.fill}
          onPress={pressBeside}
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
        />
      </Animated.View>
      <Animated.View style={[styles.sheet, { height }, sheetStyle]}>
        <GestureDetector gesture={panGesture}>
          <View collapsable={false} hitSlop={HIT_SLOP} style={styles.strip}>
            <View style={styles.handle} />
            {!!title && (
              <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header" style={styles.title}>
                {title}
              </KivText>
            )}
          </View>
        </GestureDetector>
        {children}
        {canRise && <View style={[styles.below, { height }]} />}
      </Animated.View>
    </View>
  );
});
