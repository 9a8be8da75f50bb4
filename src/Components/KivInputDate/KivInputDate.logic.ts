/*
 * Links a typed date and a date picker to one text value owned by the form. Typed text passes
 * through `maskDate`, a picked day through `formatDate`, and both leave by `onChangeText`. The
 * hook keeps no copy of the text, only the focus and whether the picker is open.
 */
import { FORMAT_DATE_IN_CREATE_PLAN } from '@/Config/plans';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { formatDate } from '@/Utils/dates';
import { dayjs } from '@/Utils/dayjs';
import { dismissKeyboard } from '@/Utils/layout';

import { maskDate } from './maskDate';
import type { KivInputDateProps } from './types';

export function useKivInputDate(props: KivInputDateProps) {
  const { format = FORMAT_DATE_IN_CREATE_PLAN, value } = props;
  const [state, setState] = useMergingState({ showModalDatetimePicker: false, isFocused: false });
  // Puts the default format in, so that the handlers never meet an undefined one.
  const data = useDataToRef({ ...props, format });

  // Strict reading refuses days such as the 31st of February.
  const day = dayjs(value, format, true);
  const validValue = !!value && day.isValid();

  const handlers = useHandlers({
    ON_CHANGE_TEXT: (text: string) => {
      const { format: pattern, value: former, onChangeText } = data.current;
      // The former text is the form's `value`: with "5" there, typing "5/" reports "05/".
      onChangeText?.(maskDate(text, pattern, former));
    },
    ON_OPEN_PICKER: () => {
      dismissKeyboard();
      setState({ showModalDatetimePicker: true });
    },
    ON_CLOSE_MODAL_DATETIME_PICKER: () => setState({ showModalDatetimePicker: false }),
    ON_CONFIRM_DATETIME_PICKER: (date: Date) => {
      setState({ showModalDatetimePicker: false });
      data.current.onChangeText?.(formatDate(date, data.current.format));
    },
    ON_FOCUS: (event: Parameters<NonNullable<KivInputDateProps['onFocus']>>[0]) => {
      setState({ isFocused: true });
      data.current.onFocus?.(event);
    },
    ON_BLUR: (event: Parameters<NonNullable<KivInputDateProps['onBlur']>>[0]) => {
      setState({ isFocused: false });
      data.current.onBlur?.(event);
    },
  });

  // A half-typed or impossible date gives the picker no date at all.
  return { state, handlers, validValue, date: validValue ? day.toDate() : undefined };
}
