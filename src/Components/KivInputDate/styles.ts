import { fieldStyles } from '@/Components/KivInput/fieldStyles';
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  ...fieldStyles,
  container: { flex: 1 },
  /** Keeps the text clear of the calendar. */
  besideIcon: { paddingRight: 40 },
  calendar: { position: 'absolute', right: 8 },
});
