import { useImperativeHandle, useLayoutEffect, useMemo, useState } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeepWritten } from '@/HOOK/useKeepWritten';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { RequireLoginService } from '@/Navigation/service';
import type { GoodsCommentDraft } from '@/State/Goods';
import { keepPriceIn } from '@/Utils/prices';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import {
  checkIsBlank,
  getChangedComment,
  getInitialValues,
  getNewComment,
  readComment,
  type CommentValues,
} from './form';

const noRules = () => ({});

export const useYourCommentLogic = (props: Props) => {
  const { ref, currencyIdDefault, goodsId, keepDraft } = props;
  const form = useForm<CommentValues>(getInitialValues(currencyIdDefault), noRules, send);
  /** What was being written before a comment was put into the form. */
  const [setAside, putAside] = useState<GoodsCommentDraft>();
  const data = useDataToRef({ ...props, values: form.values, setAside });
  const { reset, setValues, submit } = form;

  const handlers = useHandlers({
    ON_SUBMIT: RequireLoginService.handle<void>(submit),
    /** Back to what was written before the change of a comment. */
    ON_CANCEL_UPDATE() {
      reset();
      setValues(data.current.setAside ?? {});
      putAside(undefined);
      data.current.onEndUpdating();
    },
    ON_REMOVE_IMAGE: () => setValues({ image: null }),
    ON_CHANGE_CURRENCY: (currencyId: string) =>
      setValues(({ price }) => ({ currencyId, price: keepPriceIn(currencyId, price) })),
  });

  function send(values: CommentValues) {
    const { updateInformation: comment } = values;
    if (checkIsBlank(values) || props.loading) return undefined;
    if (!comment) {
      props.createComment(getNewComment(values, props));
      return reset();
    }
    return new Promise<void>((end) => {
      const callback = (error?: unknown) => {
        // Otherwise the user has given up the change meanwhile, and may be writing something else.
        const isStillThere = data.current.values.updateInformation?.id === comment.id;
        if (error) tellFailure(error);
        else if (isStillThere) handlers.ON_CANCEL_UPDATE();
        end();
      };
      props.updateComment({ ...getChangedComment(values, comment, goodsId), callback });
    });
  }

  const { image, updateInformation } = form.values;
  const ON_SELECT_IMAGE = usePickMedias({
    medias: image?.uri ? [image] : [],
    photoLimit: 1,
    onChange: ([picked]) => setValues({ image: picked ?? null }),
  });

  useImperativeHandle(
    ref,
    () => ({
      setUpdateComment(comment) {
        const { values } = data.current;
        if (!values.updateInformation) putAside(values);
        setValues(readComment(comment, data.current.currencyIdDefault));
      },
    }),
    [data, setValues],
  );

  const written = useMemo(
    () => (updateInformation && setAside) || { ...form.values, updateInformation: null },
    [updateInformation, setAside, form.values],
  );
  // What was being written when the screen was left stands there again when it opens.
  useLayoutEffect(() => {
    if (data.current.draft) setValues(data.current.draft);
  }, [data, setValues]);
  useKeepWritten(written, (draft) => keepDraft({ goodsId, draft: checkIsBlank(draft) ? undefined : draft }));

  return { form, handlers: { ...handlers, ON_SELECT_IMAGE } };
};
