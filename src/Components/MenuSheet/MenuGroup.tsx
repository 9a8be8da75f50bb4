/*
 * Turns an array of plain objects into a column of pressable rows and holds no state itself. The
 * caller sets `loading` on an object; while it is true, that row is disabled, is announced as busy
 * and shows a spinner beside its text.
 */
import { ActivityIndicator, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/**
 * `text` is also the React key of the row, so two buttons of one group must not have the same
 * text.
 */
export type MenuButton = { text: string; isDangerous?: boolean; loading?: boolean; onPress: () => void };

/** Buttons below each other in one box. */
export function MenuGroup({ buttons }: { buttons: MenuButton[] }) {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.group}>
      {buttons.map(({ text, isDangerous, loading, onPress }, index) => (
        <ButtonPreventDoubleClick
          key={text}
          ignoreHitSlop
          disabled={loading}
          aria-busy={loading}
          style={[styles.entry, index < buttons.length - 1 && styles.separator]}
          onPress={onPress}
        >
          <KivText
            type={TEXT_TYPE.BODY_1}
            color={isDangerous ? Colors.sunsetOrange : dynamicColors.azureRadiance}
            style={styles.text}
          >
            {text}
          </KivText>
          {loading && <ActivityIndicator color={dynamicColors.azureRadiance} />}
        </ButtonPreventDoubleClick>
      ))}
    </View>
  );
}
