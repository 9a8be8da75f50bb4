import type { ChoiceFieldProps } from '@/Components/ChoiceField';
import type { TextKey } from '@/Locales';

export type OptionId = string | number;
export type Option<Id extends OptionId = OptionId> = { id: Id; name: TextKey };

export type KivDropdownProps<Id extends OptionId = OptionId> = ChoiceFieldProps & {
  data: readonly Option<Id>[];
  /** The chosen ids. A list that is emptied clears the field; without any list the field keeps its own choice. */
  values?: readonly Id[];
  onChangeValue?: (values: Id[]) => void;
  multiple?: boolean;
  /** Heading of the list. */
  title?: string;
};
