/*
 * Holds what is being written under a post and decides what becomes of it. The bar is in one of
 * three modes: a new comment, a reply (replyInformation) or a change of an existing comment
 * (updateInformation), during which the user's own text waits in setAside. SEND picks the request
 * by mode and then empties the bar or brings the waiting text back. The screen drives the modes
 * through the imperative ref, and useKeepWritten passes the draft on to the store.
 */
import { useRoute } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState } from 'react';

import { useMentionEntry } from '@/Components/MentionInput';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeepWritten } from '@/HOOK/useKeepWritten';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { RequireLoginService } from '@/Navigation/service';
import type { CommentDraft, CommentRecord } from '@/State/CommentStore';
import type { StickerRecord } from '@/State/Sticker';
import { isEqualWithoutNil } from '@/Utils/comparisons';

import { getChangedComment, getNewComment, getReplyText, readComment } from './CommentInput.helper';
import type { CommentInputViewProps } from './types';
import { useAnimation } from './useAnimation';

type State = CommentDraft & {
  /** The comment that is being changed. */
  updateInformation?: CommentRecord;
  /** What was being written before that; it comes back afterwards. */
  setAside?: CommentDraft;
  /**
   * Set when the stickers are first opened and not reset afterwards, so the panel stays mounted
   * from then on.
   */
  isStickerNeeded: boolean;
};

/** How long the menu of a comment takes to close, in milliseconds: only then can the field take the focus. */
const MENU_HIDING = 500;

/**
 * Each field is named although undefined, because the state is merged: a key left out would keep
 * its old value.
 */
const EMPTY: CommentDraft = {
  content: '',
  image: undefined,
  sticker: undefined,
  replyInformation: undefined,
  cancelledReply: undefined,
};

/**
 * Picks the fields by name, so that updateInformation, setAside and isStickerNeeded don't slip
 * into a draft.
 */
const readDraft = ({ content, image, sticker, ...reply }: CommentDraft): CommentDraft => ({
  content,
  image,
  sticker,
  replyInformation: reply.replyInformation,
  cancelledReply: reply.cancelledReply,
});

/**
 * The one no longer answered is remembered, so that getReplyText can still take their mention off
 * the text when somebody else is answered.
 */
const cancelReply = ({ replyInformation }: CommentDraft) => ({
  replyInformation: undefined,
  cancelledReply: replyInformation,
});

const isBlank = ({ content, image, sticker }: CommentDraft) => !content.trim() && !image && !sticker;

export const useCommentInputLogic = (props: CommentInputViewProps) => {
  const { ref, inputRef, createCommentLoading } = props;
  const { autoFocusCommentInput } = (useRoute().params ?? {}) as { autoFocusCommentInput?: boolean };
  // Read once at mount; later route params don't change it.
  const [isFocusedFirst] = useState(!!autoFocusCommentInput);
  const [state, setState] = useMergingState<State>(() => ({
    ...EMPTY,
    ...props.draft,
    isStickerNeeded: false,
  }));
  const { inputProps, suggestion } = useMentionEntry();
  const chooseSticker = (sticker: StickerRecord) => setState({ sticker, image: undefined });
  const animation = useAnimation({ onChooseSticker: chooseSticker, inputRef });
  // Only an image with a uri is handed to the picker; one that readComment builds from a stored
  // comment has just a url.
  const pickMedias = usePickMedias({
    medias: state.image?.uri ? [state.image] : [],
    photoLimit: 1,
    // A picked image replaces the sticker, but an empty choice clears the image alone.
    onChange: ([image]) => setState(image ? { image, sticker: undefined } : { image }),
  });

  const disabledButtonSend = isBlank(state);
  const data = useDataToRef({ ...props, state, isRefused: disabledButtonSend || createCommentLoading });
  /** A second press comes before the emptied bar is drawn. */
  const sent = useRef<State>(undefined);

  const handlers = useHandlers({
    ON_CHANGE_TEXT: (content: string) => setState({ content }),
    ON_SELECT_MEDIA: RequireLoginService.handle<void>(pickMedias),
    ON_OPEN_STICKER: RequireLoginService.handle<void>(() => {
      setState({ isStickerNeeded: true });
      animation.onOpenSticker();
    }),
    ON_REMOVE_MEDIA: () => setState({ image: undefined, sticker: undefined }),
    ON_CANCEL_REPLY: () => setState(cancelReply),
    /** Back to what was written before the change of a comment, or to an empty bar. */
    ON_CANCEL_EDITING() {
      inputRef.current?.clear();
      setState(({ setAside }) => ({
        ...EMPTY,
        ...setAside,
        updateInformation: undefined,
        setAside: undefined,
      }));
    },
    ON_UPDATE(comment: CommentRecord) {
      const { postId, updateComment, updateChildComment } = data.current;
      const change = getChangedComment(data.current.state, comment, postId);
      // A comment that heads a thread has the same id and commentId; a reply, say 8 in thread 7,
      // goes the other way.
      if (comment.id === comment.commentId) updateComment(change);
      else updateChildComment(change);
    },
    ON_CREATE() {
      const { state: entry, createComment, createChildComment, addStickerRecent } = data.current;
      const comment = getNewComment(entry, data.current);
      if (entry.sticker) addStickerRecent({ sticker: entry.sticker });
      if (entry.replyInformation) {
        createChildComment({
          ...comment,
          commentId: entry.replyInformation.commentId,
          // Reads data.current when the answer arrives, so the handler called is the one from the
          // current props.
          callback(error, ids) {
            if (!error && ids) data.current.onCreateChildCommentSuccess(ids);
          },
        });
        return;
      }
      createComment({
        ...comment,
        callback: () => data.current.scrollToTop(),
      });
    },
    SEND() {
      const { state: entry, isRefused } = data.current;
      if (isRefused || sent.current === entry) return;
      sent.current = entry;
      keyboard.dismiss();
      // The request is built from the state, so it has to come before ON_CANCEL_EDITING, which
      // replaces that state.
      if (entry.updateInformation) handlers.ON_UPDATE(entry.updateInformation);
      else handlers.ON_CREATE();
      handlers.ON_CANCEL_EDITING();
    },
    ON_SUBMIT: RequireLoginService.handle<void>(() => {
      handlers.SEND();
    }),
  });

  useImperativeHandle(
    ref,
    () => ({
      setReplyInformation(comment) {
        const { currentUser, state: former } = data.current;
        const { creatorId, creatorName, commentId } = comment;
        // Answering ends a change: the reply then builds on the text set aside, not on the text of
        // the comment being changed.
        const entry = former.updateInformation ? { ...EMPTY, ...former.setAside } : readDraft(former);
        setState({
          ...entry,
          content: getReplyText(entry, comment, isEqualWithoutNil(creatorId, currentUser?.id)),
          replyInformation: { userId: creatorId, userName: creatorName, commentId },
          cancelledReply: undefined,
          updateInformation: undefined,
          setAside: undefined,
        });
      },
      onUpdateComment(comment) {
        const { state: former } = data.current;
        // Going straight from one change to another keeps the first setAside; otherwise the former
        // comment's text would come back as the user's own.
        const setAside = former.updateInformation ? former.setAside : readDraft(former);
        setState({ ...readComment(comment), updateInformation: comment, setAside });
        setTimeout(() => inputRef.current?.focus(), MENU_HIDING);
      },
      onDeleteComment({ id, commentId }) {
        const { updateInformation } = data.current.state;
        const isThread = id === commentId;
        // Deleting thread 7 also ends a change of its reply 8; deleting reply 8 ends only a change
        // of 8 itself.
        if (updateInformation && (isThread ? updateInformation.commentId : updateInformation.id) === id)
          handlers.ON_CANCEL_EDITING();
        // The updater works on the state that the cancel above leaves, so a reply just restored
        // from setAside is given up too if its thread is gone. The text stays.
        if (isThread)
          setState((entry) => (entry.replyInformation?.commentId === id ? cancelReply(entry) : {}));
      },
    }),
    [data, setState, inputRef, handlers],
  );

  useKeepWritten(state, (entry) => {
    // During a change the user's own waiting text is the draft, not the comment's. A blank one is
    // passed on as undefined.
    const draft = entry.updateInformation ? entry.setAside : readDraft(entry);
    props.keepDraft({ postId: props.postId, draft: draft && !isBlank(draft) ? draft : undefined });
  });

  return {
    state,
    handlers,
    animation,
    disabledButtonSend,
    isFocusedFirst,
    inputProps,
    suggestion,
  };
};
