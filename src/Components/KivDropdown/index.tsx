/*
 * Joins a field that shows the current choice with the dialog that changes it. The logic hook
 * stands between them: a press on the field opens the dialog, and a submission updates the text
 * and closes it.
 */
import { ChoiceField } from '@/Components/ChoiceField';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size } from '@/Themes';

import { useKivDropdownLogic } from './KivDropdown.logic';
import { ModalSelection } from './ModalSelection';
import type { KivDropdownProps, OptionId } from './types';

export type { KivDropdownProps } from './types';

/** Picks one or several options of a fixed list. */
export const KivDropdown = withMemo(<Id extends OptionId>(props: KivDropdownProps<Id>) => {
  // What remains in `fieldProps`, such as the placeholder, goes to the field; `values` is left out
  // because the dialog gets the hook's state instead.
  const { data, values: _values, onChangeValue: _onChange, multiple = false, title, ...fieldProps } = props;
  const { state, handlers, showPlaceholder, textShow } = useKivDropdownLogic(props);
  return (
    <>
      <ChoiceField
        {...fieldProps}
        text={showPlaceholder ? undefined : textShow}
        chevronSize={Size.width20}
        onPress={handlers.ON_OPEN_MODAL}
      />
      <ModalSelection
        visible={state.showModal}
        data={data}
        multiple={multiple}
        title={title}
        values={state.values}
        onSubmit={handlers.ON_SUBMIT_SELECTION}
        onCloseModal={handlers.ON_CLOSE_MODAL}
      />
    </>
  );
});
