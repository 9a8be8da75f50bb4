/*
 * Holds the chosen ids and the open state of a dropdown, and derives the field's text from them. A
 * submitted choice is stored, closes the list and goes to the parent.
 */
import { useEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { dismissKeyboard } from '@/Utils/layout';

import type { KivDropdownProps, OptionId } from './types';

export function useKivDropdownLogic<Id extends OptionId>(props: KivDropdownProps<Id>) {
  const [state, setState] = useMergingState({ values: props.values ?? [], showModal: false });
  const data = useDataToRef(props);

  const formerValues = useRef(props.values);
  // Depends on `state.values` too, so a filled list from the parent wins over a choice the parent
  // hasn't taken up. An empty list clears only after a filled one: with `[]` given throughout, a
  // submitted `['b']` stays.
  useEffect(() => {
    if (props.values?.length) setState({ values: props.values });
    else if (props.values && formerValues.current?.length) setState({ values: [] });
    formerValues.current = props.values;
  }, [props.values, state.values, setState]);

  const handlers = useHandlers({
    ON_OPEN_MODAL: () => {
      dismissKeyboard();
      setState({ showModal: true });
    },
    ON_CLOSE_MODAL: () => setState({ showModal: false }),
    ON_SUBMIT_SELECTION: (values: Id[]) => {
      setState({ values, showModal: false });
      data.current.onChangeValue?.(values);
    },
  });

  // Filtering the options, not the ids, gives the names in list order.
  const chosen = props.data.filter(({ id }) => state.values.includes(id));
  return {
    state,
    handlers,
    showPlaceholder: state.values.length === 0,
    textShow: chosen.map(({ name }) => t(name)).join(', '),
  };
}
