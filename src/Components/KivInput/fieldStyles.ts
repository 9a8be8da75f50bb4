import { FONT_TEXT } from '@/Config/fonts';
import { Colors, type DesignStyle } from '@/Themes';

export const FIELD_HEIGHT = 48;

/** The look that all form fields share: a grey box, and the text field in it. */
export const fieldStyles = {
  row: {
    width: '100%',
    borderRadius: 12,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora, borderColor: Colors.tundora },
  },
  /** Unlike a border it takes no room, so that nothing moves when the field gets the focus. */
  focused: { outlineWidth: 1.5, outlineStyle: 'solid', outlineColor: Colors.azureRadiance },
  field: {
    flex: 1,
    // A browser gives its fields a least width.
    minWidth: 0,
    height: FIELD_HEIGHT,
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    paddingVertical: 0,
    fontFamily: FONT_TEXT.REGULAR,
    fontSize: 16,
    color: Colors.black,
    // The row shows the focus. A browser heeds the width only beside a style.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
} satisfies Record<string, DesignStyle>;
