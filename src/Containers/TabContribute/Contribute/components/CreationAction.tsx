/*
 * Offers three shortcuts side by side, each opening the screen where something new is added. The
 * shortcuts are described as data first and then drawn by one shared layout.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';
import { Colors, getTextColor, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../TabContribute.styles';

/** The ways to a new place, a review and a price. */
export const CreationAction = withMemo(() => {
  const { styles, isDarkMode } = useStyles();
  // Built inside the component so that t runs at each render. The icon also serves as the React
  // key below, so two shortcuts must not share one.
  const shortcuts = [
    {
      icon: 'pin',
      label: t('create.location.title'),
      // Opens its form directly, as the price shortcut does. The review between them passes
      // CheckOnlyCreateOnePostAtOneTime first, because it leads to a post.
      onPress: () => push(ROUTE_NAME.CREATE_LOCATION),
    },
    {
      icon: 'pen-edit',
      label: `${t('common.write')} ${t('common.rating.lowercase')}`,
      onPress: CheckOnlyCreateOnePostAtOneTime(() => push(ROUTE_NAME.CHOOSE_LOCATION)),
    },
    {
      icon: 'price',
      label: t('contribute.item.price'),
      onPress: () => push(ROUTE_NAME.CONTRIBUTE_CREATE_GOODS),
    },
  ];
  // The whole column of icon and text is the touch target, and the label serves as both the
  // visible text and the accessibility label.
  return (
    <View style={styles.shortcuts}>
      {shortcuts.map(({ icon, label, onPress }) => (
        <TouchableScale
          key={icon}
          accessibilityLabel={label}
          hitSlop={0}
          style={styles.shortcut}
          onPress={onPress}
        >
          <View style={styles.shortcutIcon}>
            <KivIcon name={icon} size={Size.font20} color={getTextColor(Colors.azureRadiance, isDarkMode)} />
          </View>
          <KivText type={TEXT_TYPE.TIPS_2} style={styles.shortcutText}>
            {label}
          </KivText>
        </TouchableScale>
      ))}
    </View>
  );
});
