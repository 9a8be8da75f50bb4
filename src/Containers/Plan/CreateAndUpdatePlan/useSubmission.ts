import { useRef } from 'react';

import { ACTION_TYPE, useModalActionSheet, type ActionOption } from '@/Components/ModalActionSheet';
import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { PLAN_STATUS } from '@/Config/plans';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { t } from '@/Locales';
import { goBack, ROUTE_NAME } from '@/Navigation/service';
import type { PlanRecord } from '@/State/Plan';
import { showSuccessMessage, showWarningMessage } from '@/Utils/flashMessage';
import { dismissKeyboard } from '@/Utils/layout';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { sharePlan } from '../components/usePlanMenus';
import { keepFittingDays } from './keepFittingDays';
import { formatPlanToSubmit, validate, type PlanValues } from './values';

const DRAFT_OPTIONS: ActionOption[] = [
  { type: ACTION_TYPE.SAVE_DRAFT, label: 'common.save.draft' },
  { type: ACTION_TYPE.NO_SAVE_DRAFT, label: 'common.not.save.draft' },
  { type: ACTION_TYPE.CONTINUE_EDIT, label: 'common.continue.edit' },
];

type Options = {
  props: Props;
  initial: PlanValues;
  isReady: boolean;
  plan?: PlanRecord;
  /** Whether good values may really be sent. */
  confirm: (values: PlanValues) => Promise<boolean>;
  saveDraft: () => void;
};

/** Holds the form, sends it, and asks before it is left. */
export const useSubmission = ({ props, initial, isReady, plan, confirm, saveDraft }: Options) => {
  const { planId } = props;
  const isUpdate = !!planId;
  const isDraft = useRef(false);

  const form = useKeptForm<PlanValues>(
    `plan-${planId ?? 'new'}`,
    initial,
    // A draft is saved as it is.
    (values) => (isDraft.current ? {} : validate(values, { isUpdate, plan })),
    async (values, _, subject) => {
      const isForDraft = isDraft.current;
      if (!(await confirm(values))) return false;
      return new Promise<boolean>((end) => {
        const request = formatPlanToSubmit(values, isForDraft);
        const callback = (error?: unknown, saved?: PlanRecord) => {
          end(!error);
          if (error) return tellFailure(error);
          return finish(isForDraft, saved);
        };
        if (planId) props.updatePlan({ planId, ...request, callback });
        else props.createPlan({ ...request, subject, callback });
      });
    },
    { fit: keepFittingDays, isReady },
  );

  const data = useDataToRef({ ...props, form });
  const { submit } = useHandlers({
    submit(isForDraft: boolean) {
      if (data.current.createPlanLoading) return;
      dismissKeyboard();
      // Read before the first pause of the form's own `submit`.
      isDraft.current = isForDraft;
      void data.current.form.submit();
      isDraft.current = false;
    },
  });

  const goOn = useRef<() => void>(undefined);
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: DRAFT_OPTIONS,
    onPress(type) {
      if (type === ACTION_TYPE.NO_SAVE_DRAFT) goOn.current?.();
      if (type !== ACTION_TYPE.SAVE_DRAFT) return;
      if (form.values.planName.trim()) saveDraft();
      else showWarningMessage({ message: t('create.plan.require.plan.name') });
    },
  });
  const askForDraft = (leaveNow: () => void) => {
    goOn.current = leaveNow;
    dismissKeyboard();
    modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
  };
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    form,
    questionText: t('create.plan.confirm.back'),
    approveBtnText: t('common.yes'),
    open: plan?.status === PLAN_STATUS.COMPLETED ? undefined : askForDraft,
  });

  function finish(isForDraft: boolean, saved?: PlanRecord) {
    let isSharing = false;
    if (props.isAllowCreateSharePlan && !isForDraft && saved)
      leave(() => {
        isSharing = true;
        goBack();
        sharePlan(saved, { goBackRouteName: ROUTE_NAME.COMMUNITY });
      });
    else leave();
    // The composer shows the plan, or a message says why it does not open.
    if (isSharing) return;
    showSuccessMessage({ message: t(isUpdate ? 'update.plan.success' : 'create.plan.success') });
  }

  return { form, submit, renderModalActionSheet, renderLeaveQuestion };
};
