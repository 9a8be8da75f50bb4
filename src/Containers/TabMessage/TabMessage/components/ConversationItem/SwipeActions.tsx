import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { useStyles } from './ConversationItem.styles';

type Props = {
  /** From 0 to 1, as the row is swiped aside. */
  progress: SharedValue<number>;
  /** Otherwise the row lies over the buttons. */
  isOpen: boolean;
  receiveNotification: boolean;
  onChangeNotifyStatus: () => void;
  onDelete: () => void;
};

const START = Size.sizeWidth(100);

/** What can be done with a conversation without opening it. */
export const SwipeActions = withMemo((props: Props) => {
  const { progress, isOpen, receiveNotification, onChangeNotifyStatus, onDelete } = props;
  const { styles } = useStyles();
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [START, 0]) }],
  }));
  const drawButton = (icon: string, label: string, backgroundColor: string, onPress: () => void) => (
    <TouchableScale
      hitSlop={0}
      style={[styles.action, { backgroundColor }]}
      focusable={isOpen}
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
    <Animated.View style={[styles.actions, slideStyle]} aria-hidden={!isOpen}>
      {receiveNotification
        ? drawButton(
            'notification-off',
            t('messenger.menu.notify.label'),
            Colors.heather,
            onChangeNotifyStatus,
          )
        : drawButton(
            'notification',
            t('messenger.menu.notify.on.label'),
            Colors.azureRadiance,
            onChangeNotifyStatus,
          )}
      {drawButton('trash', t('messenger.menu.conversation.delete.label'), Colors.sunsetOrange, onDelete)}
    </Animated.View>
  );
});
