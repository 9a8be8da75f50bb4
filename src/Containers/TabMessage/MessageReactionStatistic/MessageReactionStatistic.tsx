import { useState } from 'react';

import { getReactionTabs, ReactionTabs } from '@/Components/ReactionTabs';
import { SheetScreen } from '@/Components/SheetScreen';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ScreenOf } from '@/Navigation/service';

import { ReactionStatisticList } from './components/ReactionStatisticList';

/** Who has reacted to a message, and how. */
export const MessageReactionStatistic = withMemo(({ route }: ScreenOf<'MESSAGE_REACTION_STATISTIC'>) => {
  // As it was when the sheet opened: a reaction meanwhile moves nothing.
  const [message] = useState(route.params.message);
  const [tabs] = useState(() => getReactionTabs(message.emoticonStatistics));
  return (
    <SheetScreen>
      <ReactionTabs tabs={tabs} renderList={(tab) => <ReactionStatisticList message={message} tab={tab} />} />
    </SheetScreen>
  );
});
