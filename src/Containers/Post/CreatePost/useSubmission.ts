import {
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { CheckOnlyCreateOnePostAtOneTime, PostActions } from '@/State/Post';
import type { DraftLocation, PostDraft } from '@/State/PostDraft';
import { showErrorMessage } from '@/Utils/flashMessage';
import { checkPermissionAndGetMyCoordinate } from '@/Utils/position';

import { checkIsEmpty, getChangedPost, getNewPost, getSharedPlan } from './requests';
import type { CreatePostParams } from './types';
import type { usePostDraft } from './usePostDraft';

type Options = {
  draft: PostDraft;
  params: CreatePostParams;
  creatorId?: number;
  formerLocation?: DraftLocation;
  leave: (go?: () => void) => void;
  send: ReturnType<typeof usePostDraft>;
};

/** Sends what was written and closes the screen: the rest of the app tells what becomes of it. */
export const useSubmission = (options: Options) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const data = useDataToRef(options);
  const question = useOpening();
  const [{ isSending }, setState] = useMergingState({ isSending: false });
  /** The post that waits for the position; gone once the user has begun to leave. */
  const waiting = useRef<object>(undefined);

  /** Without a way to go it closes the screen alone. */
  const leave = (go?: () => void) => data.current.leave(go);
  const toStart = () => navigation.dispatch(StackActions.popToTop());
  const getWay = ({ postType }: CreatePostParams) => (postType === POST_TYPE.REVIEW ? toStart : undefined);

  const handlers = useHandlers({
    stop() {
      waiting.current = undefined;
      setState({ isSending: false });
    },
    async ON_SUBMIT_POST(showOnMode?: SHOW_ON_MODE) {
      if (waiting.current) return;
      const own = {};
      waiting.current = own;
      setState({ isSending: true });
      const coordinates = await checkPermissionAndGetMyCoordinate({
        shouldThrowError: false,
        needToCheckMockLocation: true,
      });
      if (waiting.current !== own) return;
      handlers.stop();
      CheckOnlyCreateOnePostAtOneTime(() => {
        const { draft, params, send } = data.current;
        send(draft, PostActions.createPostRequest, getNewPost(data.current, showOnMode, coordinates));
        leave(getWay(params));
      })();
    },
    ON_SUBMIT_SHARE_PLAN(showOnMode?: SHOW_ON_MODE) {
      const { draft, params, send } = data.current;
      const { goBackRouteName } = params;
      send(draft, PostActions.createSharePlanPostRequest, getSharedPlan(data.current, showOnMode));
      leave(goBackRouteName ? undefined : toStart);
      // Another tab's first screen is known only once the tab has been opened.
      if (goBackRouteName) navigate(ROUTE_NAME.TAB_COMMUNITY, { screen: goBackRouteName });
    },
    ON_SUBMIT_EDIT(id: number) {
      const { draft, params, send } = data.current;
      send(draft, PostActions.updatePostRequest, getChangedPost(data.current, id));
      leave(getWay(params));
    },
    ON_SUBMIT(showOnMode?: SHOW_ON_MODE) {
      if (data.current.params.postType === POST_TYPE.SHARE_PLAN) handlers.ON_SUBMIT_SHARE_PLAN(showOnMode);
      else void handlers.ON_SUBMIT_POST(showOnMode);
    },
    ON_SUBMIT_CONFIRM: () => handlers.ON_SUBMIT(SHOW_ON_MODE.ALL),
    ON_REJECT_SHARE_TO_PROFILE() {
      question.close();
      handlers.ON_SUBMIT(data.current.params.showOnMode);
    },
    ON_NEXT() {
      const { draft, params } = data.current;
      if (checkIsEmpty(draft, params.postType))
        return showErrorMessage({ message: t('common.not.empty.content') });
      if (params.postIdEdit) return handlers.ON_SUBMIT_EDIT(params.postIdEdit);
      return CheckOnlyCreateOnePostAtOneTime(() => {
        if (params.showOnMode === SHOW_ON_MODE.PROFILE) handlers.ON_SUBMIT(SHOW_ON_MODE.PROFILE);
        else question.open();
      })();
    },
  });

  useEffect(() => navigation.addListener('beforeRemove', handlers.stop), [navigation, handlers]);

  return { isSending, question, handlers };
};
