/*
 * Keeps the state of the unblock form, its submission and the thanks. A submit goes out through
 * the store action and comes back by `callback` to `ON_ANSWER`. If the form is still open, success
 * hides it and sets `isReportSuccess`, which `ON_MODAL_REPORT_HIDE` then turns into the thanks. If
 * it was closed before, `ON_ANSWER` shows the thanks itself.
 */
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { noteOpening } from '@/Navigation/service';
import { describeFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/** The way from the unblock form to the notice that thanks for it; the two never cover each other. */
export function useUnblockRequest({ feedbacksUnblockAccount }: Pick<Props, 'feedbacksUnblockAccount'>) {
  const [state, setState] = useMergingState({
    isSubmittingReplyFeedback: false,
    submitReplyFeedbackError: '',
    isReportModalVisible: false,
    isReportModalSuccessVisible: false,
    isReportSuccess: false,
  });
  const data = useDataToRef({ ...state, feedbacksUnblockAccount });

  const handlers = useHandlers({
    ON_CONTACT_PRESS: () => setState({ isReportModalVisible: true, submitReplyFeedbackError: '' }),
    ON_REPORT_SUBMIT(email: string, content: string, onSent: () => void) {
      // A second press while a request is under way sends nothing.
      if (data.current.isSubmittingReplyFeedback) return;
      setState({ isSubmittingReplyFeedback: true, submitReplyFeedbackError: '' });
      // Taken before the request, so that it covers the whole wait for the answer.
      const isStillWanted = noteOpening();
      data.current.feedbacksUnblockAccount({
        content,
        email: email.trim(),
        callback(error?: unknown) {
          // Skipped on an error, so the written message is left for another try.
          if (!error) onSent();
          handlers.ON_ANSWER(error, isStillWanted);
        },
      });
    },
    ON_ANSWER(error: unknown, isStillWanted: () => boolean) {
      setState({ isSubmittingReplyFeedback: false });
      if (error) return setState({ submitReplyFeedbackError: describeFailure(error) });
      // A form that was closed meanwhile does not report its hiding any more.
      const wasClosed = !data.current.isReportModalVisible;
      // With the form open, the thanks wait for it to hide. With it closed, they show at once if
      // still wanted, and otherwise not at all.
      const isThanked = !wasClosed || isStillWanted();
      setState({
        isReportSuccess: isThanked,
        isReportModalVisible: false,
        isReportModalSuccessVisible: wasClosed && isThanked,
      });
    },
    ON_MODAL_REPORT_CLOSE: () => setState({ isReportModalVisible: false }),
    ON_MODAL_REPORT_HIDE: () =>
      setState(({ isReportSuccess }) => ({ isReportModalSuccessVisible: isReportSuccess })),
    // Resets `isReportSuccess` too; otherwise the next hiding of the form would bring the thanks
    // back.
    ON_MODAL_REPORT_SUCCESS_CLOSE: () =>
      setState({ isReportSuccess: false, isReportModalSuccessVisible: false }),
    CLEAR_ERROR: () => setState({ submitReplyFeedbackError: '' }),
  });

  return { state, handlers };
}
