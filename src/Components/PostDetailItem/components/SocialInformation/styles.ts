import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size } from '@/Themes';

export const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 12,
    minHeight: 44,
  },
  reactions: { flexDirection: 'row', alignItems: 'center', height: 36, columnGap: 4 },
  face: { padding: 2, borderRadius: 12, backgroundColor: Colors.white },
  facePicture: { width: 16, height: 16 },
  overlapping: { _marginLeft: -Size.width8 },
  afterFaces: { marginLeft: 2 },
  counters: { flexDirection: 'row', columnGap: 16 },
  counter: { height: 36, justifyContent: 'center' },
});
