import { FONT_TEXT } from '@/Config/fonts';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, KivStyleSheet, Size, type DesignStyle } from '@/Themes';

export const LINE_HEIGHT = 20;

const small = { paddingHorizontal: 12, paddingVertical: 10 };
const outline = { borderWidth: 1, backgroundColor: Colors.white };
const raised = {
  shadowColor: Colors.black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
  elevation: 3,
};

/** The container of each look; the one of `DEFAULT` lies under all others. */
const containers: Record<BUTTON_TYPE | 'label', DesignStyle> = {
  // Phones cut a text to the room that the padding leaves in a low button.
  label: { textAlign: 'center', _minHeight: LINE_HEIGHT },
  [BUTTON_TYPE.DEFAULT]: {
    alignItems: 'center',
    justifyContent: 'center',
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 12,
  },
  [BUTTON_TYPE.SOLID_SMALL]: { ...small, ...raised },
  [BUTTON_TYPE.SOLID]: { paddingHorizontal: 32, paddingVertical: 12, ...raised },
  [BUTTON_TYPE.OUTLINE_SMALL]: { ...small, ...outline },
  [BUTTON_TYPE.OUTLINE]: { paddingHorizontal: 32, paddingVertical: 12, ...outline },
  [BUTTON_TYPE.ONLY_TEXT_SMALL]: { ...small, borderWidth: 0 },
  [BUTTON_TYPE.ONLY_TEXT]: { padding: 32, borderWidth: 0 },
  [BUTTON_TYPE.ONLY_ICON]: { padding: 32, borderWidth: 0 },
};
export const useButtonStyles = getStylesHook(containers);

const smallText = { fontSize: 14, fontFamily: FONT_TEXT.SEMI_BOLD };
const largeText = { fontSize: 16, fontFamily: FONT_TEXT.BOLD };

/** `DEFAULT` and `ONLY_ICON` keep the look that texts and glyphs have by themselves. */
export const textButtonStyles = KivStyleSheet.create({
  [BUTTON_TYPE.SOLID_SMALL]: smallText,
  [BUTTON_TYPE.OUTLINE_SMALL]: smallText,
  [BUTTON_TYPE.ONLY_TEXT_SMALL]: smallText,
  [BUTTON_TYPE.SOLID]: largeText,
  [BUTTON_TYPE.OUTLINE]: largeText,
  [BUTTON_TYPE.ONLY_TEXT]: largeText,
  [BUTTON_TYPE.DEFAULT]: {},
  [BUTTON_TYPE.ONLY_ICON]: {},
});

export const iconStyles = KivStyleSheet.create({
  [BUTTON_TYPE.SOLID_SMALL]: { width: 14 },
  [BUTTON_TYPE.OUTLINE_SMALL]: { width: 14 },
  [BUTTON_TYPE.ONLY_TEXT_SMALL]: { width: 14 },
  [BUTTON_TYPE.SOLID]: { width: 16 },
  [BUTTON_TYPE.OUTLINE]: { width: 16 },
  [BUTTON_TYPE.ONLY_TEXT]: { width: 16 },
  [BUTTON_TYPE.DEFAULT]: {},
  [BUTTON_TYPE.ONLY_ICON]: {},
});

export const onlyIconStyle = {
  paddingHorizontal: 0,
  paddingVertical: 0,
  padding: 0,
  width: Size.width36,
  height: Size.width36,
};
