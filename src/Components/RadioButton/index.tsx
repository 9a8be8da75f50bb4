import { withMemo } from '@/HOOK/wrappers/withMemo';

import { SelectionMark } from './SelectionMark';

/** A round mark. It only shows a state: the row around it takes the press. */
export const RadioButton = withMemo(({ selected }: { selected?: boolean }) => (
  <SelectionMark selected={selected} shape="circle" />
));
