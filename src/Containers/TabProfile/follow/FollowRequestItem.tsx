import { useState } from 'react';
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { RoundButton } from '@/Components/RoundButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions, type FollowRequestEntry } from '@/State/Follow';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';
import { getFromNowWithFormatLanguage } from '@/Utils/relativeTimes';
import { tellFailure } from '@/Utils/tellFailure';

const useStyles = getStylesHook({
  item: { rowGap: 8, paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  texts: { flex: 1, rowGap: 2 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', columnGap: 10 },
  button: { minWidth: 110, height: 36 },
  close: { position: 'relative', top: 0, right: 0 },
});

type Busy = 'cancel' | 'accept';

/** Somebody who wants to follow the user, and the answers; once accepted, the way to follow back. */
export const FollowRequestItem = withMemo(({ item }: { item: FollowRequestEntry }) => {
  const { styles, dynamicColors } = useStyles();
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState<Busy>();
  const followingId = item.userId ?? item.user.id ?? 0;

  /** While one answer is on its way, the other one takes no presses. */
  const begin = (which: Busy) => {
    setBusy(which);
    const callback = (error?: unknown) => {
      setBusy(undefined);
      if (error) tellFailure(error);
    };
    return { followingId, userId: getCurrentUserId() ?? 0, callback };
  };
  const look = (which: Busy) => ({
    style: styles.button,
    color: dynamicColors.azureRadiance,
    loading: busy === which,
    disabled: !!busy && busy !== which,
  });

  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <Avatar avatar={item.user.avatar.url} userId={followingId} size={33} />
        <View style={styles.texts}>
          <NameBadge name={item.user.name ?? ''} userId={followingId}>
            <KivText type={TEXT_TYPE.BODY_2}>{` ${t('profile.follow.request.description')}`}</KivText>
          </NameBadge>
          <KivText type={TEXT_TYPE.TIPS_3} color={Colors.gray}>
            {getFromNowWithFormatLanguage(item.createdAt)}
          </KivText>
        </View>
      </View>
      {item.showFollowBack ? (
        <View style={styles.buttons}>
          <RoundButton
            icon="remove"
            label={t('common.close')}
            color={Colors.gray}
            textColor={Colors.white}
            style={styles.close}
            onPress={() => dispatch(FollowActions.removeFollowerRequest({ userId: followingId }))}
          />
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            {...look('accept')}
            onPress={() =>
              dispatch(FollowActions.followUser({ ...begin('accept'), shouldHandleFollowBack: true }))
            }
          >
            {t('common.follow.back')}
          </KivButton>
        </View>
      ) : (
        <View style={styles.buttons}>
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            {...look('cancel')}
            textColor={dynamicColors.azureRadiance}
            onPress={() => dispatch(FollowActions.rejectFollower(begin('cancel')))}
          >
            {t('common.remove')}
          </KivButton>
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            {...look('accept')}
            onPress={() => dispatch(FollowActions.acceptFollowUser(begin('accept')))}
          >
            {t('common.confirm')}
          </KivButton>
        </View>
      )}
    </View>
  );
});
