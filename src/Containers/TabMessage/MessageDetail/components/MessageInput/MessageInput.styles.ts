/*
 * Holds the styles that the message bar and its parts share through one useStyles, so a changed
 * key can reach several components. The container is pinned to the bottom and holds the lists and
 * scroll button above the bar, then the reply strip, the entry row and the sticker panel. The
 * panel's height is the same constant that the logic passes to openPanel; the two must agree, or
 * the bar is lifted by more or less than the panel needs.
 */
import { IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

import {
  MESSAGE_STICKER_CONTAINER_HEIGHT,
  REPLY_CONTAINER_HEIGHT,
} from '@/Containers/TabMessage/MessageDetail/sizes';

/**
 * Clears the veil in dark mode, where the view also sets the blur's intensity to 0.
 */
const CLEAR = { backgroundColor: Colors.transparent };

/**
 * One line of input is 18 high with 14 above and below, 46 in all, which matches the field's
 * minHeight and its buttons. A second line makes it 64, and growth ends at _maxHeight, while
 * flex-end keeps the buttons at the foot.
 */
export const useStyles = getStylesHook({
  /** The stickers at its foot are out of sight until the content is lifted. */
  container: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  /** As high as the button in it, which could not be pressed beyond its parent. */
  above: { minHeight: 56, justifyContent: 'flex-end' },
  bar: { overflow: 'hidden' },
  veil: {
    ...{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
    backgroundColor: Colors.white,
    opacity: IS_IOS ? 0.8 : 1,
    dark: { ...CLEAR },
  },

  mentions: {
    position: 'relative',
    zIndex: 1,
    width: 'auto',
    height: 'auto',
    maxHeight: 240,
    alignSelf: 'stretch',
    marginHorizontal: 15,
    marginBottom: 4,
    borderRadius: 14,
  },
  scrollPlace: { position: 'absolute', bottom: 10, alignSelf: 'center' },
  scrollButton: {
    flexDirection: 'row',
    ...Styles.contentCenter,
    minWidth: 30,
    minHeight: 30,
    columnGap: 6,
    borderRadius: 20,
    _backgroundColor: Colors.black05,
  },
  withMessage: { paddingVertical: 6, paddingHorizontal: 20 },

  reply: {
    flexDirection: 'row',
    alignItems: 'center',
    _height: REPLY_CONTAINER_HEIGHT,
    paddingVertical: 8,
    paddingLeft: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.black005,
  },
  replyTexts: { flex: 1, rowGap: 4 },
  cancelReply: { ...Styles.square(44), ...Styles.contentCenter },
  close: {
    ...Styles.circle(17),
    ...Styles.contentCenter,
    backgroundColor: Colors.gallery,
    dark: { backgroundColor: Colors.tundora },
  },

  row: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 10, paddingLeft: 15 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 46,
    paddingLeft: 15,
    paddingRight: 4,
    borderRadius: 30,
    _backgroundColor: Colors.placeholder,
    dark: { _backgroundColor: Colors.tundora },
  },
  inputPlace: { flex: 1 },
  input: {
    _maxHeight: Size.sizeHeight(120),
    paddingVertical: 14,
    fontSize: 15,
    lineHeight: 18,
  },
  // Beside each other they leave no room for touch areas beyond their own.
  fieldButton: { width: 46, height: 46, ...Styles.contentCenter },
  pictureButton: { width: 46, overflow: 'hidden' },
  folded: { width: 0, transform: [{ scale: 0 }] },
  send: { width: 50, height: 46, ...Styles.contentCenter },

  panel: { _height: MESSAGE_STICKER_CONTAINER_HEIGHT },
  stickerTab: { paddingVertical: 8, paddingHorizontal: 3 },
  stickerTabBar: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: Colors.black005, paddingTop: 0 },
});
