import type { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images } from '@/Themes';

type Props = { question: ReturnType<typeof useOpening>; onApprove: () => void };

/** Stands before the end of following somebody: to come back, the user needs their consent again. */
export const UnfollowQuestion = withMemo(({ question, onApprove }: Props) =>
  question.isNeeded ? (
    <QuestionModal
      visible={question.isVisible}
      questionText={t('profile.follow.unfollow.question')}
      sourceImage={Images.pita_question}
      approveBtnText={t('common.agree')}
      onApprove={onApprove}
      onReject={question.close}
      onCloseModal={question.close}
    />
  ) : null,
);
