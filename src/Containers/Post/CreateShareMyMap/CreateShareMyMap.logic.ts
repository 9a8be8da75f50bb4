import { useState } from 'react';

import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { ACCESS_TYPE, POST_TYPE } from '@/Config/posts';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { CheckOnlyCreateOnePostAtOneTime, PostActions } from '@/State/Post';
import type { DraftUser, PostDraft } from '@/State/PostDraft';
import { showErrorMessage } from '@/Utils/flashMessage';
import { MapHandler } from '@/Utils/mapHandler';

import { useCursorInView } from '../CreatePost/useCursorInView';
import { useFoundDraft, usePostDraft } from '../CreatePost/usePostDraft';
import { getSharedMap, PICTURE_SIZE } from './sharedMap';

const KIND = { postType: POST_TYPE.MY_MAP };
const nothing: PostDraft = { content: '', accessType: ACCESS_TYPE.PUBLIC, tagUser: [], medias: [] };

export const useShareMyMapLogic = () => {
  const [map] = useState(() => new MapHandler());
  const found = useFoundDraft(KIND);
  const [draft, setDraft] = useMergingState<PostDraft>(found ?? nothing);
  const [{ isSending }, setState] = useMergingState({ isSending: false });
  const data = useDataToRef({ draft, isSending });

  const isChanged = !!draft.content.trim();
  const send = usePostDraft(KIND, found, isChanged ? draft : undefined);
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    isNeeded: isChanged,
    questionText: t('post.delete.post'),
    approveBtnText: t('common.cancel.post'),
  });
  const cursor = useCursorInView(true);

  const handlers = useHandlers({
    ON_CHANGE_TEXT: (content: string) => setDraft({ content }),
    ON_SUBMIT_ACCESS_TYPE: (accessType: ACCESS_TYPE) => setDraft({ accessType }),
    ON_SELECT_TAG_USER: () =>
      push(ROUTE_NAME.TAG_USER, {
        listUserSelected: data.current.draft.tagUser,
        onNext: (tagUser: DraftUser[]) => setDraft({ tagUser }),
      }),
    ON_MAP_PRESS: () => keyboard.dismiss(),
    async ON_NEXT() {
      if (data.current.isSending) return;
      const isStillHere = noteScreen();
      setState({ isSending: true });
      try {
        // What the user sees is what others get.
        const uri = await map.takeSnapshot(PICTURE_SIZE);
        const camera = await map.getCameraInfo();
        if (!uri || !camera) throw new Error('The map is not there yet');
        if (isStillHere())
          CheckOnlyCreateOnePostAtOneTime(() => {
            const { draft: written } = data.current;
            send(written, PostActions.createShareMyMapPostRequest, getSharedMap(written, uri, camera));
            leave();
          })();
      } catch {
        if (isStillHere()) showErrorMessage({ message: t('errors.general') });
      }
      setState({ isSending: false });
    },
  });
  return { map, draft, isSending, cursor, handlers, renderLeaveQuestion };
};
