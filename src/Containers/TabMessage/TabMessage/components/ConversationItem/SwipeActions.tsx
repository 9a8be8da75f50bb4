import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { useStyles } from './ConversationItem.styles';

type Props = {
  receiveNotification: boolean;
  onChangeNotifyStatus: () => void;
  onDelete: () => void;
};

export const getNotifyLabel = (receivesNotification: boolean) =>
  t(receivesNotification ? 'messenger.menu.notify.label' : 'messenger.menu.notify.on.label');

/** What can be done with a conversation without opening it. */
export const SwipeActions = withMemo((props: Props) => {
  const { receiveNotification, onChangeNotifyStatus, onDelete } = props;
  const { styles } = useStyles();
  const drawButton = (icon: string, label: string, backgroundColor: string, onPress: () => void) => (
    <TouchableScale
      hitSlop={0}
      style={[styles.action, { backgroundColor }]}
      accessibilityLabel={label}
      onPress={onPress}
    >
      <KivIcon
        name={icon}
        size={Size.width20}
        color={backgroundColor === Colors.heather ? Colors.black : Colors.white}
      />
    </TouchableScale>
  );
  return (
    <View style={styles.actions}>
      {drawButton(
        receiveNotification ? 'notification-off' : 'notification',
        getNotifyLabel(receiveNotification),
        receiveNotification ? Colors.heather : Colors.azureRadiance,
        onChangeNotifyStatus,
      )}
      {drawButton('trash', t('messenger.menu.conversation.delete.label'), Colors.sunsetOrange, onDelete)}
    </View>
  );
});
