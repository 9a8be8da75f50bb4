import { SelectionMark } from '@/Components/RadioButton/SelectionMark';
import { withMemo } from '@/HOOK/wrappers/withMemo';

/** A square mark. It only shows a state: the row around it takes the press. */
export const CheckBox = withMemo(({ selected }: { selected?: boolean }) => (
  <SelectionMark selected={selected} shape="square" />
));
