/*
 * Draws the rows of the menu as a plain list, with a switch on the notification row. The rows come
 * ready made, with their colour and handler, so nothing is decided here about what the user may
 * do.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Switch } from '@/Components/Switch';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { MENU_ROW, type MenuRow } from '../getListMenu';

/**
 * The button takes the width that the switch leaves, and its label takes what the icon leaves, so
 * the switch stays at the end of the row.
 */
const useStyles = getStylesHook({
  list: { alignSelf: 'stretch', paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: Colors.black005 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 52 },
  label: { flex: 1 },
});

type Props = {
  /**
   * Shown in the given order. A row without onPress stays visible but is disabled. The id serves
   * as key, so it may occur once in a list.
   */
  optionsConfig: MenuRow[];
  /** Notifications are off. */
  notifyStatus: boolean;
  /**
   * Called by the switch alone; a press on the row calls the row's own onPress, so both have to
   * lead to the same change.
   */
  onChangeNotifyStatus: () => void;
};

/**
 * The switch sits beside the button and not inside it, so pressing it does not press the row as
 * well. The icon is hidden from screen readers because the label already says what the row does.
 */
export const ListMenuItem = withMemo(({ optionsConfig, notifyStatus, onChangeNotifyStatus }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.list}>
      {optionsConfig.map(({ id, iconName, label, colorName, onPress }) => (
        <View key={id} style={styles.row}>
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={styles.button}
            disabled={!onPress}
            // The switch beside it says the same.
            accessibilityRole={id === MENU_ROW.NOTIFY ? 'none' : undefined}
            onPress={onPress}
          >
            <KivIcon name={iconName} size={Size.width18} color={dynamicColors[colorName]} aria-hidden />
            <KivText type={TEXT_TYPE.BUTTON_2} color={dynamicColors[colorName]} style={styles.label}>
              {t(label)}
            </KivText>
          </ButtonPreventDoubleClick>
          {id === MENU_ROW.NOTIFY && (
            <Switch
              active={notifyStatus}
              accessibilityLabel={t(label)}
              onChangeValue={onChangeNotifyStatus}
            />
          )}
        </View>
      ))}
    </View>
  );
});
