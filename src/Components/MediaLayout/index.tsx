import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { Layout1, Layout2, Layout3, Layout4, Layout5, Layout6, Layout7 } from './layouts';
import type { LayoutProps, MediaLayoutProps } from './types';

export type { LayoutMedia, MediaLayoutProps } from './types';

const SEVERAL = [Layout2, Layout3, Layout4, Layout5, Layout6, Layout7];

type Props = LayoutProps & Pick<MediaLayoutProps, 'videoRef' | 'play' | 'viewable'>;

function Arranged({ videoRef, play, viewable, ...rest }: Props) {
  const count = rest.medias.length;
  if (count === 1) return <Layout1 {...rest} videoRef={videoRef} play={play} viewable={viewable} />;
  const Layout = SEVERAL[Math.min(count, 7) - 2];
  return <Layout {...rest} />;
}

function WithViewer(props: Props) {
  const viewer = useShareMultipleMediaLayout({ medias: props.medias });
  return <Arranged {...props} viewer={viewer} />;
}

/** The photos and videos of one record as one block, arranged by their number. */
export const MediaLayout = withMemo(({ mediaList, ...rest }: MediaLayoutProps) => {
  if (!mediaList?.length) return null;
  const Layout = rest.onPress ? Arranged : WithViewer;
  return <Layout medias={mediaList} {...rest} />;
});
