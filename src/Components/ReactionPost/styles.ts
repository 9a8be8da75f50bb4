/*
 * Styles of the picker's layer, its bar and the faces with their names. The bar's size comes from
 * the same config that maps a finger to a face, so drawing and hit-testing share their numbers.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

import { CONTAINER_WIDTH, ICON_SIZE } from './ReactionPost.config';

/**
 * The bar has to stay centred and CONTAINER_WIDTH wide, because getIndexFromAbsoluteX counts from
 * SPACE_AROUND_CONTAINER. The name is positioned absolutely above its face, so showing it does not
 * shift the row.
 */
export const useStyles = getStylesHook({
  container: { flex: 1, backgroundColor: Colors.transparent },
  wrapperContainer: { flex: 1 },
  place: { position: 'absolute', left: 0, right: 0 },
  wrapperReaction: {
    _width: CONTAINER_WIDTH,
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-between',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 40,
    backgroundColor: Colors.white,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.25,
    shadowRadius: 8,
    elevation: 8,
    dark: { _backgroundColor: Colors.mineShaft, shadowOpacity: 0, elevation: 0 },
  },
  containerReactionItem: { _height: ICON_SIZE, aspectRatio: 1 },
  reactionButton: { width: '100%', height: '100%' },
  reactionItem: { width: '100%', aspectRatio: 1 },
  containerText: { position: 'absolute', top: -25, width: 70, alignSelf: 'center', alignItems: 'center' },
  wrapperText: {
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 20,
    _backgroundColor: Colors.black06,
  },
  text: { textAlign: 'center', _color: Colors.white, fontSize: 12, lineHeight: 16 },
});
