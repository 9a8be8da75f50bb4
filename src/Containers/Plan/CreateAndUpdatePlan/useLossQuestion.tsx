import { useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { Colors, Images } from '@/Themes';

/** Asks before places are deleted with the days that a plan loses. */
export const useLossQuestion = () => {
  const { isNeeded, isVisible, open, close } = useOpening();
  const end = useRef<(isAgreed: boolean) => void>(undefined);
  const { ask, answer } = useHandlers({
    ask() {
      open();
      return new Promise<boolean>((resolve) => {
        end.current = resolve;
      });
    },
    answer(isAgreed: boolean) {
      close();
      end.current?.(isAgreed);
    },
  });
  const renderLossQuestion = () =>
    isNeeded && (
      <QuestionModal
        visible={isVisible}
        questionText={t('create.plan.question.fewer.days')}
        approveBtnText={t('common.save')}
        rejectBtnText={t('common.no')}
        sourceImage={Images.question}
        colorApproveBtn={Colors.sunsetOrange}
        onApprove={() => answer(true)}
        onReject={() => answer(false)}
      />
    );
  return { ask, renderLossQuestion };
};
