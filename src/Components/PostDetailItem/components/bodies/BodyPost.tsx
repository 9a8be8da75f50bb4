/*
 * Renders the text of an ordinary post and, below it, its media, with play switched on and the
 * caller's video ref passed along. Any media keeps the text off its background, even while
 * showMedia is false, because the test looks at the list and not at that flag.
 */
import type { VideoRef } from '@/Components/VideoPlayerPreload/types';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MediaRecord, PostBackground } from '@/State/Post';

import type { OnPressMedia } from '@/Components/PostDetailItem/types';
import { ContentPost } from './ContentPost';
import { MediaBlock } from './MediaBlock';

type BodyPostProps = {
  content?: string;
  medias?: MediaRecord[];
  backgroundPost?: PostBackground;
  showMedia?: boolean;
  videoRef?: VideoRef;
  onPressMedia?: OnPressMedia;
};

/** An ordinary post: a text, photos and videos. */
export const BodyPost = withMemo((props: BodyPostProps) => {
  const { content, medias = [], backgroundPost, showMedia = true, videoRef, onPressMedia } = props;
  return (
    <>
      <ContentPost content={content} backgroundPost={backgroundPost} hideBackground={medias.length > 0} />
      {showMedia && <MediaBlock medias={medias} videoRef={videoRef} play onPressMedia={onPressMedia} />}
    </>
  );
});
