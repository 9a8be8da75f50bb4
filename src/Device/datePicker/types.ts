export type DatePickerProps = {
  mode: 'date' | 'time';
  /** The name of the field, where the picker is one. */
  label?: string;
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** "vi" or "en"; counts on iOS only, elsewhere the device decides. */
  locale?: string;
  /** With an own dialog: the user has confirmed. Otherwise: each new choice, still to be confirmed. */
  onChange(date: Date): void;
  /** Only with an own dialog. */
  onCancel?(): void;
};

export type DatePickerFacts = {
  /** True where the mounted picker is a dialog of the system, with its own buttons. */
  hasOwnDialog: boolean;
};
