/*
 * Draws a round icon with its label beneath, used for the actions in the menu's head. The whole of
 * it is one button, label included.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../MessageMenu.styles';

type Props = { icon: string; label: string; disabled?: boolean; onPress: () => void };

export const CircleButton = withMemo(({ icon, label, disabled, onPress }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // The icon has to be greyed here, as its colour is set directly. Without the disabled prop the
  // button counts as usable.
  const color = disabled ? dynamicColors.gray : dynamicColors.azureRadiance;
  return (
    <TouchableScale style={styles.button} disabled={disabled} accessibilityLabel={label} onPress={onPress}>
      <View style={styles.circle}>
        <KivIcon name={icon} size={Size.width20} color={color} />
      </View>
      <KivText type={TEXT_TYPE.TIPS_2} style={styles.label}>
        {label}
      </KivText>
    </TouchableScale>
  );
});
