import { useEffect, useLayoutEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import type { GoodsCommentDraft } from '@/State/Goods';
import { getCurrentUserId } from '@/Utils/currentUser';

import type { Props } from '.';
import { checkIsBlank } from './form';

type Options = Pick<Props, 'goodsId' | 'draft' | 'keepDraft'> & {
  /** What is being written now. */
  written: GoodsCommentDraft;
  onOpen: (draft: GoodsCommentDraft) => void;
};

/** What was being written when the screen was left stands there again when it opens. */
export const useDraft = (options: Options) => {
  const data = useDataToRef(options);
  const typedBy = useRef<number | null>(undefined);
  useEffect(() => {
    typedBy.current = getCurrentUserId();
  }, [options.written]);
  useLayoutEffect(() => {
    const { draft, onOpen } = data.current;
    if (draft) onOpen(draft);
    return () => {
      // oxlint-disable-next-line react/exhaustive-deps -- what stands there last
      const { goodsId, keepDraft, written } = data.current;
      // The next user of the phone finds nothing.
      const isForeign = typedBy.current && typedBy.current !== getCurrentUserId();
      keepDraft({ goodsId, draft: isForeign || checkIsBlank(written) ? undefined : written });
    };
  }, [data]);
};
