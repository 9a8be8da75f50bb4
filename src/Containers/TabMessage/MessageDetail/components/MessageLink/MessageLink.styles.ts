import { IS_ANDROID, IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';

const width = MAX_MESSAGE_WIDTH - Size.width16;
const height = width * 0.5625;
const margin = Size.width8;
/** Width by height of the room that the picture box leaves inside its margin. */
export const PICTURE_RATIO = (width - 2 * margin) / (height - 2 * margin);

export const useStyles = getStylesHook({
  card: { borderRadius: 10, backgroundColor: Colors.solitude },
  page: {
    ...Styles.shadow,
    padding: 8,
    backgroundColor: Colors.solitude,
    dark: { backgroundColor: Colors.quickSilver, shadowOpacity: 0, elevation: 0 },
  },
  gif: { overflow: 'hidden', dark: { backgroundColor: Colors.transparent } },
  error: {
    paddingVertical: 4,
    paddingHorizontal: 15,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: Colors.black005,
    backgroundColor: Colors.white,
  },
  errorText: { lineHeight: 23, marginTop: IS_ANDROID ? -3 : 0 },
  pictureBox: {
    _width: width,
    _height: height,
    padding: 8,
    borderRadius: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  picture: { borderRadius: 10 },
  wide: { width: '100%' },
  high: { height: '100%' },
  title: { _maxWidth: width, marginTop: 8, marginBottom: 6, lineHeight: 20 },
  sourceLine: { _maxWidth: width, flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  siteIcon: { ...Styles.circle(16), backgroundColor: Colors.transparent },
  source: { flexShrink: 1, marginTop: IS_IOS ? 2 : 0 },
});
