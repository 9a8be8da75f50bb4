import { memo } from 'react';
import { View } from 'react-native';

import { ButtonIconWithBadge } from '@/Components/ButtonIconWithBadge';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import { LanguageSelectors } from '@/State/Language';
import { ProfileSelectors } from '@/State/Profile';

import { ROUTE_NAME } from '../service';
import { useStyles } from './styles';
import { tabBarJson, type TabName } from './tabBarJson';

type Props = { isFocused: boolean; routeName: TabName; tabBarBadge: number };

export const TabBarItem = memo(({ isFocused, routeName, tabBarBadge }: Props) => {
  const { styles } = useStyles();
  // Labels change with the language.
  useAppSelector(LanguageSelectors.selectLanguage);
  const avatar = useAppSelector(ProfileSelectors.selectCurrentUserAvatar);
  const { iconName, label } = tabBarJson[routeName];

  return (
    <View style={styles.item}>
      {avatar && routeName === ROUTE_NAME.TAB_PROFILE ? (
        <View style={[styles.avatarRing, isFocused && styles.avatarRingFocused]}>
          <KivImage source={avatar} style={styles.avatar} />
        </View>
      ) : (
        <ButtonIconWithBadge
          disable
          iconName={isFocused ? iconName : `${iconName}-outline`}
          countNew={tabBarBadge}
          iconStyle={[styles.icon, isFocused && styles.focused]}
        />
      )}
      <KivText style={[styles.label, isFocused && styles.labelFocused]}>{t(label)}</KivText>
    </View>
  );
});
