import { useState } from 'react';

import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { MAX_REVIEW_MEDIA } from '@/Config/postLimits';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { t } from '@/Locales';
import { CheckOnlyCreateOnePostAtOneTime, PostActions } from '@/State/Post';
import { showErrorMessage } from '@/Utils/flashMessage';

import { initialValues, readReviewedIds, toReviewPost, validate, type ReviewValues } from './form';
import type { YourReviewProps } from './types';

export const useYourReviewLogic = (props: YourReviewProps) => {
  const dispatch = useAppDispatch();
  const data = useDataToRef(props);
  const [key] = useState(() => `review-${JSON.stringify(readReviewedIds(props))}`);

  const { post } = useHandlers({
    post: (values: ReviewValues, subject: string) =>
      new Promise<boolean>((end) => {
        let isOnItsWay = false;
        CheckOnlyCreateOnePostAtOneTime(() => {
          isOnItsWay = true;
          const callback = (error?: unknown) => {
            if (!error) data.current.callbackSuccess?.();
            end(!error);
          };
          const request = { ...toReviewPost(values, data.current), subject, callback };
          // Here the user may have changed the review since. What was left behind is sent as it was.
          dispatch(PostActions.createPostRequest({ ...request, onRetry: () => void handlers.ON_SEND() }));
        })();
        if (!isOnItsWay) end(false);
      }),
  });
  const form = useKeptForm(key, initialValues, validate, async (values, _, subject) => {
    if (values.content || values.medias.length > 0)
      return Object.keys(readReviewedIds(data.current)).length > 0 && post(values, subject);
    showErrorMessage({ message: t('common.not.empty.content') });
    return false;
  });
  const { medias, content } = form.values;

  const { renderLeaveQuestion } = useLeaveQuestion({
    // A review that is on its way goes on by itself.
    isNeeded: !form.isSubmitting && (!!content.trim() || medias.length > 0),
    questionText: t('post.delete.post'),
    approveBtnText: t('common.cancel.post'),
  });
  const pickMedias = usePickMedias({
    medias,
    mediaLimit: MAX_REVIEW_MEDIA,
    onChange: (chosen) => form.setValues({ medias: chosen }),
  });
  const handlers = useHandlers({
    async ON_SEND() {
      if (await form.submit()) form.reset();
    },
    ON_CHANGE_RATTING: ([ratting]: number[]) => form.setValues({ ratting }),
    ON_REMOVE_IMAGE: (index: number) =>
      form.setValues((former) => ({ medias: former.medias.filter((_, place) => place !== index) })),
  });
  return { form, renderLeaveQuestion, handlers: { ...handlers, ON_SELECT_IMAGE: pickMedias } };
};
