/*
 * Joins a form, a stored text draft and a media picker into one feedback message. Submitting
 * dispatches a request whose callback settles the promise the form waits for, and a ref carries
 * the outcome back to the submit handler. Only after a success are the form reset and `onSent`
 * called.
 */
import { useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useForm } from '@/HOOK/useForm';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { useTextDraft } from '@/HOOK/useTextDraft';
import { t } from '@/Locales';
import { FeedbackActions, FeedbackSelectors } from '@/State/Feedback';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { getFieldProps } from '@/Utils/forms';
import type { MediaItem } from '@/Utils/mediaItem';
import { tellFailure } from '@/Utils/tellFailure';
import { required, validator } from '@/Utils/validation';

const noMedias: MediaItem[] = [];
const validate = validator({ content: [required()] });

/** A message to the team, with photos and a video. `onSent` comes when it has arrived. */
export const useFeedbackForm = (onSent?: () => void) => {
  const dispatch = useAppDispatch();
  const isSending = useAppSelector(FeedbackSelectors.selectCreateFeedbackLoading);
  // A ref, since `ON_SUBMIT` reads it right after its `await`, where a state value would still be
  // the one of the render it was created in.
  const isSent = useRef(false);
  const { text, keepText } = useTextDraft('feedback');
  const form = useForm(
    { content: text, medias: noMedias },
    validate,
    (feedback) =>
      new Promise<void>((end) => {
        // The promise is fulfilled after a failure too, so the form stops waiting either way;
        // `isSent` alone tells the two apart.
        const callback = (error?: unknown) => {
          isSent.current = !error;
          if (error) tellFailure(error);
          end();
        };
        dispatch(FeedbackActions.createFeedbackRequest({ ...feedback, callback }));
      }),
  );
  const { setValues } = form;
  const { medias } = form.values;
  const ON_SELECT_IMAGE = usePickMedias({ medias, onChange: (picked) => setValues({ medias: picked }) });
  // Goes by position, not by content: removing 1 from [a, b, c] leaves [a, c].
  const ON_REMOVE_IMAGE = (place: number) =>
    setValues({ medias: medias.filter((_, index) => index !== place) });
  const ON_SUBMIT = async () => {
    if (isSending) return;
    // Cleared before each try. Otherwise a submit that ends without running the callback would
    // find the `true` of an earlier message.
    isSent.current = false;
    await form.submit();
    if (!isSent.current) return;
    keepText();
    showSuccessMessage({ message: t('common.completed') });
    form.reset();
    onSent?.();
  };
  const fieldProps = getFieldProps('content', form);
  const onChangeText = (typed: string) => {
    fieldProps.onChangeText(typed);
    keepText(typed);
  };
  return {
    medias,
    isSending: isSending || form.isSubmitting,
    // What is typed while it is sent would be lost.
    fieldProps: { ...fieldProps, onChangeText, editable: !form.isSubmitting },
    canSend: !!form.values.content.trim(),
    handlers: { ON_SELECT_IMAGE, ON_REMOVE_IMAGE, ON_SUBMIT },
  };
};
