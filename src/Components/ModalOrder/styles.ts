import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  modal: { justifyContent: 'flex-end' },
  container: {
    _width: Metrics.screenWidth,
    paddingTop: 16,
    paddingBottom: 32,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.white,
  },
  title: { alignSelf: 'center', marginBottom: 12 },
  rowBtn: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  rowBtnActive: { backgroundColor: Colors.azureRadiance005 },
  handle: {
    width: 39,
    height: 4,
    borderRadius: 8,
    alignSelf: 'center',
    marginVertical: 8,
    _backgroundColor: Colors.silver,
  },
});
