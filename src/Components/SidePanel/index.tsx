/*
 * Draws a white panel that starts 110 points from the left edge, over a pressable layer that fills
 * the whole screen. The children scroll inside the panel while the foot keeps its place below the
 * scroll area. A press beside the panel calls goBack, and the same function is handed to
 * useSystemBack.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { useMeantPress } from '@/HOOK/useMeantPress';
import { useSystemBack } from '@/HOOK/useSystemBack';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { Colors, Device, Metrics, Styles } from '@/Themes';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, overflow: 'hidden' },
  beside: StyleSheet.absoluteFill as object,
  panel: {
    ...(Styles.shadow as object),
    position: 'absolute',
    left: 110,
    right: 0,
    bottom: 0,
    _height: Metrics.screenHeight * 0.9,
    borderTopLeftRadius: 50,
    backgroundColor: Colors.white,
  },
  scroll: { flex: 1 },
  content: { alignItems: 'center', paddingTop: 28 },
  foot: { paddingTop: 8, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + 12 },
}));

type Props = {
  children: ReactNode;
  /** Stays at the lower end. */
  foot?: ReactNode;
  /** Lies over the screen, such as dialogs. */
  above?: ReactNode;
};

/** A screen that is a panel at the right of the one before it, for routes that come as transparent modals. */
export const SidePanel = withMemo(({ children, foot, above }: Props) => {
  const { styles } = useStyles();
  // The arrow drops whatever the press hands over, so goBack is called without arguments.
  const pressBeside = useMeantPress(() => goBack());
  useSystemBack(goBack);
  // The order of the siblings matters: the layer beside comes first, so the panel lies over it and
  // a touch on the panel does not close the screen. What is given as above comes last and covers
  // both.
  return (
    <View style={styles.screen}>
      <Pressable
        style={styles.beside}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        onPress={pressBeside}
      />
      <View style={styles.panel} role="dialog" aria-modal>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
        <View style={styles.foot}>{foot}</View>
      </View>
      {above}
    </View>
  );
});
