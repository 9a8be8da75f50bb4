/*
 * Styles shared by the line of people and the line of the place.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * In map, the margins of -12 above and below take 24 from the 44, so the button adds only 20 to
 * the height of its line; the automatic left margin overrides the -12 on that side and moves the
 * button to the end.
 */
export const useStyles = getStylesHook({
  withLine: { flexDirection: 'row', paddingHorizontal: 12, paddingBottom: 8 },
  word: { lineHeight: 23 },
  users: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  user: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  name: { _minHeight: 24 },
  others: { _minHeight: 24, justifyContent: 'center' },
  locationLine: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingBottom: 8 },
  place: { flexShrink: 1, lineHeight: 22, color: Colors.azureRadiance },
  // A touch area of 44 around a picture of 20, which alone takes part in the layout.
  map: {
    width: 44,
    height: 44,
    margin: -12,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
  mapPicture: { width: 20, height: 20 },
});
