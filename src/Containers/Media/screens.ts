import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const mediaScreens = {
  [ROUTE_NAME.ALBUMS]: UnbuiltScreen,
  [ROUTE_NAME.MEDIAS_BY_ALBUMS]: UnbuiltScreen,
  [ROUTE_NAME.CAMERA]: UnbuiltScreen,
  [ROUTE_NAME.MEDIA_VIEWER]: UnbuiltScreen,
  [ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC]: UnbuiltScreen,
  [ROUTE_NAME.MEDIA_VIEW_ALL]: UnbuiltScreen,
  [ROUTE_NAME.CROP_SINGLE_IMAGE]: UnbuiltScreen,
};
