import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size } from '@/Themes';

export const useStyles = getStylesHook({
  step: { rowGap: 8 },
  label: { _lineHeight: Size.width22 },
  map: { height: 116, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.azureRadiance005 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
  },
  choose: { _backgroundColor: Colors.transparent, _borderColor: Colors.white },
  adjust: { _backgroundColor: Colors.white, _borderColor: Colors.white },
  address: { height: 73, textAlignVertical: 'top' },
  description: { height: 104, textAlignVertical: 'top' },
  hint: { color: Colors.gray },
  add: { alignSelf: 'flex-start' },
});
