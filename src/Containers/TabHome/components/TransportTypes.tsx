/*
 * Draws two choices side by side, one for getting to an area and one for getting around in it. It
 * keeps no state: the parent says which is selected and hears of a press, so a mark moves only
 * when the parent passes a new transportType.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TRANSPORT_TYPE } from '@/Config/transport';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

/**
 * The border is there from the start, only transparent, so selecting a type changes colours and
 * does not shift the content by 1.5.
 */
const useStyles = getStylesHook({
  row: { flexDirection: 'row', columnGap: 12 },
  type: {
    flex: 1,
    alignItems: 'center',
    rowGap: 6,
    padding: 8,
    borderRadius: 12,
    borderWidth: 1.5,
    _borderColor: Colors.transparent,
    backgroundColor: Colors.placeholder,
    dark: { _backgroundColor: Colors.black },
  },
  selected: { borderColor: Colors.azureRadiance, backgroundColor: Colors.azureRadiance01 },
  text: { textAlign: 'center', lineHeight: 16 },
});

/**
 * The order here is the order on the screen, and type serves as the key, so each may occur only
 * once.
 */
const TYPES = [
  {
    type: TRANSPORT_TYPE.SUBURB_AREA,
    icon: 'bus-outline',
    title: 'home.search.by.region.transport.type.description.go.to.area',
  },
  {
    type: TRANSPORT_TYPE.URBAN_AREA,
    icon: 'scooter-outline',
    title: 'home.search.by.region.transport.type.description.in.area',
  },
] as const;

/**
 * Without transportType neither choice is marked, which suits a place where a press leads straight
 * on. Without a handler a press does nothing.
 */
type Props = {
  transportType?: TRANSPORT_TYPE;
  onSelectTransportType?: (type: TRANSPORT_TYPE) => void;
  areaName?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How to get to a region, or around in it. */
export const TransportTypes = withMemo((props: Props) => {
  const { transportType, onSelectTransportType, areaName, containerStyle } = props;
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={[styles.row, containerStyle]} accessibilityRole="tablist">
      {TYPES.map(({ type, icon, title }) => {
        // One test drives the colours, the border and what screen readers are told, so they cannot
        // disagree.
        const isSelected = type === transportType;
        const color = isSelected ? dynamicColors.azureRadiance : dynamicColors.black;
        // A missing or empty area name is replaced by the word for here, so the title still reads
        // as a sentence.
        return (
          <ButtonPreventDoubleClick
            key={type}
            aria-selected={isSelected}
            accessibilityRole="tab"
            ignoreHitSlop
            style={[styles.type, isSelected && styles.selected]}
            onPress={() => onSelectTransportType?.(type)}
          >
            <KivIcon name={icon} size={Size.font40} color={color} />
            <KivText type={TEXT_TYPE.TIPS_1} color={color} style={styles.text}>
              {t(title, { areaName: areaName || t('common.here') })}
            </KivText>
          </ButtonPreventDoubleClick>
        );
      })}
    </View>
  );
});
