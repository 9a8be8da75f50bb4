/*
 * Adds room for a calendar button to the shared look of form fields.
 */
import { fieldStyles } from '@/Components/KivInput/fieldStyles';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Styles } from '@/Themes';

/**
 * `besideIcon` must follow `field`, whose side padding is 12.
 */
export const useStyles = getStylesHook({
  ...fieldStyles,
  container: { flex: 1 },
  /** Keeps the text clear of the calendar. */
  besideIcon: { paddingRight: 40 },
  calendar: { position: 'absolute', right: 0, width: 44, height: 44, ...Styles.contentCenter },
});
