import { useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, SlideOutLeft } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivSwipeable, type SwipeableRow } from '@/Components/KivSwipeable';
import { KivText } from '@/Components/KivText';
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAge } from '@/HOOK/useAge';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { getImageNotificationByType, type NotificationListItem } from '@/State/Notification';
import { Colors, Images, Size, Styles, TEXT_TYPE } from '@/Themes';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { createRegex } from '@/Utils/wording';

const ACTIONS_WIDTH = 72;

const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 72,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: Colors.white,
  },
  unread: { backgroundColor: Colors.solitude, dark: { _backgroundColor: Colors.black } },
  avatar: { ...Styles.circle(44), backgroundColor: Colors.silver },
  kind: { ...Styles.square(18), position: 'absolute', right: -2, bottom: -2 },
  texts: { flex: 1, rowGap: 4 },
  subject: { fontFamily: FONT_TEXT.BOLD, _color: Colors.azureRadiance },
  delete: { ...Styles.contentCenter, width: ACTIONS_WIDTH, _backgroundColor: Colors.sunsetOrange },
});

/** The sentence of a notice; what it names stands out. */
const getText = (item: NotificationListItem) => {
  const { message, participants, location, goods, voucher, content } = item;
  const values = {
    number: participants,
    locationName: location.name ?? '',
    goodsName: goods.name,
    voucherName: voucher.name,
    reason: location.reasonBlockKey,
  };
  return {
    sentence: `${t(message as TextKey, values)}${content}`,
    subject: location.name || goods.name || voucher.name,
  };
};

type Props = {
  item: NotificationListItem;
  onPress: (item: NotificationListItem) => void;
  onDelete: (id: number, onFailure: () => void) => void;
};

export const NotificationItem = withMemo(({ item, onPress, onDelete }: Props) => {
  const { styles } = useStyles();
  const age = useAge(item.updatedAt);
  const swipeable = useRef<SwipeableRow>(null);
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(item.indexAnimation)));
  const { isNotificationSystem, image, imageBlur, read } = item;
  const name = item.showName && !isNotificationSystem ? item.name || t('common.user.tavuro') : '';
  const { sentence, subject } = getText(item);
  const kind = getImageNotificationByType(item);
  // A list also takes away the rows that are far from the window: those just go.
  const [isLeaving, setIsLeaving] = useState(false);
  const remove = () => {
    swipeable.current?.close();
    setIsLeaving(true);
    onDelete(item.id, () => setIsLeaving(false));
  };

  return (
    <Animated.View entering={entering} exiting={isLeaving ? SlideOutLeft : undefined}>
      <KivSwipeable
        ref={swipeable}
        index={item.id}
        actionsWidth={ACTIONS_WIDTH}
        renderRightActions={() => (
          <ButtonPreventDoubleClick
            style={styles.delete}
            accessibilityLabel={t('common.delete')}
            onPress={remove}
          >
            <KivIcon name="trash" size={Size.width24} color={Colors.white} />
          </ButtonPreventDoubleClick>
        )}
      >
        <ButtonPreventDoubleClick
          ignoreHitSlop
          style={[styles.row, !read && styles.unread]}
          accessibilityActions={[{ name: 'delete', label: t('common.delete') }]}
          onAccessibilityAction={remove}
          onPress={() => onPress(item)}
        >
          <View>
            <KivImage
              source={image || Images.logoTav}
              pictureBlur={imageBlur}
              fallback={isNotificationSystem ? Images.logoTav : Images.avatarDefault}
              style={styles.avatar}
            />
            {!!kind && <KivImage source={kind} style={styles.kind} />}
          </View>
          <View style={styles.texts}>
            <KivText type={TEXT_TYPE.BODY_2} numberOfLines={3}>
              {!!name && <KivText type={TEXT_TYPE.TITLE_1}>{`${name} `}</KivText>}
              <KivText
                type={TEXT_TYPE.BODY_2}
                parse={subject ? [{ pattern: createRegex(subject), style: styles.subject }] : undefined}
              >
                {sentence}
              </KivText>
            </KivText>
            <KivText type={TEXT_TYPE.TIPS_3} color={Colors.gray}>
              {age}
            </KivText>
          </View>
        </ButtonPreventDoubleClick>
      </KivSwipeable>
    </Animated.View>
  );
});
