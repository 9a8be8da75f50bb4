/*
 * Draws one of two button pairs for a follow request, depending on `showFollowBack` in the entry.
 * Apart from closing, each press goes through `begin`, which marks the answer as under way and
 * builds the payload, and the callback in that payload lifts the mark again. The component does
 * not change the entry itself: the other pair appears when a new `item` comes in.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { KivButton, type KivButtonProps } from '@/Components/KivButton';
import { RoundButton } from '@/Components/RoundButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions, type FollowRequestEntry } from '@/State/Follow';
import { Colors } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';
import { tellFailure } from '@/Utils/tellFailure';

const useStyles = getStylesHook({
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', columnGap: 10 },
  close: { position: 'relative', top: 0, right: 0 },
});

/**
 * `??` passes over null and undefined only. With no `userId` and a `user.id` of 7 the result is 7;
 * with neither it is 0.
 */
export const getRequestSender = ({ userId, user }: FollowRequestEntry) => userId ?? user.id ?? 0;

type Busy = 'cancel' | 'accept';
type Props = { item: FollowRequestEntry; buttonStyle: KivButtonProps['style'] };

/** The answers to a request; once it is accepted, the way to follow back. */
export const RequestButtons = withMemo(({ item, buttonStyle }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const dispatch = useAppDispatch();
  // Undefined while no answer is under way. Confirming and following back can share 'accept', as
  // they are never shown together.
  const [busy, setBusy] = useState<Busy>();
  const followingId = getRequestSender(item);

  /** While one answer is on its way, the other one takes no presses. */
  const begin = (which: Busy) => {
    setBusy(which);
    // Clears the mark after a success as well as a failure; without that the other button would
    // stay disabled.
    const callback = (error?: unknown) => {
      setBusy(undefined);
      if (error) tellFailure(error);
    };
    // `followingId` is the sender of the request and `userId` the signed-in user, or 0 when there
    // is none.
    return { followingId, userId: getCurrentUserId() ?? 0, callback };
  };
  // While `busy` is 'cancel', `look('cancel')` gives loading and `look('accept')` gives disabled.
  const look = (which: Busy) => ({
    style: buttonStyle,
    color: dynamicColors.azureRadiance,
    loading: busy === which,
    disabled: !!busy && busy !== which,
  });

  if (item.showFollowBack)
    return (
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
    );
  return (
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
  );
});
