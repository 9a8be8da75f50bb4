import { TouchableOpacity, View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, DarkColors, Metrics, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', backgroundColor: Colors.white },
  tab: { flex: 1, alignItems: 'center' },
  label: { height: 50, alignItems: 'center', justifyContent: 'center' },
  labelFocused: { borderBottomWidth: 1, borderColor: Colors.azureRadiance },
  // The longest title needs room at both sides of its quarter.
  title: { fontSize: 13, color: Colors.black, dark: { color: DarkColors.gray } },
  titleFocused: { color: Colors.azureRadiance },
});

type Props = {
  /** A count stands above its title. */
  routes: { key: string; title: string; count?: number | null }[];
  index: number;
  onPress: (index: number) => void;
  /** In points; a shorter one stands in the middle of its tab. */
  labelWidth?: number;
};

/** The titles of a few pages of equal rank, over all of the screen's width. */
export const TabRow = withMemo((props: Props) => {
  const { routes, index, onPress, labelWidth = Metrics.screenWidth / routes.length } = props;
  const { styles } = useStyles();
  return (
    <View style={styles.row} role="tablist">
      {routes.map(({ key, title, count }, position) => {
        const isFocused = position === index;
        return (
          <TouchableOpacity
            key={key}
            style={styles.tab}
            activeOpacity={0.8}
            accessibilityRole="tab"
            aria-selected={isFocused}
            onPress={() => !isFocused && onPress(position)}
          >
            <View style={[styles.label, { width: labelWidth }, isFocused && styles.labelFocused]}>
              {count !== undefined && (
                <KivText type={TEXT_TYPE.BUTTON_2} style={isFocused && styles.titleFocused}>
                  {count}
                </KivText>
              )}
              <KivText
                type={isFocused ? TEXT_TYPE.BUTTON_2 : TEXT_TYPE.BODY_2}
                numberOfLines={1}
                style={[styles.title, isFocused && styles.titleFocused]}
              >
                {title}
              </KivText>
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  );
});
