import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { RecordPlace } from '@/Components/RecordPlace';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ROUTE_NAME, type ScreenOf } from '@/Navigation/service';
import { ProfileSelectors } from '@/State/Profile';
import { Colors } from '@/Themes';
import { toId } from '@/Utils/toId';

import { useProfileRecord } from '../components/useProfileRecord';
import { ProfileInformation } from './ProfileInformation';
import { UpdateProfileInformation } from './UpdateProfileInformation';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

type Props = ScreenOf<'PROFILE_INFORMATION' | 'UPDATE_PROFILE_INFORMATION'>;

/** What a user has told of themselves: to read, or for its owner to change. */
export const Information = withMemo(({ route }: Props) => {
  const { styles } = useStyles();
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId) ?? 0;
  const userId = toId(route.params?.userId) ?? currentUserId;
  const isOwner = userId === currentUserId;
  const { profile, load, isLoaded } = useProfileRecord(userId);

  if (!profile || !isLoaded || load.isGone)
    return (
      <View style={styles.screen}>
        <Header title={t('common.personal.info')} />
        <RecordPlace load={load} />
      </View>
    );
  if (isOwner && route.name === ROUTE_NAME.UPDATE_PROFILE_INFORMATION)
    return <UpdateProfileInformation userId={userId} profile={profile} />;
  return <ProfileInformation userId={userId} profile={profile} isOwner={isOwner} />;
});
