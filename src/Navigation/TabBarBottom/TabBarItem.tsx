/*
 * Draws the inside of one tab button: a picture with a label below it. The name of the route picks
 * glyph and label from tabBarJson, while the avatar comes from the store. The profile tab shows
 * the avatar in a ring once there is one, and its glyph until then.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { NumberBadge } from '@/Components/NumberBadge';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';
import { Images } from '@/Themes';

import { ROUTE_NAME } from '../service';
import { useStyles } from './styles';
import { tabBarJson, type TabName } from './tabBarJson';

type Props = { isFocused: boolean; routeName: TabName; tabBarBadge: number };

/** Looks only: the button around it takes the presses and has the name. */
export const TabBarItem = withMemo(({ isFocused, routeName, tabBarBadge }: Props) => {
  const { styles } = useStyles();
  // Each item reads this, though only the profile tab shows it. That branch draws no badge, so a
  // count on the profile tab is seen only while the glyph stands in.
  const avatar = useAppSelector(ProfileSelectors.selectCurrentUserAvatar);
  // The focused tab uses the plain glyph name, the others add a suffix: "home" in front,
  // "home-outline" otherwise. Both glyphs have to exist in the icon set.
  const { iconName, label } = tabBarJson[routeName];

  return (
    <View style={styles.item} pointerEvents="none" aria-hidden>
      <View style={styles.picture}>
        {avatar && routeName === ROUTE_NAME.TAB_PROFILE ? (
          <View style={[styles.avatarRing, isFocused && styles.avatarRingFocused]}>
            <KivImage source={avatar} fallback={Images.avatarDefault} style={styles.avatar} />
          </View>
        ) : (
          <>
            <KivIcon
              name={isFocused ? iconName : `${iconName}-outline`}
              style={[styles.icon, isFocused && styles.focused]}
            />
            {tabBarBadge > 0 && <NumberBadge value={tabBarBadge} containerStyle={styles.badge} />}
          </>
        )}
      </View>
      <KivText style={[styles.label, isFocused && styles.labelFocused]}>{t(label)}</KivText>
    </View>
  );
});
