/*
 * Reads the region's stores from the state by adId and shows them in a suggestion strip of the
 * store type. The strip itself handles an empty list.
 */
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { StoreSelectors } from '@/State/Store';

import { SuggestionStrip } from './SuggestionStrip';

type Props = { adId: number; description?: string | null };

/** Where to rent something in a region. */
export const Store = withMemo((props: Props) => (
  <SuggestionStrip
    {...props}
    data={useAppSelector(StoreSelectors.selectStoreList(props.adId))}
    type={LIST_MORE_HOME_REGION_TYPE.STORE}
    title="home.rental.services"
  />
));
