/*
 * Draws the screen for a new or an existing plan out of what useCreateAndUpdatePlanLogic returns,
 * and keeps no state of its own. The button in the header submits the form, and it is disabled
 * until something has changed. Once the plan is loaded, the list gets its rows as props and the
 * form through a context; until then RecordPlace stands there with the load. The two dialogs for a
 * place work on state.selectedTask and report back through the handlers.
 */
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivDateTimePickerModal } from '@/Components/KivDateTimePickerModal';
import { RecordPlace } from '@/Components/RecordPlace';
import { FORMAT_TIME } from '@/Config/dates';
import { DEFAULT_TASK_HOUR } from '@/Config/plans';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { dayjs } from '@/Utils/dayjs';

import type { Props } from '.';
import { ModalInputNote, PlanFormContext, TaskList } from './components';
import { useCreateAndUpdatePlanLogic } from './CreateAndUpdatePlan.logic';
import { useStyles } from './CreateAndUpdatePlan.styles';
import { useFirstWrong } from './useFirstWrong';

/** Where a plan is made or changed: what it is about, and its places day by day. */
export const CreateAndUpdatePlan = withMemo((props: Props) => {
  // With a planId the title and the button speak of updating and saving, without one of creating.
  const { planId, createPlanLoading } = props;
  const { styles } = useStyles();
  const { state, form, load, isLoaded, leaving, renderLossQuestion, handlers } =
    useCreateAndUpdatePlanLogic(props);
  const { values, isChanged } = form;
  // Either flag is enough to show the button as loading and to keep touches off the list.
  const isSending = createPlanLoading || form.isSubmitting;
  // This ref goes on to TaskList, which also scrolls by it to rows that aren't drawn yet.
  const list = useFirstWrong(form);

  // Both dialogs need a selected task, but each has a visible flag of its own, so one can close
  // while its task is still set. A task whose hour is missing or empty opens the picker at
  // DEFAULT_TASK_HOUR.
  return (
    <View style={styles.screen}>
      <Header
        title={t(planId ? 'plan.update.plan' : 'plan.create.plan')}
        RightComponent={
          <HeaderAction disabled={!isChanged} loading={isSending} onPress={() => handlers.ON_SUBMIT()}>
            {t(planId ? 'common.save' : 'common.create')}
          </HeaderAction>
        }
      />
      {isLoaded ? (
        // What would be typed while the plan is on its way would be lost.
        <View style={styles.list} pointerEvents={isSending ? 'none' : 'auto'}>
          <PlanFormContext value={form}>
            <TaskList
              listRef={list}
              rows={values.locationAddedList}
              drops={state.drops}
              startDate={values.startDate}
              handlers={handlers}
            />
          </PlanFormContext>
        </View>
      ) : (
        <RecordPlace load={load} />
      )}
      {!!state.selectedTask && (
        <>
          <ModalInputNote
            isVisible={state.showModalInputNote}
            item={state.selectedTask}
            onCloseModal={handlers.ON_CLOSE_MODAL_NOTE}
            onSubmit={handlers.ON_SAVE_NOTE}
          />
          <KivDateTimePickerModal
            isVisible={state.showModalDatetimePicker}
            mode="time"
            locale="en_GB"
            date={dayjs(state.selectedTask.hour || DEFAULT_TASK_HOUR, FORMAT_TIME).toDate()}
            onConfirm={handlers.ON_CONFIRM_DATETIME_PICKER}
            onCancel={handlers.ON_CLOSE_MODAL_DATETIME_PICKER}
          />
        </>
      )}
      {leaving.renderModalActionSheet()}
      {leaving.renderLeaveQuestion()}
      {renderLossQuestion()}
    </View>
  );
});
