import { withMemo } from '@/HOOK/wrappers/withMemo';

import { Layout1, Layout2, Layout3, Layout4, Layout5, Layout6, Layout7 } from './layouts';
import type { MediaLayoutProps } from './types';

export type { LayoutMedia, MediaLayoutProps } from './types';

const SEVERAL = [Layout2, Layout3, Layout4, Layout5, Layout6, Layout7];

/** The photos and videos of one record as one block, arranged by their number. */
export const MediaLayout = withMemo(({ mediaList, videoRef, play, viewable, ...rest }: MediaLayoutProps) => {
  if (!mediaList?.length) return null;
  const given = { medias: mediaList, ...rest };
  if (mediaList.length === 1)
    return <Layout1 {...given} videoRef={videoRef} play={play} viewable={viewable} />;
  const Layout = SEVERAL[Math.min(mediaList.length, 7) - 2];
  return <Layout {...given} />;
});
