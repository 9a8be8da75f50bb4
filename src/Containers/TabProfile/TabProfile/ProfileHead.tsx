/*
 * Stacks the parts above the posts, with grey bands between them and the title of the posts at the
 * end. The owner also gets a button for personal locations and an area for creating a post.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { getLongName } from '@/Utils/textFormat';

import { CreatePostArea, LocationVisited, PersonalLocationButton, ProfileInfo } from '../components';
import type { ProfileInfoProps } from '../components/ProfileInfo';
import { useStyles } from './TabProfile.styles';

/**
 * What is left after isOwner and name goes on to ProfileInfo, so a prop added there passes through
 * unchanged.
 */
type Props = ProfileInfoProps & { isOwner: boolean; name: string };

/** All that stands above the posts of a profile. */
export const ProfileHead = withMemo(({ isOwner, name, ...info }: Props) => {
  const { styles } = useStyles();
  // The owner's button brings its own band inside the condition; outside it, other users' profiles
  // would show two bands in a row.
  return (
    <>
      <ProfileInfo {...info} />
      <View style={styles.band} />
      <LocationVisited userId={info.userId} />
      <View style={styles.band} />
      {isOwner && (
        <>
          <PersonalLocationButton />
          <View style={styles.band} />
        </>
      )}
      <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
        {isOwner ? t('common.posts.own') : t('common.posts.of', { name: getLongName({ text: name }) })}
      </KivText>
      {isOwner && <CreatePostArea />}
    </>
  );
});
