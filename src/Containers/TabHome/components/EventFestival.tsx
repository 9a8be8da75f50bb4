/*
 * Fixes the type and title of a suggestion strip for events, and hands on the region's id, rows
 * and description unchanged.
 */
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { SuggestionStrip } from './SuggestionStrip';

type Props = { adId: number; data: readonly { id: number }[]; description?: string | null };

/** What is going on in a region. */
export const EventFestival = withMemo((props: Props) => (
  <SuggestionStrip {...props} type={LIST_MORE_HOME_REGION_TYPE.EVENT} title="home.event.festival" />
));
