/*
 * Props of the date dialog, with limits and locale typed as the picker types them.
 */
import type { DatePickerProps } from '@/Device/datePicker/types';

export type KivDateTimePickerModalProps = Pick<DatePickerProps, 'minimumDate' | 'maximumDate' | 'locale'> & {
  isVisible: boolean;
  mode?: DatePickerProps['mode'];
  date?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};
