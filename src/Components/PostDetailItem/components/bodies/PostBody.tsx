/*
 * Picks the body component that fits a post's type and deals out the fields it needs. Plans,
 * reviews and shared maps have forms of their own, and any other type falls to the ordinary body.
 */
import type { VideoRef } from '@/Components/VideoPlayerPreload/types';
import { POST_TYPE } from '@/Config/posts';
import type { PostRecord } from '@/State/Post';

import type { OnPressMedia } from '@/Components/PostDetailItem/types';
import { BodyLocationReview } from './BodyLocationReview';
import { BodyPost } from './BodyPost';
import { BodyPostShareMyMap } from './BodyPostShareMyMap';
import { BodySharePlan } from './BodySharePlan';

type Props = {
  /** A post that shares no other one. */
  post: Omit<PostRecord, 'sourcePost'>;
  showMedia?: boolean;
  videoRef?: VideoRef;
  onPressMedia?: OnPressMedia;
};

/** What a post says, in the form of its kind. */
export function PostBody({ post, showMedia, videoRef, onPressMedia }: Props) {
  const { postType, content, mediaContents: medias, backgroundPost, location, creator, metadata } = post;
  // The props that the three bodies with media have in common; a plan shows no media and gets its
  // content directly.
  const shown = { content, medias, showMedia, onPressMedia };
  switch (postType) {
    case POST_TYPE.SHARE_PLAN:
      return (
        <BodySharePlan content={content} plan={post.plan} dataPlan={post.planData} creatorId={creator.id} />
      );
    case POST_TYPE.REVIEW:
      return <BodyLocationReview {...shown} location={location} backgroundPost={backgroundPost} />;
    case POST_TYPE.MY_MAP:
      return <BodyPostShareMyMap {...shown} metadataPost={metadata} creatorId={creator.id} />;
    // An unknown type still shows its text and media; this is also the one body that takes the
    // video ref.
    default:
      return <BodyPost {...shown} backgroundPost={backgroundPost} videoRef={videoRef} />;
  }
}
