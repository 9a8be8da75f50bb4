import { View } from 'react-native';

import { ButtonFollow } from '@/Components/ButtonFollow';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { lazyDialog } from '@/Components/lazyPart';
import { useOpening } from '@/Components/modalKit/useOpening';
import { RecordPlace } from '@/Components/RecordPlace';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useOpenChat } from '@/HOOK/useOpenChat';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { BlockSelectors } from '@/State/Block';
import { ProfileSelectors } from '@/State/Profile';
import { Colors, Images, Size, TEXT_TYPE } from '@/Themes';

import type { ProfileInfoProps } from '.';
import { Avatar } from './Avatar';
import { Counters } from './Counters';
import { isTavuroUser } from './isTavuroUser';
import { useStyles } from './styles';

const ModalChangeIntroduction = lazyDialog(() => import('./ModalChangeIntroduction'));

/** The card below the cover: who somebody is. */
export const Description = withMemo((props: ProfileInfoProps & { isOwner: boolean }) => {
  const { userId, isOwner, isNotAvailable, load, onPressAvatar } = props;
  const { styles, dynamicColors } = useStyles();
  const profile = useAppSelector(ProfileSelectors.selectUserById(userId));
  const isBlockedByMe = useAppSelector(BlockSelectors.selectIsBlockedByMe(userId));
  const change = useOpening();
  const { isOpeningChat, openChat } = useOpenChat(userId);
  const { name, profession, publicField, label } = profile ?? {};
  const bio = profile?.bio ?? '';
  const shownBio = bio || (isOwner ? t('modal.profile.bio.placeholder') : '');

  return (
    <View style={styles.card}>
      <View style={styles.raised}>
        <Avatar userId={userId} isOwner={isOwner} isNotAvailable={isNotAvailable} onPress={onPressAvatar} />
      </View>
      <View style={styles.nameRow}>
        <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.name}>
          {isNotAvailable ? t('common.user.tavuro') : name}
        </KivText>
        {!isNotAvailable && !!label?.first1000 && <KivImage source={Images.yellowTick} style={styles.tick} />}
      </View>
      {isNotAvailable && (
        <View style={styles.closed}>
          <KivIcon name="lock" size={Size.width40} color={dynamicColors.gray} />
          <KivText type={TEXT_TYPE.HEADING_4} style={styles.centred}>
            {t('post.content.not.show')}
          </KivText>
          <KivText color={Colors.gray} style={styles.centred}>
            {t(isBlockedByMe ? 'user.blocked.by.you' : 'user.content.not.show.description')}
          </KivText>
        </View>
      )}
      {!isNotAvailable && load && <RecordPlace load={load} />}
      {!isNotAvailable && !load && profile && (
        <>
          {!!profession && !!publicField?.profession && (
            <KivText style={styles.centred}>({profession})</KivText>
          )}
          {!!shownBio && (
            <ButtonPreventDoubleClick
              ignoreHitSlop
              disabled={!isOwner}
              accessibilityRole={isOwner ? 'button' : 'none'}
              style={styles.bio}
              onPress={change.open}
            >
              <KivText
                color={bio ? dynamicColors.azureRadiance : Colors.gray}
                style={[styles.centred, styles.bioText]}
              >
                {shownBio}
              </KivText>
            </ButtonPreventDoubleClick>
          )}
          {!isOwner && (
            <View style={styles.buttons}>
              <ButtonFollow userId={userId} buttonStyle={styles.button} />
              {!isTavuroUser(userId) && (
                <KivButton
                  type={BUTTON_TYPE.OUTLINE_SMALL}
                  icon="message"
                  loading={isOpeningChat}
                  style={styles.button}
                  onPress={openChat}
                >
                  {t('common.inbox')}
                </KivButton>
              )}
            </View>
          )}
          <Counters
            profile={profile}
            onPressFollowers={props.onPressFollowers}
            onPressFollowings={props.onPressFollowings}
          />
        </>
      )}
      {change.isNeeded && (
        <ModalChangeIntroduction isVisible={change.isVisible} initValue={bio} onCloseModal={change.close} />
      )}
    </View>
  );
});
