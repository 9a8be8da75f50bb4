/*
 * Props of the country field: those of a choice field plus the country and its callback.
 */
import type { ChoiceFieldProps } from '@/Components/ChoiceField';
import type { CountryRecord } from '@/State/HomeSearch';

export type KivChooseCountryViewProps = ChoiceFieldProps & {
  value?: CountryRecord;
  /** Shown while there is no value. */
  defaultCountry?: CountryRecord;
  onChangeValue?: (country: CountryRecord) => void;
};
