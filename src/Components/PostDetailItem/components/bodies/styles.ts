/*
 * Styles shared by the bodies of posts: the two forms of a text, the rating and place card of a
 * review, the numbers over a shared map, and the frame around a quoted post.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

/**
 * square is as high as it is wide and clips what sticks out: on a width of 360, seven lines of
 * largeText at 50 take 350 and an eighth no longer fits. visits stretches from 12 below the top to
 * 12 above the bottom and stacks its rows from the lower end, across from seeMap. visitCount is at
 * least 30 wide, so that a single digit gets a box as wide as the icon's.
 */
export const useStyles = getStylesHook({
  plain: { marginBottom: 12 },
  inset: { marginHorizontal: 12 },
  plainText: { lineHeight: 24, color: Colors.black },
  square: {
    zIndex: 1,
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  background: { position: 'absolute', top: 0, left: 0, _width: Metrics.screenWidth, aspectRatio: 1 },
  largeText: { fontSize: 32, fontFamily: FONT_TEXT.BOLD, lineHeight: 50, textAlign: 'center' },

  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    marginHorizontal: 12,
    marginBottom: 8,
  },
  checkIn: { marginLeft: 12 },
  place: {
    flexDirection: 'row',
    margin: 12,
    padding: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.concrete,
    dark: { _borderColor: Colors.tundora },
  },

  visits: {
    position: 'absolute',
    left: 12,
    top: 12,
    bottom: 12,
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    rowGap: 6,
  },
  visit: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  visitKind: { width: 30, height: 30, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  visitCount: {
    minWidth: 30,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: Colors.white,
  },
  countries: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 8,
    _backgroundColor: Colors.azureRadiance,
  },
  seeMap: { position: 'absolute', right: 12, bottom: 12 },

  closed: { marginBottom: 12 },
  quote: {
    marginHorizontal: 12,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: Colors.concrete,
    dark: { _borderColor: Colors.tundora },
  },
});
