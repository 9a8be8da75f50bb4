/*
 * Runs the report form: the state holds reason, error mark and loading flag, while the text lives
 * in a draft of its own. ON_SUBMIT checks the form and calls `createReport`, whose callback ends
 * in `finish`. If the form is still open then, the thanks wait in a slot until ON_HIDDEN runs it.
 */
import { createChoiceSlot } from '@/Components/modalKit/choiceSlot';
import type { ReasonType } from '@/Config/reports';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { useTextDraft } from '@/HOOK/useTextDraft';
import { t } from '@/Locales';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { getInitStateModalReport, getKeyTargetReport, NO_TARGET_KEY } from './reportKinds';
import type { ModalReportViewProps } from './types';

const thanks = createChoiceSlot();
const thank = () => showSuccessMessage({ message: t('user.report.success') });

export function useModalReportLogic(props: ModalReportViewProps) {
  const [state, setState] = useMergingState(() => getInitStateModalReport(props.reportType));
  const { reportType, data: place, targetId } = props;
  const targetKey = getKeyTargetReport(reportType, place);
  // The key names both the kind of target and its id, so what was typed about post 7 does not
  // appear for post 8.
  const draft = useTextDraft(`report-${targetKey}-${targetId}`);
  const latest = useDataToRef({ ...props, ...state, ...draft, targetKey });

  const startAnew = () => setState(getInitStateModalReport(latest.current.reportType));

  // The user may have left the dialog before the answer came. Then no hiding will follow to start
  // the form anew and give thanks, so both happen here at once. After an error the reason and the
  // text stay for another try.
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
    ON_CHANGE_CONTENT(text: string) {
      latest.current.keepText(text);
      setState({ error: !text.trim() });
    },
    ON_SUBMIT() {
      const { reasonType, defaultType, text, keepText, loading, ...report } = latest.current;
      if (loading) return;
      const content = text.trim();
      // Only the default reason needs a description: blanks alone stop here, while another reason
      // goes out with an empty `content`.
      if (!content && reasonType === defaultType) return setState({ error: true });
      if (report.targetKey === NO_TARGET_KEY)
        return showErrorMessage({ message: t('location.not.available'), intoModal: true });
      setState({ loading: true });
      latest.current.createReport({
        data: {
          reportType: report.reportType,
          reasonType: reasonType || undefined,
          content,
          [report.targetKey]: report.targetId,
        },
        callback(error) {
          // This `keepText` was read at the time of sending, whereas `finish` looks at the props
          // as they are when the answer comes.
          if (!error) keepText();
          finish(error);
        },
      });
    },
    ON_CANCEL() {
      const { loading, keepText, onCloseModal } = latest.current;
      // While a report is on its way its text stays, because a failure would leave it to be sent
      // again.
      if (!loading) keepText();
      onCloseModal();
    },
    ON_WILL_SHOW: thanks.drop,
    ON_HIDDEN() {
      // What is on its way stays, for whoever looks again.
      if (!latest.current.loading) startAnew();
      thanks.run();
    },
  });

  return { state, text: draft.text, handlers };
}
