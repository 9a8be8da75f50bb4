import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';

import { IS_IOS } from '@/Constants/platform';
import { lifecycle } from '@/Device/lifecycle';
import { useHandlers } from '@/HOOK/useHandlers';
import { dispatch, goBack, ROUTE_NAME } from '@/Navigation/service';
import type { CommentRecord } from '@/State/CommentStore';
import { toId } from '@/Utils/toId';

import type { Props } from '.';
import type { CommentInputProps, CommentInputRef } from './components';
import { useCommentPages } from './useCommentPages';
import { getRowKey, useReveal } from './useReveal';

/** Milliseconds until all rows and pictures have found their places. */
const SETTLED = 1000;

type SentReply = { childCommentId: number; tempChildCommentId: number };

const home = { key: ROUTE_NAME.TAB_HOME, name: ROUTE_NAME.TAB_HOME, params: { screen: ROUTE_NAME.HOME } };

export const usePostDetailLogic = (props: Props) => {
  const { params } = props.route;
  const postId = toId(params?.id);
  const [target] = useState(params);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const inputRef = useRef<CommentInputProps['inputRef']['current']>(null);
  const commentInputRef = useRef<CommentInputRef>(null);
  const { listRef, frameRef, reveal } = useReveal();

  const { onFirstPage } = useHandlers({
    onFirstPage() {
      const { targetCommentId, targetChildCommentId, autoFocusCommentInput } = target ?? {};
      const commentId = toId(targetCommentId);
      const show = () => {
        if (!commentId) return;
        const hasReply = reveal.showTarget({ commentId, id: toId(targetChildCommentId) ?? commentId });
        if (!hasReply) reveal.showTarget({ commentId, id: commentId });
      };
      if (commentId) lifecycle.afterInteractions(() => reveal.later(show, SETTLED));
      // On a slow line the user has read on meanwhile, or has written already.
      else if (autoFocusCommentInput && !reveal.hasScrolled())
        lifecycle.afterInteractions(handlers.ON_SCROLL_TO_TOP);
    },
  });
  const { pages, commentHandlers } = useCommentPages({ ...props, postId, onFirstPage });

  const handlers = useHandlers({
    ON_GO_BACK() {
      if (navigation.canGoBack()) goBack();
      else dispatch(CommonActions.reset({ index: 0, routes: [home] }));
    },
    ON_REPLY(comment: CommentRecord) {
      commentInputRef.current?.setReplyInformation(comment);
      inputRef.current?.focus();
      reveal.showAboveKeyboard(comment);
    },
    /** Goes to the end: there the newest comments stand, and the user's own. */
    ON_SCROLL_TO_TOP: () => reveal.showEnd(SETTLED),
    ON_CREATE_CHILD_COMMENT_SUCCESS({ childCommentId, tempChildCommentId }: SentReply) {
      reveal.followReply(tempChildCommentId, childCommentId);
    },
  });

  // The post's own button for comments comes back to this screen with the flag: it is taken off each time.
  const isOpen = useRef(false);
  const isCommentWanted = !!params?.autoFocusCommentInput;
  useEffect(() => {
    if (isCommentWanted) {
      if (isOpen.current) {
        inputRef.current?.focus();
        reveal.showEnd(0);
      }
      navigation.setParams({ autoFocusCommentInput: false } as never);
    }
    isOpen.current = true;
  }, [isCommentWanted, navigation, reveal]);

  // A slide over the reactions must not begin to swipe the screen away.
  useEffect(() => navigation.setOptions({ gestureEnabled: IS_IOS && isFocused }), [navigation, isFocused]);

  const commentProps = useMemo(() => {
    const commentId = toId(target?.targetCommentId);
    return {
      postId: postId ?? 0,
      commentInputRef,
      onReply: handlers.ON_REPLY,
      onRow: reveal.onRow,
      onCreateChildCommentSuccess: handlers.ON_CREATE_CHILD_COMMENT_SUCCESS,
      targetKey: commentId
        ? getRowKey({ commentId, id: toId(target?.targetChildCommentId) ?? commentId })
        : undefined,
    };
  }, [postId, handlers, reveal, target]);

  return {
    postId,
    pages,
    isFocused,
    inputRef,
    listRef,
    frameRef,
    commentInputRef,
    commentProps,
    handlers: { ...handlers, ...commentHandlers, ON_SCROLL: reveal.ON_SCROLL },
  };
};
