import { Metrics, Size } from '@/Themes';

/** Width by height of the picture behind the top of the page. */
const HOME_BG_RATIO = 1.7688679245283019;
export const getPictureHeight = () => Metrics.screenWidth / HOME_BG_RATIO;
/** What shows of it above the search bar, which turns opaque when this much has been scrolled. */
export const getBandHeight = () => getPictureHeight() - Metrics.statusBarHeight - Size.width30;
