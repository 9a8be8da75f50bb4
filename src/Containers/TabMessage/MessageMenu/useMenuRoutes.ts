/*
 * Pushes the next screen and then takes the menu out of the stack behind it, on the next frame or
 * after `OPENING`, depending on the handler. The list of members leaves the menu where it is, and
 * choosing a group's avatar closes it before the push. Handlers read the props through a ref when
 * they are called, so a delayed removal works with what the ref holds by then.
 */
import { AVATAR_RATIO } from '@/Config/mediaRatios';
import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { RESOURCE_TYPE } from '@/Config/posts';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { MediaItem } from '@/Utils/mediaItem';
import { removeScreens } from '@/Utils/navigationState';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/** Milliseconds until the next screen covers the menu. */
const OPENING = 500;

/** The ways from the menu to other screens. Going back from them leads to the conversation. */
export const useMenuRoutes = (props: Props) => {
  const data = useDataToRef(props);
  const getCode = () => data.current.route.params?.conversationCode;
  // Compares the code as well as the route's name, so that a menu of another conversation in the
  // stack stays.
  const removeMenu = () =>
    removeScreens(
      data.current.navigation,
      [ROUTE_NAME.MESSAGE_MENU],
      (params) => params?.conversationCode === getCode(),
    );

  return useHandlers({
    ON_NAVIGATE_TO_MEDIA() {
      push(ROUTE_NAME.MESSAGE_MEDIA, { conversationCode: getCode() });
      lifecycle.nextFrame(removeMenu);
    },
    /** The menu stays beneath. */
    ON_VIEW_MEMBERS: () => push(ROUTE_NAME.VIEW_MEMBER, { conversationCode: getCode() }),
    ON_NAVIGATE_TO_ADD_MEMBERS() {
      push(ROUTE_NAME.ADD_MEMBER, { conversationCode: getCode() });
      lifecycle.nextFrame(removeMenu);
    },
    ON_CREATE_GROUP() {
      // In a group `targetUser` is undefined: the empty object leaves `id` undefined, and nothing
      // opens.
      const { id, name, avatar } = data.current.targetUser ?? {};
      if (!id) return;
      push(ROUTE_NAME.NEW_GROUP_MESSAGE, { targetUser: { id, name, avatarUrl: avatar?.urlTiny } });
      lifecycle.nextFrame(removeMenu);
    },
    ON_NAVIGATE_TO_OTHER_PROFILE() {
      const userId = data.current.targetUser?.id;
      if (!userId) return;
      push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
      setTimeout(removeMenu, OPENING);
    },
    ON_VIEW_AVATAR() {
      const { conversation, targetUser } = data.current;
      // An empty `conversationAvatarTiny` falls through to the other person's picture too, because
      // of `||`. A group without a picture has neither, and the handler ends.
      const url = conversation?.conversationAvatarTiny || targetUser?.avatar.urlTiny;
      if (!url) return;
      const medias = [{ url, resourceType: RESOURCE_TYPE.IMAGE }];
      push(ROUTE_NAME.MEDIA_VIEWER, { medias, initialIndex: 0 });
      setTimeout(removeMenu, OPENING);
    },
    ON_SELECT_GROUP_AVATAR() {
      const { navigation, uploadGroupAvatar } = data.current;
      // Read before `goBack`: the picker answers after the menu has gone, and the upload must
      // still name this conversation.
      const conversationCode = getCode();
      if (!conversationCode) return;
      navigation.goBack();
      push(ROUTE_NAME.MEDIAS_BY_ALBUMS, {
        mediaPickerType: MEDIA_PICKER_TYPE.PHOTO,
        mediaLimit: 1,
        cropRatio: AVATAR_RATIO,
        // An empty list leaves `media` undefined, and no upload starts.
        onSelectedMedias([media]: MediaItem[]) {
          if (media) uploadGroupAvatar({ conversationCode, media, callback: tellFailure });
        },
      });
    },
  });
};
