import { createChoiceSlot } from '@/Components/modalKit/choiceSlot';
import type { ReasonType } from '@/Config/reports';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { getInitStateModalReport, getKeyTargetReport, NO_TARGET_KEY } from './reportKinds';
import type { ModalReportViewProps } from './types';

const thanks = createChoiceSlot();
const thank = () => showSuccessMessage({ message: t('user.report.success') });

export function useModalReportLogic(props: ModalReportViewProps) {
  const [state, setState] = useMergingState(() => getInitStateModalReport(props.reportType));
  const latest = useDataToRef({ ...props, ...state });

  const startAnew = () => setState(getInitStateModalReport(latest.current.reportType));

  const finish = (error?: unknown) => {
    setState({ loading: false });
    const { isVisible, onCloseModal } = latest.current;
    if (error) return tellFailure(error);
    if (isVisible) {
      thanks.put(thank);
      onCloseModal();
    } else {
      startAnew();
      thank();
    }
  };

  const handlers = useHandlers({
    ON_CHANGE_REPORT_TYPE: (reasonType: ReasonType) => setState({ reasonType }),
    ON_CHANGE_CONTENT: (text: string) => setState({ text, error: !text.trim() }),
    ON_SUBMIT() {
      const { reportType, reasonType, defaultType, text, targetId, data, loading } = latest.current;
      if (loading) return;
      const content = text.trim();
      if (!content && reasonType === defaultType) return setState({ error: true });
      const targetKey = getKeyTargetReport(reportType, data);
      if (targetKey === NO_TARGET_KEY)
        return showErrorMessage({ message: t('location.not.available'), intoModal: true });
      setState({ loading: true });
      latest.current.createReport({
        data: { reportType, reasonType: reasonType || undefined, content, [targetKey]: targetId },
        callback: finish,
      });
    },
    ON_WILL_SHOW: thanks.drop,
    ON_HIDDEN() {
      // What is on its way stays, for whoever looks again.
      if (!latest.current.loading) startAnew();
      thanks.run();
    },
  });

  return { state, handlers };
}
