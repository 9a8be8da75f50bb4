/*
 * Draws the controls along the top of the viewer and reports presses to its parent, keeping no
 * state of its own. Screen reader actions and arrow keys go through the same table of steps and
 * end in `onStep`, so neither needs the swipe. The place shows only when there is more than one
 * medium, and a spinner stands in for the download button while a download runs.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../MediaViewer.styles';

type Props = {
  index: number;
  count: number;
  downloading: boolean;
  onDownload: () => void;
  onGoBack: () => void;
  /** Shows the medium so many places further. */
  onStep: (step: number) => void;
};

/**
 * Dark at the top and clear at the bottom, so the white text and icon can be read on a bright
 * picture without a hard edge below.
 */
const SHADE = ['rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0)'] as const;
/**
 * Holds two sets of names in one table: the accessibility actions offered below, and the keys as
 * the keyboard reports them.
 */
const STEPS: Record<string, number> = { increment: 1, decrement: -1, ArrowRight: 1, ArrowLeft: -1 };

/** What lies over the medium: close, its place among the others, download. */
export const Action = withMemo(({ index, count, downloading, onDownload, onGoBack, onStep }: Props) => {
  const { styles } = useStyles();
  // The index counts from 0 and the text from 1: index 0 of 5 reads 1/5. The aria values below
  // follow the text.
  const place = `${index + 1}/${count}`;
  const keys = {
    // Without the check another key, such as Tab, would pass on undefined, and the index added up
    // from it would be NaN.
    onKeyDown: ({ nativeEvent }: { nativeEvent: { key: string } }) =>
      nativeEvent.key in STEPS && onStep(STEPS[nativeEvent.key]),
  };
  // With 'box-none' the row takes no touches itself, so those between the buttons reach the
  // gallery underneath. The shade comes first in order to lie behind the buttons, and ignores
  // touches too.
  return (
    <View style={styles.actions} pointerEvents="box-none">
      <LinearGradient colors={SHADE} style={styles.shade} pointerEvents="none" />
      <TouchableScale
        style={[styles.button, styles.close]}
        accessibilityLabel={t('common.close')}
        onPress={onGoBack}
      >
        <KivIcon name="x-2" size={Size.width10} color={Colors.mineShaft} />
      </TouchableScale>
      {count > 1 && (
        // For users who cannot drag the pages.
        <View
          accessible
          focusable
          accessibilityRole="adjustable"
          accessibilityLabel={t('common.picture')}
          aria-valuemin={1}
          aria-valuemax={count}
          aria-valuenow={index + 1}
          aria-valuetext={place}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => onStep(STEPS[nativeEvent.actionName])}
          {...keys}
        >
          <KivText type={TEXT_TYPE.TITLE_1} style={styles.place}>
            {place}
          </KivText>
        </View>
      )}
      {downloading ? (
        <ActivityIndicator color={Colors.white} style={styles.button} />
      ) : (
        <TouchableScale
          style={styles.button}
          accessibilityLabel={t('control.download')}
          disabled={count === 0}
          onPress={onDownload}
        >
          <KivIcon name="download" size={Size.font20} color={Colors.white} />
        </TouchableScale>
      )}
    </View>
  );
});
