import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import type { DatePickerFacts, DatePickerProps } from './types';

export const datePicker: DatePickerFacts = { hasOwnDialog: Platform.OS === 'android' };

function Dialog(props: DatePickerProps) {
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    const { mode, value, minimumDate, maximumDate } = latest.current;
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate,
      maximumDate,
      is24Hour: true,
      onValueChange: (_event, date) => latest.current.onChange(date),
      onDismiss: () => latest.current.onCancel?.(),
    });
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, []);
  return null;
}

const Wheels = ({ onChange, onCancel: _onCancel, label, ...props }: DatePickerProps) => (
  <DateTimePicker
    {...props}
    accessibilityLabel={label}
    display="spinner"
    themeVariant="light"
    onValueChange={(_event, date) => onChange(date)}
  />
);

/** Shows from mounting to unmounting. */
export const DatePicker = datePicker.hasOwnDialog ? Dialog : Wheels;
