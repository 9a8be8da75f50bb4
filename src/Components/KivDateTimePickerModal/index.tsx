import { DatePicker, datePicker } from '@/Device/datePicker';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { PickerSheet } from './PickerSheet';
import type { KivDateTimePickerModalProps } from './types';

const toRange = (date: Date, minimum?: Date, maximum?: Date) => {
  if (minimum && date < minimum) return minimum;
  return maximum && date > maximum ? maximum : date;
};

/** Asks for a day or a time. It opens with `date`, or else with the present, as far as the limits allow. */
export const KivDateTimePickerModal = withMemo((props: KivDateTimePickerModalProps) => {
  const { isVisible, mode = 'date', date, minimumDate, maximumDate, locale, onConfirm, onCancel } = props;
  const picker = {
    mode,
    value: toRange(date ?? new Date(), minimumDate, maximumDate),
    minimumDate,
    maximumDate,
    locale,
  };
  if (!datePicker.hasOwnDialog)
    return <PickerSheet isVisible={isVisible} picker={picker} onConfirm={onConfirm} onCancel={onCancel} />;
  return isVisible && <DatePicker {...picker} onChange={onConfirm} onCancel={onCancel} />;
});
