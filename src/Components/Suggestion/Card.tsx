/*
 * Draws one place as a pressable row: its icon in a coloured ring, its name, its address if there
 * is one, and a radio button. The whole row is the target of the press and hands the place back to
 * the owner, which also decides whether the row counts as selected. Nothing is remembered here
 * between renders.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import { LOCATION_TYPE } from '@/Config/places';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { LocationSearchItem } from '@/State/Location';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type CardProps<Place> = {
  item: Place;
  icon: string;
  iconColor: string;
  onPress?: (item: Place) => void;
  /**
   * Left out, the row is announced as a plain button. Both true and false turn it into a checkbox,
   * so pass false rather than undefined for a place that can be selected but is not.
   */
  isSelected?: boolean;
};

/**
 * The least a place must have to be drawn; the generic parameter lets `onPress` get the caller's
 * full type back.
 */
type ShownPlace = Pick<LocationSearchItem, 'locationType' | 'name'> & { address?: string | null };

/** These glyphs do not stand in the middle of their own box. */
const SHIFTS: Partial<Record<LOCATION_TYPE, number>> = {
  [LOCATION_TYPE.DRINK]: 2.5,
  [LOCATION_TYPE.STAY]: 1,
  [LOCATION_TYPE.WHERE]: 0.5,
};

/** A place that can be chosen. */
export const Card = withMemo(<Place extends ShownPlace>(props: CardProps<Place>) => {
  const { item, icon, iconColor, onPress, isSelected } = props;
  const { styles, dynamicColors } = useStyles();
  // Empty parts are dropped before the label is joined: "Lake" with the address "Main Road" reads
  // "Lake, Main Road", and with a null address just "Lake".
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      style={styles.row}
      accessibilityRole={isSelected === undefined ? 'button' : 'checkbox'}
      aria-checked={isSelected}
      accessibilityLabel={[item.name, item.address].filter(Boolean).join(', ')}
      onPress={() => onPress?.(item)}
    >
      <View style={[styles.kind, { borderColor: iconColor }]}>
        <KivIcon
          name={icon}
          color={iconColor}
          size={Size.width15}
          style={{ marginLeft: Size.sizeWidth(SHIFTS[item.locationType] ?? 0) }}
        />
      </View>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.name}>
          {item.name}
        </KivText>
        {!!item.address && (
          <KivText type={TEXT_TYPE.BODY_2} color={dynamicColors.gray}>
            {item.address}
          </KivText>
        )}
      </View>
      <RadioButton selected={isSelected} />
    </ButtonPreventDoubleClick>
  );
});
