import { lazyPart } from './lazyPart';

// The heavy components: their code waits until a screen draws them.

export const KivFlashList = lazyPart(() =>
  import('./KivFlashList').then((module) => ({ default: module.KivFlashList })),
);

export const Gallery = lazyPart(() => import('./Gallery').then((module) => ({ default: module.Gallery })));

export const KivListSupportPlayVideo = lazyPart(() =>
  import('./KivListSupportPlayVideo').then((module) => ({ default: module.KivListSupportPlayVideo })),
);

export const VideoPlayerTrim = lazyPart(() => import('./VideoPlayerTrim'));

export const Sticker = lazyPart(() => import('./Sticker'));

export const PostCard = lazyPart(() => import('./PostCard').then((module) => ({ default: module.PostCard })));

export const PostReviewItem = lazyPart(() =>
  import('./PostReviewItem').then((module) => ({ default: module.PostReviewItem })),
);

// All maps come from there: code that two parts hold goes into the first load of the web build.
export const Map = lazyPart(() => import('./Map'));
export const MiniMap = lazyPart(() => import('./Map').then((module) => ({ default: module.MiniMap })));
export const PlainMap = lazyPart(() => import('./Map').then((module) => ({ default: module.PlainMap })));

export const PlaceSheet = lazyPart(() => import('./PlaceSheet'));
