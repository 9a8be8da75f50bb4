import { useState } from 'react';

import { KivButton } from '@/Components/KivButton';
import { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions } from '@/State/Follow';
import { Colors, Images } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';
import { QuietFailure } from '@/Utils/tellFailure';

const useStyles = getStylesHook({
  button: { height: 36, paddingHorizontal: 12, backgroundColor: Colors.silver, borderColor: Colors.silver },
});

/** Takes one of the signed-in user's followers away, after a question. */
export const ButtonRejectFollow = withMemo(({ userId: followingId }: { userId: number }) => {
  const { styles, dynamicColors } = useStyles();
  const dispatch = useAppDispatch();
  const question = useOpening();
  const [loading, setLoading] = useState(false);

  const remove = () => {
    const pair = { followingId, userId: getCurrentUserId() ?? 0 };
    setLoading(true);
    dispatch(
      FollowActions.rejectFollower({
        ...pair,
        callback(error) {
          setLoading(false);
          if (error instanceof QuietFailure) return;
          if (error) {
            showErrorMessage({ message: t('profile.follow.remove.follow.failed') });
            return;
          }
          showSuccessMessage({ message: t('profile.follow.remove.follow.successful') });
          dispatch(FollowActions.removeFollower(pair));
        },
      }),
    );
  };

  return (
    <>
      <KivButton
        type={BUTTON_TYPE.SOLID_SMALL}
        textColor={dynamicColors.black}
        loading={loading}
        isOnlyIcon={loading}
        style={styles.button}
        onPress={question.open}
      >
        {t('profile.follower.remove')}
      </KivButton>
      {question.isNeeded && (
        <QuestionModal
          visible={question.isVisible}
          questionText={t('profile.follow.remove.question')}
          sourceImage={Images.pita_question}
          approveBtnText={t('common.agree')}
          onApprove={remove}
          onReject={question.close}
          onCloseModal={question.close}
        />
      )}
    </>
  );
});
