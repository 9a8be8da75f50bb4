import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './MessageItem.styles';

type Props = {
  /** Room at the end, so that the bar ends where the message does. */
  inset: number;
  onRetry?: () => void;
  onDelete: () => void;
};

/** Under a message that could not be sent. */
export function ErrorBar({ inset, onRetry, onDelete }: Props) {
  const { styles, isDarkMode } = useStyles();
  const color = isDarkMode ? Colors.carnation : Colors.crimson;
  const buttons = [
    ...(onRetry ? [{ icon: 'info-1', label: t('common.retry'), onPress: onRetry }] : []),
    { icon: 'trash', label: t('common.delete'), onPress: onDelete },
  ];
  return (
    <View style={[styles.errorBar, { marginRight: inset }]}>
      {buttons.map(({ icon, label, onPress }) => (
        <TouchableScale key={icon} accessibilityLabel={label} style={styles.errorButton} onPress={onPress}>
          <KivIcon name={icon} color={color} size={Size.font16} />
          <KivText type={TEXT_TYPE.TIPS_2} color={color}>
            {label}
          </KivText>
        </TouchableScale>
      ))}
    </View>
  );
}
