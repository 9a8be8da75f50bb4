import { useEffect, useState } from 'react';

import { getReactionTabs, ReactionTabs } from '@/Components/ReactionTabs';
import { SheetScreen } from '@/Components/SheetScreen';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { ReactionSocialSelectors } from '@/State/ReactionSocial';

import type { Props } from '.';
import { ReactionStatisticList } from './components/ReactionStatisticList';

/** Who has reacted to a post, a comment or a reply, and how. */
export const ReactionStatistic = withMemo(({ route, clearDataReaction }: Props) => {
  const { statisticReaction = [], ...subject } = route.params ?? {};
  // The tabs stay as they were when the sheet opened: a follow or a reaction meanwhile moves nothing.
  const [tabs] = useState(() =>
    getReactionTabs(
      statisticReaction.map(({ emoticonType, count }) => ({ emoticonId: emoticonType, count })),
    ),
  );
  // Another sheet may have taken the lists over.
  const isOwn = useDataToRef(useAppSelector(ReactionSocialSelectors.selectHoldsReactionsOf(subject)));
  useEffect(
    () => () => {
      if (isOwn.current) clearDataReaction();
    },
    [isOwn, clearDataReaction],
  );
  return (
    <SheetScreen>
      <ReactionTabs tabs={tabs} renderList={(tab) => <ReactionStatisticList subject={subject} tab={tab} />} />
    </SheetScreen>
  );
});
