import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { UserRecord } from '@/State/Profile';
import { Colors, TEXT_TYPE } from '@/Themes';

import { Avatar } from '../components/ProfileInfo/Avatar';
import { useProfilePictures } from '../components/useProfilePictures';
import { getGenderText, getValues, isPublic, USER_FIELD_LIST } from './fields';
import { useStyles } from './styles';

type Props = { userId: number; profile: UserRecord; isOwner: boolean };

/** What others may see of it, and all of it to the user. */
export const ProfileInformation = withMemo(({ userId, profile, isOwner }: Props) => {
  const { styles } = useStyles();
  const { onViewAvatar } = useProfilePictures(userId);
  const values = getValues(profile);
  const shown = { ...values, gender: getGenderText(values.gender) };
  return (
    <View style={styles.screen}>
      <Header title={t('common.personal.info')} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Avatar userId={userId} isOwner={false} ringStyle={styles.disc} onPress={onViewAvatar} />
          <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.name}>
            {profile.name}
          </KivText>
          {isOwner && (
            <KivButton
              type={BUTTON_TYPE.SOLID_SMALL}
              style={styles.edit}
              onPress={() => push(ROUTE_NAME.UPDATE_PROFILE_INFORMATION, { userId })}
            >
              {t('common.edit.profile')}
            </KivButton>
          )}
        </View>
        {USER_FIELD_LIST.filter(({ key }) => key !== 'name').map(({ key, label }) => {
          const isShown = isOwner || isPublic(key, values.publicField);
          return (
            <View key={key} style={[styles.item, key === 'introduction' && styles.itemBelow]}>
              <KivText type={TEXT_TYPE.TITLE_1} style={styles.label}>
                {t(label)}
              </KivText>
              <KivText color={isShown ? undefined : Colors.gray} style={styles.value}>
                {isShown ? shown[key] : t('common.hide.information')}
              </KivText>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
});
