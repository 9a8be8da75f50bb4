import type { ChoiceFieldProps } from '@/Components/ChoiceField';

export type OptionId = string | number;
/** `name` is the key of the text shown. */
export type Option<Id extends OptionId = OptionId> = { id: Id; name: string };

export type KivDropdownProps<Id extends OptionId = OptionId> = ChoiceFieldProps & {
  data: readonly Option<Id>[];
  /** The chosen ids. A list that is emptied clears the field; without any list the field keeps its own choice. */
  values?: readonly Id[];
  onChangeValue?: (values: Id[]) => void;
  multiple?: boolean;
  /** Heading of the list. */
  title?: string;
};
