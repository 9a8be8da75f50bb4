/*
 * Holds the styles shared by the card and its parts, so that the content and price lines look
 * alike.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

const RADIUS = 12;
/**
 * Width of the visible ring. The ringed frame is inset by it and its radius shrinks by as much, 12
 * - 2 = 10, so that the inner and outer corners stay concentric.
 */
const RING = 2;

export const useStyles = getStylesHook({
  block: { borderRadius: RADIUS, overflow: 'hidden' },
  frame: { borderRadius: RADIUS, overflow: 'hidden' },
  /** Opaque: the ring must not shine through a picture that is still loading. */
  ringed: { _margin: RING, borderRadius: RADIUS - RING, backgroundColor: Colors.white },
  picture: { width: '100%' },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', opacity: 0.6 },
  caption: { paddingLeft: 12, paddingRight: 6 },
  captionText: { _color: Colors.white },
  nameRow: { marginTop: 8, columnGap: 6 },
  icon: { width: 18, height: 18, marginTop: 3 },
  glyph: { lineHeight: 24 },
  name: { flex: 1, lineHeight: 24 },
  expense: { marginTop: 5 },
  line: { flexDirection: 'row', marginTop: 6 },
  lineText: { flexShrink: 1, lineHeight: 18 },
});
