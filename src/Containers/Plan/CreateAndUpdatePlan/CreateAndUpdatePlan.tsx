import { useMemo } from 'react';
import { View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import ReorderableList from 'react-native-reorderable-list';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivDateTimePickerModal } from '@/Components/KivDateTimePickerModal';
import { RecordPlace } from '@/Components/RecordPlace';
import { DEFAULT_TASK_HOUR } from '@/Config/plans';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { dayjs } from '@/Utils/dayjs';

import type { Props } from '.';
import { Item, ListHeader, ModalInputNote } from './components';
import { useCreateAndUpdatePlanLogic } from './CreateAndUpdatePlan.logic';
import { useStyles } from './CreateAndUpdatePlan.styles';
import { HOUR_FORMAT } from './days';
import { useFirstWrong } from './useFirstWrong';

/** Where a plan is made or changed: what it is about, and its places day by day. */
export const CreateAndUpdatePlan = withMemo((props: Props) => {
  const { planId, createPlanLoading } = props;
  const { styles, dynamicColors } = useStyles();
  const { state, form, load, isLoaded, leaving, handlers } = useCreateAndUpdatePlanLogic(props);
  const { values, isChanged } = form;
  const isSending = createPlanLoading || form.isSubmitting;
  // A new list after each drop: the moved rows must be drawn anew, also where nothing has changed.
  const rows = useMemo(
    () => [...values.locationAddedList],
    // oxlint-disable-next-line react/exhaustive-deps
    [values.locationAddedList, state.drops],
  );
  const panGesture = useMemo(() => Gesture.Pan(), []);
  const list = useFirstWrong(form);

  return (
    <View style={styles.screen}>
      <Header
        title={t(planId ? 'plan.update.plan' : 'plan.create.plan')}
        RightComponent={
          <KivButton
            type={BUTTON_TYPE.ONLY_TEXT_SMALL}
            textColor={isChanged ? dynamicColors.azureRadiance : dynamicColors.gray}
            disabled={!isChanged || !isLoaded}
            loading={isSending}
            style={styles.save}
            onPress={() => handlers.ON_SUBMIT()}
          >
            {t(planId ? 'common.save' : 'common.create')}
          </KivButton>
        }
      />
      {isLoaded ? (
        // What would be typed while the plan is on its way would be lost.
        <View style={styles.list} pointerEvents={isSending ? 'none' : 'auto'}>
          <ReorderableList
            data={rows}
            keyExtractor={(row, index) => row.listId ?? String(index)}
            renderItem={({ item }) => (
              <Item
                item={item}
                startDate={values.startDate}
                onDelete={handlers.ON_DELETE_TASK}
                onPressNote={handlers.ON_OPEN_MODAL_NOTE}
                onPressHour={handlers.ON_OPEN_MODAL_HOUR}
              />
            )}
            panGesture={panGesture}
            ref={list}
            onReorder={handlers.ON_DRAG_END}
            // A row that isn't drawn yet: as far as can be told from those that are.
            onScrollToIndexFailed={({ index, averageItemLength }) =>
              list.current?.scrollToOffset({ offset: index * averageItemLength })
            }
            ListHeaderComponent={
              <ListHeader form={form} handlers={handlers} locationAddedList={values.locationAddedList} />
            }
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          />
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
            date={dayjs(state.selectedTask.hour || DEFAULT_TASK_HOUR, HOUR_FORMAT).toDate()}
            onConfirm={handlers.ON_CONFIRM_DATETIME_PICKER}
            onCancel={handlers.ON_CLOSE_MODAL_DATETIME_PICKER}
          />
        </>
      )}
      {leaving.renderModalActionSheet()}
      {leaving.renderLeaveQuestion()}
    </View>
  );
});
