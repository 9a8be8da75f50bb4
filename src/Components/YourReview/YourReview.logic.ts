import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { MAX_REVIEW_MEDIA } from '@/Config/postLimits';
import { keyboard } from '@/Device/keyboard';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeepWritten } from '@/HOOK/useKeepWritten';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { useTextDraft } from '@/HOOK/useTextDraft';
import { t } from '@/Locales';
import { CheckOnlyCreateOnePostAtOneTime, PostActions } from '@/State/Post';
import { showErrorMessage } from '@/Utils/flashMessage';
import { endAttempts } from '@/Utils/retryOffers';

import { initialValues, readReviewedIds, toReviewPost, validate, type ReviewValues } from './form';
import type { YourReviewProps } from './types';

export const useYourReviewLogic = (props: YourReviewProps) => {
  const dispatch = useAppDispatch();
  const data = useDataToRef(props);
  const isPosted = useRef(false);
  const isOnItsWay = useRef(false);
  const [subject] = useState(() => `review-${JSON.stringify(readReviewedIds(props))}`);
  const resend = useRef<() => void>(undefined);

  const { post } = useHandlers({
    post: (values: ReviewValues) =>
      new Promise<void>((end) => {
        const request = { ...toReviewPost(values, data.current), subject };
        const callback = (error?: unknown) => {
          isPosted.current = !error;
          isOnItsWay.current = false;
          if (!error) data.current.callbackSuccess?.();
          end();
        };
        // Here the user may have changed the review since. What was left behind is sent as it was.
        const onRetry = () => {
          if (resend.current) resend.current();
          else dispatch(PostActions.createPostRequest({ ...request, onRetry }));
        };
        CheckOnlyCreateOnePostAtOneTime(() => {
          isOnItsWay.current = true;
          dispatch(PostActions.createPostRequest({ ...request, callback, onRetry }));
        })();
        if (!isOnItsWay.current) end();
      }),
  });
  const form = useForm(initialValues, validate, (values) => {
    keyboard.dismiss();
    if (!values.content && values.medias.length === 0)
      return showErrorMessage({ message: t('common.not.empty.content') });
    return Object.keys(readReviewedIds(data.current)).length > 0 && post(values);
  });
  const { medias, content } = form.values;

  // The system may end the app, also while a photo is taken. Whoever leaves the screen gives the text up.
  const { text: kept, keepText } = useTextDraft(subject);
  const found = useRef(kept);
  const { setValues } = form;
  useLayoutEffect(() => {
    if (found.current) setValues({ content: found.current });
  }, [setValues]);
  useKeepWritten(content, keepText);
  useEffect(() => () => keepText(), [keepText]);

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
      isPosted.current = false;
      await form.submit();
      if (isPosted.current) form.reset();
    },
    ON_CHANGE_RATTING: ([ratting]: number[]) => form.setValues({ ratting }),
    ON_REMOVE_IMAGE: (index: number) =>
      form.setValues((former) => ({ medias: former.medias.filter((_, place) => place !== index) })),
  });
  useEffect(() => {
    resend.current = () => void handlers.ON_SEND();
    return () => {
      resend.current = undefined;
      // A user who leaves after a failure has been asked whether to give the review up.
      if (!isOnItsWay.current) endAttempts(subject);
    };
  }, [handlers, subject]);
  return { form, renderLeaveQuestion, handlers: { ...handlers, ON_SELECT_IMAGE: pickMedias } };
};
