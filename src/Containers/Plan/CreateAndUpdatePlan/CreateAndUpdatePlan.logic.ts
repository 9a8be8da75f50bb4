import { FORMAT_TIME } from '@/Config/dates';
import { MAX_LOCATION_BY_DAY } from '@/Config/plans';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { readTotalDay, type PlanLocationRow } from '@/State/CreatePlan';
import { formatDate } from '@/Utils/dates';
import { showWarningMessage } from '@/Utils/flashMessage';
import { dismissKeyboard } from '@/Utils/layout';

import type { Props } from '.';
import { changeDate, changeTotalDay, countDays, getDraftDays, getEndDate, moveTask } from './days';
import { useLossQuestion } from './useLossQuestion';
import { usePlanRows, useStart } from './usePlanRows';
import { useSubmission } from './useSubmission';
import { formatTaskForPlanMap, mapPropsToValues } from './values';

export const useCreateAndUpdatePlanLogic = (props: Props) => {
  const { start, load } = useStart(props);
  const initial = mapPropsToValues({ ...start, currencyIdDefault: props.currencyIdDefault });
  const { ask, renderLossQuestion } = useLossQuestion();
  const { form, submit, ...leaving } = useSubmission({
    props,
    initial,
    isReady: !!start,
    plan: start?.plan,
    confirm: async ({ aside }) => Object.keys(aside).length === 0 || ask(),
    saveDraft: () => handlers.ON_SUBMIT(true),
  });
  const { setValues, setFieldTouched } = form;
  usePlanRows({ props, form, isLoaded: !!start, reload: load.ON_RETRY });

  const [state, setState] = useMergingState({
    showModalInputNote: false,
    showModalDatetimePicker: false,
    /** The place whose note or hour is being changed. */
    selectedTask: undefined as PlanLocationRow | undefined,
    /** Counts the drops: the list must be drawn anew even when a place goes back to where it was. */
    drops: 0,
  });
  const data = useDataToRef({ ...props, state, values: form.values });

  const handlers = useHandlers({
    /** Makes the list fit the typed number of days. */
    settleDays() {
      const { setLocationAddedList, setTotalDay } = data.current;
      setValues((values) => {
        const { totalDay, locationAddedList } = values;
        if (countDays(locationAddedList) === readTotalDay(totalDay)) return {};
        const { list, aside } = changeTotalDay(locationAddedList, values.aside, totalDay);
        setLocationAddedList(list);
        setTotalDay(totalDay);
        return { locationAddedList: list, aside, endDate: getEndDate(values) ?? values.endDate };
      });
    },
    ON_SUBMIT(saveDraft = false) {
      if (saveDraft) setValues(({ totalDay, aside }) => ({ totalDay: getDraftDays(aside, totalDay) }));
      handlers.settleDays();
      submit(saveDraft);
    },
    ON_BLUR_TOTAL_DAY() {
      setFieldTouched('totalDay');
      handlers.settleDays();
    },
    ON_CHANGE_START_DATE: (text: string) => changeDates('startDate', text),
    ON_CHANGE_END_DATE: (text: string) => changeDates('endDate', text),

    ON_CHOOSE_LOCATION() {
      dismissKeyboard();
      handlers.settleDays();
      setValues(({ locationAddedList, totalDay }) => {
        data.current.setLocationAddedList(locationAddedList);
        data.current.setTotalDay(totalDay);
        return {};
      });
      push(ROUTE_NAME.CHOOSE_LOCATION_FOR_PLAN);
    },
    ON_VIEW_MAP: () =>
      push(ROUTE_NAME.PLAN_MAP, { tasks: formatTaskForPlanMap(data.current.values.locationAddedList) }),
    ON_DRAG_END({ from, to }: { from: number; to: number }) {
      const locationAddedList = moveTask(data.current.values.locationAddedList, from, to);
      if (locationAddedList) {
        setValues({ locationAddedList });
        data.current.setLocationAddedList(locationAddedList);
      } else {
        const count = MAX_LOCATION_BY_DAY;
        showWarningMessage({ message: t('create.plan.error.max.location.by.day', { count }) });
      }
      setState(({ drops }) => ({ drops: drops + 1 }));
    },
    ON_DELETE_TASK: (row: PlanLocationRow) => data.current.removeAddedLocation(row),

    ON_OPEN_MODAL_NOTE: (selectedTask: PlanLocationRow) =>
      setState({ selectedTask, showModalInputNote: true }),
    ON_CLOSE_MODAL_NOTE() {
      dismissKeyboard();
      setState({ showModalInputNote: false });
    },
    ON_SAVE_NOTE: (change: { item: PlanLocationRow; content: string }) =>
      data.current.updateNote({ ...change, locationAddedItem: data.current.values.locationAddedList }),

    ON_OPEN_MODAL_HOUR(selectedTask: PlanLocationRow) {
      dismissKeyboard();
      setState({ selectedTask, showModalDatetimePicker: true });
    },
    ON_CLOSE_MODAL_DATETIME_PICKER: () => setState({ showModalDatetimePicker: false }),
    ON_CONFIRM_DATETIME_PICKER(time: Date) {
      const { values, updateHour } = data.current;
      const { selectedTask: item } = data.current.state;
      const hour = formatDate(time, FORMAT_TIME);
      if (item) updateHour({ item, hour, locationAddedItem: values.locationAddedList });
      handlers.ON_CLOSE_MODAL_DATETIME_PICKER();
    },
  });
  function changeDates(name: 'startDate' | 'endDate', text: string) {
    setValues(({ totalDay }) => changeDate(name, text, totalDay));
    handlers.settleDays();
  }
  return { state, form, load, isLoaded: !!start, leaving, renderLossQuestion, handlers };
};
export type PlanHandlers = ReturnType<typeof useCreateAndUpdatePlanLogic>['handlers'];
