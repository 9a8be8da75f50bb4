import { useState } from 'react';

import { MenuSheet } from '@/Components/MenuSheet';
import { ModalChangeAccessType } from '@/Components/ModalChangeAccessType';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useOpening } from '@/Components/modalKit/useOpening';
import { PLAN_STATUS } from '@/Config/plans';
import { ACCESS_TYPE, POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { noteScreen, push, ROUTE_NAME, type ParamsOf } from '@/Navigation/service';
import { PlanActions, type PlanRecord } from '@/State/Plan';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';
import { showErrorMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

type Plan = Partial<PlanRecord>;

/** Opens the composer with the plan as a post for everybody. */
export const sharePlan = (dataPlan: Plan, params?: ParamsOf<'CREATE_POST'>) => {
  if (!dataPlan.totalLocations) {
    showErrorMessage({ message: t('errors.share.post.invalid.total.locations') });
    return;
  }
  CheckOnlyCreateOnePostAtOneTime(() =>
    push(ROUTE_NAME.CREATE_POST, {
      postType: POST_TYPE.SHARE_PLAN,
      // One that has places is there whole.
      dataPlan: dataPlan as PlanRecord,
      showOnMode: SHOW_ON_MODE.COMMUNITY,
      ...params,
    }),
  )();
};

type Options = {
  /** Called while the user still looks at the same screen. */
  onDeleted?: () => void;
};

/** What the owner of a plan can do with it: choose who sees it, share, change and delete it. */
export const usePlanMenus = ({ onDeleted }: Options = {}) => {
  const dispatch = useAppDispatch();
  const audience = useOpening();
  const actions = useOpening();
  const [plan, setPlan] = useState<Plan>({});
  /** The plan that is being deleted or has been, the last of them. */
  const [deletingId, setDeletingId] = useState<number>();

  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.DELETE_PLAN,
    onDelete() {
      if (!plan.id || plan.id === deletingId) return;
      setDeletingId(plan.id);
      const isStillHere = noteScreen();
      const callback = (error?: unknown) => {
        if (!error) return isStillHere() && onDeleted?.();
        setDeletingId(undefined);
        return tellFailure(error);
      };
      dispatch(PlanActions.deletePlanRequest({ planId: plan.id, callback }));
    },
  });
  const planMenuHandlers = useHandlers({
    ON_TOGGLE_MODAL_PUBLIC_PLAN(given: Plan) {
      setPlan(given);
      audience.open();
    },
    ON_TOGGLE_MODAL_SHARE_PLAN(given: Plan) {
      setPlan(given);
      actions.open();
    },
  });
  const changeAccessType = (accessType: ACCESS_TYPE) => {
    if (!plan.id) return;
    dispatch(PlanActions.updatePlanRequest({ planId: plan.id, accessType, callback: tellFailure }));
  };
  const canShare = plan.accessType === ACCESS_TYPE.PUBLIC && plan.status === PLAN_STATUS.COMPLETED;
  const after = { isAfterHiding: true };
  const renderPlanMenus = () => (
    <>
      {audience.isNeeded && (
        <ModalChangeAccessType
          isVisible={audience.isVisible}
          onCloseModal={audience.close}
          onChangeAccessType={changeAccessType}
        />
      )}
      {actions.isNeeded && (
        <MenuSheet
          isVisible={actions.isVisible}
          onCloseModal={actions.close}
          entries={[
            canShare && { ...after, text: t('common.plan.share'), onPress: () => sharePlan(plan) },
            {
              ...after,
              text: t('common.plan.edit'),
              onPress: () => push(ROUTE_NAME.CREATE_PLAN, { planId: plan.id }),
            },
            {
              ...after,
              text: t('common.delete'),
              isDangerous: true,
              onPress: modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM,
            },
          ]}
        />
      )}
      {renderModalConfirm()}
    </>
  );
  return { planMenuHandlers, renderPlanMenus, deletingId };
};
