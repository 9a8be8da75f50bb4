/*
 * Adds the styles of the picked text, the icons and the hint to the look shared by form fields.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

import { FIELD_HEIGHT, fieldStyles } from './fieldStyles';

/**
 * `choiceText` takes back the fixed height of `field`, so it must follow it in a style list.
 */
export const useStyles = getStylesHook({
  ...fieldStyles,
  choice: { flex: 1, minHeight: FIELD_HEIGHT, justifyContent: 'center' },
  choiceText: { height: undefined, flex: 0 },
  icon: { height: FIELD_HEIGHT, justifyContent: 'center' },
  iconLeft: { paddingLeft: 16 },
  iconRight: { paddingRight: 16 },
  turned: { transform: [{ rotate: '180deg' }] },
  hint: { marginTop: 8 },
});
