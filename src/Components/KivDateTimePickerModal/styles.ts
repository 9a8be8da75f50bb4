/*
 * Styles for the sheet that holds a date picker: it is pushed to the bottom of the screen, with
 * the cancel button in a box of its own.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, type DesignStyle } from '@/Themes';

/**
 * Confirm adds only a top line, as the container around it already has a border and clips its
 * corners.
 */
const button: DesignStyle = {
  alignItems: 'center',
  paddingVertical: 16,
  _backgroundColor: Colors.white,
  _borderColor: Colors.black02,
};

export const useStyles = getStylesHook(() => ({
  modal: {
    justifyContent: 'flex-end',
    alignItems: 'stretch',
    paddingHorizontal: 10,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT,
  },
  container: {
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 0.5,
    _borderColor: Colors.gray,
    _backgroundColor: Colors.white,
  },
  picker: { alignItems: 'center', paddingVertical: 12 },
  confirmButton: { ...button, borderTopWidth: 1 },
  cancelButton: { ...button, borderWidth: 1, borderRadius: 10, marginVertical: 8 },
}));
