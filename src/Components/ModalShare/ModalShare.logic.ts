import { useRef } from 'react';
import type { LayoutChangeEvent, TextInputScrollEvent } from 'react-native';

import { useMentionEntry } from '@/Components/MentionInput';
import type { ACCESS_TYPE } from '@/Config/posts';
import { sharing } from '@/Device/sharing';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { Size } from '@/Themes';
import { showErrorMessage } from '@/Utils/flashMessage';
import { getUrlPostPreLoadFb } from '@/Utils/links';

import { getSharedId, getShareInput } from './getShareInput';
import type { ModalShareViewProps } from './types';
import { useShareDraft } from './useShareDraft';

/** How long the sheet takes to close, in milliseconds. */
const HIDING = 300;

export const useModalShareLogic = (props: ModalShareViewProps) => {
  const { dataPost } = props;
  const { draft, write, send } = useShareDraft(getSharedId(dataPost) ?? dataPost.postId, props.isVisible);
  const data = useDataToRef({ ...props, draft });
  const measures = useRef({ box: 0, scroll: 0 });

  const { inputProps, suggestion, onTextLayout } = useMentionEntry({
    /** Below the line of the cursor. */
    findPlace(lineTop) {
      const { box, scroll } = measures.current;
      return { top: box + lineTop - scroll + Size.width30, maxHeight: Size.sizeHeight(170) };
    },
  });

  const handlers = useHandlers({
    ON_CHANGE_TEXT: (content: string) => write({ content }),
    ON_SUBMIT_ACCESS_TYPE: (accessType: ACCESS_TYPE) => write({ accessType }),
    ON_SHARE_POST() {
      const { onModalHide, ...entry } = data.current;
      const input = getShareInput(entry.dataPost, entry.draft);
      if (!input) return showErrorMessage({ message: t('post.content.not.available'), intoModal: true });
      send({ input });
      return onModalHide();
    },
    ON_SHARE_TO_MESSAGE() {
      const { dataPost: post, onModalHide } = data.current;
      onModalHide();
      if (!post.postId) return;
      const isStillHere = noteScreen();
      setTimeout(() => isStillHere() && push(ROUTE_NAME.MESSAGE_FORWARD, { post }), HIDING);
    },
    ON_SHARE_OTHER_APP: () => sharing.share(getUrlPostPreLoadFb(data.current.dataPost)),
    ON_BOX_LAYOUT({ nativeEvent }: LayoutChangeEvent) {
      measures.current.box = nativeEvent.layout.y;
    },
    ON_SCROLL({ nativeEvent }: TextInputScrollEvent) {
      measures.current.scroll = nativeEvent.contentOffset.y;
    },
  });

  return { draft, handlers, inputProps, suggestion, onTextLayout };
};
