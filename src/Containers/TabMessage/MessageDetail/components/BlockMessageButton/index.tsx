import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { TouchableScale } from '@/Components/TouchableScale';
import { BLOCK_MESSAGE_STATUS } from '@/Config/messages';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { BlockActions, BlockSelectors } from '@/State/Block';
import { Colors, TEXT_TYPE } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import { useStyles } from './styles';

const getBockMessageContent = (status: BLOCK_MESSAGE_STATUS): TextKey => {
  if (status === BLOCK_MESSAGE_STATUS.TO_BLOCK) return 'common.unblock';
  if (status === BLOCK_MESSAGE_STATUS.IS_BLOCKED) return 'common.cannot.contact.with.this.user';
  return 'common.user.not.available';
};

type Props = { blockStatus: BLOCK_MESSAGE_STATUS; targetUserId?: number };

/** Takes the place of the input: says why the two cannot write to each other, and lets the user end their own block. */
export const BlockMessageButton = withMemo(({ blockStatus, targetUserId = 0 }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const dispatch = useAppDispatch();
  const question = useOpening();
  const isUnblocking = useAppSelector(BlockSelectors.selectLoadingBlockUser(targetUserId));
  const canUnblock = blockStatus === BLOCK_MESSAGE_STATUS.TO_BLOCK;

  const unblock = () => {
    question.close();
    if (!targetUserId) return;
    dispatch(BlockActions.blockUserRequest({ targetUserId, useUnblockAPI: true, callback: tellFailure }));
  };

  return (
    <View style={[styles.bar, !canUnblock && styles.closed]}>
      <TouchableScale
        style={styles.button}
        disabled={!canUnblock || isUnblocking}
        accessibilityRole={canUnblock ? 'button' : 'text'}
        aria-busy={isUnblocking}
        onPress={question.open}
      >
        <KivText type={TEXT_TYPE.TITLE_1} color={canUnblock ? Colors.crimson : dynamicColors.black}>
          {t(getBockMessageContent(blockStatus))}
        </KivText>
      </TouchableScale>
      {question.isNeeded && (
        <QuestionModal
          visible={question.isVisible}
          questionText={t('common.confirm.unblock.user')}
          approveBtnText={t('common.unblock')}
          onReject={question.close}
          onApprove={unblock}
        />
      )}
    </View>
  );
});
