/*
 * Maps the media routes to their screens, whose modules are given as dynamic imports through
 * `lazyScreen`.
 */
import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

/**
 * Kept in a constant because two routes use it: both get the same component instead of one lazy
 * wrapper each.
 */
const MediaViewer = lazyScreen(() => import('./MediaViewer'));

export const mediaScreens = {
  [ROUTE_NAME.ALBUMS]: lazyScreen(() => import('./Albums')),
  [ROUTE_NAME.MEDIAS_BY_ALBUMS]: lazyScreen(() => import('./MediasByAlbum')),
  [ROUTE_NAME.CAMERA]: lazyScreen(() => import('./Camera')),
  [ROUTE_NAME.MEDIA_VIEWER]: MediaViewer,
  [ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC]: MediaViewer,
  [ROUTE_NAME.MEDIA_VIEW_ALL]: lazyScreen(() => import('./MediaAllView')),
  [ROUTE_NAME.CROP_SINGLE_IMAGE]: lazyScreen(() => import('./CropSingleImage')),
};
