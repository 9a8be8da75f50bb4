/*
 * Styles for the card, its picture and its buttons together, because their measures depend on each
 * other: the buttons lie over the card, and the author line or the notice leaves room for them.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * With the padding of 12 above and below, a card is at least 89 + 24 = 113 high.
 */
const PICTURE_SIZE = 89;

/**
 * The notice begins at the edge of the box, so the menu button alone reaches 12 + 26 = 38 into it,
 * within the 40 of `oneButton`. A larger button or gap needs larger paddings there. `remove` is
 * relative with zero offsets, so that the delete button takes its place in the row next to the
 * menu button.
 */
export const useStyles = getStylesHook({
  box: { borderRadius: 12, backgroundColor: Colors.white },
  card: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 12, borderRadius: 12 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 8 },
  // Over a picture the colours are the same in both schemes.
  several: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 24,
    height: 24,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
  },
  play: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  rating: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    paddingVertical: 1,
    _backgroundColor: Colors.black06,
  },
  texts: { flex: 1, rowGap: 8 },
  author: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  oneButton: { paddingRight: 40 },
  twoButtons: { paddingRight: 80 },
  names: { flex: 1 },
  place: { _color: Colors.azureRadiance },
  notice: { marginHorizontal: 0, borderWidth: 0, borderRadius: 12, paddingBottom: 16 },
  buttons: { position: 'absolute', top: 12, right: 12, flexDirection: 'row', columnGap: 12 },
  remove: { position: 'relative', top: 0, right: 0 },
  more: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
});
