import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    _width: Metrics.screenWidth - Size.width24,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.15,
    shadowRadius: 8,
    elevation: 4,
  },
  place: { marginBottom: 100, pointerEvents: 'box-none' },
  icon: { marginRight: 16 },
  texts: { flex: 1 },
  description: { marginTop: 4 },
  action: {
    marginLeft: 12,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    _backgroundColor: Colors.white,
  },
  retry: { marginLeft: 12, padding: 4 },
  host: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
});
