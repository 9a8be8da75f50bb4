import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';

const width = MAX_MESSAGE_WIDTH - Size.width16;

export const useStyles = getStylesHook({
  card: {
    ...Styles.shadow,
    padding: 8,
    borderRadius: 10,
    backgroundColor: Colors.solitude,
    dark: { backgroundColor: Colors.quickSilver, shadowOpacity: 0, elevation: 0 },
  },
  pictureBox: {
    _width: width,
    _height: width * 0.5625,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.silver,
  },
  closed: { alignItems: 'center', justifyContent: 'center', rowGap: 8, padding: 8 },
  closedText: { textAlign: 'center', color: Colors.mineShaft },
  // Over a picture the colours are the same in both schemes.
  plan: {
    ...Styles.circle(30),
    ...Styles.contentCenter,
    position: 'absolute',
    top: 5,
    left: 5,
    _backgroundColor: Colors.black04,
  },
  review: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    rowGap: 2,
    paddingHorizontal: 8,
    paddingVertical: 5,
    _backgroundColor: Colors.black06,
  },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { _maxWidth: width, marginTop: 8, lineHeight: 22 },
  counts: { flexDirection: 'row', columnGap: 16, marginTop: 4 },
  faint: { color: Colors.gray, dark: { color: Colors.silver } },
  owner: { _maxWidth: width, flexDirection: 'row', alignItems: 'center', columnGap: 5, marginTop: 6 },
  avatar: Styles.circle(16),
  name: { flexShrink: 1 },
});
