import { getSearchBoxHeight } from '@/Containers/TabHome/components/SearchBox/styles';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  search: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** Reaches behind the round corners of the raised sheet. */
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    _height: getSearchBoxHeight() + Size.width20,
    backgroundColor: Colors.white,
  },
  filters: { _paddingTop: getSearchBoxHeight() },
}));
