import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';

const title = { marginVertical: 4, marginLeft: 10, lineHeight: 16 };

export const useStyles = getStylesHook({
  row: { marginHorizontal: 15, marginVertical: 2 },
  spaceAbove: { _marginTop: Size.width8 },
  spaceBelow: { _marginBottom: Size.width8 },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  ownLine: { justifyContent: 'flex-end' },
  noticeLine: { justifyContent: 'center' },
  avatar: Styles.circle(30),
  overBadge: { _marginBottom: Size.width11 },
  content: { flexDirection: 'row', alignItems: 'flex-end', flexShrink: 1 },

  // A browser would else begin to select words under the finger that is held down.
  column: {
    userSelect: 'none',
    _maxWidth: MAX_MESSAGE_WIDTH,
    flexShrink: 1,
    marginRight: 2,
    alignItems: 'flex-end',
  },
  columnOfOther: { alignItems: 'flex-start', _marginLeft: Size.width8 },
  title,
  body: { maxWidth: '100%' },
  ownBody: { alignItems: 'flex-end' },
  bodyWithBadge: { minWidth: 60 },
  // In the dark scheme others' messages let through what is behind them.
  opaque: { backgroundColor: Colors.white4 },
  roomForBadge: { height: 14 },
  badge: { position: 'absolute', right: 0, bottom: 0, elevation: 2 },
  badgeOnMedia: { _bottom: Size.width5 },

  errorBar: { flexDirection: 'row', alignSelf: 'flex-end', columnGap: 12, paddingVertical: 5 },
  errorButton: { flexDirection: 'row', alignItems: 'center', columnGap: 4, minHeight: 24 },

  time: { alignSelf: 'center', textAlign: 'center', fontSize: 12, _color: Colors.gray },
  sentAt: { paddingHorizontal: 5, marginTop: 10, marginBottom: 5 },
  day: { marginVertical: 10 },
});
