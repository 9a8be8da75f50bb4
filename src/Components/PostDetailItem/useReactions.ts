/*
 * Joins the reaction button to the store: the first like of the post is read as the current
 * reaction, and a new choice goes out as a request.
 */
import { useReactionButton } from '@/Components/ReactionPost';
import { REACTION_JSON } from '@/Constants/reactions';
import { useAppDispatch } from '@/HOOK/useAppStore';
import type { PostRecord } from '@/State/Post';
import { ReactionSocialActions } from '@/State/ReactionSocial';
import { playLikeSound } from '@/Utils/sounds';

/** The viewer's own reaction to a post. */
export const useReactions = (dataPost: PostRecord | null) => {
  const dispatch = useAppDispatch();
  const emoticonReacted = dataPost?.likes[0]?.emoticonType;
  const button = useReactionButton({
    emoticonReacted,
    onReact(emoticonType) {
      if (!dataPost) return;
      // A choice without a type is sent too, but makes no sound.
      dispatch(ReactionSocialActions.reactionSocialRequest({ postId: dataPost.id, emoticonType }));
      if (emoticonType) playLikeSound();
    },
  });
  return { emotionIcon: REACTION_JSON[emoticonReacted ?? ''], ...button };
};
