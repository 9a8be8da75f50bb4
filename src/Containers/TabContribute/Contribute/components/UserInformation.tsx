/*
 * Shows whose contributions the page lists: a heading, the avatar and the name of the current
 * user. It takes no props and reads the profile from the store, so it follows profile changes by
 * itself.
 */
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivText } from '@/Components/KivText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../TabContribute.styles';

export const UserInformation = withMemo(() => {
  const { styles } = useStyles();
  const avatar = useAppSelector(ProfileSelectors.selectCurrentUserAvatar);
  const user = useAppSelector(ProfileSelectors.selectCurrentUser);
  // The avatar is disabled, so it is here only to be seen. Without a user the name stays empty
  // while the heading remains.
  return (
    <View style={styles.user}>
      <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header">
        {t('contribute.your.contribute.profile')}
      </KivText>
      <Avatar avatar={avatar} size={104} disabled />
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.name}>
        {user?.name}
      </KivText>
    </View>
  );
});
