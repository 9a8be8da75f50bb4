import { textStyle } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

export const useStyles = getStylesHook({
  box: {
    _width: Metrics.screenWidth - Size.width24,
    flexShrink: 1,
    _marginTop: Metrics.statusBarHeight,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingVertical: 20 },
  title: { textAlign: 'center', paddingHorizontal: 20 },
  description: {
    textAlign: 'center',
    marginTop: 8,
    marginBottom: 8,
    paddingHorizontal: 20,
    color: Colors.gray,
  },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 20,
    _borderBottomWidth: 1,
    borderBottomColor: Colors.concrete,
    dark: { borderBottomColor: Colors.tundora },
  },
  reasonText: { flexBasis: '90%', flexShrink: 1, fontSize: 14, lineHeight: 20, paddingRight: 12 },
  field: { marginTop: 16, marginHorizontal: 20 },
  input: {
    ...textStyle[TEXT_TYPE.BODY_1],
    height: 'auto',
    minHeight: 104,
    _maxHeight: Metrics.screenHeight / 3,
    paddingVertical: 12,
    textAlignVertical: 'top',
  },
  missing: { marginHorizontal: 20 },
  buttons: { marginTop: 20, marginHorizontal: 20 },
});
