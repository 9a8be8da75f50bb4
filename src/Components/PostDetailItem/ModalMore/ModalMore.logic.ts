/*
 * Supplies the menu of a post with its actions. Editing and privacy open other screens, while the
 * switch of where a post is shown first asks for a confirmation and then sends an update. The
 * handlers read props and the busy flag through one ref, so a late answer sees what the card holds
 * by then and not what it held at the press.
 */
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { goBack, noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { PostActions, PostSelectors, type PostRecord } from '@/State/Post';

import { CHANGE_ACCESS_TYPE_TARGET, type ModalMoreProps } from './types';
import { useFollowEntry } from './useFollowEntry';

/**
 * Turns two flags into the one mode the edit form takes. A post that is off the profile is
 * COMMUNITY whatever the other flag says; on the profile it is ALL if it is in the public
 * community too, else PROFILE.
 */
const getShowOnMode = ({ isPublicCommunity, showOnProfile }: PostRecord) => {
  if (!showOnProfile) return SHOW_ON_MODE.COMMUNITY;
  return isPublicCommunity ? SHOW_ON_MODE.ALL : SHOW_ON_MODE.PROFILE;
};

export const useModalMoreLogic = (props: ModalMoreProps) => {
  const { dataPost } = props;
  const dispatch = useAppDispatch();
  const updatingPost = useAppSelector(PostSelectors.selectUpdatingPost);
  // The busy flag goes in along with the props, so the submit handler can check it at the moment
  // of the press.
  const data = useDataToRef({ ...props, updatingPost });

  const handlers = useHandlers({
    /** A form that is open keeps what was typed into it. */
    ON_EDIT() {
      const { dataPost: post } = data.current;
      const { id: postIdEdit, postType, location } = post;
      // A review has a form of its own, which needs the location; the other types share one form
      // and tell it their type and mode.
      if (postType === POST_TYPE.REVIEW)
        push(ROUTE_NAME.CREATE_LOCATION_REVIEW, { postIdEdit, data: location });
      else push(ROUTE_NAME.CREATE_POST, { postIdEdit, postType, showOnMode: getShowOnMode(post) });
    },
    ON_EDIT_ACCESS_TYPE() {
      push(ROUTE_NAME.CHANGE_ACCESS_TYPE, {
        targetType: CHANGE_ACCESS_TYPE_TARGET.POST,
        targetId: data.current.dataPost.id,
      });
    },
    // Runs from the confirmation. It flips the mode: a post on the profile goes to COMMUNITY, one
    // that is not goes to ALL. Content, background and medias are sent along as they are.
    ON_CHANGE_SHOW_ON_MODE_SUBMIT() {
      const { dataPost: post, updatingPost: isBusy } = data.current;
      // A second press during a running update must not send another one.
      if (isBusy) return;
      const { id, content, backgroundPost, mediaContents, showOnProfile } = post;
      // Taken before the request, so that the callback can tell whether the user is still on the
      // same screen.
      const isStillThere = noteScreen();
      dispatch(
        PostActions.updatePostRequest({
          id,
          input: {
            content,
            backgroundPost,
            showOnMode: showOnProfile ? SHOW_ON_MODE.COMMUNITY : SHOW_ON_MODE.ALL,
          },
          medias: mediaContents,
          shouldRefreshProfile: true,
          // After an error the menu stays open, so the user can try again.
          callback(error) {
            // A list may have given this card to another post.
            if (error || data.current.dataPost.id !== id) return;
            data.current.onCloseModal();
            // The `goBack` of the props is only tested as a switch; the call goes to the function
            // of the navigation service.
            if (data.current.goBack && isStillThere()) goBack();
          },
        }),
      );
    },
  });

  // The question follows the present state: a post on the profile asks about hiding, else about
  // showing. `onDelete` is merely the name of the confirm action here; nothing is deleted.
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: dataPost.showOnProfile
      ? MODAL_DELETE_TYPE.HIDE_POST_ON_PROFILE
      : MODAL_DELETE_TYPE.SHOW_POST_ON_PROFILE,
    onDelete: handlers.ON_CHANGE_SHOW_ON_MODE_SUBMIT,
    isDeleting: updatingPost,
  });

  // The menu gets ON_CHANGE_SHOW_ON_MODE, which only opens the question; the update waits for the
  // answer.
  return {
    updatingPost,
    handlers: { ...handlers, ON_CHANGE_SHOW_ON_MODE: modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM },
    followStatus: useFollowEntry(props),
    renderModalConfirm,
  };
};
